import type { PROPTYPE } from "../gameData";

/** One cell of the weapon shop. */
export interface ShopCell {
  type: PROPTYPE;
  id: number;
  /** 1 in stock, 0 sold, -1 on the bag page. */
  buyCount: number;
}

export interface ShareInfo {
  inviteName: string;
  shareID: string;
  shareTime: number;
  userID: number;
  validTime: number;
  /** 1 at each reward that was claimed. */
  recList: number[];
}

/** Progress of one task of an event; events add their own fields. */
export interface EventTaskRecord {
  index: number;
  status: number;
  schedule: number;
  needPassLevel?: [chapter: number, stage: number];
}

export interface StoreBuyRecord {
  id: number;
  type: number;
  times: number;
  /** 1 for a video, 2 for money. */
  buyType: number;
}

export interface GiftBuyRecord {
  id: number;
  buyTime: number;
  isBuy: boolean;
  buyCount: number;
}

export interface CodeUse {
  id: number | string;
  times: number;
}

export interface TaskEventRecord {
  titleEndTime: number;
  recDay: number;
  /** The end of the last season that the player has seen. */
  until?: number;
}

/** Sign-in, invitations, events and purchases, in stored order. */
export class UserWelfare {
  shareInfoList: ShareInfo[] = [];
  bindingInfoList: { inviteName: string; shareID: string }[] = [];
  followAward = 0;
  isShowNewClaw = false;
  isAddShortcut = false;
  followDouyinAward = 0;
  weaponShop: ShopCell[] = [];
  signCount = 0;
  /** Sign-in cycle by pet id. Earlier saves hold a list with the ids as indices. */
  petCircle: Record<number, number> = {};
  curCircle = 0;
  lastTime = 0;
  signInDate = "";
  dragonSumReward: number[] = [];
  dragonSumCount = 0;
  dragonDrawInfo: { id: number; num: number }[] = [];
  homeEggFirIds: number[] = [];
  homeEggSecIds: number[] = [];
  superModelTask: EventTaskRecord[] = [];
  superModelInfo: TaskEventRecord = { titleEndTime: 0, recDay: 0 };
  capsuleToysSumReward: number[] = [];
  capsuleToysSumCount = 0;
  capsuleToysDrawInfo: { id: number; num: number }[] = [];
  /** The last minute in which the game ran. */
  lastOnlineTime = 0;
  capsuleTopsStage = 0;
  superStartGet: number[] = [];
  subscribeReward: unknown[] = [];
  storeBuyInfo: StoreBuyRecord[] = [];
  giftBuyList: GiftBuyRecord[] = [];
  redeemCodeData: CodeUse[] = [];
  isOpenGift = false;
  limitSignInData = { count: 0, signTime: 0, actCycle: 0 };
  pharaohTask: EventTaskRecord[] = [];
  pharaohInfo: TaskEventRecord = { titleEndTime: 0, recDay: 0 };
  isRecPharaohReward = false;
  /** Mails and orders whose goods are in this save. */
  claimed: string[] = [];
}
