import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import { isOpenClaim, noteOpenClaim } from "@/game/services/openClaims";
import { vq } from "@/vq/scripts/vq";
import { deliver } from "../gifts/buyPack";
import { grantRewardList } from "../items/grantRewardList";
import type { RewardEntry } from "../items/rewards";
import { bonusOf } from "../store/bonusOf";

export enum OrderStatus {
  UNPAID,
  PAID,
  CLAIMED,
  EXPIRED,
  REFUNDED,
}

/** An order as the account service keeps it. */
export interface OrderRecord {
  orderId: string | number;
  /** What was bought; after an "&" what the player reads. */
  itemName: string;
  /** In hundredths; on some hosts in tenths. */
  price: number;
  status: OrderStatus;
}

/** Has the player still to get it? */
export const isWaiting = ({ status, orderId }: OrderRecord): boolean =>
  status === OrderStatus.PAID || (status === OrderStatus.CLAIMED && isOpenClaim(`order ${orderId}`));

const isMoney = (type: PROPTYPE) => type === PROPTYPE.GOLD || type === PROPTYPE.SHELL;

/** Orders whose claim the service has not answered yet. */
const claiming = new WeakSet<OrderRecord>();

/** Fetches the goods of a paid order; `done` follows once they are granted. */
export function claimOrder(order: OrderRecord, done: () => void): void {
  const { storeMgr, shopManager } = GameManager;
  const goods = order.itemName.split("&")[0] || order.itemName;
  const rewards = storeMgr.getRewardByName(goods);
  const pack = storeMgr.getGiftDataByName(goods)?.data;
  if ((!pack && !rewards.length) || claiming.has(order)) return;
  claiming.add(order);
  const note = `order ${order.orderId}`;
  const receive = () => {
    claiming.delete(order);
    order.status = OrderStatus.CLAIMED;
    noteOpenClaim(note, false);
    if (pack) {
      deliver(pack, { reason: "orderForm" });
      done();
      return;
    }
    const granted = grantRewardList(withBonus(goods, rewards), { reason: "orderForm" });
    const row = storeMgr.getStoreDataByName(goods)?.data;
    if (row) storeMgr.changeBuyState(row.type, row.id, row.buyType);
    vq.ui.openUI(vq.ui.views.rewardView, null, null, granted);
    done();
  };
  const refuse = (message?: string) => {
    claiming.delete(order);
    if (message) vq.ui.UImodel.showToast(message);
  };
  // The service has delivered it, but the answer was lost.
  if (order.status === OrderStatus.CLAIMED) {
    receive();
    return;
  }
  noteOpenClaim(note, true);
  shopManager.getOrderReward(String(order.orderId), receive, refuse);
}

/** Gold and shells of the store come with what their next purchase brings on top. */
function withBonus(goods: string, rewards: RewardEntry[]): RewardEntry[] {
  const row = GameManager.storeMgr.getStoreDataByName(goods)?.data;
  if (!row) return rewards;
  const bonus = bonusOf(row);
  return rewards.map((entry) => (isMoney(entry.type) ? { ...entry, count: entry.count + bonus } : entry));
}
