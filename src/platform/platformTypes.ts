/** Where the game runs; PC in a browser. */
export enum PLATFORMS_TYPE {
  PLATFORMS_TYPE_PC = 0,
  PLATFORMS_TYPE_WX = 1,
  PLATFORMS_TYPE_TT = 2,
  PLATFORMS_TYPE_OPPO = 3,
  PLATFORMS_TYPE_VIVO = 4,
  PLATFORMS_TYPE_QQ = 5,
  PLATFORMS_TYPE_APP = 6,
  PLATFORMS_TYPE_KWAI = 7,
  PLATFORMS_TYPE_HW = 8,
  PLATFORMS_TYPE_GOOGLE = 9,
}

export enum REWARDED_VIDEO_ERROR {
  VIDEO_SUCCESS = 0,
  VIDEO_LOAD_FAIL = 1000,
  VIDEO_UNFINISH = 1001,
  VIDEO_LOADING = 1002,
}

/** How a rewarded action is offered. */
export enum SWITHCH_TYPE {
  SHARE = 0,
  VIDEO = 1,
  INVITE = 2,
}

export enum INVITE_TYPE {
  INVITE_GIFT = "INVITE_GIFT",
  BINDING_GIFT = "BINDING_GIFT",
}

/** How long an invitation is good, in seconds. */
export const INVITE_VALID_DATE: Record<string, number | undefined> = {
  [INVITE_TYPE.INVITE_GIFT]: 86400,
  [INVITE_TYPE.BINDING_GIFT]: 604800,
};

export enum NATIVEAD_TYPE {
  Native_Ad = 0,
  Native_Banner = 1,
  Native_Inters = 2,
}

/** Who brings the advertisements of the Google Play edition. */
export enum MEDIATION_TYPE {
  GOOGOLE = 1,
  MAX = 2,
}

/** Layouts of a host's template advertisements. */
export enum CUSTOM_INDEX {
  CUSTOM_SINGLE = 0,
  CUSTOM_THREE_H = 1,
  CUSTOM_THREE_V = 2,
  CUSTOM_MATRIX = 3,
  CUSTOM_FOUR_H = 4,
}

export enum BLOCK_SIZE {
  ONE = 1,
  TWO = 2,
  THREE = 3,
  FOUR = 4,
  FIVE = 5,
}

export enum BLOCK_ORIENTATION {
  LANDSCAPE = "landscape",
  VERTICAL = "vertical",
}

export enum BLOCK_INDEX {
  ONE_BLOCK = 0,
  LAN_TWO = 1,
  VERTICAL_TWO = 2,
  LAN_THREE = 3,
  VERTICAL_THREE = 4,
  LAN_FOUR = 5,
  VERTICAL_FOUR = 6,
  LAN_FIVE = 7,
  VERTICAL_FIVE = 8,
}
