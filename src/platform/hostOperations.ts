/*
 * Records as plain data which hosts offer each operation, what the agent calls it and what is
 * answered elsewhere. Nothing here calls an agent: the host lists come first, `on` and `orFalse`
 * turn them into records, and the table collects these under the operations' names. `satisfies`
 * checks each record but keeps its own type, so that an entry made by `orFalse` can still be told
 * from the others at compile time.
 */
import type { AdAgentBase } from "./AdAgentBase";
import { PLATFORMS_TYPE } from "./platformTypes";

const {
  PLATFORMS_TYPE_WX: WX,
  PLATFORMS_TYPE_TT: TT,
  PLATFORMS_TYPE_OPPO: OPPO,
  PLATFORMS_TYPE_VIVO: VIVO,
  PLATFORMS_TYPE_QQ: QQ,
  PLATFORMS_TYPE_APP: APP,
  PLATFORMS_TYPE_KWAI: KWAI,
  PLATFORMS_TYPE_HW: HW,
  PLATFORMS_TYPE_GOOGLE: GOOGLE,
} = PLATFORMS_TYPE;

/**
 * The browser, `PLATFORMS_TYPE_PC`, is not among them, so even an operation listed for all of
 * `HOSTS` isn't offered there; `setKeepScreenOn`, for example, has false as its answer in a
 * browser.
 */
const HOSTS = [WX, TT, OPPO, VIVO, QQ, APP, KWAI, HW, GOOGLE];
const BANNERS = HOSTS.filter((host) => host !== TT);
const SHORTCUTS = [OPPO, VIVO, TT, QQ, KWAI];
const TOUCHES = [TT, QQ, KWAI];
const UPDATES = [QQ, WX, TT, VIVO, HW];

/** What an agent can be asked to do. */
export type AgentOperation = {
  /**
   * A method's name maps to itself and any other member to `never`, which drops out of the union
   * when the mapped type is indexed. Parameters of type `never[]` let a method match whatever
   * arguments it takes.
   */
  [Name in keyof AdAgentBase]: AdAgentBase[Name] extends (...args: never[]) => unknown ? Name : never;
}[keyof AdAgentBase];

export interface HostOperation {
  /** The hosts that offer it. */
  hosts: PLATFORMS_TYPE[];
  /** The agent's name for it, where that differs. */
  as?: AgentOperation;
  /** The answer everywhere else. */
  otherwise?: false;
}

/**
 * Here `otherwise` is required, so this type picks out the entries that answer false instead of
 * nothing.
 */
export type OrFalse = HostOperation & { otherwise: false };

const on = (...hosts: PLATFORMS_TYPE[]): HostOperation => ({ hosts });
/**
 * Keeps the list it is given, where `on` gathers a new one: `checkUpdate` and `startUpdate` share
 * `UPDATES`, and changing that array in place would alter both.
 */
const orFalse = (hosts: PLATFORMS_TYPE[]): OrFalse => ({ hosts, otherwise: false });

/** Operations that the facade only passes on to the host's agent. */
export const hostOperations = {
  createBannerAd: on(...BANNERS),
  destroyBanner: on(...BANNERS),
  udpateBanner: on(...BANNERS),
  bindBannerViewEvents: on(...HOSTS),
  loadBannerSuccess: on(...HOSTS),
  createNativeAd: on(...HOSTS.filter((host) => host !== HW)),
  reLoadNativeAd: on(...HOSTS.filter((host) => host !== HW)),
  createGridAd: on(WX),
  createCustomAd: on(WX),
  distoryCustomAd: on(WX),
  showCustomAd: on(WX),
  hideCustomAd: on(...HOSTS),
  destroyBlock: { hosts: [QQ], as: "destroyBlockAd" },
  showFullScreen: on(QQ),
  hideFullScreen: on(QQ),
  preLoadGamePortalVideoAd: on(OPPO),
  showPortalVideoAd: on(OPPO),
  createGamePortalAd: on(OPPO),
  createBoxPortalAd: on(VIVO),
  showBoxPortalAd: on(VIVO),
  destroyoxPortalAd: on(VIVO),
  hideBoxPortalAd: on(VIVO),
  loadSplash: on(...HOSTS),
  showSplash: on(...HOSTS),
  createRewardedVideoAd: on(...HOSTS),
  preloadRewardedVideoAd: on(...HOSTS),
  rewardAdShowFail: on(...HOSTS),
  rewardAdShowSuccess: on(...HOSTS),
  rewardAdEnd: on(...HOSTS),
  destroyInterstitialAd: on(...HOSTS),

  bindShare: on(TT, QQ, WX),
  reportAnalytics: on(TT),
  track: on(...HOSTS),
  createShortCut: on(...SHORTCUTS),
  checkShortCut: on(...HOSTS),
  allReadyAddIcon: orFalse(SHORTCUTS),
  beganTouchEvent: on(...TOUCHES),
  offTouchEvent: on(...TOUCHES),
  onTouchEnd: on(...TOUCHES),
  checkSubscribeMsg: on(QQ),
  requestSubscribeSystemMessage: on(QQ),
  addRecentColorSign: on(QQ),
  openPublicProfile: on(QQ),
  showFeedback: on(WX),
  hideFeedback: on(WX),
  showGameClub: on(WX),
  hideGameClub: on(WX),
  hideOtherGameClub: on(WX),
  createServiceButton: { hosts: [TT], as: "createConsumeServiceButton" },
  hideServiceButton: { hosts: [TT], as: "hideConsumeServiceButton" },
  setKeepScreenOn: orFalse(HOSTS),
  vibrateShort: on(...HOSTS),
  setClipboardData: on(...HOSTS),
  setEnableDebug: on(...HOSTS),
  createUserInfoButton: on(WX),
  getDeviceId: on(GOOGLE),
  onMemoryWarning: on(...HOSTS),
  videoPlayNum: on(TT),
  navigateToVideoView: on(TT),
  openAwemeUserProfile: on(TT, KWAI),
  checkFollowAwemeState: on(TT, KWAI),
  showEncourageCard: on(TT),
  createInvitePanel: on(TT),
  onInviteStateChange: on(TT),
  offInviteStateChange: on(TT),
  showFriendRank: on(WX, QQ),
  sendRankInfo: on(WX, QQ),
  requestMidasPayment: on(...HOSTS),
  setIAP: on(...HOSTS),
  checkUpdate: orFalse(UPDATES),
  startUpdate: orFalse(UPDATES),
} satisfies Record<string, HostOperation>;

/**
 * Follows the table's keys, so a new entry widens this union by itself.
 */
export type HostOperationName = keyof typeof hostOperations;
