/*
 * Presents the result of a stage, pays it and goes back to the assemble screen. The outcome shows
 * at once, while prizes and buttons follow through `redraw` when the opening animation ends. From
 * there the plain button leads through `singleReward`, perhaps with an interstitial, and the other
 * through a rewarded video; both end in `pay` and `closeView`. Since advertisements answer later,
 * the flags `isPaid`, `isChosen` and `isClose` keep overlapping taps and callbacks from paying or
 * leaving twice.
 */
import { Label, register, type SceneNode, Sprite, tween } from "@/engine";
import type { GameResultData } from "@/game/battle/records";
import { payStage } from "@/game/battle/stage/unpaidStage";
import { HeadMood, OctopusHeadSp } from "@/game/collections/preview/OctopusHeadSp";
import { showMoney } from "@/game/rewards/items/rewards";
import { videoSuffix } from "@/game/rewards/videoSuffix";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import { onItsDay } from "@/game/services/sameDay";
import { tellFull } from "@/game/services/tellFull";
import { kit, wobble } from "@/ui";
import { Native_Index } from "@/vq/scripts/nativeAds";
import { ScrollNum } from "@/vq/scripts/ScrollNum";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { isAssembleTaught, offerNoAds, openLimitShop, showGifts } from "./afterResult";
import { crownHeight } from "./crownHeight";
import { livesLeft } from "./HeartInfo";
import { LifeOffer } from "./LifeOffer";
import { rewardMultiplier } from "./rewardMultiplier";

const folder = "texture/gameResultUI/";
/**
 * Must match the x of the two prizes in the layout.
 */
const PRIZE_X = 156;

declare module "@/vq/scripts/ViewConfig" {
  interface ViewData {
    gameResult: [GameResultData];
  }
}

/** Shows what a stage brought, pays it once, and leads home. */
export class GameResultView extends UIView<"gameResult"> {
  static {
    register(GameResultView, "GameResultView");
  }
  result!: GameResultData;
  private isPaid = false;
  /** The plain reward was chosen; it may wait for an advertisement. */
  private isChosen = false;
  private isClose = false;
  /** What the gold was multiplied by. */
  private isMulCount = 1;
  private isOpenLimitShop = false;
  private resultView!: SceneNode;
  private readonly lifeOffer = new LifeOffer(this);

  private get isWon(): boolean {
    return this.result.status === 1;
  }

  /** During the lessons the way on stands where advertisements would. */
  private get hasRoomForAds(): boolean {
    return isAssembleTaught() || GameManager.ws.wsconf.guideShowBanner;
  }

  protected override onInit(): void {
    this.resultView = this.view.get("resultView");
    this.resultView.get("btn_get").on("touch-end", this.clickGet, this);
    this.resultView.get("btn_doubleGet").on("touch-end", this.videoGetDouble, this);
    // The life offer is checked again whenever this event comes, not only on a redraw.
    vq.event.add(vq.event.events.FixLifeTime, this, () => this.lifeOffer.check());
  }

  protected override onShow(): void {
    this.result = this._data[0];
    // The flags belong to one result, so each show has to reset them; a leftover `isPaid` would
    // block the next payment.
    this.isOpenLimitShop = this.isPaid = this.isChosen = this.isClose = false;
    this.isMulCount = 1;
    if (vq.common.DynamicData.gameResultBanner) {
      const showBannar = this.hasRoomForAds && GameManager.customManager.showAd(this.result.curLevel, 1);
      this.bannerInfo = { showBannar, needReset: true };
    }
    this.resultView.active = false;
    this.showOutcome();
  }

  protected override onAniEnd(): void {
    this.redraw();
  }

  /**
   * Can run repeatedly, since it touches none of the payment flags. `showButtons` puts the plain
   * button back to its basic state before it decides on an offer.
   */
  redraw(): void {
    this.resultView.active = true;
    this.showRewards();
    this.showButtons();
    this.showOutcome();
    this.lifeOffer.check();
  }

  private showOutcome(): void {
    const icons = this.view.get("commonView/iconLayout");
    const outcome = this.isWon ? "success" : "fail";
    this.LoadImage(icons.get("lab_ttile"), `${folder}${outcome}_title`);
    icons.get("ribbon").need(Sprite).picture = kit(this.isWon ? "ribbon" : "ribbon-blue");
    icons.get("confetti").active = this.isWon;
    this.showHero();
  }

  private showHero(): void {
    const hero = this.view.get("commonView/hero");
    const head = hero.get("octopus/octopusHead").need(OctopusHeadSp);
    head.setMood(this.isWon ? HeadMood.IDLE : HeadMood.FAIL);
    const crown = hero.get("crown");
    // A height of 0 or less means that this head wears no crown, even after a win.
    crown.y = crownHeight(head.getHeadName());
    crown.active = this.isWon && crown.y > 0;
  }

