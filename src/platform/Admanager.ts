import { type Asset, engine, isValid, type Point, perGame, type SceneNode, tween } from "@/engine";
import { Native_Index, ShareImageUrl } from "@/vq/scripts/nativeAds";
import type { NativeAdPlacement } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { HostGate } from "./HostGate";
import { ShareTasks } from "./ShareTasks";

const OTHER_WARM_UP = 60000;
const GOOGLE_WARM_UP = 1000;
const RETRY = 60000;
/** An interstitial's code at the attribution service; a setting of a published build. */
const INTERSTITIAL_EVENT = "";

type HostAnalytics = { trackEvent(id: string, value: unknown): void };
type Parameters = Record<string, unknown> | string;
type ShareCard = { title: string; imageUrl: string };

/** Everything that depends on the host: advertisements, sharing, analytics and small services. */
export class Admanager extends HostGate {
  static getInstance = perGame(() => new Admanager());

  readonly curAppID = "999";
  bCheckShortCut = false;
  showInterstitialAdTime = 0;
  endInterstitialAdTime = 0;
  gameStartTime = 0;
  showNativeAdTime = 0;
  boundBox: unknown;
  isAddShortcut = false;
  touchInterval = 0;
  isShowAppBox = false;
  showAppBoxTime = 0;
  intersittialTimeIndex = -1;
  curScene = "";
  adRes: Asset<"prefab"> | undefined;
  adNode: SceneNode | undefined;
  safeRect = { x: 0, y: 0, width: 0, height: 0 };
  /** The scene from which the host launched the game. */
  enterScene = "";
  /** Earned rewards that the kit reports through its host entry. */
  ocCallBack: (() => void) | undefined;
  private interstitial = 0;
  private splashIsClosed = true;
  private isSharing = false;
  private analytics: HostAnalytics | undefined;
  private shares = new ShareTasks();

  get curClientVersion(): string | undefined {
    return this.curAdAgent?.clientVersion;
  }

  get isCloseSplash(): boolean {
    return this.splashIsClosed;
  }

  set isCloseSplash(closed: boolean) {
    this.splashIsClosed = closed;
    vq.event.trigger(vq.event.events.CLOSE_SPLASH);
  }

  // Life

  init(): void {
    this.gameStartTime = engine.now();
    this.onShareAppMessage(() => this.shareCard());
    this.onShareTimeline(() => this.shareCard());
    this.onMemoryWarning(() => {});
    this.analytics = (this.curAdAgent?.handler as { uma?: HostAnalytics } | undefined)?.uma;
    engine.clock.after(this.isNativeAD ? 3000 : 2000, () => {
      this.preloadRewardedVideoAd();
      if (this.isNativeAD) this.preloadInterstitialAD();
      this.createBannerAd(false);
      if (this.isQQ) this.preloadAppBoxAD();
    });
  }

  fitScreen(): void {
    const { screen } = engine;
    screen.inset = screen.ratio > 2 ? 60 : 0;
    screen.fit(screen.ratio < 1.4, true);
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
    this.shares.leave(engine.now());
    vq.log("ad onEnterBackground");
    vq.ttRecorder?.onEnterBackground();
  }

  onEnterForeground(): void {
    this.isSharing = false;
    this.shares.comeBack(engine.now());
    vq.ttRecorder?.onEnterForeground();
    if (this.isTT || this.isKS) vq.event.trigger(vq.event.events.onEnterForeground);
  }

  restartGame(): void {
    if (!this.isWX && !this.isTT && !this.isHW && !this.isQQ) return;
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
    let isPaid = false;
    const pay = () => {
      if (isPaid) return;
      isPaid = true;
      callback(true);
    };
    this.ocCallBack = pay;
    vq.channelKit.showRewardedVideo(placement, pay, closed);
  }

  /** The host's own video, which nothing in the game asks for. */
  showRewardedVideo(placement: string, callback: (result: true | number, message?: string) => void): unknown {
    if (this.curAdAgent) return this.curAdAgent.showRewardedVideo(placement, callback);
    callback(true);
    return undefined;
  }

  videoCloseTips(callback: (again: boolean) => void): void {
    if (this.isWX) {
      callback(false);
      vq.ui.UImodel.showToast("需要看完广告才有奖励噢");
      return;
    }
    vq.ui.openUI(vq.ui.views.videoTips, undefined, null, {
      message: "需要看完广告才有奖励哦",
      cancelStr: "取消",
      confirmStr: "确定",
      confirmFunc: () => callback(true),
      cancelFunc: () => callback(false),
    });
  }

