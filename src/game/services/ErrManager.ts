import { engine } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import { GameManager } from "./GameManager";

export enum EErrCode {
  NOGOLD = 10001,
  NOSHELL = 10002,
}

/** Tells the player what is short, and opens the screen where more can be had. */
export class ErrManager {
  private errTipTime = 0;
  private curShowStr = "";

  noGoldTip(): void {
    vq.ui.UImodel.showToast("金币不足");
    // It would cover what a running lesson points at.
    if (!GameManager.guideManager.guidName) vq.ui.openUI(vq.ui.views.freeCoin);
    this.report("NoCoin", GameManager.userManager.UserData.coin);
  }

  noShellTip(tag: string): void {
    vq.ui.UImodel.showToast("贝壳不足");
    vq.ui.openUI(vq.ui.views.freeShell);
    this.report("NoShell", `${GameManager.userManager.UserData.shell}_${tag}`);
  }

  noPowerTip(atStageStart = false): void {
    vq.ui.UImodel.showToast("体力不足");
    vq.ui.open(vq.ui.views.freePower, atStageStart);
    this.report("NoPower", GameManager.userManager.UserData.power);
  }

  private report(event: string, value: number | string): void {
    vq.adMgr.trackApp(event, { [GameManager.customManager.curLevelId]: value });
  }

  /** Shows a toast, but not the same one again within the gap in milliseconds. */
  toastTip(text: string, gap = 1000): void {
    const now = engine.clock.elapsed;
    if (text === this.curShowStr && now - this.errTipTime <= gap) return;
    this.errTipTime = now;
    this.curShowStr = text;
    vq.ui.UImodel.showToast(text);
  }
}
