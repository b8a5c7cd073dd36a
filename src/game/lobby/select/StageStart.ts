/*
 * Takes the player from the start button into the chosen stage through a chain of gates: a boss
 * warning, the unlock check, the power check, the offer of a super start and a possible
 * advertisement. Each gate hands on to the next method directly or as a callback, and a failed
 * check ends the chain with a message. The stage is read anew from customManager at each gate
 * until toGame fixes it and pays through depart.
 */
import { GameManager } from "@/game/services/GameManager";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import type { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { wsconf } from "@/vq/scripts/wsconf";
import { isAdDue, showAdBetween } from "../betweenScreens";
import { bossLevelInfo } from "./bossLevelInfo";
import { depart } from "./depart";

/** A kind of advertisements for `showAd`. */
const INTERSTITIAL = 3;

/** The way from the start button into the chosen stage, step by step; nothing is paid before the last one. */
export class StageStart {
  /**
   * Set once and not taken back here, so one object serves one start.
   */
  isPaid = false;

  constructor(private readonly view: UIView) {}

  private get stageId(): number {
    return GameManager.customManager.curLevelId;
  }

  private get power(): number {
    return GameManager.customManager.levelConf.get(this.stageId)?.power ?? 0;
  }

  clickStartGame(): void {
    if (this.isPaid) return;
    const { ui } = vq;
    const { curSelectMode, curCustomLevel, curLittleLevel } = GameManager.customManager;
    if (bossLevelInfo[curSelectMode]?.[curCustomLevel - 1]?.[curLittleLevel])
      ui.open(ui.views.bossLevelTip, () => this.toStartGame());
    else this.toStartGame();
  }

  toStartGame(): void {
    GameManager.AudioMgr.addClickEffect();
    const [chapter, stage] = GameManager.userManager.UserLevel.curSectionData;
    // The id at the player's furthest spot is the highest that may start: 12 lets stage 12 pass
    // but not 13. A missing chapter or stage gives 0, which refuses every positive id.
    const reached = GameManager.customManager.CustomConfByLevel(chapter)?.levels[stage] ?? 0;
    if (reached >= this.stageId) this.startGame();
    else vq.ui.UImodel.showToast("需要先通过前面的关卡");
  }

  startGame(): void {
    const { customManager, ErrMgr, userManager } = GameManager;
    if (userManager.UserData.power < this.power) {
      ErrMgr.noPowerTip(true);
      return;
    }
    const offer = customManager.isCanUserSuperStart(this.stageId);
    const goOn = () => this.checkStartGameShowAd();
    if (offer.isUseSuper) vq.ui.open(vq.ui.views.superStart, this.stageId, goOn, offer);
    else goOn();
  }

  checkStartGameShowAd(): void {
    if (this.isAdDue()) showAdBetween("selectLevel", `${this.stageId}_selectLevel`, () => this.toGame());
    else this.toGame();
  }

  /**
   * Until guideStartGame is finished, firstLevelAd has the last word; afterwards it no longer
   * matters.
   */
  private isAdDue(): boolean {
    const { customManager, guideManager, variableManager } = GameManager;
    const { isStartGameAd, firstLevelAd } = wsconf();
    return (
      isAdDue(isStartGameAd) &&
      !variableManager.noInterstitialAd &&
      customManager.showAd(this.stageId, INTERSTITIAL) &&
      (guideManager.isFinish("guideStartGame") || firstLevelAd)
    );
  }

  toGame(): void {
    // An advertisement may answer twice.
    if (this.isPaid) return;
    // Set before anything is paid or opened, so a second answer stops at the check above and the
    // power goes down once.
    this.isPaid = true;
    const { ui } = vq;
    // Held for the callback below, which runs later, when curLevelId may have changed.
    const { stageId } = this;
    for (const view of ["onlineReward", "redeemCode", "emailView", "readEmail"] as const)
      ui.closeUI(ui.views[view]);
    depart(this.view, stageId, this.power, () => {
      const { AudioMgr, userManager } = GameManager;
      vq.adMgr.trackApp("levelstart", { totalplayer: stageId });
      vq.event.trigger(vq.event.events.Game_InGame);
      userManager.UserLevel.extraPetTime--;
      userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERLEVEL);
      AudioMgr.stopBGM();
      this.view.CloseView();
    });
  }
}
