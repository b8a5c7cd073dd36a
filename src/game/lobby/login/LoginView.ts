/*
 * Runs the loading screen from the start of the services to the hand-over. `loadRes` loads in
 * steps and raises `val`, while `update` lets the bar creep after it and calls `toGame` once `val`
 * is 1. `toGame` may be called from several sides and does nothing until the start-up
 * advertisement is closed and any consent is given; the events for these call it again. It then
 * hands over once, to the home screen or, for a new player, to the tutorial battle.
 */
import { engine, Label, ProgressBar, register, type SceneNode } from "@/engine";
import { settleStage } from "@/game/battle/stage/unpaidStage";
import { GameManager } from "@/game/services/GameManager";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import { DebugMgr } from "@/vq/scripts/DebugMgr";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { startAccount } from "./account";
import { fetchScene, loadTutorial, openTutorial, reportLoad } from "./tutorialBattle";

/** What the bar gains each frame. */
const CREEP = 0.008;
/** Seconds after which a start-up advertisement counts as closed. */
const SPLASH_LIMIT = 10;
/** Seconds that a loading step may take before it is reported. */
const SLOW = 3;
/** More than an honest player gets. */
const SUSPICIOUS = { coins: 200000, claws: 16 };

/** The first screen: starts the services, loads what comes next and hands over to it. */
export class LoginView extends UIView {
  static {
    register(LoginView, "LoginView");
  }
  /** How much is loaded, 0 to 1; the bar creeps after it. */
  val = 0;
  /**
   * What the bar shows. It passes `val` by one step at most and then waits.
   */
  curPro = 0;
  /**
   * Says that loading has led to a first call of `toGame`, not that the hand-over took place;
   * `isHandedOver` tells that.
   */
  isToGame = false;
  agreeLogin = false;
  /**
   * True from the start, so that hosts without a consent step are not held up; `awaitConsent`
   * takes it back.
   */
  isAgree = true;
  isOpenPermiss = false;
  waitSplashTime = 0;
  /**
   * Seconds since the current loading step began; `update` adds to it and `timed` resets it.
   */
  loadTime = 0;
  private isHandedOver = false;
  private progress!: SceneNode;
  private percent!: SceneNode;
  private airplane!: SceneNode;

  protected override onInit(): void {
    const { view } = this;
    this.progress = view.get("progressBar");
    this.percent = view.get("progressVal");
    this.airplane = view.get("img_airplane");
    const { adMgr, event } = vq;
    const service = view.get("serviceBtn");
    const repair = view.get("repairBtn");
    service.active = adMgr.isWX;
    repair.active = adMgr.isWX || adMgr.isTT || adMgr.isHW || adMgr.isQQ;
    this.onClick(service, this.onService);
    this.onClick(repair, this.onRepair);
    GameManager.init();
    event.add(event.events.LOGIN_SUCCESS, this, this.onAgreed);
    // Before everything is loaded this does nothing, as `update` calls `toGame` later anyway.
    event.add(event.events.CLOSE_SPLASH, this, () => this.val >= 1 && this.toGame());
    event.add(event.events.ON_LINE, this, this.getOnlineParam);
  }

  protected override onShow(): void {
    this.curPro = this.val = 0;
    // Not awaited: the label below is set while loading goes on.
    this.loadRes();
    this.showVerLabel();
  }

  private onService(): void {
    vq.adMgr.dotSendEvent("click_", { loadingcustomer: "1" });
    vq.adMgr.openCustomerServiceConversation();
  }

  private onRepair(): void {
    vq.adMgr.dotSendEvent("click_", { loadingRestart: "1" });
    vq.adMgr.restartGame();
  }

  showVerLabel(): void {
    const { adMgr } = vq;
    // Falls back to "1.0.0" on other hosts, and also when Oppo or Vivo gives no version.
    const version = ((adMgr.isOppo || adMgr.isVivo) && adMgr.curClientVersion) || "1.0.0";
    this.view.get("sdkVersionLabel").need(Label).string = `SDKVersion：${version}`;
  }