  /** Asks for an advertisement between two steps. The caller goes on either way. */
  showInterstitialAd(scene: string, callback?: (shown: boolean) => void): void {
    const { insertADdelayTime: range, insertADrate: rate } = vq.common.DynamicData;
    if (vq.common.isBuyRemoveAd) {
      callback?.(true);
      return;
    }
    if (engine.random() < rate || !range) {
      callback?.(false);
      return;
    }
    engine.clock.cancel(this.interstitial);
    this.interstitial = engine.clock.after(this.randomFrom(range[0], range[1]), () => {
      const warmUp = this.isGOOGLE ? GOOGLE_WARM_UP : OTHER_WARM_UP;
      const isReady = engine.now() - this.gameStartTime >= warmUp && this.hasInterstitials;
      callback?.(isReady);
      if (isReady) this.askForInterstitial(scene);
    });
  }

  private get hasInterstitials(): boolean {
    return this.isWX || this.isTT || this.isVivo || this.isQQ || this.isGOOGLE;
  }

  private askForInterstitial(scene: string): void {
    if (!this.curAdAgent) return;
    if (this.isQQ && vq.common.DynamicData.interstitialType) {
      this.showAppBoxTime = engine.now();
      this.curAdAgent.showAppBoxAd();
      return;
    }
    this.showInterstitialAdTime = engine.now();
    this.curScene = scene;
    this.trackApp("IV_Chance", { click: scene });
    this.adjustEventApp(INTERSTITIAL_EVENT);
    Promise.resolve(this.curAdAgent.showInterstitialAd(scene)).then(
      () => vq.log("插屏显示成功"),
      (error) => vq.log("插屏显示失败： ", error),
    );
  }

  setInterstitialAdTimer(): void {
    engine.clock.cancel(this.intersittialTimeIndex);
    this.intersittialTimeIndex = engine.clock.every(RETRY, () => {
      if (!vq.common.isInBattle && vq.ui.isFinishGuide) this.showInterstitialAd(this.curScene);
      else this.setInterstitialAdTimer();
    });
  }

  preloadInterstitialAD(): void {
    const isWarm = engine.now() - this.gameStartTime >= OTHER_WARM_UP;
    if (isWarm && this.hasInterstitials && !this.isGOOGLE) this.curAdAgent?.preloadInterstitialAD();
  }

  /** A whole number, both ends included. */
  randomFrom(min: number, max: number): number {
    return Math.floor(engine.random() * (max - min + 1) + min);
  }

  // Cards and banners

  needShowAd(type: number): boolean {
    return this.isNativeAD && (type !== Native_Index.Native_Index_Interstitial || this.isHW);
  }

  async showAd(path: string, type: number, force = false): Promise<Asset<"prefab"> | undefined> {
    if (!this.needShowAd(type) && !force) return undefined;
    this.showNativeAdTime = engine.now();
    return new Promise((resolve) =>
      engine.assets.load("res", path, "prefab", (_error, asset) => resolve(asset ?? undefined)),
    );
  }

  /** Puts a card into a screen; without advertisement data it stays invisible. */
  showNativeAd(placement: NativeAdPlacement, parent: SceneNode): void {
    engine.clock.after(placement.delay ?? 0, async () => {
      const prefab = await this.showAd(placement.prefabPath, placement.type);
      if (!prefab || !isValid(parent)) return;
      this.adRes = prefab;
      prefab.addRef();
      const path = placement.nodePath ?? [];
      const target = path.reduce<SceneNode | null>((node, name) => node?.child(name) ?? null, parent);
      if (!target) return;
      this.adNode = target.child("adNode") ?? this.placeCard(prefab, placement, target);
      this.adNode.active = true;
      vq.event.trigger(vq.event.events.ShowNativeAd, placement.type);
      this.makeRoom(placement, target);
    });
  }

  /** A list beside the card may have to give way. */
  private makeRoom({ listPath, listY, listHeight, viewHeight }: NativeAdPlacement, target: SceneNode): void {
    const list = listPath ? target.child(listPath) : null;
    const view = list?.child("view");
    if (!list || !view) return;
    list.y = listY ?? list.y;
    list.height = listHeight ?? list.height;
    view.height = viewHeight ?? view.height;
  }

  private placeCard(
    prefab: Asset<"prefab">,
    { x, y, needSafe }: NativeAdPlacement,
    target: SceneNode,
  ): SceneNode {
    const card = prefab.data();
    card.name = "adNode";
    card.x = x + (needSafe ? this.safeRect.x : 0);
    card.y = y;
    card.zIndex = 1000;
    target.addChild(card);
    return card;
  }

  hideNativeAd(): void {
    this.adRes?.decRef();
    this.adRes = undefined;
    if (isValid(this.adNode)) this.adNode.destroy();
    this.adNode = undefined;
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
    const { level: levels, bannerAD, nativeAD, insertAD } = vq.common.DynamicData.newGuideExp;
    return !levels.includes(level) || ([bannerAD, nativeAD, insertAD][kind - 1] ?? 1) === 1;
  }

  showBanner(): void {
    const agent = this.isTT ? undefined : this.curAdAgent;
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
    return box ? Promise.resolve(box) : new Promise(() => {});
  }

  // Sharing

