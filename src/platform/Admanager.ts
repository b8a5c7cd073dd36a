/*
 * Puts the host's advertisements and small services behind one object and passes calls on to
 * `curAdAgent`, often after a check of the platform. The agent has to be set before init(), which
 * starts it, notes the start time and asks for the first advertisements a little later. A reward
 * goes from playRewardVideo() to the channel kit, and HostKit comes back to showRewardedVideo()
 * for the host's own video. Interstitials reads the platform and the start time from here and
 * writes its show times back.
 */
import { engine, type Point, perGame, type SceneNode, tween } from "@/engine";
import type { NativeAdPlacement } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { quietly } from "./agents/hostCalls";
import { freeRoom } from "./freeRoom";
import { HostSharing } from "./HostSharing";
import type { ScreenRect } from "./hostAds";
import { Interstitials } from "./Interstitials";
import { NativeCards } from "./NativeCards";

/** Everything that depends on the host: here its advertisements and small services. */
export class Admanager extends HostSharing {
  static getInstance = perGame(() => new Admanager());

  readonly curAppID = "999";
  bCheckShortCut = false;
  showInterstitialAdTime = 0;
  endInterstitialAdTime = 0;
  /**
   * Set by init(). Interstitials measures its warm-up from here: 60000, or 1000 on Google.
   */
  gameStartTime = 0;
  showNativeAdTime = 0;
  /** Where a touch on the home screen asks for a shortcut on the desktop. */
  boundBox: ScreenRect | undefined;
  isAddShortcut = false;
  touchInterval = 0;
  isShowAppBox = false;
  showAppBoxTime = 0;
  safeRect = { x: 0, y: 0, width: 0, height: 0 };
  /** The scene from which the host launched the game. */
  enterScene = "";
  /** Earned rewards that the kit reports through its host entry. */
  ocCallBack: (() => void) | undefined;
  /**
   * True from the start, so a host without a splash screen counts as past it.
   */
  private splashIsClosed = true;
  private readonly cards = new NativeCards();
  private readonly interstitials = new Interstitials();

  get curClientVersion(): string | undefined {
    return this.curAdAgent?.clientVersion;
  }

  get isCloseSplash(): boolean {
    return this.splashIsClosed;
  }

  /**
   * The event goes out on each assignment, also for false or an unchanged value, so a listener has
   * to read the getter.
   */
  set isCloseSplash(closed: boolean) {
    this.splashIsClosed = closed;
    vq.event.trigger(vq.event.events.CLOSE_SPLASH);
  }

  // Life

  init(): void {
    quietly(() => this.curAdAgent?.init());
    this.gameStartTime = engine.now();
    this.onShareAppMessage(() => this.shareCard());
    this.onShareTimeline(() => this.shareCard());
    this.onMemoryWarning(() => {});
    // HostReports sends through this object. While it is undefined, its tracking calls quietly do
    // nothing.
    this.analytics = this.curAdAgent?.handler?.uma;
    // The first requests wait 3000 where the game draws native advertisements itself, and 2000
    // elsewhere.
    engine.clock.after(this.isNativeAD ? 3000 : 2000, () => {
      this.preloadRewardedVideoAd();
      if (this.isNativeAD) this.preloadInterstitialAD();
      this.createBannerAd(false);
      if (this.isQQ) this.preloadAppBoxAD();
    });
  }

  fitScreen(): void {
    const { screen } = engine;
    screen.margin = screen.ratio > 2 ? 60 : 0;
    screen.fit(screen.ratio < 1.4, true);
    // The inset comes off both sides: a width of 1600 with an inset of 60 gives x 60 and width
    // 1480. The object is replaced, so a rectangle fetched before keeps its old values.
    this.safeRect = {
      x: screen.inset,
      y: 0,
      width: screen.width - 2 * screen.inset,
      height: screen.height,
    };
  }

  getSafeAreaRect(): Admanager["safeRect"] {
    return this.safeRect;
  }

  onUpdateTick(dt: number): void {
    this.curAdAgent?.onUpdateTick(dt);
  }

  onEnterBackground(): void {
    this.shares.leave(engine.clock.elapsed);
    vq.log("ad onEnterBackground");
    vq.ttRecorder?.onEnterBackground();
  }

  onEnterForeground(): void {
    // Lifted before comeBack(), because share() refuses while the clock is below this value. In
    // the other order, the lock of a share begun during comeBack() would be wiped.
    this.sharingUntil = 0;
    this.shares.comeBack(engine.clock.elapsed);
    vq.ttRecorder?.onEnterForeground();
    if (this.isTT || this.isKS) vq.event.trigger(vq.event.events.onEnterForeground);
  }

  restartGame(): void {
    if (!this.isWX && !this.isTT && !this.isHW && !this.isQQ) return;
    // On HW this event is dropped, since dotSendEvent() passes on events for QQ, TT and WX.
    this.dotSendEvent("resetartGame");
    this.curAdAgent?.exitMiniProgram();
  }

