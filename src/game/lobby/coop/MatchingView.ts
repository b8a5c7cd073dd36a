/*
 * Plays a search for a partner and then starts the chosen co-operation stage. Showing the view
 * draws a waiting time, update counts it up to the end, found reveals the partner and sets a short
 * countdown, and when that runs out startGame departs. The flag isWaiting and the countdown
 * together tell which phase is running, so update handles only one of them in a frame.
 */
import { Label, ProgressBar, register, tween } from "@/engine";
import { PARTNER } from "@/game/player/views/Player";
import { GameManager } from "@/game/services/GameManager";
import { WHITE } from "@/ui";
import { joined } from "@/vq/scripts/helpers/texts";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { depart } from "../select/depart";
import { LBL_Scroll } from "./LBL_Scroll";

/** Seconds between finding the partner and the start. */
const PAUSE = 1.5;
/** Until it is found only its outline shines through. */
const UNKNOWN = 90;

/** Looks for a partner. It is always the computer, so the wait is drawn by lot. */
export class MatchingView extends UIView {
  static {
    register(MatchingView, "MatchingView");
  }
  private isWaiting = false;
  private waited = 0;
  private total = 0;
  /** Seconds to the start; 0 while it is not due. */
  private countdown = 0;

  protected override onInit(): void {
    this.onClick(this.view.get("panel/btn_cancel"), this.cancel);
  }

  private setText(name: string, text: string): void {
    this.view.get(`panel/${name}`).need(Label).string = text;
  }

  protected override onShow(): void {
    // The text promises predicted seconds while the bar runs for total, which may differ. With 5
    // and an offset of -4 the wait is 1 second; with 3 and -4 the sum would be -1, so 2 is added
    // instead and the wait is 5. Thus total stays above 0 and can be divided by.
    const predicted = vq.randomNum(2, 8);
    const offset = vq.randomNum(-4, 4);
    this.total = predicted + (predicted + offset > 0 ? offset : 2);
    this.waited = 0;
    this.countdown = 0;
    this.isWaiting = true;
    this.view.get("panel/btn_cancel").active = true;
    Object.assign(this.view.get("panel/partner"), { color: WHITE, opacity: UNKNOWN });
    this.view.get("panel/question").active = true;
    this.setText(
      "lbl_predictTime",
      joined(LanguageManager.instance.getText("预计匹配时间:"), `${predicted}S`),
    );
    this.showWait();
  }

  private showWait(): void {
    this.setText("lbl_waitTime", `${Math.floor(this.waited)}S`);
    // The last frame usually steps past total, so the share is cut at 1.
    this.view.get("panel/progressBar").need(ProgressBar).progress = Math.min(1, this.waited / this.total);
  }

  override update(dt: number): void {
    if (this.isWaiting) {
      this.waited += dt;
      this.showWait();
      if (this.waited >= this.total) this.found();
    } else if (this.countdown > 0) {
      this.countdown -= dt;
      // The countdown is at or below 0 from here on, which keeps startGame from running again in
      // the next frame.
      if (this.countdown <= 0) this.startGame();
    }
  }

  private found(): void {
    this.isWaiting = false;
    this.countdown = PAUSE;
    // This also stops the cycling dots, which would otherwise overwrite the message.
    this.view.get("panel/lbl_tip").need(LBL_Scroll).setNewStr("匹配完成");
    this.view.get("panel/btn_cancel").active = false;
    this.view.get("panel/question").active = false;
    const partner = this.view.get("panel/partner");
    partner.color = PARTNER;
    partner.opacity = 255;
    // Read before the tween begins, so that the figure swells by a quarter and returns to its own
    // size.
    const { scale } = partner;
    tween(partner)
      .to(0.12, { scale: scale * 1.25 })
      .to(0.3, { scale }, "backOut")
      .start();
  }

  private startGame(): void {
    const { customManager, AudioMgr, ErrMgr, userManager } = GameManager;
    const stageId = customManager.multiSwitchByMaxMin(
      customManager.curCustomLevel,
      customManager.curLittleLevel,
    );
    const row = customManager.multiLevelConf.get(stageId);
    // The map has checked the power already, but it is checked again here because the wait lies
    // between.
    if (row && userManager.UserData.power >= row.power) {
      depart(this, stageId, row.power, () => {
        vq.event.trigger(vq.event.events.Game_InGame);
        AudioMgr.stopBGM();
        this.CloseView();
      });
      return;
    }
    // Its cancel button is gone by now, so the screen must not stay.
    this.CloseView();
    if (row) ErrMgr.noPowerTip();
    else vq.ui.UImodel.showToast("关卡不存在");
  }

  private cancel(): void {
    // Once the partner is found the start can't be called off.
    if (!this.isWaiting) return;
    this.isWaiting = false;
    this.CloseView();
  }
}
