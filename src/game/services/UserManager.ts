import { engine } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import { GameManager } from "./GameManager";
import { PROPTYPE } from "./gameData";
import { UPLOAD_INDEX } from "./records/UPLOAD_INDEX";
import type { OnlineClaimRecord, UserDaily } from "./records/UserDaily";
import type { UserData } from "./records/UserData";
import type { UserLevel } from "./records/UserLevel";
import type { CodeUse, ShareInfo, UserWelfare } from "./records/UserWelfare";
import { UserCurrency } from "./UserCurrency";

const { UPLOAD_INDEX_USERINFO, UPLOAD_INDEX_USERLEVEL, UPLOAD_INDEX_USERWELFARE, UPLOAD_INDEX_DAILY } =
  UPLOAD_INDEX;

/** The cloud key of each record and the field that keeps the date of its cloud copy. */
const CLOUD: ({ key: string; date: `user${"Info" | "Level" | "Welfare" | "Daily"}Date` } | null)[] = [
  null,
  { key: "userInfo", date: "userInfoDate" },
  { key: "userLevel", date: "userLevelDate" },
  { key: "userWelfare", date: "userWelfareDate" },
  { key: "userDaily", date: "userDailyDate" },
];

/** The player's save and everything that changes it in more than one place. */
export class UserManager extends UserCurrency {
  baseHeart = 3;
  baseLife = 2;
  private saveOn3Second = -1;

  constructor() {
    super(GameManager.dataManager);
    const { events } = vq.event;
    vq.event.add(events.Game_InGame, this, () => {
      this.isInGame = true;
    });
    vq.event.add(events.Game_BackHome, this, this.afterBattle);
    this.init();
  }

  private init(): void {
    this.getlocalData();
    if (this.dataManager.isReadNew()) this.syncLocalData2();
    else this.syncLocalData();
    engine.clock.cancel(this.saveOn3Second);
    this.saveOn3Second = engine.clock.every(3000, () => this.tick());
    engine.clock.every(60000, () => {
      this.lastOnlineTime = engine.now();
    });
    const { events } = vq.event;
    vq.event.add(events.GAME_SHOW, this, () => this.saveUserInfo(UPLOAD_INDEX_USERINFO, false));
    vq.event.add(events.UPDATE_SHARE_NUM, this, this.updateShareNum);
    vq.event.add(events.UPDATE_VIDEO_NUM, this, this.updateVideoNum);
    engine.events.on("WRITE_DATA_ERR", () => this.onWriteError(), this);
    // A tab that is closed hides first, and seldom waits for the next tick.
    engine.events.on("hide", () => this.tick(), this);
    const now = String(engine.now());
    this.UserData.createTime ||= now;
    this.LocalData.lastLoginTime = now;
  }

  private tick(): void {
    if (this.isInGame) return;
    const seconds = GameManager.variableManager?.onlineTime ?? -1;
    if (seconds !== -1 && GameManager.ws.wsconf.showOnline) this.onlineTime = seconds;
    this.on3SecondTick();
  }

  private afterBattle(): void {
    this.isInGame = false;
    this.checkDay();
    this.saveAll();
  }

  /** Turns the day if it has changed. The lobby asks each time it shows; every return from battle does too. */
  checkDay(): void {
    if (this.UserDaily.lastDate) {
      this.checkLastDate(GameManager.variableManager.onlineTime !== -1);
      return;
    }
    this.UserDaily.lastDate = this.getServerTime();
    this.saveUserInfo(UPLOAD_INDEX_DAILY);
  }

  /** The save was made in this launch. */
  get isNewDayUser(): boolean {
    return this.UserData.createTime === this.LocalData.lastLoginTime;
  }

