/*
 * Shows the pause menu and acts on its two buttons: one resumes the battle, the other opens the
 * home view and takes the battle down behind it.
 */
import { register } from "@/engine";
import { settleStage } from "@/game/battle/stage/unpaidStage";
import { sideAds } from "@/game/lobby/dialogs/sideAds";
import { GameManager } from "@/game/services/GameManager";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";

/** The pause menu: volumes, going on, leaving. */
export class OptionView extends UIView {
  static {
    register(OptionView, "OptionView");
  }

  override exports = sideAds(448);

  protected override onInit(): void {
    this.onClick(this.view.get("btn_continue"), () => {
      // BattleView lifts its pause on this, unless the stage is over or the house lesson holds it.
      vq.event.trigger(vq.event.events.Game_Resume);
      this.CloseView();
    });
    this.onClick(this.view.get("btn_exit"), this.goHome);
  }

  protected override onShow(): void {
    vq.adMgr.vorrelTrack("showOptionView");
    vq.adMgr.dotSendEvent("showView_", { optionView: "1" });
  }

  private goHome(): void {
    const { event, ui } = vq;
    this.CloseView();
    GameManager.AudioMgr.stopBGM();
    GameManager.skinManager.checkSkinsWearStatus();
    ui.openUI(ui.views.home, () => {
      // BattleView clears its scene on this event, so it must come before the battle view is
      // closed below.
      event.trigger(event.events.Game_BackHome);
      // The stage may have been decided a moment before.
      settleStage();
      ui.closeUI(ui.views.gameResult);
      ui.closeUI(ui.views.battle);
    });
  }
}