  getOnlineParam(): void {
    DebugMgr.getInstance().init();
    startAccount();
    if (this.val >= 1 && this.isToGame) this.toGame();
  }

  /** The game runs without a network. */
  checkNet(): boolean {
    return true;
  }

  // ---- loading

  async loadRes(): Promise<void> {
    const { AudioMgr, dataManager, resManager, guideManager } = GameManager;
    this.checkNet();
    this.getOnlineParam();
    // Must come before `needsConsent`, which reads it on QQ.
    this.isOpenPermiss = GameManager.ws.wsconf.showPermiss;
    if (this.needsConsent()) this.awaitConsent();
    this.loadTime = 0;
    this.isToGame = false;
    this.val = 0.3;
    reportLoad("userLoadRes", "LoadStart");
    await this.timed("BundleSuccess", "bundle", this.loadBundle());
    await this.timed("ConfSuccess", "conf", dataManager.loadConf());
    // Asked for before the pools load and handed to `loadTutorial` after them. It is null once
    // `guidePlay` is finished, and then the last step fetches pictures instead.
    const scene = guideManager.isFinish("guidePlay") ? null : fetchScene();
    AudioMgr.prepareLobby();
    vq.ui.isFinishGuide = guideManager.isFinish("guideStartGame");
    vq.ui.setInGameTime();
    this.val = 0.5;
    await this.timed("RolePoolSuccess", "RolePool", resManager.rolePools.LoadPoolConf("res"));
    this.val = 0.52;
    await this.timed("effectPoolSuccess", "effectPool", resManager.effectPool.LoadPoolConf("res"));
    this.val = 0.55;
    // The pool may be filled already, and then is not loaded again.
    if (!resManager.uiPool.isInit) await resManager.uiPool.LoadPoolConf("res");
    reportLoad("userLoadRes", "LoadEnd");
    if (scene)
      await loadTutorial(scene, (val) => {
        this.val = val;
      });
    else engine.assets.bringPictures();
    // Must stay last, since `update` and the event handlers take 1 to mean that everything is
    // loaded.
    this.val = 1;
    vq.adMgr.checkSubscribeMsg();
  }

  loadBundle(): Promise<void> {
    return new Promise((resolve) => vq.loadBundle("otherRes", () => resolve()));
  }

  /**
   * Reports a step only if it took 3 seconds or more: 2.9 goes unmentioned. All steps share
   * `loadTime`, so they must be awaited one after the other. If the work fails, the error goes on
   * to `loadRes` and nothing is reported.
   */
  private async timed(event: string, name: string, work: Promise<unknown>): Promise<void> {
    this.loadTime = 0;
    await work;
    if (this.loadTime < SLOW) return;
    vq.adMgr.dotSendEvent("load_", { [event]: 1 });
    this.trackLoginLoad("success", name);
  }

  trackLoginLoad(key: string, value: string): void {
    vq.adMgr.trackApp("loginLoad", { [key]: value });
  }

  // ---- consent

  /** Some hosts let nobody play who has not agreed to the privacy terms. */
  private needsConsent(): boolean {
    // Oppo requires it regardless of the setting, QQ only with `isOpenPermiss`. A permission
    // already stored ends the matter on both.
    const { isOppo, isQQ } = vq.adMgr;
    return (isOppo || (isQQ && this.isOpenPermiss)) && !GameManager.userManager.permission;
  }

  private awaitConsent(): void {
    // Loading goes on behind the question; `toGame` is what these flags hold back.
    this.agreeLogin = this.isAgree = false;
    this.showProgress(false);
    this.scheduleOnce(() => vq.ui.openUI(vq.ui.views.permission), 1);
  }

  private onAgreed(): void {
    this.showProgress(true);
    // Set before the call below, which would otherwise ask again.
    this.agreeLogin = this.isAgree = true;
    if (this.val >= 1) this.toGame();
  }