  /** Begins the run again at a chapter, after all lives are lost. */
  clearSectionData(chapter: number): void {
    Object.assign(this.UserLevel, {
      curSectionData: [chapter, 0],
      maxCooperationLevel: 1,
      minCoopeartionLevel: [1],
      curFailCount: 0,
      curBuyHpCount: 0,
    } satisfies Partial<UserLevel>);
    Object.assign(this.UserData, {
      coin: 200,
      hp: this.curMaxHP,
      LifeCount: this.curMaxLife,
      tempLife: 0,
      isBuyTempLife: false,
      clawsID: [1001, 1001],
    });
    this.isInGame = false;
    this.saveUserInfo(UPLOAD_INDEX_USERINFO);
    this.saveUserInfo(UPLOAD_INDEX_USERLEVEL);
  }

  get curMaxHP(): number {
    return this.baseHeart + this.bought(PROPTYPE.BLOOD);
  }

  get curMaxLife(): number {
    return this.baseLife + this.bought(PROPTYPE.LIFE);
  }

  /** Purchases in the limited shop that unlock an item of this type. */
  private bought(type: PROPTYPE): number {
    const { propManager } = GameManager;
    let count = 0;
    for (const purchase of this.UserLevel.buyLimit) {
      const unlocked = propManager.getPropCfgById(propManager.getPropCfgById(purchase.propId)?.unLock ?? 0);
      if (unlocked?.type === type) count += purchase.count;
    }
    return count;
  }

  fixBuyRemoveAd(bought: boolean): void {
    this.UserData.isBuyRemoveAd = bought;
    vq.common.isBuyRemoveAd = bought;
    this.saveUserInfo(UPLOAD_INDEX_USERINFO);
  }

  getTimecutDifference(): number {
    return this.UserData.dataUploadDate.timecutDifference;
  }

  setTimecutDifference(ms: number): void {
    this.UserData.dataUploadDate.timecutDifference = ms;
  }

  // Cloud copies. They need an account, and nobody is ever logged in.

  synUserData(_firstIndex: UPLOAD_INDEX, _done: () => void): void {
    vq.common.isBuyRemoveAd = this.UserData.isBuyRemoveAd;
  }

  synUserGameData(_index: UPLOAD_INDEX, done: (synced: boolean) => void): void {
    done(false);
  }

  protected upload(index: UPLOAD_INDEX): void {
    const cloud = CLOUD[index];
    if (cloud && this.UserData.guides.guideStartGame) this.UserData.dataUploadDate[cloud.date] = engine.now();
  }

  setUploaded(uploaded: boolean): void {
    this.UserData.dataUploadDate.uploaded = uploaded;
    this.saveUserInfo(UPLOAD_INDEX_USERINFO, false);
  }

  hasUploaded(): boolean {
    return this.UserData.dataUploadDate.uploaded;
  }

  clearUserAllData(): void {
    for (const cloud of CLOUD) {
      if (!cloud) continue;
      this.UserData.dataUploadDate[cloud.date] = 0;
      vq.vorrelSDK.setUserData(cloud.key, {});
    }
    this.dataManager.cleanOldData();
  }

  // Counters of the day

  private setDaily<K extends keyof UserDaily>(field: K, value: UserDaily[K]): void {
    this.UserDaily[field] = value;
    this.saveUserInfo(UPLOAD_INDEX_DAILY);
  }

  addGoldTime(): void {
    this.UserDaily.lastGoldAdTime = engine.now();
    this.setDaily("adGoldTimes", this.UserDaily.adGoldTimes + 1);
  }

  addShellTime(): void {
    this.UserDaily.lastShellAdTime = engine.now();
    this.setDaily("adShellTimes", this.UserDaily.adShellTimes + 1);
  }

  addPowerTime(): void {
    this.UserDaily.lastPowerAdTime = engine.now();
    this.setDaily("adPowerTime", this.UserDaily.adPowerTime + 1);
  }

  addDebrisTime(): void {
    this.UserDaily.lastDebrisAdTime = engine.now();
    this.setDaily("adDebrisTimes", this.UserDaily.adDebrisTimes + 1);
  }

