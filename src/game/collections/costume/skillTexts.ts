import { GameManager } from "@/game/services/GameManager";
import type { PropRow } from "@/game/services/rows/shopRows";
import { LanguageManager } from "@/vq/scripts/LanguageManager";

/** What each skill of a head skin does at first, a line each. A trial card speaks for its skin. */
export function skillTexts({ id, skinId }: PropRow): string {
  const skills = GameManager.skinManager.getHeadSkinConf().get(skinId ?? id)?.skillList ?? [];
  return skills.map(({ skills: [first] }) => `${LanguageManager.instance.getText(first.des)}\n`).join("");
}
