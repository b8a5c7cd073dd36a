import { perGame } from "@/engine";

/** `type` says what is paid: 0 nothing, 1 shells, 2 gold, 3 a rewarded video. */
interface Price {
  type: number;
  value: number;
}

/** The operators' settings. A server copy with the same keys may be laid over them; times are seconds. */
export class WsConf {
  // Currencies and stamina
  maximumGold = 999999;
  maximumShell = 99999;
  maximumPower = 200;
  maximumDebris = 9999;
  maxHp = 7;
  maxPower = 30;
  powerRecoverTime = 120;
  tentaclePrices = [50, 200, 500, 800, 2000, 5000, 10000, 20000, 40000, 60000, 80000, 100000, 100000, 100000];
  /** Price by today's refresh count; type 1 gold, 2 shells, 3 video, 4 share. */
  refreshShop = [{ type: 3, count: 0 }];
  getPowerByShell = { open: 1, buyType: 1, payCount: [50], showGet: 1, getCount: [10], buyLimit: -1 };
  exchangeGold = 10;
  maxExchangeGold = 2500;
  /** Gold and shells of a store item that is paid with a video. */
  propCount = [1000, 50];
  cleanLife = true;
  showDontClean = true;

  // Free, offline and online rewards
  allow_ad = true;
  freeGold = { maxCount: 999, waitTime: 2, goldAward: [2000] };
  freeShell = { maxCount: 999, waitTime: 2, shellAward: [50] };
  freePower = { maxCount: 6, waitTime: 2, powerAward: [10] };
  freeDebris = { maxCount: 3, waitTime: 2, debrisAward: [8, 10, 12] };
  doubleGet = 10;
  showOffline = false;
  /** Minutes. */
  openOfflineTime = 30;
  offlineMaxTimes = 2;
  offlineReward = 200;
  offlineRewardTimes = 5;
  showOnline = true;

  // Stage results, revival, extra lives
  levelEndRewardMul = [
    [3, 3, 2, 3, 3, 2],
    [3, 3, 2, 3, 3, 2],
    [2, 2, 2, 2, 2, 2],
    [2, 2, 2, 2, 2, 2],
    [2, 2, 2, 2, 2, 2],
  ];
  failEndRewardMul = [
    [2, 2, 2, 2, 3, 2],
    [2, 2, 2, 2, 2, 2],
    [2, 2, 2, 2, 2, 2],
    [2, 2, 2, 2, 2, 2],
    [2, 2, 2, 2, 2, 2],
  ];
  multiLevelRewardMul = [Array<number>(11).fill(2)];
  multiFailRewardMul = [Array<number>(11).fill(2)];
  /** 1: a separate button doubles the reward; 0: a check box does. */
  resultType = 1;
  resultLevelId: number[] = [];
  showResultGuide = false;
  showMul = true;
  getDelayTime = 0;
  guideShowBanner = false;
  guideEndAd = false;
  TempLifeCount = -1;
  /** `count` is the price, `value` the lives. */
  tempLifeCondition = [50, 100, 200, 300, 400].map((count) => ({ type: 1, value: 1, count }));
  bossReward: Record<number, number[]> = {
    10103: [20],
    10106: [80],
    10203: [80],
    10206: [130],
    10303: [150],
    10306: [180],
    10403: [150],
    10406: [180],
    10503: [150],
    10506: [180],
  };
  bossBoxGoldTimes = 5;
  boxType = 0;
  showRemoveAdTimes = [3, 6];
  rewardType = 0;

