import { engine } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import {
  BannerViewItem,
  BoxPortalAdItem,
  GamePortalADViewItem,
  NativeADViewItem,
  RewardADViewItem,
} from "./hostAds";
import { PLATFORMS_TYPE } from "./platformTypes";

/** The global object of each host. */
const HOST_OBJECTS: Partial<Record<PLATFORMS_TYPE, string>> = {
  [PLATFORMS_TYPE.PLATFORMS_TYPE_WX]: "wx",
  [PLATFORMS_TYPE.PLATFORMS_TYPE_TT]: "tt",
  [PLATFORMS_TYPE.PLATFORMS_TYPE_OPPO]: "qg",
  [PLATFORMS_TYPE.PLATFORMS_TYPE_VIVO]: "qg",
  [PLATFORMS_TYPE.PLATFORMS_TYPE_QQ]: "qq",
  [PLATFORMS_TYPE.PLATFORMS_TYPE_KWAI]: "kwaigame",
  [PLATFORMS_TYPE.PLATFORMS_TYPE_HW]: "hbs",
};

/**
 * What every host's agent is built on. An agent overrides what its host offers; everything else does nothing
 * and answers the same each time.
 */
export class AdAgentBase {
  bannerIsShowing = false;
  blockIsShowing = false;
  /** The host's global object. */
  handler: unknown;
  bannerAd = new BannerViewItem();
  videoAd: unknown;
  rewardVideoAd = new RewardADViewItem();
  gamePortalAd = new GamePortalADViewItem();
  boxPortalAd = new BoxPortalAdItem();
  appBoxAd: unknown;
  inCreateBlockAd: unknown[] = [];
  readonly blockAds: { name: string; ad: unknown }[] = [];
  interstitialAD: unknown;
  nativeAD: NativeADViewItem[] = [];
  videoCallback: ((code: number, message: string) => void) | undefined;
  rewardedVideoAdUnitId = "";
  appId = "";
  splashPlacementID = "";
  /** Seconds that a banner stays before it is replaced. */
  BANNER_UPDATE_INTERVAL = 30;
  /** Seconds between loads of native advertisements. */
  NATIVE_RELOAD_INTERVAL = 45;
  protected version = "";
  protected launchQuery: Record<string, string> = {};
  private type = PLATFORMS_TYPE.PLATFORMS_TYPE_PC;

  get clientVersion(): string {
    return this.version;
  }

  get platformType(): PLATFORMS_TYPE {
    return this.type;
  }

  /** Binds the host's object and begins with fresh native slots. */
  set platformType(type: PLATFORMS_TYPE) {
    this.type = type;
    vq.log("platformType=", type);
    const host = HOST_OBJECTS[type];
    if (host) this.handler = (globalThis as Record<string, unknown>)[host];
    this.nativeAD = [new NativeADViewItem(), new NativeADViewItem(), new NativeADViewItem()];
  }

  pushBlockAds(name: string, ad: unknown): void {
    this.blockAds.push({ name, ad });
  }

  getBlockByName(name: string): unknown {
    return this.blockAds.find((block) => block.name === name)?.ad;
  }

  bindShare(): void {
    vq.log("wx params ", JSON.stringify(this.launchQuery));
  }

  getQueryParams(): Record<string, string> {
    return this.launchQuery;
  }

  getTimestamp(): number {
    return engine.now();
  }

  /** Above 0 when a is newer than b, as "2.10.1". */
  compareVersion(a: string, b: string): number {
    const [left, right] = [a, b].map((version) => version.split(".").map(Number));
    for (let i = 0; i < Math.max(left.length, right.length); i++) {
      const difference = (left[i] || 0) - (right[i] || 0);
      if (difference) return difference;
    }
    return 0;
  }

  isValid(_version?: string): boolean {
    return true;
  }

  isInit(): boolean {
    return true;
  }

  getDeviceId(): string {
    return "";
  }

  openCustomerServiceConversation(): boolean {
    return true;
  }

  checkUpdate(..._args: unknown[]): boolean {
    return false;
  }

  startUpdate(..._args: unknown[]): boolean {
    return false;
  }

  checkVersion(..._args: unknown[]): boolean {
    return false;
  }

  shareAppMessageFromUrl(..._args: unknown[]): boolean {
    return false;
  }

  createBannerAd(..._args: unknown[]): boolean {
    return false;
  }

  createRewardedVideoAd(..._args: unknown[]): boolean {
    return false;
  }

  setKeepScreenOn(..._args: unknown[]): boolean {
    return false;
  }

  vibrateShort(..._args: unknown[]): boolean {
    return false;
  }

  navigateToMiniProgram(..._args: unknown[]): boolean {
    return false;
  }

  onShareAppMessage(..._args: unknown[]): boolean {
    return false;
  }

  createInterstitialAd(..._args: unknown[]): boolean {
    return false;
  }

  createBlockAd(..._args: unknown[]): boolean {
    return false;
  }

  createAppBoxAd(..._args: unknown[]): boolean {
    return false;
  }

  onShareTimeline(..._args: unknown[]): boolean {
    return false;
  }