  addGameGoldBoxTime(): void {
    this.setDaily("gameGoldBoxTimes", this.UserDaily.gameGoldBoxTimes + 1);
  }

  addBoxRewardGoldTime(): void {
    this.setDaily("bossBoxGoldTimes", this.UserDaily.bossBoxGoldTimes + 1);
  }

  /** One more chest found: 0 wood, 1 iron, 2 crystal. */
  addGameBoxTime(kind: number): void {
    this.UserDaily.dailyBoxTimes[kind]++;
    this.saveUserInfo(UPLOAD_INDEX_DAILY);
  }

  buyPowerByShell(): void {
    this.setDaily("buyPowerTimes", this.UserDaily.buyPowerTimes + 1);
  }

  cleanPowerTimes(): void {
    this.setDaily("buyPowerTimes", 0);
  }

  shareCount(count: number): void {
    if (count) this.setDaily("shareCount", this.UserDaily.shareCount + count);
  }

  getHomeDailyEggFirCount(): number {
    return this.UserDaily.homeEggFirGetCount;
  }

  setHomeDailyEggFirCount(): void {
    this.setDaily("homeEggFirGetCount", this.UserDaily.homeEggFirGetCount + 1);
  }

  getHomeDailyEggSecCount(): number {
    return this.UserDaily.homeEggSecGetCount;
  }

  setHomeDailyEggSecCount(): void {
    this.setDaily("homeEggSecGetCount", this.UserDaily.homeEggSecGetCount + 1);
  }

  updateShareNum(): void {
    this.todayShareNum++;
  }

  updateVideoNum(): void {
    this.todayVideoNum++;
  }

  get todayStatusState(): number {
    return this.UserDaily.todayStatusState;
  }

  set todayStatusState(state: number) {
    this.UserDaily.todayStatusState = state;
    vq.event.trigger(vq.event.events.CHANGE_SIGN_STATE);
    this.saveUserInfo(UPLOAD_INDEX_DAILY);
  }

  get todayVideoNum(): number {
    return this.UserDaily.todayVideoNum;
  }

  set todayVideoNum(count: number) {
    this.setDaily("todayVideoNum", count);
    vq.common.todayVideoNum = count;
    vq.event.trigger(vq.event.events.UPDATE_LIMIT_SIGNIN);
  }

  get todayShareNum(): number {
    return this.UserDaily.todayShareNum;
  }

  set todayShareNum(count: number) {
    this.setDaily("todayShareNum", count);
    vq.common.todayShareNum = count;
  }

  get offlineTimes(): number {
    return this.UserDaily.offlineTimes;
  }

  set offlineTimes(times: number) {
    this.setDaily("offlineTimes", times);
  }

  get onlineTime(): number {
    return this.UserDaily.onlineTime;
  }

  set onlineTime(seconds: number) {
    this.setDaily("onlineTime", seconds);
  }

  get limitSignInState(): number {
    return this.UserDaily.limitSignInState;
  }

  set limitSignInState(state: number) {
    this.setDaily("limitSignInState", state);
  }

  get exchangeGold(): number {
    return this.UserDaily.exchangeGold;
  }

  set exchangeGold(gold: number) {
    this.setDaily("exchangeGold", gold);
  }

  get onlineRewardState(): number {
    return this.UserDaily.onlineRewardState;
  }

  set onlineRewardState(state: number) {
    this.setDaily("onlineRewardState", state);
    vq.event.trigger(vq.event.events.UPDATE_ONLINE_INFO);
  }

  /** One entry for each play-time reward. */
  get onlineRewardGetInfo(): OnlineClaimRecord[] {
    const info = this.UserDaily.onlineRewardGetInfo;
    const steps = vq.common.onlineRewardData.rewards?.length ?? 0;
    for (let index = 0; index < steps; index++) info[index] ||= { index, douGet: 0, norGet: 0 };
    return info;
  }