  // Battle
  /** Hit points of the first, second and third building of a stage. */
  levelBuildHp: Record<number, number[]> = {
    10104: [20, 30, 40],
    10105: [40, 50, 50],
    10106: [40, 50, 50],
    10204: [80, 100, 100],
    10205: [130, 130, 130],
    10206: [130, 130, 130],
    10304: [150, 150, 180],
    10305: [180, 180, 180],
    10306: [180, 180, 180],
    10404: [150, 150, 180],
    10405: [180, 180, 180],
    10406: [180, 180, 180],
    10504: [150, 150, 180],
    10505: [180, 180, 180],
    10506: [180, 180, 180],
    20101: [150, 150, 180],
    20102: [180, 180, 180],
    20103: [200, 200, 200],
  };
  addGoldInGameStation = { dailyMax: 10, games: [1, 3], confirmNum: [888, 1888], cancelNum: [88, 188] };
  useSkillShowSecondPet = 1;
  addPetByAd = [2, 3];
  /** Percent. */
  brokeBuildAdPro = 0;
  boxMonsterDir = 2;
  levelBox = [
    10101, 10104, 10106, 10202, 10204, 10206, 10302, 10304, 10306, 10402, 10404, 10406, 10502, 10504, 10506,
    10602, 10604, 10606,
  ].map((id, i) => ({ id, boxId: 50000001 + (i % 3) }));
  dailyGetBoxCount = [10, 10, 10];
  totalBoxCount = [10, 10, 10];
  tempClaws = [
    { level: 10102, clawId: 1021, count: 1, open: true },
    { level: 10105, clawId: 1021, count: 1, open: true },
  ];
  afterShowGift = [{ level: 10103, giftId: 2003 }];

  // Full-screen advertisements
  isStartGameAd = 30;
  firstLevelAd = false;
  toHomeAdTime = 30;

  // Lobby, shops and screens
  isShowGift = true;
  giftState = [1003, 1001, 2003].map((id) => ({
    id,
    isShop: true,
    isShow: true,
    openTime: "2022/04/18,00:00:00",
    endTime: "2023/04/18,00:00:00",
  }));
  randomGift: number[] = [];
  skinShowGiftId = 1003;
  isShowStore = true;
  showRedeemCode = true;
  showEmail = false;
  isOpenNoAdBtn = false;
  isShowPiggyRank = false;
  isShowRank = false;
  isOpenFriendRank = false;
  rankType = [4, 5];
  rank = { filter: 14, value: 999999 };
  /** Milliseconds. */
  getRankTime = 600000;
  isShowGM = false;
  gmViewType = 2;
  homePetId = 0;
  isShowHomePetBtn = false;
  headSkinId = 10044;
  showHeadSkin = false;
  isOpenSuperDirBtn = true;
  isOpenAgainSkinTip = true;
  isShowAndroidId = false;
  showPermiss = true;

  // Host features
  clipboardData = "€5Hm2T€qLz7Pc€";
  shareTimes = 3;
  shareGoldCount = 500;
  showCollectGift = false;
  showInvite = false;
  showAddShortcut = false;
  showFollowDouyin = false;
  fllowTime = 3;
  addGroup = false;
  showSubscribe = false;
  showColorSign = false;

  // Events and sign-in
  signDayDate = "v1.0.30";
  signType = 1;
  signIsChecked = false;
  isOpenSuperModel = false;
  superModelTime = ["2021/06/03,00:00:00", "2021/06/18,00:00:00"];
  superModelReward = [888, 999, 1088, 1188, 1288, 1388];
  capsuleTopsStage = 1;
  maxLotteryTime = 7;

  // Known to the server and read by nothing
  HpPrice = [200, 400];
  resultChecked = false;
  receiveCondition: Price[] = [
    { type: 0, value: 0 },
    { type: 0, value: 0 },
    { type: 0, value: 0 },
  ];
  BossOverShowGift = 1003;
  isOpenUnlockClaw = true;
  weaponsWeight = 0;
  allow_pay = true;
  allow_share = true;
  adAward = [50, 100, 150, 200, 200];
  shopAdWatiTime = 2;
  dayAdCount = 10;
  addHpInGameStation = [1, 3];
  isOpenSuperStart: number[] = [];
  isOpenActivity = 1;
  isOpenRecharge = true;
  isCheckedOnline = true;
  onlineType = 0;
  openGiftWeight = 0;
  failOpenGiftWeight = 0;
  certainlyOpenGift = 1;
  isOpenUserInfo = true;
  skinReturnAdTime = 30;
  share_list: unknown[] = [];
  adWaitTime = 2;
}

/** The one record of this game: a merge is seen by every reader at once. */
export const wsconf = perGame(() => new WsConf());