  private showRewards(): void {
    const { goldCount, shellCount } = this.result;
    const money = this.resultView.get("moneyShow");
    const show = (name: string, label: string, count: number) => {
      const row = money.get(name);
      row.active = count > 0;
      popUp(row);
      row.get(label).need(ScrollNum).setScrollNum(count, "+");
    };
    show("goldShow", "lbl_goldCount", goldCount);
    show("shellShow", "lbl_shellCount", shellCount);
    // A single prize stands in the middle.
    const side = goldCount > 0 && shellCount > 0 ? PRIZE_X : 0;
    // With 120 gold and no shells `side` is 0 and the gold stands in the middle; with both, gold
    // goes to -156 and shells to 156.
    money.get("goldShow").x = -side;
    money.get("shellShow").x = side;
    // A lost stage shows its prizes too, but without the coin sound, the win events and the native
    // advertisement.
    if (!this.isWon) return;
    GameManager.AudioMgr.playCoins();
    if (canGetDouble()) vq.adMgr.dotSendEvent("showView_", { overWinBtn: "1" });
    vq.adMgr.dotSendEvent("showView_", { overWin: "1" });
    if (this.hasRoomForAds) this.showNativeAD("prefab/ad/resultItemNativeBanner");
  }

  private showButtons(): void {
    const { resultType, resultLevelId, showMul, showResultGuide } = GameManager.ws.wsconf;
    const { resultView, isWon } = this;
    const get = resultView.get("btn_get");
    const double = resultView.get("btn_doubleGet");
    const hand = get.get("hand");
    const isTaught = isAssembleTaught();
    get.active = true;
    get.setPosition(0, -30);
    get.get("getLife").active = !isWon;
    get.get("background").active = !isTaught;
    get.get("outline").active = isTaught;
    double.active = hand.active = false;
    if (!this.hasRoomForAds) {
      // `resultView` itself is at -45, so the button ends up at -315, close to the `ad` node at
      // -300.
      get.y = -270;
      // Nothing else stands in the panel yet.
      resultView.get("moneyShow").setPosition(0, 110);
      resultView.get("moneyShow").scale = 1.25;
      this.view.get("commonView/life").y = -110;
      return;
    }
    // Type 0 means no double offer, except on the levels listed in `resultLevelId`.
    const isPlain = resultType === 0 && !resultLevelId.includes(this.result.curLevel);
    hand.active = showResultGuide && resultType === 0 && GameManager.guideManager.isFinish("guidePlay");
    if (!canGetDouble() || !isTaught) return;
    hand.x = isPlain ? 63 : 0;
    if (!isPlain && showMul && this.result.goldCount > 0) this.offerDouble(get, double);
    popHand(hand);
  }

  private offerDouble(get: SceneNode, double: SceneNode): void {
    // The label shows only what is added: 100 gold at a multiplier of 3 reads 200, while the
    // picture names the 3.
    const times = rewardMultiplier(this.result);
    double.active = true;
    double.get("doublueGetLife").active = !this.isWon;
    double.get("mulCount/lbl_mulCount").need(Label).string = this.result.goldCount * (times - 1);
    this.LoadImage(double.get("lbl_mul"), `${folder}lbl_rewardMul${times}`);
    double.setPosition(0, -30);
    wobble(double);
    const showGet = () => {
      get.active = true;
      get.y = -130;
    };
    const delay = GameManager.ws.wsconf.getDelayTime;
    // The plain button is hidden first and comes back 100 below the offer, after `getDelayTime`
    // seconds or at once if that is 0.
    get.active = false;
    if (delay > 0) this.scheduleOnce(showGet, delay);
    else showGet();
  }

  private showNativeAD(prefabPath: string): void {
    const place = {
      x: 0,
      y: 0,
      type: Native_Index.Native_GameResult,
      prefabPath,
      nodePath: ["view", "ad"],
      needSafe: false,
      delay: 100,
    };
    this.nativeExports = [place];
    // At any other rate the place is only noted in `nativeExports` and not shown from here.
    if (vq.common.DynamicData.customAdRate === 1) vq.adMgr.showNativeAd(place, this.node);
  }

  // ---- paying and leaving

  private clickGet(): void {
    // Set before any advertisement starts, so no double video can be opened while the plain reward
    // is under way.
    this.isChosen = true;
    // Without lives after a defeat the view starts leaving first, and the payment follows with
    // `leaves` false because the way home is already taken.
    if (!this.isWon && livesLeft() <= 0) {
      this.closeView();
      this.singleReward(false);
    } else {
      this.singleReward(true);
    }
  }

