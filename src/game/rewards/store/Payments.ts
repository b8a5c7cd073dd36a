import { GameManager } from "@/game/services/GameManager";
import { isOpenClaim, noteOpenClaim, openClaimsOf, settleClaim } from "@/game/services/openClaims";
import { NativePay, NO_ANSWER, type PayResult } from "@/platform/NativePay";
import { settings } from "@/platform/settings";
import { joined } from "@/vq/scripts/helpers/texts";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import { vq } from "@/vq/scripts/vq";
import { deliverGoods } from "./deliverGoods";

/** What a buyer hands to `pay`. */
export interface PayItem {
  id: number;
  price: number;
  name: string;
}

type Fail = (message?: string) => void;

/** What was being paid for when no result had come yet, and what is paid but not delivered. */
const started = (id: number) => `payment ${id}`;
const paid = (id: number) => `paid ${id}`;

/** Purchases with real money. Buyers grant the goods themselves, in their success callback only. */
export abstract class Payments {
  /** Administrators complete purchases without being charged. */
  quickPay = false;
  payRetryTime = 0;
  /** The host's store is selling something; further taps must not pay again. */
  private isPaying = false;

  constructor() {
    NativePay.getInstance().onLateResult((result) => this.hearLate(result));
    if (openClaimsOf("paid").length) this.deliverPaid();
  }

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
    } else if (this.isPaying) {
      vq.ui.UImodel.showToast("上一笔付款还没有结果，请稍候");
    } else {
      this.isPaying = true;
      const note = started(item.id);
      // The store refuses to sell again what it has not confirmed yet; the first payment stays open then.
      const wasOpen = isOpenClaim(note);
      // The game may have been started anew by the time that the result comes.
      noteOpenClaim(note, true);
      const fail: Fail = (message) => {
        if (message === NO_ANSWER) vq.ui.UImodel.showToast("商店没有回应。如果已付款，确认后会自动到账");
        else noteOpenClaim(note, wasOpen);
        onFail?.();
      };
      this.requestMidasPayment(
        item.price,
        (result) => {
          this.isPaying = false;
          this.hear(item, (result ?? {}) as PayResult, onSuccess, fail);
        },
        item.id,
      );
    }
  }

  private hear(item: PayItem, { code, msg, data }: PayResult, onSuccess: () => void, onFail: Fail): void {
    if (code !== 0) onFail(msg);
    else if (GameManager.userManager.isInGame) this.keepPaid(item.id);
    else {
      this.conclude(item, String(data || "USD"));
      settleClaim(started(item.id), onSuccess);
    }
  }

  private conclude(item: PayItem, currency: string): void {
    vq.adMgr.setIAP(item.price, currency);
    this.report(item, `${item.id}_${this.stageId}`, "USD");
    vq.event.trigger(vq.event.events.ChargeSuccess);
  }

  // ---- results for which no buyer waits

  /** It doesn't tell what it is about, so it is about the last payment that is still open. */
  private hearLate({ code }: PayResult): void {
    const id = openClaimsOf("payment").at(-1);
    if (id === undefined) return;
    if (code === 0) this.keepPaid(id);
    else noteOpenClaim(started(id), false);
  }

  private keepPaid(id: number): void {
    noteOpenClaim(paid(id), true);
    noteOpenClaim(started(id), false);
    this.deliverPaid();
  }

  /** A battle wouldn't save the goods, and before the home screen nobody would see them. */
  private deliverPaid(): void {
    const { ui } = vq;
    if (!ui.isShowing(ui.views.home)) {
      ui.addPendingEvent(ui.views.home, () => this.deliverPaid());
      return;
    }
    for (const id of openClaimsOf("paid")) {
      const goods = GameManager.storeMgr.getSGDataById(id);
      settleClaim(paid(id), () => {
        if (!goods) return;
        this.conclude(goods.data, "USD");
        deliverGoods(goods, "latePayment");
        ui.UImodel.showToast("购买成功");
      });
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
        vq.adMgr.trackApp("payError", { errCode: (error as PayResult).code ?? "" });
        done(error);
      });
    }
  }

  /** The order path through the account service. */
  toPay(item: PayItem, onSuccess: () => void, onFail: Fail): void {
    vq.vorrelSDK.createPayOrder(100 * item.price, String(item.id), 1, item.name, (err, msg, data) => {
      const orderId = (data as { orderId?: string } | null)?.orderId;
      if (err !== 0 || !orderId) {
        vq.ui.UImodel.showModal({
          content: "操作失败，请重试",
          confirmText: "重试",
          succeed: () => this.toPay(item, onSuccess, onFail),
          fail: () => onFail(msg),
        });
        return;
      }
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
      const status = (data as { status?: number } | null)?.status;
      if (err !== 0 || status === undefined) onFail(msg);
      else onStatus(status);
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
