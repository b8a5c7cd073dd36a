/*
 * Lists the player's orders, starting from an empty list each time it opens and filling it when
 * the account service answers. OrderFormItem draws each row from its record.
 */
import { register } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { comeLate } from "@/ui";
import { ScrollSort } from "@/vq/scripts/ScrollSort";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { type OrderRecord, readOrders } from "./claimOrder";

/** The player's orders, as the account service keeps them. */
export class OrderForm extends UIView {
  static {
    register(OrderForm, "OrderForm");
  }

  protected override onInit(): void {
    this.onClick(this.view.get("bgFrame/btn_close"), () => this.CloseView());
  }

  protected override onShow(): void {
    // Clears rows of an earlier showing and lets the empty notice stand until orders arrive.
    this.show([]);
    comeLate(this.view.get("bgFrame/empty"));
    this.updateInfo();
  }

  updateInfo(): void {
    vq.vorrelSDK.getOrderList((_error, _message, data) => {
      // Without data the list stays as it is; the view may also be gone by the time the answer
      // comes.
      if (data && this.isValid) this.show(readOrders(data));
    });
  }

  private show(orders: OrderRecord[]): void {
    const frame = this.view.get("bgFrame");
    frame.get("empty").active = !orders.length;
    const pool = GameManager.resManager.uiPool.getPool("orderFormItem")!;
    frame.get("orderList").need(ScrollSort).initCreate(pool, orders, "OrderFormItem");
  }
}