  private showProgress(shown: boolean): void {
    for (const node of [this.progress, this.percent, this.airplane]) node.active = shown;
  }

  // ---- each frame

  override update(dt: number): void {
    // A step is 0.008, so from 0 to the first goal of 0.3 it takes 38 frames, ending at 0.304.
    if (this.curPro <= this.val) {
      this.curPro += CREEP;
      this.setVal(this.curPro);
      // Looks at `val`, not at the bar, so the hand-over can begin while the bar is still short of
      // its end.
      if (this.val >= 1 && !this.isToGame) {
        this.isToGame = true;
        this.toGame();
      }
    }
    this.loadTime += dt;
    // Comparing the time before and after this frame sets the flag just once, in the frame that
    // crosses the limit, for example from 9.99 to 10.01.
    const waited = this.waitSplashTime;
    this.waitSplashTime += dt;
    if (waited < SPLASH_LIMIT && this.waitSplashTime >= SPLASH_LIMIT) vq.adMgr.isCloseSplash = true;
  }

  /**
   * At 0.5 the label reads 50% and the airplane stands at -60, with the bar's end at 0. The
   * numbers 700 and 410 come from the layout.
   */
  setVal(value: number): void {
    const bar = this.progress.need(ProgressBar);
    bar.progress = value;
    this.percent.need(Label).string = `${Math.floor(100 * bar.progress)}%`;
    this.airplane.x = 700 * value - 410;
  }

  // ---- hand-over

  toGame(): void {
    if (!this.checkNet() || !vq.adMgr.isCloseSplash) return;
    const { userManager, guideManager } = GameManager;
    userManager.LocalData.inGameTime = engine.now();
    // A last check at the door: consent may still be due here, and then the question is opened and
    // the hand-over waits for `onAgreed`.
    if (this.needsConsent() && !this.agreeLogin) {
      this.isAgree = false;
      vq.ui.openUI(vq.ui.views.permission);
      return;
    }
    if (!this.isAgree || this.isHandedOver) return;
    // Set before the work below, so that a further event cannot count the start twice or open a
    // second screen.
    this.isHandedOver = true;
    this.countStart();
    userManager.synUserData(UPLOAD_INDEX.UPLOAD_INDEX_USERLEVEL, () => {});
    if (guideManager.isFinish("guidePlay")) this.goHome();
    else openTutorial(() => this.CloseView());
  }

  private countStart(): void {
    const { userManager, confMgr, skinManager } = GameManager;
    const { adMgr, vorrelSDK } = vq;
    const user = userManager.UserData;
    // Only reported; the player goes on as usual.
    if (user.coin > SUSPICIOUS.coins || user.clawsID.length >= SUSPICIOUS.claws) {
      adMgr.depthUmaTrack("dataExceptions", { userID: String(vorrelSDK.UserID) });
    }
    confMgr.getAdOnlineParam();
    skinManager.isNewSkinData();
    const starts = user.totalLoginCount;
    // Reads the count before it is raised: with 1 earlier start this is `opentime2`. The first
    // start and those after the fifth are not tracked.
    if (starts > 0 && starts < 5) adMgr.trackApp(`opentime${starts + 1}`, { day: starts + 1 });
    user.totalLoginCount++;
    // A save is none the newer for being opened.
    userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERINFO, false);
  }

  private goHome(): void {
    const { customManager } = GameManager;
    customManager.isGuideLevel = false;
    const { home, rewardView } = vq.ui.views;
    // Settled before the home screen opens, so that the rewards can be queued for it below.
    const rewards = settleStage();
    customManager.checkNextLevel();
    if (rewards.length) vq.ui.addPendingEvent(home, () => vq.ui.open(rewardView, rewards));
    // This screen closes only in the callback, when the home screen is there to take its place.
    vq.ui.openUI(home, () => this.CloseView());
  }
}
