import { vq } from "@/vq/scripts/vq";
import { GameManager } from "./GameManager";
import type { PROPTYPE } from "./gameData";

/** To be asked before a price is taken: true, and said to the player, when none of the goods would fit in. */
export function tellFull(...goods: PROPTYPE[]): boolean {
  const isFull = goods.length > 0 && goods.every((type) => GameManager.userManager.purse.isFull(type));
  if (isFull) vq.ui.UImodel.showToast("已经装满了，先用掉一些吧");
  return isFull;
}
