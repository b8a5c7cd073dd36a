/*
 * Fills one order ticket from its record and lets the player claim the goods. Whether the order is
 * waiting decides between the claim button with bright colours and the status text with faded
 * ones. A successful claim changes the record itself, after which the same init draws the ticket
 * again.
 */
import { Button, Label, register, Sprite } from "@/engine";
import { isClaiming } from "@/game/services/openClaims";
import { INK } from "@/ui";
import { Component } from "@/vq/scripts/Component";
import { joined } from "@/vq/scripts/helpers/texts";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import { vq } from "@/vq/scripts/vq";
import { claimOrder, isWaiting as isWaitingOrder, type OrderRecord, OrderStatus } from "./claimOrder";

const FADED = 0x5e7f9f;
const grey = { color: 0x6b8298, plate: 0xeef2f6 };

const looks: Record<OrderStatus, { text: string; color: number; plate: number }> = {
  [OrderStatus.UNPAID]: { text: "未支付", color: 0xb8690a, plate: 0xffe9b8 },
  [OrderStatus.PAID]: { text: "已支付", ...grey },
  [OrderStatus.CLAIMED]: { text: "已领取", color: 0x2b8a42, plate: 0xd3f2cf },
  [OrderStatus.EXPIRED]: { text: "已过期", ...grey },
  [OrderStatus.REFUNDED]: { text: "已退款", ...grey },
};

/** The service keeps what was bought as "800贝壳". */
function amountText(shown: string): string {
  // "800贝壳" splits into "800" and "贝壳", so only the word is translated. A text that doesn't start
  // with digits fails to match and is translated whole, with an empty count.
  const [, count = "", word = shown] = /^(\d+)(.+)$/.exec(shown) ?? [];
  return joined(count, LanguageManager.instance.getText(word));
}

/** One order as a ticket: golden while its goods wait. */
export class OrderFormItem extends Component {
  static {
    register(OrderFormItem, "OrderFormItem");
  }
  OrderData!: OrderRecord;

  protected override onAwake(): void {
    this.onClick(this.node.get("btn_receive"), this.receiveCall);
  }

  init(order: OrderRecord): void {
    this.OrderData = order;
    const { node } = this;
    const { itemName, price, orderId, status } = order;
    // "A&800贝壳" shows the part after the "&"; a name without one is shown as it is.
    const [goods, shown] = itemName.split("&");
    // The price's unit depends on the host: 600 reads as 6 with hundredths, as 60 with tenths.
    const units = vq.adMgr.isQQ || vq.adMgr.isGOOGLE ? 10 : 100;
    node.get("lbl_name").need(Label).string = shown ? amountText(shown) : goods!;
    node.get("lbl_price").need(Label).string = String(price / units);
    node.get("lbl_orderNum").need(Label).string = String(orderId);
    // Also true for an order marked as claimed whose claim is still open here, so the button stays
    // available.
    const isWaiting = isWaitingOrder(order);
    // The status is a number from the service and may be outside the enum; such an order looks
    // expired.
    const look = looks[status] ?? looks[OrderStatus.EXPIRED];
    node.get("btn_receive").active = isWaiting;
    const state = node.get("lbl_status");
    const plate = node.get("plate");
    // Status and button share one place, so exactly one of them is active.
    plate.active = state.active = !isWaiting;
    plate.color = look.plate;
    state.color = look.color;
    state.need(Label).string = look.text;
    node.get("ticket").need(Sprite).picture = `res/screen/orders/ticket-${isWaiting ? "new" : "old"}`;
    const isOpen = status === OrderStatus.CLAIMED;
    node.get("parcel").need(Sprite).picture = `res/screen/orders/parcel-${isOpen ? "old" : "new"}`;
    node.get("lbl_name").color = isWaiting ? INK : FADED;
    node.get("lbl_orderNum").color = isWaiting ? 0xa8691a : FADED;
    node.get("lbl_price").color = isWaiting ? 0x1f6fb0 : FADED;
  }

  /** The service may take its time. */
  override update(): void {
    // Checked each frame, so the button locks during a claim and opens again after a refusal
    // without an event.
    if (this.OrderData) this.node.get("btn_receive").need(Button).interactable = !isClaiming(this.OrderData);
  }

  receiveCall(): void {
    // The record is already marked as claimed when the callback runs. The row may be gone by then,
    // hence the test.
    claimOrder(this.OrderData, () => this.isValid && this.init(this.OrderData));
  }
}
