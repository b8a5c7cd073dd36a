import { GameManager } from "@/game/services/GameManager";
import { vq } from "@/vq/scripts/vq";
import { deliver } from "../gifts/buyPack";
import { grantRewardList } from "../items/grantRewardList";
import { bonusOf } from "./bonusOf";
import type { SoldGoods } from "./StoreManager";

/** Grants, shows and counts what was paid with money, where its buyer no longer waits. */
export function deliverGoods(goods: SoldGoods, reason: string): void {
  if (goods.type === 1) {
    deliver(goods.data, reason);
    return;
  }
  const { id, type, buyType, reward } = goods.data;
  const granted = grantRewardList([{ ...reward, count: reward.count + bonusOf(goods.data) }], { reason });
  GameManager.storeMgr.changeBuyState(type, id, buyType);
  vq.ui.open(vq.ui.views.rewardView, granted);
}
