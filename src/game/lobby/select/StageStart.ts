import { engine } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import type { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { wsconf } from "@/vq/scripts/wsconf";
import { bossLevelInfo } from "./bossLevelInfo";
import { depart } from "./depart";

/** A kind of advertisements for `showAd`. */
const INTERSTITIAL = 3;
/** Code of the attribution service; a setting of a published build. */
const INTERSTITIAL_EVENT = "";

/** The way from the start button into the chosen stage, step by step; nothing is paid before the last one. */
export class StageStart {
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
      ui.openUI(ui.views.bossLevelTip, null, null, () => this.toStartGame());
    else this.toStartGame();
  }

  toStartGame(): void {
    GameManager.AudioMgr.addClickEffect();
    const [chapter, stage] = GameManager.userManager.UserLevel.curSectionData;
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
    if (offer.isUseSuper) vq.ui.openUI(vq.ui.views.superStart, undefined, null, this.stageId, goOn, offer);
    else goOn();
  }

  checkStartGameShowAd(): void {
    const { adMgr } = vq;
    if (!this.isAdDue()) {
      this.toGame();
      return;
    }
    adMgr.adjustEventApp(INTERSTITIAL_EVENT);
    adMgr.trackApp("InterstitialAd", { success: `${this.stageId}_selectLevel` });
    adMgr.showInterstitialAd("selectLevel", () => this.toGame());
  }

  private isAdDue(): boolean {
    const { adMgr } = vq;
    const { customManager, guideManager, variableManager } = GameManager;
    const { isStartGameAd, firstLevelAd } = wsconf();
    return (
      isStartGameAd > 0 &&
      engine.now() - adMgr.endInterstitialAdTime > isStartGameAd * 1000 &&
      (adMgr.isWX || adMgr.isTT || adMgr.isQQ || adMgr.isGOOGLE) &&
      guideManager.isFinish("guideAssemble") &&
      !variableManager.noInterstitialAd &&
      customManager.showAd(this.stageId, INTERSTITIAL) &&
      (guideManager.isFinish("guideStartGame") || firstLevelAd)
    );
  }

  toGame(): void {
    // An advertisement may answer twice.
    if (this.isPaid) return;
    this.isPaid = true;
    const { ui } = vq;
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
