/** Advertising and behaviour switches. A server copy may be laid over them; ranges are [least, greatest] ms. */
export class DynamicData {
  shareNumber = 10;
  videoNum = 1;
  allVideoChangeToShare = false;
  insertADdelayTime: number[] | undefined = [100, 500];
  /** Share of the requests that is dropped, 0 to 1. */
  insertADrate = 0;
  customAdRate = 1;
  UpgradeBannerDelayTime: number[] | undefined = [100, 500];
  UpgradeBannerRate = 0;
  openBannerAD = [1, 0, 0];
  loadNativeAD = [3, 6, 9];
  shareTitle = ["zuduziza"];
  btnDelayTime = 0;
  /** Seconds in the game before advertisements are placed on screens. */
  nativeDelayInGame = 60;
  adIntervalTime = 30;
  enableDebug = true;
  assembleBtnDir = 1;
  delayFreeBtnTime = 2;
  bannerUpdateCount = 2;
  bannerUpdateInterval = 30;
  isShowConfirm = true;
  newGuideExp = { bannerAD: 0, nativeAD: 0, insertAD: 0, level: [10101, 10102, 10103] };
  isShowAppBox = false;
  isOpenSubscribe = false;
  gameResultBanner = true;
  interstitialType = 0;

  // Known to the server and read by nothing
  isOpenRandUpgradePetBtn = true;
  showResultBlock = false;
  zeroVideoChangeToShare = false;
  energyReward = 10;
  energyTimes = 5;
  energyGet = 5;
  lotteryTimes = 10;
  freeHeroUpdate = "2020/08/17 00:00:00";
  freeHeroID_Last = "26-7,34-7,11-7,35-7";
  differentRoleDisplay = false;
  nativeReloadInterval = 45;
  shareVideoEnergy = 2;
  shareVideoEnergyChance = 3;
  friendBattleSwitch = 1;
  subscribeID: string[] = [];
  rankEnergy = [2, 1, 5, 1, 2, 1, 2];
  dragonBallPeriods = 1;
  normalDayPeriods = 1;
  instancesTimes = [18, 20];
  openSeasonCalculate = 0;
  openActivity = 0;
  openNativeAD = Array<number>(13).fill(1);
  robotConditions = [3, 0.5];
  isControlTest = 1;
  choicePBID = [10, 63, 64, 289];
  choiceWeight = [10, 10, 10, 10];
  maxShowAddDesk = 2;
  isOpenRandResultBtn = false;
  isOpenGameNative = false;
  getRewardInGameOver = true;
  GameOverInsertADPro = 0;
  isOpenRandomResultBtnPos = false;
  isShowReject = false;
  isOpenTestAccount = true;
}
