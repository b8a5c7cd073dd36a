import { MEDIATION_TYPE } from "./platformTypes";

/** What a published build sets for its operator. */
export const settings = {
  contentServer: "https://content.invalid",
  productFolder: "/kelvask",
  /** The account service; both addresses end in "/api/v1/". */
  apiUrl: "https://account.invalid/api/v1/",
  apiUrlGooglePlay: "https://account-global.invalid/api/v1/",
  /** Where the native app around the game keeps the classes that the game calls. */
  defaultPackage: "invalid/kelvask/game",
  /** Addresses of the pictures of shared cards, paired with the titles of the remote switches. */
  ShareImageUrl: [""],
  /** The topic under which players' films of the game are published. */
  videoTopicWord: "Kelvask",
  /** The code of a purchase at the attribution service. */
  purchaseEvent: "",
  /** The same of an advertisement between two screens. */
  interstitialEvent: "",
  /** Seconds that a sponsor's moment lasts. */
  sponsorSeconds: 8,
};

/** What a host calls the game and its advertisements. */
export interface HostIds {
  appId: string;
  clientVersion: string;
  video: string;
  interstitial?: string;
  banner?: string;
}

const CLIENT_VERSION = "20260101";
const wxUnit = "adunit-0000000000000000";
const qqUnit = "0".repeat(32);
const ttUnit = "0".repeat(18);
const kwaiUnit = "0000000000_00";
const maxUnit = (last: number) => `${"0".repeat(15)}${last}`;
const oppoUnit = "000000";
const vivoUnit = "0".repeat(32);
const huaweiUnit = "a000000000";

/** Each operator has ids of its own; these only have their form. */
export const hostIds = {
  wx: {
    appId: "wx0000000000000000",
    clientVersion: CLIENT_VERSION,
    video: wxUnit,
    interstitial: wxUnit,
    banner: wxUnit,
    /** By `CUSTOM_INDEX`. */
    templates: [[wxUnit], [wxUnit], [wxUnit], [wxUnit], [wxUnit]],
  },
  qq: {
    appId: "0000000000",
    clientVersion: CLIENT_VERSION,
    video: qqUnit,
    interstitial: qqUnit,
    banner: qqUnit,
    appBox: qqUnit,
    block: qqUnit,
    grids: [qqUnit, qqUnit],
    subscription: qqUnit,
    publicProfile: "000000",
  },
  tt: {
    appId: "tt000000000000000000",
    clientVersion: CLIENT_VERSION,
    video: ttUnit,
    interstitial: ttUnit,
    banner: ttUnit,
    developerServer: "https://developer.invalid",
  },
  kwai: { appId: `ks${"0".repeat(18)}`, clientVersion: CLIENT_VERSION, video: kwaiUnit },
  google: {
    appId: `app${"0".repeat(16)}`,
    clientVersion: CLIENT_VERSION,
    mediation: MEDIATION_TYPE.MAX,
    appKey: "0".repeat(32),
    /** The code of a closed interstitial at the attribution service. */
    interstitialEvent: "",
    /** Each mediation's own ids. They must differ, since its messages name advertisements by them. */
    [MEDIATION_TYPE.GOOGOLE]: { banner: "00001", interstitial: "00002", video: "00003", splash: "00004" },
    [MEDIATION_TYPE.MAX]: { banner: maxUnit(1), interstitial: maxUnit(2), video: maxUnit(3), splash: "" },
  },
  oppo: {
    appId: "00000000",
    clientVersion: CLIENT_VERSION,
    video: oppoUnit,
    interstitial: "0000",
    banner: oppoUnit,
    native: oppoUnit,
    portal: oppoUnit,
  },
  vivo: {
    appId: "000000000",
    clientVersion: CLIENT_VERSION,
    video: vivoUnit,
    interstitial: vivoUnit,
    /** By slot. */
    natives: [vivoUnit, vivoUnit],
    portal: vivoUnit,
    /** The address of the picture that floats over battles. */
    portalPicture: "",
  },
  huawei: {
    appId: "000000000",
    clientVersion: CLIENT_VERSION,
    video: huaweiUnit,
    banner: huaweiUnit,
    /** By slot. */
    natives: [huaweiUnit, huaweiUnit, huaweiUnit],
  },
};