  exitGame(): void {
    vq.log("==.>>>>>退出接口", this.curAdAgent);
    this.curAdAgent?.exitGame();
  }

  // Rewarded videos and interstitials

  /** Answers only when the reward is earned, and then once. Who must go on in any case gives `closed`. */
  playRewardVideo(
    placement: string,
    _suffix: string,
    callback: (earned: true) => void,
    closed?: () => void,
  ): void {
    vq.log(`——————————————————${placement}`);
    // `pay` is handed out twice, to the channel kit and through `ocCallBack`. Whichever calls
    // first pays, and the flag turns later calls into nothing.
    let isPaid = false;
    const pay = () => {
      if (isPaid) return;
      isPaid = true;
      vq.event.trigger(vq.event.events.UPDATE_VIDEO_NUM);
      callback(true);
    };
    // Holds the latest request's `pay` and isn't cleared afterwards; a second call is stopped by
    // `isPaid`.
    this.ocCallBack = pay;
    vq.channelKit.showRewardedVideo(placement, pay, closed);
  }

  /** The host's own video. `HostKit` brings it to those who ask for a reward. */
  showRewardedVideo(placement: string, callback: (result: true | number, message?: string) => void): void {
    // Without an agent the answer is true at once, within the call.
    if (this.curAdAgent) this.curAdAgent.showRewardedVideo(placement, callback);
    else callback(true);
  }

  videoCloseTips(callback: (again: boolean) => void): void {
    // On WX the player isn't asked: the answer is false and a toast explains why. Elsewhere a
    // dialog decides whether to go on watching.
    if (this.isWX) {
      callback(false);
      vq.ui.UImodel.showToast("需要看完广告才有奖励噢");
      return;
    }
    vq.ui.open(vq.ui.views.videoTips, {
      message: "需要看完广告才有奖励哦",
      cancelStr: "取消",
      confirmStr: "确定",
      confirmFunc: () => callback(true),
      cancelFunc: () => callback(false),
    });
  }

  /** Asks for an advertisement between two steps. The caller goes on either way. */
  showInterstitialAd(scene: string, callback?: (shown: boolean) => void): void {
    // True doesn't prove that something was seen: Interstitials also answers true to a buyer of
    // the ad removal, and otherwise answers before the agent tries to show.
    this.interstitials.ask(scene, callback);
  }

  setInterstitialAdTimer(): void {
    // May be called again: repeat() cancels the earlier timer, so two never run side by side.
    this.interstitials.repeat();
  }

  preloadInterstitialAD(): void {
    this.interstitials.preload();
  }

  /** A whole number, both ends included. */
  randomFrom(min: number, max: number): number {
    // The + 1 makes `max` reachable. From 2 to 4, a draw of 0.5 gives floor(0.5 * 3 + 2) = 3, and
    // 0.9 gives 4.
    return Math.floor(engine.random() * (max - min + 1) + min);
  }

  // Cards and banners

  showNativeAd(placement: NativeAdPlacement, parent: SceneNode): void {
    this.cards.show(placement, parent);
  }

  hideNativeAd(): void {
    this.cards.hide();
  }

  reLoadAdData(_slot: number, _kind?: number): void {}

  loadNativeAd(slot: number): void {
    vq.log("reLoadNativeAd ====");
    this.curAdAgent?.reLoadNativeAd(this.curAdAgent.nativeAD[slot], () => {});
  }

  reportNativeAdShow(slot: number, adId: string): void {
    vq.log(`reportNativeAdShow adIndex ${slot} adId ${adId}`);
    this.curAdAgent?.reportNativeAdShow(slot, adId);
  }

  reportNativeAdClick(slot: number, adId: string): void {
    vq.log(`reportNativeAdClick adIndex ${slot} adId ${adId}`);
    this.curAdAgent?.reportNativeAdClick(slot, adId);
  }

  /** Kind 1 banner, 2 native, 3 interstitial. The first stages have switches of their own. */
  isShowAdByLevel(level: number, kind: number): boolean {
    const { level: levels = [], bannerAD, nativeAD, insertAD } = vq.common.DynamicData.newGuideExp;
    // Levels outside the list always pass. With the list [1, 2] and `insertAD` 0, level 2 with
    // kind 3 gives false and level 3 gives true. A missing switch counts as 1.
    return !levels.includes(level) || ([bannerAD, nativeAD, insertAD][kind - 1] ?? 1) === 1;
  }

  freeRoom = freeRoom;

  showBanner(): void {
    // TT is treated like a platform without an agent, so banner calls end here.
    const agent = this.isTT ? undefined : this.curAdAgent;
    // The flag keeps a second call from showing the banner twice; hideBanner() must lower it
    // before another can appear.
    if (!agent || agent.bannerIsShowing) return;
    agent.bannerIsShowing = true;
    agent.showBanner();
  }

