/*
 * Presents the tentacle whose id it was opened with, picks the buttons that suit the host, and
 * starts a guide if one is tied to the tentacle or the current stage. All three buttons lead to
 * the same finish, which announces the id and closes the view, so the choice of buttons changes
 * what is seen and not what happens.
 */
import { Label, register } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import type { GuideName } from "@/game/services/GuideManager";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";

/** What a new tentacle, or the stage that comes with it, makes the player meet next. */
const LESSONS: { stage: number; claw: number; name: GuideName }[] = [
  { stage: 10401, claw: 1018, name: "guideStealth" },
  { stage: 10501, claw: 1022, name: "guideTrunk" },
];
/** Of the interface kinds that hosts can keep free of advertisements. */
const NATIVE_ADS = 2;

declare module "@/vq/scripts/ViewConfig" {
  interface ViewData {
    unLockClaw: [clawId: number];
  }
}

/** Presents a tentacle that the shop sells from now on. */
export class UnLockClawView extends UIView<"unLockClaw"> {
  static {
    register(UnLockClawView, "UnLockClawView");
  }
  private clawId = 0;

  protected override onInit(): void {
    for (const name of ["btn_get", "btn_continue", "btn_continueTT"])
      this.onClick(this.view.get(name), this.finish);
  }

  protected override onShow(): void {
    [this.clawId] = this._data;
    const row = GameManager.shopManager.clawConf.get(this.clawId);
    if (!row) return;
    this.view.get("clawName").need(Label).string = row.name;
    this.view.get("clawDes").need(Label).string = row.des;
    this.LoadImage(this.view.get("clawImg"), `texture/ClawImg/award_${row.res}`);
    this.showButtons();
    const stageId = GameManager.customManager.curLevelId;
    // Either match is enough and the earlier entry wins: claw 1022 shown on stage 10401 starts
    // guideStealth, not guideTrunk.
    const lesson = LESSONS.find(({ stage, claw }) => stage === stageId || claw === this.clawId);
    if (lesson) GameManager.guideManager.runGuid(lesson.name);
  }

  private showButtons(): void {
    const { isOppo, isVivo, isTT, isWX } = vq.adMgr;
    const { customManager } = GameManager;
    const hasAds = customManager.showAd(customManager.curLevelId, NATIVE_ADS);
    // The defaults suit a host that is none of the four: btn_get beside btn_continue. Oppo and
    // Vivo lose btn_continue and get btn_continueTT only if isShowConfirm is set. On TT and WX
    // btn_get stands alone when showAd says yes, and btn_continueTT stands alone when it says no.
    const shown = {
      btn_get: true,
      btn_continue: !isOppo && !isVivo && !isTT && !isWX,
      btn_continueTT: false,
    };
    if (isOppo || isVivo) shown.btn_continueTT = Boolean(vq.common.DynamicData.isShowConfirm);
    if ((isTT || isWX) && !hasAds) {
      shown.btn_get = false;
      shown.btn_continueTT = true;
    }
    for (const [name, isShown] of Object.entries(shown)) this.view.get(name).active = isShown;
  }

  private finish(): void {
    // Sends the id that onShow stored, before the view closes.
    vq.event.trigger(vq.event.events.UNLOCK_CLAW, this.clawId);
    this.CloseView();
  }
}
