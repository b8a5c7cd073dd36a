import { joined } from "@/vq/scripts/helpers/texts";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import { vq } from "@/vq/scripts/vq";

/** A message out of pieces, each of which has its translation. */
export function say(...pieces: (string | number)[]): void {
  const texts = pieces.map((piece) => LanguageManager.instance.getText(String(piece)).trim());
  vq.ui.UImodel.showToast(texts.reduce(joined));
}
