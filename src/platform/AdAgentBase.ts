/*
 * Holds the state and the whole list of operations through which the game reaches a host
 * platform's advertisements, sharing, payment and other services. Assigning platformType comes
 * first: it binds the host's global object to handler and fills the native slots, which are empty
 * on a new agent. The working logic besides that is a small register of block advertisements, a
 * version comparison and some plain readers. The remaining operations are stubs that return a
 * constant or nothing and leave their callbacks uncalled. Callers can therefore invoke an
 * operation without first asking whether the host has it, but can't count on hearing back.
 */
import { engine, type Point, type SceneNode } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import {
  BannerViewItem,
  BoxPortalAdItem,
  GamePortalADViewItem,
  type HostAd,
  type HostObject,
  type HostTouchEvent,
  NativeADViewItem,
  RewardADViewItem,
} from "./hostAds";
import { PLATFORMS_TYPE } from "./platformTypes";

export type Done = (ok: boolean) => void;
/** Hears one of the codes that an operation can end with. */
export type Report = (code: number) => void;
/** Hears a code of `REWARDED_VIDEO_ERROR`. */
export type VideoAnswer = (code: number, message: string) => void;
export type ShareCard = { title: string; imageUrl: string };
export type CardProvider = (shown?: boolean) => ShareCard;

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
  /**
   * Stays false here because showBanner and hideBanner below are empty; an agent that shows
   * banners has to keep it up to date itself.
   */
  bannerIsShowing = false;
  blockIsShowing = false;
  /** The host's global object. */
  handler: HostObject | undefined;
  bannerAd = new BannerViewItem();
  videoAd: unknown;
  rewardVideoAd = new RewardADViewItem();
  gamePortalAd = new GamePortalADViewItem();
  boxPortalAd = new BoxPortalAdItem();
  appBoxAd: HostAd | undefined;
  inCreateBlockAd: unknown[] = [];
  /**
   * Kept in the order of arrival. The list itself can't be replaced, but entries can be added, and
   * nothing in this class removes one.
   */
  readonly blockAds: { name: string; ad: unknown }[] = [];
  interstitialAD: HostAd | undefined;
  nativeAD: NativeADViewItem[] = [];
  videoCallback: VideoAnswer | undefined;
  rewardedVideoAdUnitId = "";
  appId = "";
  splashPlacementID = "";
  /** Seconds that a banner stays before it is replaced. */
  BANNER_UPDATE_INTERVAL = 30;
  /** Seconds between loads of native advertisements. */
  NATIVE_RELOAD_INTERVAL = 45;
  /**
   * Protected so that an agent can fill it in; outside code reads it through clientVersion and
   * gets an empty string until then.
   */
  protected version = "";
  protected launchQuery: Record<string, string> = {};
  /**
   * This first value goes straight into the field, so the setter has not run for it: handler is
   * undefined and nativeAD is empty until platformType is assigned, even if the type assigned is
   * PC again.
   */
  private type = PLATFORMS_TYPE.PLATFORMS_TYPE_PC;

  get clientVersion(): string {
    return this.version;
  }

  /**
   * Getter and setter form one property. An agent that redefines only one of them hides the other
   * as well, so it has to define both.
   */
  get platformType(): PLATFORMS_TYPE {
    return this.type;
  }

  /** Binds the host's object and begins with fresh native slots. */
  set platformType(type: PLATFORMS_TYPE) {
    this.type = type;
    vq.log("platformType=", type);
    const host = HOST_OBJECTS[type];
    // Types without an entry, such as PC, leave the earlier handler in place. With an entry,
    // handler becomes undefined when the global object doesn't exist, so code that uses it has to
    // allow for that.
    if (host) this.handler = (globalThis as HostObject)[host];
    // Every assignment makes three new slots, at indexes 0 to 2, even when the type is unchanged.
    // Slots that other code still holds from before are then no longer the agent's.
    this.nativeAD = [new NativeADViewItem(), new NativeADViewItem(), new NativeADViewItem()];
  }

  /**
   * Names are not checked for duplicates: a second entry under the same name is added behind the
   * first.
   */
  pushBlockAds(name: string, ad: unknown): void {
    this.blockAds.push({ name, ad });
  }

  getBlockByName(name: string): unknown {
    // The earliest entry wins. After pushing "a" with one advertisement and "a" with another, this
    // returns the first; an unknown name gives undefined.
    return this.blockAds.find((block) => block.name === name)?.ad;
  }

  bindShare(): void {
    vq.log("wx params ", JSON.stringify(this.launchQuery));
  }

  getQueryParams(): Record<string, string> {
    // Hands out the agent's own object, not a copy, so a change made by the caller is seen by
    // everyone who reads it later.
    return this.launchQuery;
  }

  getTimestamp(): number {
    return engine.now();
  }

  /** Above 0 when a is newer than b, as "2.10.1". */
  compareVersion(a: string, b: string): number {
    // Parts are compared as numbers, because as text "10" would sort before "9". For "2.10.1" and
    // "2.9.3" the first parts are equal and the second differ by 10 - 9, so the result is 1.
    const [left, right] = [a, b].map((version) => version.split(".").map(Number));
    for (let i = 0; i < Math.max(left.length, right.length); i++) {
      // A part that is absent or not a number counts as 0, which makes "2.1" equal to "2.1.0".
      const difference = (left[i] || 0) - (right[i] || 0);
      // Only the sign has a meaning: "1.2" against "1.5" gives -3, not -1.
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

  checkUpdate(): boolean {
    return false;
  }

  startUpdate(): boolean {
    return false;
  }

  checkVersion(_version: string): boolean {
    return false;
  }

  shareAppMessageFromUrl(_title: string, _imageUrl: string, _query: string): boolean {
    return false;
  }

  createBannerAd(_show = false): unknown {
    // The return type is unknown, so an override may return something other than a boolean; here
    // false says that nothing was created.
    return false;
  }

  createRewardedVideoAd(): unknown {
    return false;
  }

  setKeepScreenOn(_on: boolean): boolean {
    return false;
  }

  vibrateShort(): boolean {
    return false;
  }

  navigateToMiniProgram(
    _appId: string,
    _path: string,
    _extraData?: object,
    _envVersion?: string,
    _done?: Done,
  ): boolean {
    return false;
  }

  onShareAppMessage(_provider: CardProvider): boolean {
    return false;
  }

  createInterstitialAd(_adUnitId: string): unknown {
    return false;
  }

  createBlockAd(
    _view: string,
    _size?: number,
    _orientation?: string,
    _at?: Point,
    _index?: number,
    _done?: Done,
  ): boolean {
    // The callback is not called, so false is the only answer a caller gets.
    return false;
  }

  createAppBoxAd(_adUnitId: string): unknown {
    return false;
  }

  onShareTimeline(_provider: CardProvider): boolean {
    return false;
  }

  allReadyAddIcon(): boolean {
    return false;
  }

  /** Settles when the host has shown it or failed to. */
  showInterstitialAd(_scene: string): Promise<unknown> | undefined {
    // There is no promise here, not even a settled one. Awaiting the result works, but chaining on
    // it needs an optional call, and the chained step is then skipped.
    return undefined;
  }

  showAppBoxAd(): Promise<unknown> | undefined {
    return undefined;
  }

  showEncourageCard(): Promise<number> | undefined {
    return undefined;
  }

  init(): void {}
  /**
   * Neither callback runs here, so a caller that blocks the screen until a payment ends needs
   * another way out.
   */
  requestMidasPayment(
    _product: string | number,
    _paid?: (result: unknown) => void,
    _failed?: (error?: unknown) => void,
    _extra?: Record<string, unknown>,
  ): void {}
  setIAP(_price: number, _currency: string): void {}
  exitMiniProgram(): void {}
  exitGame(): void {}
  onUpdateTick(_dt: number): void {}
  onMemoryWarning(_listener: () => void): void {}
  setEnableDebug(_on: boolean): void {}
  setClipboardData(_text: string, _done?: Done): void {}
  previewImage(_addresses: string[]): void {}
  vibrateLong(): void {}

  reportAnalytics(_event: string, _params?: unknown): void {}
  track(_event: string, _params?: unknown): void {}

  /**
   * Without an override _done is never called, and videoCallback is left as it was. Code that
   * pauses play until the answer comes would stay paused.
   */
  showRewardedVideo(_placement: string, _done?: VideoAnswer): void {}
  preloadRewardedVideoAd(): void {}
  rewardAdShowFail(): void {}
  rewardAdShowSuccess(): void {}
  rewardAdEnd(): void {}
  preloadInterstitialAD(): void {}
  destroyInterstitialAd(): void {}
  loadSplash(): void {}
  showSplash(): void {}

  setBannerStyle(_follows: boolean, _node: SceneNode | null, _inset?: number): void {}
  showBanner(): void {}
  hideBanner(): void {}
  destroyBanner(): void {}
  udpateBanner(): void {}
  bindBannerViewEvents(_view: unknown, _flag?: boolean, _extra?: unknown): void {}
  loadBannerSuccess(): void {}

  createNativeAd(_slot: number, _done?: Done): void {}
  reLoadNativeAd(_slot: NativeADViewItem, _done?: Done): void {}
  reportNativeAdShow(_slot: number, _adId: string): void {}
  reportNativeAdClick(_slot: number, _adId: string): void {}

  preLoadGamePortalVideoAd(_loaded?: () => void): void {}
  showPortalVideoAd(): void {}
  createGamePortalAd(_loaded?: () => void): void {}
  createBoxPortalAd(): void {}
  showBoxPortalAd(): void {}
  destroyoxPortalAd(): void {}
  hideBoxPortalAd(): void {}
  preloadAppBoxAD(): void {}

  showBlockAd(_view: string, _size?: number, _orientation?: string, _at?: Point, _index?: number): void {}
  hideBlockAd(): void {}
  bindBlockViewEvents(_view: unknown, _extra?: unknown, _flag?: boolean): void {}
  destroyBlockAd(): void {}
  udpateBlockAd(): void {}
  createGridAd(): void {}
  createCustomAd(_kind?: number, _index?: number): void {}
  distoryCustomAd(): void {}
  showCustomAd(_kind: number, _index: number, _at: Point): void {}
  hideCustomAd(): void {}
  showFullScreen(): void {}
  hideFullScreen(): void {}

  /**
   * The question is never answered here, so whatever depends on trying again doesn't happen.
   */
  shareFailTips(_answer: (again: boolean) => void): void {}
  createInvitePanel(_options: object, _done?: Done): void {}
  onInviteStateChange(_listener: (state: unknown) => void): void {}
  offInviteStateChange(_listener: (state: unknown) => void): void {}
  showFriendRank(): void {}
  sendRankInfo(_score: number): void {}

  createShortCut(_done?: Report): void {}
  checkShortCut(_done?: Report): void {}
  beganTouchEvent(): void {}
  offTouchEvent(): void {}
  onTouchEnd(_event: HostTouchEvent): void {}

  createConsumeServiceButton(_tapped: () => void, _failed: unknown, _node: SceneNode): void {}
  hideConsumeServiceButton(): void {}
  showFeedback(_node: SceneNode): void {}
  hideFeedback(): void {}
  showGameClub(_node: SceneNode): void {}
  hideGameClub(): void {}
  showOtherGameClub(_node: SceneNode): void {}
  hideOtherGameClub(): void {}
  createUserInfoButton(_node: SceneNode, _known: (user: unknown) => void, _refused: () => void): void {}

  checkSubscribeMsg(): void {}
  requestSubscribeSystemMessage(_done?: Done): void {}
  addRecentColorSign(_done?: Done): void {}
  openPublicProfile(): void {}
  videoPlayNum(_videoId: string): void {}
  navigateToVideoView(_videoId: string, _done?: Done): void {}
  /**
   * No code is reported for this or the next check, which is different from reporting a failure:
   * the caller learns nothing.
   */
  openAwemeUserProfile(_done: Report): void {}
  checkFollowAwemeState(_done: Report): void {}
}
