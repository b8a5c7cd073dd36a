/*
 * Gives a reward once to a player who has bought something, and leads everybody else to the store.
 * Whether it can be taken is settled at the end of the opening animation and read when confirm is
 * pressed; the dialog closes in both cases.
 */
import { register } from "@/engine";
import { showNotice } from "@/game/lobby/dialogs/showNotice";
import { GameManager } from "@/game/services/GameManager";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { showMoney } from "./rewards";

/** Unlimited lives for everybody who has ever bought something. */
export class ReceiveLifeReward extends UIView {
  static {
    register(ReceiveLifeReward, "ReceiveLifeReward");
  }
  private canTake = false;

  protected override onInit(): void {
    const panel = this.view.get("panel");
    this.onClick(panel.get("btn_confirm"), this.confirm);
    this.onClick(panel.get("btn_close"), () => this.CloseView());
    this.onClick(panel.get("btn_info"), () =>
      showNotice("如果您的生命值为0，您将失去所有的关卡、金币和触手。请注意安全！"),
    );
  }

  protected override onShow(): void {
    vq.adMgr.vorrelTrack("showGetRewardView");
  }

  protected override onAniEnd(): void {
    // Both conditions must hold: not received before, and something bought.
    this.canTake = !GameManager.userManager.UserData.isReceiveFreeLife && GameManager.storeMgr.isBuy();
  }

  private confirm(): void {
    if (this.canTake) this.take();
    else vq.ui.openUI(vq.ui.views.storeView, () => vq.event.trigger(vq.event.events.OPENSHELLSHOP, true));
    this.CloseView();
  }

  private take(): void {
    const { userManager, AudioMgr } = GameManager;
    const { adMgr, event } = vq;
    adMgr.trackApp("first purchase reward", { click: 1 });
    // Set and saved before the event and the reward screen, so whatever reacts to them already
    // finds the reward marked as received.
    userManager.UserData.isReceiveFreeLife = true;
    userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERINFO);
    event.trigger("receiveLifeReward");
    showMoney({ hp: 1, confirm: () => AudioMgr.resumeBGM() });
  }
}