  set onlineRewardGetInfo(info: OnlineClaimRecord[]) {
    this.setDaily("onlineRewardGetInfo", info);
    vq.event.trigger(vq.event.events.UPDATE_ONLINE_INFO);
  }

  get usePower(): number {
    return this.UserDaily.usePower;
  }

  set usePower(power: number) {
    this.setDaily("usePower", power);
    vq.event.trigger(vq.event.events.PIGGY_RANK_REDPOINT);
  }

  // Sign-in, invitations and events

  private setWelfare<K extends keyof UserWelfare>(field: K, value: UserWelfare[K]): void {
    this.UserWelfare[field] = value;
    this.saveUserInfo(UPLOAD_INDEX_USERWELFARE);
  }

  get lastOnlineTime(): number {
    return this.UserWelfare.lastOnlineTime;
  }

  set lastOnlineTime(time: number) {
    // The previous run's last minute is what the offline reward counts from.
    vq.common.lastOnlineTime ||= Number(this.UserWelfare.lastOnlineTime);
    this.setWelfare("lastOnlineTime", time);
  }

  get signCircle(): number {
    return this.UserWelfare.curCircle;
  }

  set signCircle(circle: number) {
    this.setWelfare("curCircle", circle);
  }

  get signCount(): number {
    return this.UserWelfare.signCount;
  }

  set signCount(count: number) {
    this.setWelfare("signCount", count);
  }

  get lastTime(): number {
    return this.UserWelfare.lastTime;
  }

  set lastTime(time: number) {
    this.setWelfare("lastTime", time);
  }

  get isAddShortcut(): boolean {
    return this.UserWelfare.isAddShortcut;
  }

  set isAddShortcut(added: boolean) {
    this.setWelfare("isAddShortcut", added);
  }

  get followDouyinAward(): number {
    return this.UserWelfare.followDouyinAward;
  }

  set followDouyinAward(state: number) {
    this.setWelfare("followDouyinAward", state);
  }

  get FollowAward(): number {
    return this.UserWelfare.followAward || 0;
  }

  set FollowAward(state: number) {
    this.setWelfare("followAward", state);
  }

  get isOpenGift(): boolean {
    return this.UserWelfare.isOpenGift;
  }

  set isOpenGift(open: boolean) {
    this.setWelfare("isOpenGift", open);
  }

  get limitSignInData(): UserWelfare["limitSignInData"] {
    return this.UserWelfare.limitSignInData;
  }

  set limitSignInData(data: UserWelfare["limitSignInData"]) {
    this.setWelfare("limitSignInData", data);
  }

  /** Begins the sign-in again and notes in which cycle a pet was given. */
  setPetRecCircle(petId: number): void {
    Object.assign(this.UserWelfare, {
      signCount: 0,
      curCircle: 0,
      petCircle: { [petId]: 0 },
      lastTime: 0,
      signInDate: "",
    });
    this.saveUserInfo(UPLOAD_INDEX_USERWELFARE);
    this.setDaily("todayStatusState", 1);
  }

  getPetRecCircle(petId: number): number | undefined {
    return this.UserWelfare.petCircle[petId];
  }

  resetSignInDate(): void {
    Object.assign(this.UserWelfare, {
      signCount: 0,
      curCircle: 0,
      signInDate: GameManager.ws.wsconf.signDayDate,
    });
    this.saveUserInfo(UPLOAD_INDEX_USERWELFARE);
    this.setDaily("todayStatusState", 0);
  }

  getShareInfo(inviteName: string): ShareInfo | undefined {
    return this.UserWelfare.shareInfoList.find((card) => card.inviteName === inviteName);
  }

