import { GameManager } from "@/game/services/GameManager";
import { beginClaim, isOpenClaim, settleClaim } from "@/game/services/openClaims";
import { vq } from "@/vq/scripts/vq";
import { deliverGoods } from "../store/deliverGoods";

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

const noteOf = ({ orderId }: OrderRecord) => `order ${orderId}`;

/** Has the player still to get it? */
export const isWaiting = (order: OrderRecord): boolean =>
  order.status === OrderStatus.PAID || (order.status === OrderStatus.CLAIMED && isOpenClaim(noteOf(order)));

/** Orders whose claim the service has not answered yet. */
const claiming = new WeakSet<OrderRecord>();

export const isClaiming = (order: OrderRecord): boolean => claiming.has(order);

/** Fetches the goods of a paid order; `done` follows once they are granted. */
export function claimOrder(order: OrderRecord, done: () => void): void {
  const { storeMgr, shopManager } = GameManager;
  const goods = storeMgr.getSGDataByName(order.itemName.split("&")[0] || order.itemName);
  if (!goods || claiming.has(order)) return;
  const note = noteOf(order);
  const receive = () => {
    claiming.delete(order);
    order.status = OrderStatus.CLAIMED;
    settleClaim(note, () => deliverGoods(goods, "orderForm"));
    done();
  };
  // The service has delivered it, but the answer was lost.
  if (order.status === OrderStatus.CLAIMED) {
    receive();
    return;
  }
  claiming.add(order);
  const refused = beginClaim(note);
  shopManager.getOrderReward(String(order.orderId), receive, (message) => {
    claiming.delete(order);
    refused();
    if (message) vq.ui.UImodel.showToast(message);
  });
}
