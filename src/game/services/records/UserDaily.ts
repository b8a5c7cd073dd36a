import type { CodeUse, EventTaskRecord, StoreBuyRecord } from "./UserWelfare";

/** Claims of one play-time reward. */
export interface OnlineClaimRecord {
  index: number;
  norGet: number;
  douGet: number;
}

/** Counters of the current day, in stored order. */
export class UserDaily {
  /** When the day last turned. */
  lastDate = 0;
  adGoldTimes = 0;
  adShellTimes = 0;
  adPowerTime = 0;
  lastGoldAdTime = 0;
  lastShellAdTime = 0;
  lastPowerAdTime = 0;
  /** 0 not signed in, 1 signed in, 2 doubled. */
  todayStatusState = 0;
  curShopRefreshCount = 0;
  doubleGet = 0;
  shareCount = 0;
  dayAddDesk = 0;
  adDebrisTimes = 0;
  lastDebrisAdTime = 0;
  isRecSuperReward = false;
  todayLevelInfo: [] | [chapter: number, stage: number] = [];
  lotteryTimesTask: EventTaskRecord[] = [];
  isResetTask = false;
  homeEggFirGetCount = 0;
  homeEggSecGetCount = 0;
  todayVideoNum = 0;
  todayShareNum = 0;
  capsuleToysTask: EventTaskRecord[] = [];
  offlineTimes = 0;
  gameGoldBoxTimes = 0;
  bossBoxGoldTimes = 0;
  exchangeGold = 0;
  usePower = 0;
  videoBuyInfo: StoreBuyRecord[] = [];
  todayRedeemCode: CodeUse[] = [];
  onlineTime = 0;
  onlineRewardState = -1;
  onlineRewardGetInfo: OnlineClaimRecord[] = [];
  limitSignInState = 0;
  tempLeftCount = 0;
  isUseAdTempLeft = 0;
  showRemoveAdTimes = 0;
  loginTimes = 0;
  todayIsLog = false;
  /** Wooden, iron and crystal chests found in battle. */
  dailyBoxTimes: [wood: number, iron: number, crystal: number] = [0, 0, 0];
  buyPowerTimes = 0;
  freeRotaryCount = 1;
  loocVideoCount = 0;
  totalDraw = 0;
  rotaryIndex: number[] = [];
  /** Column of the prize wheel's reward table. */
  rotaryAwardIndex = 0;
}
