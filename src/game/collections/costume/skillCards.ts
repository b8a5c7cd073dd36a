import { Layout, type SceneNode } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { fillList } from "@/vq/scripts/fillList";
import { SkillDes } from "./SkillDes";

/** Fills a column with a card for each skill of a head skin; none for other skins. It has its height at once. */
export function showSkillCards(column: SceneNode, skinId: number): void {
  const skills = GameManager.skinManager.getHeadSkinConf().get(skinId)?.skillList ?? [];
  fillList(column, GameManager.resManager.uiPool.getPool("skillDes")!, skills, (card, skill) => {
    card.need(SkillDes).init(skinId, skill);
    card.need(Layout).update();
  });
  column.need(Layout).update();
}