  private shareCard(): ShareCard {
    const titles = vq.common.DynamicData.shareTitle;
    const index = Math.floor(engine.random() * titles.length);
    return { title: titles[index], imageUrl: ShareImageUrl[index] ?? "" };
  }

  /** Answers when the player is back: success takes some seconds away from the game. */
  share(
    position: string,
    callback: (shared: boolean) => void,
    checkTime = true,
    query = "",
    countShare = false,
  ): void {
    if ((!this.isQQ && !this.isWX && !this.isTT) || this.isSharing) return;
    const { title, imageUrl } = this.shareCard();
    this.isSharing = true;
    this.shareAppMessageFromUrl(title, imageUrl, query, (away) => {
      this.isSharing = false;
      if (!checkTime || Number(away) > 1000 * (2 * engine.random() + 3)) {
        this.dotSendEvent("share_done", { ads_pos: position });
        callback(true);
        vq.log("分享成功");
        if (countShare) vq.event.trigger(vq.event.events.UPDATE_SHARE_NUM);
        return;
      }
      this.shareFailTips((again) => {
        if (again) this.share(position, callback, checkTime, query, countShare);
        else {
          callback(false);
          vq.log("分享失败");
        }
      });
    });
  }

  /** On a host the callback gets the milliseconds that the player was away. */
  shareAppMessageFromUrl(
    title: string,
    imageUrl: string,
    query: string,
    callback?: (result: true | number) => void,
  ): boolean {
    if (!this.curAdAgent) {
      callback?.(true);
      return false;
    }
    this.shares.add(callback);
    return this.curAdAgent.shareAppMessageFromUrl(title, imageUrl, query);
  }

  onShareAppMessage(provider: (shown: boolean) => ShareCard): void {
    if (this.curAdAgent) this.curAdAgent.onShareAppMessage(provider);
    else provider(true);
  }

  onShareTimeline(provider: () => ShareCard): boolean {
    if (this.isWX) this.curAdAgent?.onShareTimeline(provider);
    return false;
  }

  shareFailTips(onAnswer: (again: boolean) => void): void {
    if (this.curAdAgent) this.curAdAgent.shareFailTips(onAnswer);
    else onAnswer(true);
  }

  getQueryParams(): Record<string, string> {
    return this.curAdAgent?.getQueryParams() ?? {};
  }

  /** The sign on a rewarded button: a video, or a share where sharing pays too. */
  getVideoPath(): string {
    const { videoNum, shareNumber, allVideoChangeToShare } = vq.common.DynamicData;
    const canShare = (this.isQQ || this.isWX) && vq.common.todayShareNum < shareNumber;
    const shares = canShare && (allVideoChangeToShare || vq.common.todayVideoNum >= Number(videoNum));
    return `texture/commonUI/img_${shares ? "share" : "video"}`;
  }

  checkMiniGameScene(callback: () => void): void {
    const scenes = this.isQQ ? ["3003"] : ["1089", "1001"];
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

  // Analytics. None of these may ever fail its caller.

  dotSendEvent(name: string, params?: Parameters): void {
    toTexts(params);
    if (this.isCanUserAld) this.umaTrackEvent(name, params);
  }

  umaTrackEvent(name: string, params?: Parameters): void {
    toTexts(params);
    const id = name + (typeof params === "object" ? Object.keys(params).join("") : "");
    this.analytics?.trackEvent(id, id);
  }

  depthUmaTrack(name: string, params?: Parameters): void {
    toTexts(params);
    if (this.isCanUserAld) this.analytics?.trackEvent(name, params);
  }

  vorrelTrack(_name: string | undefined, _callback?: () => void): void {}

  trackApp(name: string, params: Record<string, unknown>): void {
    if (!this.isGOOGLE) return;
    const [key, value] = Object.entries(params).at(-1) ?? [];
    vq.log(name, key, String(value), "==>>>>>> appsflyer 埋点");
  }

  adjustEventApp(eventId: string, currency = "1", revenue = 0.1): void {
    vq.log(eventId, currency, `==>>>>>> adjustEventApp 埋点${revenue}`);
  }

  // Small services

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
    return !this.getQueryParams().colorSign?.includes(String(vq.vorrelSDK.UserID));
  }

  previewImage(addresses: string[]): void {
    if ((this.isQQ || this.isWX) && addresses.length) this.curAdAgent?.previewImage(addresses);
  }

  /** Shakes a node, and the device where its host allows. */
  vibrateLong(node?: SceneNode): void {
    if (node) {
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
    return new Promise((resolve) =>
      vq.vorrelSDK.getTimestamp((err, _msg, data) =>
        resolve(err === 0 ? (data as { timestamp: number }).timestamp : undefined),
      ),
    );
  }
}

/** Hosts take texts only; the caller's own record is changed. */
function toTexts(params: Parameters | undefined): void {
  if (!params || typeof params !== "object") return;
  for (const key of Object.keys(params)) params[key] = String(params[key]);
}
