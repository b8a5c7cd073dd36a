import { library } from "@/engine";
import { vq } from "@/vq/scripts/vq";

/** Opens a screen, or says that it is still to come. */
export function openLater(path: string, opened?: () => void, ...data: unknown[]): void {
  if (library.find("prefab", `res/${path}`)) vq.ui.openUI(path, opened, null, ...data);
  else vq.ui.UImodel.showToast("敬请期待");
}