  /**
   * Pays the plain reward, directly or as the callback of an interstitial. With `leaves` the view
   * closes after the payment, so it stays open behind the advertisement.
   */
  private singleReward(leaves: boolean): void {
    const pay = () => {
      this.pay(1);
      if (leaves) this.closeView();
    };
    const { customManager, guideManager, ws } = GameManager;
    const mayInterrupt = guideManager.isFinish("guidePlay") || ws.wsconf.guideEndAd;
    // The order matters to `showAd`: it isn't asked at all while the guide forbids interruptions.
    if (!mayInterrupt || !customManager.showAd(this.result.curLevel, 3)) {
      pay();
      return;
    }
    const success = `${customManager.curLevelId}_gameOver`;
    vq.adMgr.trackApp("InterstitialAd", { success });
    vq.adMgr.showInterstitialAd("gameOver", pay);
  }

  private videoGetDouble(): void {
    if (this.isPaid || this.isChosen || tellFull(PROPTYPE.GOLD)) return;
    const placement = this.isWon ? "winDoubleReward" : "failDoubleReward";
    const { userManager } = GameManager;
    // The counter is prepared before the video but called only in its callback, so a video that
    // doesn't deliver uses up none of the day's offers.
    const count = onItsDay(() => userManager.UserDaily.doubleGet++);
    vq.adMgr.playRewardVideo(placement, videoSuffix(), () => {
      count();
      const times = rewardMultiplier(this.result);
      if (this.isPaid) {
        // The video came late, and the player had taken the single reward.
        const goldCount = this.result.goldCount * (times - 1);
        userManager.fixGold(goldCount, "level", `${this.result.curLevel}_gameResult`);
        showMoney({ goldCount });
        return;
      }
      // Has to be set before `closeView`, whose `arrive` passes it on to the gold animation.
      this.isMulCount = times;
      this.pay(times);
      this.closeView();
    });
  }

  /** Once for each result, however often the buttons are tapped. */
  private pay(times: number): void {
    if (this.isPaid) return;
    // Only the gold is multiplied: 50 gold and 4 shells at a multiplier of 2 pay 100 and 4. The
    // flag is set before paying, so a nested call finds it already done.
    this.isPaid = true;
    const { goldCount, shellCount, curLevel } = this.result;
    payStage(goldCount * times, shellCount, "level", `${curLevel}_gameResult`);
  }

  /**
   * The flag comes first because `arrive` reads it to open the shop on the assemble screen.
   */
  leaveForStore(): void {
    this.isOpenLimitShop = true;
    this.closeView();
  }

  /**
   * Starts the way home and can be reached from several callbacks, hence the guard. `CloseView`
   * with a capital is the inherited method that closes this view.
   */
  private closeView(): void {
    if (this.isClose) return;
    this.isClose = true;
    const { event, ui } = vq;
    const { userManager, skinManager } = GameManager;
    userManager.UserDaily.showRemoveAdTimes++;
    userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_DAILY);
    event.trigger(event.events.Game_BackHome);
    // Runs as the callback of opening the assemble screen; the battle and this view are closed
    // only here, so they stay up until then.
    const arrive = () => {
      skinManager.checkSkinsWearStatus();
      if (this.isOpenLimitShop) openLimitShop();
      event.trigger(event.events.addGoldAni, this.result.goldCount, this.isMulCount);
      if (this.isWon) showGifts(this.result.curLevel);
      ui.closeUI(ui.views.battle);
      this.CloseView();
    };
    ui.openUI(ui.views.assemble, arrive, undefined, { showIns: offerNoAds });
    GameManager.AudioMgr.stopBGM();
  }
}

/**
 * With a limit of 3 the offer is made at counts 0, 1 and 2 and no longer at 3.
 */
const canGetDouble = () => GameManager.userManager.UserDaily.doubleGet < GameManager.ws.wsconf.doubleGet;

function popUp(prize: SceneNode): void {
  // A redraw may come while the last tween still runs; stopping it keeps the two from both setting
  // the scale.
  prize.stopActions();
  prize.scale = 0.3;
  tween(prize).to(0.35, { scale: 1 }, "backOut").start();
}

/**
 * The opacity stays 0 while the scale goes from 2 to 1 and is set only afterwards, so the hand
 * appears at its final size.
 */
function popHand(hand: SceneNode): void {
  hand.scale = 2;
  hand.opacity = 0;
  tween(hand).to(0.2, { scale: 1 }).set({ opacity: 255 }).start();
}