  hideBanner(): void {
    const agent = this.isTT ? undefined : this.curAdAgent;
    if (!agent) return;
    agent.bannerIsShowing = false;
    agent.hideBanner();
  }

  setBannerStyle(needStyle: boolean, node: SceneNode | null): void {
    // The left edge comes from fitScreen(); before that has run it is 0.
    if (!this.isTT) this.curAdAgent?.setBannerStyle(needStyle, node, this.safeRect.x);
  }

  createBlockAd(
    name: string,
    size = 1,
    orientation = "landscape",
    at?: Point,
    index = 0,
    done?: (ok: boolean) => void,
  ): void {
    // Other hosts answer true at once, so that a caller waiting for `done` goes on.
    if (this.isQQ) this.curAdAgent?.createBlockAd(name, size, orientation, at, index, done);
    else done?.(true);
  }

  showBlockAd(name: string, size = 1, orientation = "landscape", at?: Point, index = 0): void {
    vq.log("Admanager showBlockAd");
    if (this.isQQ) this.curAdAgent?.showBlockAd(name, size, orientation, at, index);
  }

  hideBlockAd(): void {
    if (!this.isQQ || !this.curAdAgent) return;
    this.curAdAgent.blockIsShowing = false;
    this.curAdAgent.hideBlockAd();
  }

  preloadAppBoxAD(): void {
    vq.log("Admanager preloadAppBoxAD");
    if (this.isWX || this.isTT || this.isQQ) this.curAdAgent?.preloadAppBoxAD();
  }

  /** Settles only where there is such a box. */
  showAppBoxAd(): Promise<unknown> {
    vq.log("Admanager showAppBoxAd");
    const box = this.isQQ && this.curAdAgent?.showAppBoxAd();
    // This promise stays pending for good, so nothing the game depends on may stand behind an
    // await of it.
    if (!box) return new Promise(() => {});
    // The agent has told the player already, and few callers wait.
    box.catch((error) => vq.log(error));
    // The catch above covers its own branch only. Whoever awaits the returned promise still gets
    // the rejection and has to handle it.
    return box;
  }

  // Small services

  getQueryParams(): Record<string, string> {
    return this.curAdAgent?.getQueryParams() ?? {};
  }

  checkMiniGameScene(callback: () => void): void {
    const scenes = this.isQQ ? ["3003"] : ["1089", "1001"];
    // `enterScene` is compared as text and must be filled in beforehand; without a match the
    // callback isn't called.
    if (this.isTX && scenes.includes(this.enterScene)) callback();
  }

  navigateToMiniProgram(
    appId: string,
    path: string,
    extraData = {},
    envVersion = "release",
    callback?: (ok: boolean) => void,
  ): void {
    if (this.curAdAgent) this.curAdAgent.navigateToMiniProgram(appId, path, extraData, envVersion, callback);
    else callback?.(true);
  }

  openCustomerServiceConversation(): unknown {
    if (!this.isWX && !this.isQQ && !this.isTT) return undefined;
    this.dotSendEvent("openCustom");
    this.vorrelTrack("openCustom");
    return this.curAdAgent?.openCustomerServiceConversation();
  }

  showOtherGameClub(_node: SceneNode): void {}

  /** The player's own colour sign is offered on one host only, unless the game was opened through it. */
  showColorSign(): boolean {
    if (!this.isQQ) return false;
    // Without a `colorSign` parameter the result is true, as the missing value is negated.
    return !this.getQueryParams().colorSign?.includes(String(vq.vorrelSDK.UserID));
  }

  previewImage(addresses: string[]): void {
    if ((this.isQQ || this.isWX) && addresses.length) this.curAdAgent?.previewImage(addresses);
  }

  /** Shakes a node, and the device where its host allows. */
  vibrateLong(node?: SceneNode): void {
    if (node) {
      // The shake moves between fixed places around 0/0 and ends there, so it suits nodes that
      // rest at their parent's origin. One pass has four steps of 0.05, thus 0.2.
      node.x = 0;
      node.y = 0;
      const shake = tween(node);
      for (const [x, y] of [
        [7, 0],
        [-7, 0],
        [0, 7],
        [0, 0],
      ])
        shake.to(0.05, { x, y });
      shake.repeat(3).start();
    }
    if (this.isWX) this.curAdAgent?.vibrateLong();
  }

  getCurServerTime(): Promise<number | undefined> {
    // An error code doesn't reject the promise: it resolves with undefined, as does an answer
    // without a timestamp.
    return new Promise((resolve) =>
      vq.vorrelSDK.getTimestamp((err, _msg, data) =>
        resolve(err === 0 ? (data as { timestamp?: number } | null)?.timestamp : undefined),
      ),
    );
  }
}