  setShareInfo(inviteName: string, shareID: string, validTime: number): void {
    const card = this.getShareInfo(inviteName);
    const shareTime = engine.now();
    if (card) card.shareTime = shareTime;
    else {
      const userID = vq.vorrelSDK.userInfo.userId;
      this.UserWelfare.shareInfoList.push({ inviteName, shareID, shareTime, userID, validTime, recList: [] });
    }
    this.saveUserInfo(UPLOAD_INDEX_USERWELFARE);
  }

  getBindingInfo(inviteName: string): { inviteName: string; shareID: string } | undefined {
    return this.UserWelfare.bindingInfoList.find((binding) => binding.inviteName === inviteName);
  }

  setBindingInfo(inviteName: string, shareID: string): void {
    if (this.getShareInfo(inviteName)) return;
    this.UserWelfare.bindingInfoList.push({ inviteName, shareID });
    this.saveUserInfo(UPLOAD_INDEX_USERWELFARE);
  }

  getInviteRecStatus(inviteName: string, index: number): number {
    return this.getShareInfo(inviteName)?.recList[index] ?? 0;
  }

  setInviteRecStatus(inviteName: string, index: number): void {
    const card = this.getShareInfo(inviteName);
    if (!card) return;
    card.recList[index] = 1;
    this.saveUserInfo(UPLOAD_INDEX_USERWELFARE);
  }

  getHomeEggFirCount(): number[] {
    return this.UserWelfare.homeEggFirIds;
  }

  setHomeEggFirCount(rewardId: number): void {
    this.addOnce(this.UserWelfare.homeEggFirIds, rewardId);
  }

  getHomeEggSecCount(): number[] {
    return this.UserWelfare.homeEggSecIds;
  }

  setHomeEggSecCount(rewardId: number): void {
    this.addOnce(this.UserWelfare.homeEggSecIds, rewardId);
  }

  private addOnce(ids: number[], id: number): void {
    if (!ids.includes(id)) ids.push(id);
    this.saveUserInfo(UPLOAD_INDEX_USERWELFARE);
  }

  pushSubscribeReward(reward: unknown): void {
    this.UserWelfare.subscribeReward.push(reward);
    this.saveUserInfo(UPLOAD_INDEX_USERWELFARE);
  }

  hasSubscribeReward(reward: unknown): boolean {
    return this.UserWelfare.subscribeReward.includes(reward);
  }

  /** How often a code was used: kind 1 counts for good, others for the day. */
  getRedeemCodeData(id: number, kind: number): CodeUse {
    const uses = kind === 1 ? this.UserWelfare.redeemCodeData : this.UserDaily.todayRedeemCode;
    let use = uses.find((known) => known.id === id);
    if (!use) {
      use = { id, times: 0 };
      uses.push(use);
      this.saveCodes(kind);
    }
    return use;
  }

  changeRedeemCode(code: { id: number }, kind: number): void {
    this.getRedeemCodeData(code.id, kind).times++;
    this.saveCodes(kind);
  }

  private saveCodes(kind: number): void {
    this.saveUserInfo(kind === 1 ? UPLOAD_INDEX_USERWELFARE : UPLOAD_INDEX_DAILY);
  }

  resetShop(): void {
    this.setWelfare("weaponShop", []);
  }

  // Progress and pets

  private setLevel<K extends keyof UserLevel>(field: K, value: UserLevel[K]): void {
    this.UserLevel[field] = value;
    this.saveUserInfo(UPLOAD_INDEX_USERLEVEL);
  }

  get maxLevelPassTime(): number {
    this.UserLevel.maxLevelPassTime ||= 0;
    return this.UserLevel.maxLevelPassTime;
  }

  set maxLevelPassTime(ms: number) {
    this.setLevel("maxLevelPassTime", ms);
  }

  get passMaxLv(): number {
    return this.UserLevel.passMaxLv;
  }

  set passMaxLv(stage: number) {
    this.setLevel("passMaxLv", stage);
  }

  get passMaxCustomLv(): number {
    return this.UserLevel.passMaxCustomLv;
  }