  allReadyAddIcon(..._args: unknown[]): boolean {
    return false;
  }

  requestMidasPayment(..._args: unknown[]): void {}
  init(..._args: unknown[]): void {}
  reportAnalytics(..._args: unknown[]): void {}
  createNativeAd(..._args: unknown[]): void {}
  reLoadNativeAd(..._args: unknown[]): void {}
  reportNativeAdShow(..._args: unknown[]): void {}
  reportNativeAdClick(..._args: unknown[]): void {}
  setBannerStyle(..._args: unknown[]): void {}
  showBanner(..._args: unknown[]): void {}
  hideBanner(..._args: unknown[]): void {}
  bindBannerViewEvents(..._args: unknown[]): void {}
  destroyBanner(..._args: unknown[]): void {}
  udpateBanner(..._args: unknown[]): void {}
  showRewardedVideo(..._args: unknown[]): void {}
  preloadRewardedVideoAd(..._args: unknown[]): void {}
  preLoadGamePortalVideoAd(..._args: unknown[]): void {}
  showPortalVideoAd(..._args: unknown[]): void {}
  createGamePortalAd(..._args: unknown[]): void {}
  track(..._args: unknown[]): void {}
  setClipboardData(..._args: unknown[]): void {}
  setEnableDebug(..._args: unknown[]): void {}
  preloadInterstitialAD(..._args: unknown[]): void {}
  destroyInterstitialAd(..._args: unknown[]): void {}
  createShortCut(..._args: unknown[]): void {}
  checkShortCut(..._args: unknown[]): void {}
  showInterstitialAd(..._args: unknown[]): void {}
  shareFailTips(..._args: unknown[]): void {}
  showBlockAd(..._args: unknown[]): void {}
  hideBlockAd(..._args: unknown[]): void {}
  bindBlockViewEvents(..._args: unknown[]): void {}
  destroyBlockAd(..._args: unknown[]): void {}
  udpateBlockAd(..._args: unknown[]): void {}
  preloadAppBoxAD(..._args: unknown[]): void {}
  showAppBoxAd(..._args: unknown[]): void {}
  onMemoryWarning(..._args: unknown[]): void {}
  createConsumeServiceButton(..._args: unknown[]): void {}
  hideConsumeServiceButton(..._args: unknown[]): void {}
  showFeedback(..._args: unknown[]): void {}
  hideFeedback(..._args: unknown[]): void {}
  showGameClub(..._args: unknown[]): void {}
  hideGameClub(..._args: unknown[]): void {}
  showOtherGameClub(..._args: unknown[]): void {}
  hideOtherGameClub(..._args: unknown[]): void {}
  exitMiniProgram(..._args: unknown[]): void {}
  onUpdateTick(..._args: unknown[]): void {}
  previewImage(..._args: unknown[]): void {}
  videoPlayNum(..._args: unknown[]): void {}
  navigateToVideoView(..._args: unknown[]): void {}
  openAwemeUserProfile(..._args: unknown[]): void {}
  checkFollowAwemeState(..._args: unknown[]): void {}
  createInvitePanel(..._args: unknown[]): void {}
  onInviteStateChange(..._args: unknown[]): void {}
  offInviteStateChange(..._args: unknown[]): void {}
  createGridAd(..._args: unknown[]): void {}
  createCustomAd(..._args: unknown[]): void {}
  distoryCustomAd(..._args: unknown[]): void {}
  showCustomAd(..._args: unknown[]): void {}
  hideCustomAd(..._args: unknown[]): void {}
  showEncourageCard(..._args: unknown[]): void {}
  showFriendRank(..._args: unknown[]): void {}
  sendRankInfo(..._args: unknown[]): void {}
  vibrateLong(..._args: unknown[]): void {}
  createUserInfoButton(..._args: unknown[]): void {}
  beganTouchEvent(..._args: unknown[]): void {}
  offTouchEvent(..._args: unknown[]): void {}
  onTouchEnd(..._args: unknown[]): void {}
  requestSubscribeSystemMessage(..._args: unknown[]): void {}
  addRecentColorSign(..._args: unknown[]): void {}
  showFullScreen(..._args: unknown[]): void {}
  hideFullScreen(..._args: unknown[]): void {}
  checkSubscribeMsg(..._args: unknown[]): void {}
  openPublicProfile(..._args: unknown[]): void {}
  createBoxPortalAd(..._args: unknown[]): void {}
  showBoxPortalAd(..._args: unknown[]): void {}
  destroyoxPortalAd(..._args: unknown[]): void {}
  hideBoxPortalAd(..._args: unknown[]): void {}
  exitGame(..._args: unknown[]): void {}
  loadSplash(..._args: unknown[]): void {}
  showSplash(..._args: unknown[]): void {}
  rewardAdShowFail(..._args: unknown[]): void {}
  rewardAdShowSuccess(..._args: unknown[]): void {}
  rewardAdEnd(..._args: unknown[]): void {}
  loadBannerSuccess(..._args: unknown[]): void {}
  setIAP(..._args: unknown[]): void {}
}
