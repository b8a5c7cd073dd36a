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

  requestMidasPayment(..._args: unknown[]): unknown {
    return undefined;
  }
  init(..._args: unknown[]): unknown {
    return undefined;
  }
  reportAnalytics(..._args: unknown[]): unknown {
    return undefined;
  }
  createNativeAd(..._args: unknown[]): unknown {
    return undefined;
  }
  reLoadNativeAd(..._args: unknown[]): unknown {
    return undefined;
  }
  reportNativeAdShow(..._args: unknown[]): unknown {
    return undefined;
  }
  reportNativeAdClick(..._args: unknown[]): unknown {
    return undefined;
  }
  setBannerStyle(..._args: unknown[]): unknown {
    return undefined;
  }
  showBanner(..._args: unknown[]): unknown {
    return undefined;
  }
  hideBanner(..._args: unknown[]): unknown {
    return undefined;
  }
  bindBannerViewEvents(..._args: unknown[]): unknown {
    return undefined;
  }
  destroyBanner(..._args: unknown[]): unknown {
    return undefined;
  }
  udpateBanner(..._args: unknown[]): unknown {
    return undefined;
  }
  showRewardedVideo(..._args: unknown[]): unknown {
    return undefined;
  }
  preloadRewardedVideoAd(..._args: unknown[]): unknown {
    return undefined;
  }
  preLoadGamePortalVideoAd(..._args: unknown[]): unknown {
    return undefined;
  }
  showPortalVideoAd(..._args: unknown[]): unknown {
    return undefined;
  }
  createGamePortalAd(..._args: unknown[]): unknown {
    return undefined;
  }
  track(..._args: unknown[]): unknown {
    return undefined;
  }
  setClipboardData(..._args: unknown[]): unknown {
    return undefined;
  }
  setEnableDebug(..._args: unknown[]): unknown {
    return undefined;
  }
  preloadInterstitialAD(..._args: unknown[]): unknown {
    return undefined;
  }
  destroyInterstitialAd(..._args: unknown[]): unknown {
    return undefined;
  }
  createShortCut(..._args: unknown[]): unknown {
    return undefined;
  }
  checkShortCut(..._args: unknown[]): unknown {
    return undefined;
  }
  showInterstitialAd(..._args: unknown[]): unknown {
    return undefined;
  }
  shareFailTips(..._args: unknown[]): unknown {
    return undefined;
  }
  showBlockAd(..._args: unknown[]): unknown {
    return undefined;
  }
  hideBlockAd(..._args: unknown[]): unknown {
    return undefined;
  }
  bindBlockViewEvents(..._args: unknown[]): unknown {
    return undefined;
  }
  destroyBlockAd(..._args: unknown[]): unknown {
    return undefined;
  }
  udpateBlockAd(..._args: unknown[]): unknown {
    return undefined;
  }
  preloadAppBoxAD(..._args: unknown[]): unknown {
    return undefined;
  }
  showAppBoxAd(..._args: unknown[]): unknown {
    return undefined;
  }
  onMemoryWarning(..._args: unknown[]): unknown {
    return undefined;
  }
  createConsumeServiceButton(..._args: unknown[]): unknown {
    return undefined;
  }
  hideConsumeServiceButton(..._args: unknown[]): unknown {
    return undefined;
  }
  showFeedback(..._args: unknown[]): unknown {
    return undefined;
  }
  hideFeedback(..._args: unknown[]): unknown {
    return undefined;
  }
  showGameClub(..._args: unknown[]): unknown {
    return undefined;
  }
  hideGameClub(..._args: unknown[]): unknown {
    return undefined;
  }
  showOtherGameClub(..._args: unknown[]): unknown {
    return undefined;
  }
  hideOtherGameClub(..._args: unknown[]): unknown {
    return undefined;
  }
  exitMiniProgram(..._args: unknown[]): unknown {
    return undefined;
  }
  onUpdateTick(..._args: unknown[]): unknown {
    return undefined;
  }
  previewImage(..._args: unknown[]): unknown {
    return undefined;
  }
  videoPlayNum(..._args: unknown[]): unknown {
    return undefined;
  }
  navigateToVideoView(..._args: unknown[]): unknown {
    return undefined;
  }
  openAwemeUserProfile(..._args: unknown[]): unknown {
    return undefined;
  }
  checkFollowAwemeState(..._args: unknown[]): unknown {
    return undefined;
  }
  createInvitePanel(..._args: unknown[]): unknown {
    return undefined;
  }
  onInviteStateChange(..._args: unknown[]): unknown {
    return undefined;
  }
  offInviteStateChange(..._args: unknown[]): unknown {
    return undefined;
  }
  createGridAd(..._args: unknown[]): unknown {
    return undefined;
  }
  createCustomAd(..._args: unknown[]): unknown {
    return undefined;
  }
  distoryCustomAd(..._args: unknown[]): unknown {
    return undefined;
  }
  showCustomAd(..._args: unknown[]): unknown {
    return undefined;
  }
  hideCustomAd(..._args: unknown[]): unknown {
    return undefined;
  }
  showEncourageCard(..._args: unknown[]): unknown {
    return undefined;
  }
  showFriendRank(..._args: unknown[]): unknown {
    return undefined;
  }
  sendRankInfo(..._args: unknown[]): unknown {
    return undefined;
  }
  vibrateLong(..._args: unknown[]): unknown {
    return undefined;
  }
  createUserInfoButton(..._args: unknown[]): unknown {
    return undefined;
  }
  beganTouchEvent(..._args: unknown[]): unknown {
    return undefined;
  }
  offTouchEvent(..._args: unknown[]): unknown {
    return undefined;
  }
  onTouchEnd(..._args: unknown[]): unknown {
    return undefined;
  }
  requestSubscribeSystemMessage(..._args: unknown[]): unknown {
    return undefined;
  }
  addRecentColorSign(..._args: unknown[]): unknown {
    return undefined;
  }
  showFullScreen(..._args: unknown[]): unknown {
    return undefined;
  }
  hideFullScreen(..._args: unknown[]): unknown {
    return undefined;
  }
  checkSubscribeMsg(..._args: unknown[]): unknown {
    return undefined;
  }
  openPublicProfile(..._args: unknown[]): unknown {
    return undefined;
  }
  createBoxPortalAd(..._args: unknown[]): unknown {
    return undefined;
  }
  showBoxPortalAd(..._args: unknown[]): unknown {
    return undefined;
  }
  destroyoxPortalAd(..._args: unknown[]): unknown {
    return undefined;
  }
  hideBoxPortalAd(..._args: unknown[]): unknown {
    return undefined;
  }
  exitGame(..._args: unknown[]): unknown {
    return undefined;
  }
  loadSplash(..._args: unknown[]): unknown {
    return undefined;
  }
  showSplash(..._args: unknown[]): unknown {
    return undefined;
  }
  rewardAdShowFail(..._args: unknown[]): unknown {
    return undefined;
  }
  rewardAdShowSuccess(..._args: unknown[]): unknown {
    return undefined;
  }
  rewardAdEnd(..._args: unknown[]): unknown {
    return undefined;
  }
  loadBannerSuccess(..._args: unknown[]): unknown {
    return undefined;
  }
  setIAP(..._args: unknown[]): unknown {
    return undefined;
  }
}
