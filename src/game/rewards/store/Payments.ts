import { GameManager } from "@/game/services/GameManager";
import { settings } from "@/platform/settings";
import { joined } from "@/vq/scripts/helpers/texts";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import { vq } from "@/vq/scripts/vq";

/** What a buyer hands to `pay`. */
export interface PayItem {
  id: number;
  price: number;
  name: string;
}

type Fail = (message?: string) => void;

interface HostResult {
  code?: number;
  /** The currency that was charged. */
  data?: string;
}

/** Purchases with real money. Buyers grant the goods themselves, in their success callback only. */
export abstract class Payments {
  /** Administrators complete purchases without being charged. */
  quickPay = false;
  payRetryTime = 0;
  /** What the host's store is selling right now; further taps must not pay again. */
  private readonly pending = new Set<number>();

  /** The stage from which the purchase is made, for the reports. */
  protected abstract get stageId(): number;

  private get isFree(): boolean {
    return GameManager.gmManager.isAdministrator && this.quickPay;
  }

  /** Can anything be bought with money here? A browser can't. */
  get canBuy(): boolean {
    return this.isFree || vq.adMgr.isGOOGLE;
  }

  pay(item: PayItem, onSuccess: () => void, onFail?: Fail): void {
    const tag = `${item.id}_${this.stageId}`;
    vq.adMgr.trackApp("pay", { click: tag });
    if (!this.canBuy) {
      this.payRetryTime = 0;
      vq.ui.UImodel.showToast("这个版本不能用现金购买");
    } else if (this.isFree) {
      this.report(item, tag, "USD");
      onSuccess();
      vq.adMgr.setIAP(item.price, "USD");
      vq.event.trigger(vq.event.events.ChargeSuccess);
    } else if (!this.pending.has(item.id)) {
      this.pending.add(item.id);
      this.requestMidasPayment(
        item.price,
        (result) => {
          this.pending.delete(item.id);
          const { code, data } = (result ?? {}) as HostResult;
          if (code !== 0) {
            onFail?.();
            return;
          }
          vq.adMgr.setIAP(item.price, data || "USD");
          this.report(item, tag, "USD");
          vq.event.trigger(vq.event.events.ChargeSuccess);
          onSuccess();
        },
        item.id,
      );
    }
  }

  private report(item: PayItem, tag: string, currency: string): void {
    vq.adMgr.trackApp("pay", { success: tag });
    vq.adMgr.adjustEventApp(settings.purchaseEvent, currency, item.price);
    vq.adMgr.trackApp("af_purchase", { af_revenue: item.price });
  }

  /** The host's own payment, where there is one. */
  requestMidasPayment(amount: number, done: (result: unknown) => void, product: number | string): void {
    if (vq.adMgr.isTT) {
      const extra = { customId: product, extraInfo: "" };
      vq.adMgr.requestMidasPayment(amount, () => done(0), done, extra);
    } else if (vq.adMgr.isGOOGLE) {
      vq.adMgr.requestMidasPayment(product, done, (error: unknown) => {
        vq.adMgr.trackApp("payError", { errCode: (error as HostResult).code ?? "" });
        done(error);
      });
    }
  }

  /** The order path through the account service. */
  toPay(item: PayItem, onSuccess: () => void, onFail: Fail): void {
    vq.vorrelSDK.createPayOrder(100 * item.price, String(item.id), 1, item.name, (err, msg, data) => {
      if (err !== 0) {
        vq.ui.UImodel.showModal({
          content: "操作失败，请重试",
          confirmText: "重试",
          succeed: () => this.toPay(item, onSuccess, onFail),
          fail: () => onFail(msg),
        });
        return;
      }
      const { orderId } = data as { orderId: string };
      const claim = (status: number) => {
        if (status !== 1) {
          onFail(joined(LanguageManager.instance.getText("订单状态"), String(status)));
          return;
        }
        this.getOrderReward(orderId, onSuccess, onFail);
        vq.event.trigger(vq.event.events.ChargeSuccess);
      };
      this.checkOrder(orderId, claim, onFail);
    });
  }

  checkOrder(orderId: string, onStatus: (status: number) => void, onFail: Fail): void {
    vq.vorrelSDK.getOrderStatus(orderId, (err, msg, data) => {
      if (err !== 0) onFail(msg);
      else onStatus((data as { status: number }).status);
    });
  }

  getOrderReward(orderId: string, onSuccess: () => void, onFail: Fail): void {
    vq.vorrelSDK.getOrderReward(orderId, (err, msg) => {
      if (err !== 0) onFail(msg);
      else onSuccess();
    });
  }

  getCurBalance(done: (balance: number) => void): void {
    vq.vorrelSDK.getMidashiBalance((_err, _msg, data) => {
      const balance = (data as { balance?: number } | null)?.balance;
      if (balance) done(balance);
    });
  }

  wxPay(): void {}

  qqPay(): void {}
}
