import { GameManager } from "@/game/services/GameManager";
import { stageTag } from "@/game/services/stageTag";

/** Buys the next level. Answers 1, or what is short: -3 fragments, -1 gold, -2 shells. */
export function upgradeSkin(id: number, useUniversal: boolean): number {
  const { userManager, skinManager } = GameManager;
  const { debris: needed = 0, gold = 0, shell = 0 } = skinManager.nextLevelPrice(id) ?? {};
  const { coin, shell: shells, debris } = userManager.UserData;
  const held = skinManager.getSkin(id).debrisCount;
  if (held + (useUniversal ? debris : 0) < needed) return -3;
  if (coin < gold) return -1;
  if (shells < shell) return -2;
  if (skinManager.upHeadSkinById(id) !== 1) return 1;
  const tag = stageTag("upSkin");
  const own = Math.min(held, needed);
  userManager.fixGold(-gold, "other", tag);
  userManager.fixShell(-shell, "other", tag);
  skinManager.setHeadSkin(id, 0, -own);
  userManager.fixDebris(own - needed);
  return 1;
}
