import { GameManager } from "@/game/services/GameManager";
import { claimOnce, isOpenClaim } from "@/game/services/openClaims";
import { tellFull } from "@/game/services/tellFull";
import { recordsOf } from "@/platform/recordsOf";
import { vq } from "@/vq/scripts/vq";
import { tellFullFor } from "../gifts/buyPack";
import { deliverGoods } from "../store/deliverGoods";
import type { SoldGoods } from "../store/StoreManager";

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

/** The orders in an answer of the service, which may have written numbers as text. */
export const readOrders = (data: unknown): OrderRecord[] =>
  recordsOf<OrderRecord>(data)
    .filter(({ itemName }) => typeof itemName === "string")
    .map((order) => ({ ...order, price: Number(order.price) || 0, status: Number(order.status) }));

const noteOf = ({ orderId }: OrderRecord) => `order ${orderId}`;

/** Has the player still to get it? */
export const isWaiting = (order: OrderRecord): boolean =>
  order.status === OrderStatus.PAID || (order.status === OrderStatus.CLAIMED && isOpenClaim(noteOf(order)));

/** What was paid for waits until there is room for it. */
const tellNoRoom = ({ type, data }: SoldGoods): boolean =>
  type === 1 ? tellFullFor(data) : tellFull(data.reward.type);

/** Fetches the goods of a paid order; `done` follows once they are granted. */
export function claimOrder(order: OrderRecord, done: () => void): void {
  if (!isWaiting(order)) return;
  const { storeMgr, shopManager } = GameManager;
  const goods = storeMgr.getSGDataByName(order.itemName.split("&")[0] || order.itemName);
  if (!goods) {
    vq.ui.UImodel.showToast("请更新游戏到最新版本后再领取");
    return;
  }
  if (tellNoRoom(goods)) return;
  claimOnce(order, {
    id: noteOf(order),
    ask: (receive, refuse) => {
      if (order.status === OrderStatus.CLAIMED) receive();
      else shopManager.getOrderReward(String(order.orderId), receive, refuse);
    },
    grant: () => deliverGoods(goods, "orderForm"),
    done: () => {
      order.status = OrderStatus.CLAIMED;
      done();
    },
  });
}
