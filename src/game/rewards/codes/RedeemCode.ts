/*
 * Takes a code from an on-screen keypad, looks it up in the table of codes and, if it still
 * counts, lets the machine drop a gift before opening receiveReward. Changes to redeemStr go
 * through write, which keeps the display and the caret in step with it. If the table is not there
 * when the screen opens, it is requested, and for a few seconds confirming only answers that it is
 * loading. Nothing is granted or marked as used here; that is left to ReceiveReward.
 */
import { Label, register, tween } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { recordsOf } from "@/platform/recordsOf";
import type { RedeemCodeEntry } from "@/vq/scripts/remoteRecords";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { readRewards } from "../items/readRewards";
import { GiftMachine } from "./GiftMachine";
import { refusalOf } from "./refusalOf";

const LONGEST = 18;
/** Seconds in which the table of codes may still come. */
const PATIENCE = 5;

/** A gift machine that takes codes. */
export class RedeemCode extends UIView {
  static {
    register(RedeemCode, "RedeemCode");
  }
  redeemStr = "";
  private machine!: GiftMachine;
  private isLoading = false;

  protected override onInit(): void {
    const { view } = this;
    this.machine = view.get("machine").need(GiftMachine);
    this.onClick(view.get("btn_close"), () => this.CloseView());
    this.onClick(view.get("btn_confirm"), this.btnConfirmCall);
    const keys = view.get("btnLayout");
    for (let digit = 0; digit < 10; digit++)
      this.onClick(keys.get(`btn${digit}`), () => this.btnCall(String(digit)));
    this.onClick(keys.get("btn10"), this.delteStrCall);
    this.onClick(keys.get("btn11"), this.cleanStrCall);
  }

  protected override onShow(): void {
    this.cleanStrCall();
    if (vq.common.redeemCodeData.reward) return;
    GameManager.confMgr.getRedeemCodeOnlineParam();
    // Nobody sends it to players without an account.
    this.isLoading = vq.vorrelSDK.isLogin;
    // Ends the waiting even if no table came, so that confirming then gives a refusal instead of
    // the loading message for ever.
    this.scheduleOnce(() => {
      this.isLoading = false;
    }, PATIENCE);
  }

  // ---- typing

  btnCall(digit: string): void {
    this.machine.blink();
    if (this.redeemStr.length < LONGEST) this.write(this.redeemStr + digit);
  }

  delteStrCall(): void {
    this.write(this.redeemStr.slice(0, -1));
  }

  cleanStrCall(): void {
    this.write("");
  }

  private write(code: string): void {
    this.redeemStr = code;
    const display = this.view.get("display");
    display.get("lbl_tips").active = !code;
    const digits = display.get("lbl_str");
    digits.need(Label).string = code;
    // The label is anchored at its left edge, so its x plus its width is the end of the text.
    // Digits 100 wide at x 22 put the caret at 130; without digits it stands at 22.
    display.get("caret").x = digits.x + (code ? digits.width + 8 : 0);
  }

  // ---- what it is worth

  btnConfirmCall(): void {
    // The machine is busy until its callback has run. A second tap in that time would open the
    // reward view twice.
    if (this.machine.isBusy) return;
    if (this.isLoading && !vq.common.redeemCodeData.reward) {
      vq.ui.UImodel.showToast("正在加载...");
      return;
    }
    const codes = recordsOf<RedeemCodeEntry>(vq.common.redeemCodeData.reward);
    // The table may hold a code as a number, hence String. The test of redeemStr keeps an empty
    // display from matching an entry.
    const code = codes.find(({ str }) => this.redeemStr && String(str) === this.redeemStr);
    const rewards = readRewards(code?.reward);
    const refusal = code && rewards.length ? refusalOf(code) : "无效的兑换码";
    if (!code || refusal) {
      vq.ui.UImodel.showToast(refusal);
      this.shake();
      return;
    }
    this.machine.drop(() => {
      vq.ui.open(vq.ui.views.receiveReward, rewards, code);
      this.CloseView();
    });
  }

  private shake(): void {
    const display = this.view.get("display");
    // A new refusal may come in the middle of a shake, so the display is stopped and put back
    // first. Three nods of 0.08 seconds and the delay of 0.2 keep the tint for about 0.44 seconds.
    display.stopActions();
    display.x = 0;
    display.get("screen").color = 0xff9a9a;
    const nod = tween(display).to(0.02, { x: 8 }).to(0.04, { x: -8 }).to(0.02, { x: 0 });
    tween(display)
      .repeat(3, nod)
      .delay(0.2)
      .call(() => {
        display.get("screen").color = 0xffffff;
      })
      .start();
  }
}