  set passMaxCustomLv(chapter: number) {
    this.setLevel("passMaxCustomLv", chapter);
  }

  get maxCooperationLevel(): number {
    return this.UserLevel.maxCooperationLevel;
  }

  set maxCooperationLevel(chapter: number) {
    this.setLevel("maxCooperationLevel", chapter);
  }

  /** The next level of the current co-operation chapter, from 1. */
  get minCooperationLevel(): number {
    const index = this.maxCooperationLevel - 1;
    return this.UserLevel.minCoopeartionLevel[index] || this.setMinCoopeartionLevel(index, 1);
  }

  setMinCoopeartionLevel(index: number, level: number): number {
    this.UserLevel.minCoopeartionLevel[index] = level;
    this.saveUserInfo(UPLOAD_INDEX_USERLEVEL);
    return level;
  }

  get passCooperationLevel(): UserLevel["passCoopeartionLevel"] {
    return this.UserLevel.passCoopeartionLevel;
  }

  setPassCooperationLevel(chapter: number, level: number): void {
    this.setLevel("passCoopeartionLevel", [chapter, level]);
  }

  addMinSection(): void {
    this.UserLevel.curSectionData[1]++;
    this.saveUserInfo(UPLOAD_INDEX_USERLEVEL);
  }

  resetFailCount(): void {
    this.setLevel("curFailCount", 0);
  }

  pushPet(petId: number): void {
    if (this.UserLevel.curEquipPet[0] === petId) return;
    this.switchPet(petId);
    this.saveUserInfo(UPLOAD_INDEX_USERLEVEL);
  }

  switchPet(petId: number): void {
    this.UserLevel.curEquipPet[0] = petId;
    vq.event.trigger(vq.event.events.showEquipPet);
  }

  addPetVideoTime(petId: number): number {
    const times = this.UserLevel.petVideoTime;
    const count = this.getPetVideoTime(petId) + 1;
    const index = times.findIndex((entry) => isForPet(entry, petId));
    times[index < 0 ? times.length : index] = { [petId]: count };
    this.saveUserInfo(UPLOAD_INDEX_USERLEVEL);
    return count;
  }

  getPetVideoTime(petId: number): number {
    const entry = this.UserLevel.petVideoTime.findLast((one) => isForPet(one, petId));
    return entry ? Object.values(entry)[0] : 0;
  }

  // The main record

  private setData<K extends keyof UserData>(field: K, value: UserData[K]): void {
    this.UserData[field] = value;
    this.saveUserInfo(UPLOAD_INDEX_USERINFO);
  }

  get permission(): boolean {
    this.UserData.permission ||= false;
    return this.UserData.permission;
  }

  set permission(given: boolean) {
    this.setData("permission", given);
  }

  pushBoxRewardLevel(levelId: number): void {
    if (this.UserData.boxRewardLevel.includes(levelId)) return;
    this.UserData.boxRewardLevel.push(levelId);
    this.saveUserInfo(UPLOAD_INDEX_USERINFO);
  }

  onParise(): void {
    this.setData("parise", true);
  }

  onShowSkinTip(): void {
    this.setData("isShowSkinTip", false);
  }

  setfreeReviveCount(): void {
    this.setData("freeReviveCount", 1);
  }

  reduceHpCount(): void {
    this.setData("refreshHpCount", this.UserData.refreshHpCount - 1);
  }

  reduceGoldCount(): void {
    this.setData("refreshGoldCount", this.UserData.refreshGoldCount - 1);
  }

  reduiceSceondPetCount(): void {
    this.setData("showSceondPetCount", this.UserData.showSceondPetCount - 1);
  }

  setRefreshGoldCount(count: number): void {
    this.setData("refreshGoldCount", count);
  }
}

const isForPet = (entry: Record<string, number>, petId: number) =>
  Number.parseInt(Object.keys(entry)[0], 10) === petId;
