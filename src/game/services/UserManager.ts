/*
 * Gives one object through which the player's save is read and changed. A method either edits a
 * field of `UserData` or `UserLevel` and calls `saveUserInfo` with the index of that same record,
 * or hands the new values to `change`. Currencies go through the purse. The fetching methods,
 * where they fetch at all, end in the same `cloud.synchronise()`, whatever index or name they were
 * called by. The constructor's order matters: records come first because the cloud works on them,
 * and the keeper comes last.
 */
import { engine } from "@/engine";
import { isValid } from "@/vq/scripts/helpers/records";
import { vq } from "@/vq/scripts/vq";
import { GameManager } from "./GameManager";
import { PROPTYPE } from "./gameData";
import { Purse } from "./Purse";
import type { LocalData } from "./records/LocalData";
import { UPLOAD_INDEX } from "./records/UPLOAD_INDEX";
import type { UserData } from "./records/UserData";
import type { UserLevel } from "./records/UserLevel";
import { announceSave } from "./save/announceSave";
import { CloudSave } from "./save/CloudSave";
import { layOver } from "./save/fitting";
import { Homecoming } from "./save/Homecoming";
import { SaveKeeper } from "./save/SaveKeeper";
import { SaveRecords } from "./save/SaveRecords";
import { isOneDayAgo, turnDay } from "./save/turnDay";
import { UserCounters } from "./UserCounters";

const {
  UPLOAD_INDEX_NONE,
  UPLOAD_INDEX_USERINFO,
  UPLOAD_INDEX_USERLEVEL,
  UPLOAD_INDEX_USERWELFARE,
  UPLOAD_INDEX_DAILY,
} = UPLOAD_INDEX;

type Done = (isSynced: boolean) => void;

/**
 * The player's save, and everything that changes it in more than one place. `records` keeps it on the device, `cloud`
 * shares it with his other devices, and a `SaveKeeper` tells both when.
 */
export class UserManager extends UserCounters {
  baseHeart = 3;
  baseLife = 2;
  readonly purse = new Purse(this);

  /**
   * The helpers are made in local variables because `this` can't be used before `super()` returns.
   * Fields such as `purse` are initialised next, and only then does the rest of the body run.
   */
  constructor() {
    const records = new SaveRecords(GameManager.dataManager);
    const homecoming = new Homecoming();
    const cloud = new CloudSave(records, homecoming);
    super(records, cloud);
    const now = String(engine.now());
    // One reading of the clock serves both fields. `||=` fills `createTime` only while it is
    // empty; a later launch changes `lastLoginTime` alone.
    this.UserData.createTime ||= now;
    this.LocalData.lastLoginTime = now;
    // Earlier versions noted only who had logged in last.
    this.UserData.dataUploadDate.userId ??= vq.vorrelSDK.getCacheUserId() ?? 0;
    // Last, because it is given `this`: the purse and the login times are in place by now.
    new SaveKeeper(this, records, cloud, homecoming);
  }

  /** The save was made in this launch. */
  get isNewDayUser(): boolean {
    // A save made at 1000 has "1000" in both fields. The next launch at 9000 changes only
    // `lastLoginTime`, and this turns false.
    return this.UserData.createTime === this.LocalData.lastLoginTime;
  }

  // ---- the records on the device

  isValid = isValid;
  objectCopy = layOver;
  /**
   * Arrow functions in fields keep `this` when passed on as callbacks. They exist only once
   * `super()` has returned, so a base constructor can't call them.
   */
  getlocalData = (): LocalData => this.records.readLocal();
  saveLocalData = (): void => this.records.saveLocal();
  flushData = (): void => this.records.flush();
  on3SecondTick = (): void => this.records.flush();
  cleanData = (): void => this.records.clear();

  // ---- the day

  /** The device's clock, in milliseconds. */
  getServerTime = (): number => engine.now();
  isOneDayAgo = isOneDayAgo;
  checkLastDate = (): void => turnDay(this.records);

  /** Turns the day if it has changed: on a page left open, too, but never in a battle. */
  checkDay(): void {
    // Without a `lastDate` there is no earlier day to compare with, so the present time is only
    // noted.
    if (this.UserDaily.lastDate) turnDay(this.records, GameManager.variableManager.onlineTime !== -1);
    else this.change("UserDaily", { lastDate: engine.now() });
  }

  // ---- the copy in the cloud: only the whole save is ever exchanged

  /** The lobby shows the save as it is after a comparison with the cloud's. */
  get dataSyncStatus(): boolean {
    return this.cloud.isAnnounced;
  }

  set dataSyncStatus(isAnnounced: boolean) {
    this.cloud.isAnnounced = isAnnounced;
  }

  /** Fetches the save. Without an account or a network this waits for better times. */
  async synUserData(firstIndex: UPLOAD_INDEX, done: () => void): Promise<void> {
    vq.common.isBuyRemoveAd = this.UserData.isBuyRemoveAd;
    // At the start the save is only fetched early; what follows it belongs to the lobby.
    if (firstIndex !== UPLOAD_INDEX_NONE) this.cloud.whenComplete(() => announceSave(this, done));
    // The callback is registered before this starts, so it is in place however soon the comparison
    // ends. With `UPLOAD_INDEX_NONE`, `done` is not called, and the caller has only the promise to
    // wait for.
    await this.cloud.synchronise();
  }

  synUserGameData(index: UPLOAD_INDEX, done: Done): void {
    // An index below `UPLOAD_INDEX_NONE` is answered with false within the call itself. For the
    // others the answer comes later, and the index makes no further difference.
    if (index < UPLOAD_INDEX_NONE) done(false);
    else this.cloud.synchronise().then(done);
  }

  getUserInfo = (done: Done): void => {
    // Without a login nothing is started and `done` is not called.
    if (vq.vorrelSDK.isLogin) this.cloud.synchronise().then(done);
  };
  /**
   * The aliases must stand below `getUserInfo`, since class fields are initialised from top to
   * bottom.
   */
  getUserLevel = this.getUserInfo;
  getUserWelfare = this.getUserInfo;
  getUserDaily = this.getUserInfo;

  setUserInfo = (): void => this.cloud.upload(UPLOAD_INDEX_USERINFO);
  setUserLevel = (): void => this.cloud.upload(UPLOAD_INDEX_USERLEVEL);
  setUserWelfare = (): void => this.cloud.upload(UPLOAD_INDEX_USERWELFARE);
  setUserDaily = (): void => this.cloud.upload(UPLOAD_INDEX_DAILY);

  /** Empties the copy. The device keeps its records. */
  clearUserAllData(): void {
    this.cloud.clear();
    // The `false` leaves out the upload, which would begin to refill the copy just emptied.
    this.saveUserInfo(UPLOAD_INDEX_USERINFO, false);
    GameManager.dataManager.cleanOldData();
  }

  hasUploaded = (): boolean => this.UserData.dataUploadDate.uploaded;

  setUploaded(uploaded: boolean): void {
    this.UserData.dataUploadDate.uploaded = uploaded;
    this.saveUserInfo(UPLOAD_INDEX_USERINFO, false);
  }

  getTimecutDifference = (): number => this.UserData.dataUploadDate.timecutDifference;

  setTimecutDifference(ms: number): void {
    // Changes the record in memory only. Unlike `setUploaded` it asks for no save, so the value
    // waits for the record's next one.
    this.UserData.dataUploadDate.timecutDifference = ms;
  }

  // ---- currencies

  fixGold(amount: number, source?: string, reason?: string): void {
    this.purse.add("gold", amount, source, reason);
  }

  fixShell(amount: number, source?: string, reason?: string): void {
    this.purse.add("shell", amount, source, reason);
  }

  fixPower(amount: number): void {
    // A negative amount is spending, and subtracting it raises the tally: `fixPower(-5)` adds 5 to
    // `usePower`. Gains leave the tally alone.
    if (amount < 0) this.usePower -= amount;
    this.purse.add("power", amount);
  }

  fixDebris(amount: number): void {
    this.purse.add("debris", amount);
  }

  checkMaxGold = (): void => this.purse.applyCap("gold");
  checkMaxShell = (): void => this.purse.applyCap("shell");
  checkMaxPower = (): void => this.purse.applyCap("power");
  checkMaxDebris = (): void => this.purse.applyCap("debris");

  fixBuyRemoveAd(bought: boolean): void {
    vq.common.isBuyRemoveAd = bought;
    this.change("UserData", { isBuyRemoveAd: bought });
  }

  // ---- the run

  /** Begins the run again at a chapter, after all lives are lost. */
  clearSectionData(chapter: number): void {
    // `satisfies` has the field names checked, which `Object.assign` alone would accept misspelt.
    // The co-operation fields belong together: maximum 1 leads to index 0, which holds level 1.
    Object.assign(this.UserLevel, {
      curSectionData: [chapter, 0],
      maxCooperationLevel: 1,
      minCoopeartionLevel: [1],
      curFailCount: 0,
      curBuyHpCount: 0,
    } satisfies Partial<UserLevel>);
    // The maxima are computed from `buyLimit`, which is not reset here, so purchases still count:
    // with one extra heart, `hp` begins at 4, not 3.
    Object.assign(this.UserData, {
      coin: 200,
      hp: this.curMaxHP,
      LifeCount: this.curMaxLife,
      tempLife: 0,
      isBuyTempLife: false,
      clawsID: [1001, 1001],
      unpaidStage: null,
    } satisfies Partial<UserData>);
    // Must precede the saves, as `saveUserInfo` does nothing while a battle runs.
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
      // Goes from the purchased item to the one it unlocks, whose type decides. Two purchases with
      // counts 2 and 1 that unlock BLOOD items give 3, so `curMaxHP` is 6. A missing configuration
      // adds nothing.
      const unlocked = propManager.getPropCfgById(propManager.getPropCfgById(purchase.propId)?.unLock ?? 0);
      if (unlocked?.type === type) count += purchase.count;
    }
    return count;
  }

  // ---- progress and pets

  get maxLevelPassTime(): number {
    // Reading also puts the 0 into the record, but asks for no save.
    this.UserLevel.maxLevelPassTime ||= 0;
    return this.UserLevel.maxLevelPassTime;
  }

  set maxLevelPassTime(ms: number) {
    this.change("UserLevel", { maxLevelPassTime: ms });
  }

  /** The next level of the current co-operation chapter, from 1. */
  get minCooperationLevel(): number {
    const index = this.maxCooperationLevel - 1;
    // Reading may write: with `maxCooperationLevel` 2 and the list `[4]`, index 1 is empty, so the
    // list becomes `[4, 1]`, is saved, and 1 is returned.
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
    this.change("UserLevel", { passCoopeartionLevel: [chapter, level] });
  }

  addMinSection(): void {
    this.UserLevel.curSectionData[1]++;
    this.saveUserInfo(UPLOAD_INDEX_USERLEVEL);
  }

  resetFailCount(): void {
    this.change("UserLevel", { curFailCount: 0 });
  }

  pushPet(petId: number): void {
    // The same pet again causes neither an event nor a save.
    if (this.UserLevel.curEquipPet[0] === petId) return;
    this.switchPet(petId);
    this.saveUserInfo(UPLOAD_INDEX_USERLEVEL);
  }

  switchPet(petId: number): void {
    // Not saved here; a caller that wants the choice kept uses `pushPet`.
    this.UserLevel.curEquipPet[0] = petId;
    vq.event.trigger(vq.event.events.showEquipPet);
  }

  addPetVideoTime(petId: number): number {
    const times = this.UserLevel.petVideoTime;
    const count = this.getPetVideoTime(petId) + 1;
    const index = times.findIndex((entry) => isForPet(entry, petId));
    // An index of -1 means a new pet, and writing at `length` appends. From `[{7: 2}]`, pet 7
    // makes `[{7: 3}]` and pet 9 makes `[{7: 2}, {9: 1}]`.
    times[index < 0 ? times.length : index] = { [petId]: count };
    this.saveUserInfo(UPLOAD_INDEX_USERLEVEL);
    return count;
  }

  getPetVideoTime(petId: number): number {
    const entry = this.UserLevel.petVideoTime.findLast((one) => isForPet(one, petId));
    return entry ? Object.values(entry)[0] : 0;
  }

  // ---- the main record

  get permission(): boolean {
    this.UserData.permission ||= false;
    return this.UserData.permission;
  }

  set permission(given: boolean) {
    this.change("UserData", { permission: given });
  }

  pushBoxRewardLevel(levelId: number): void {
    if (this.UserData.boxRewardLevel.includes(levelId)) return;
    this.UserData.boxRewardLevel.push(levelId);
    this.saveUserInfo(UPLOAD_INDEX_USERINFO);
  }

  onParise(): void {
    this.change("UserData", { parise: true });
  }

  onShowSkinTip(): void {
    this.change("UserData", { isShowSkinTip: false });
  }

  setfreeReviveCount(): void {
    // Sets the count instead of raising it, so repeated calls don't add up.
    this.change("UserData", { freeReviveCount: 1 });
  }

  reduceHpCount(): void {
    this.change("UserData", { refreshHpCount: this.UserData.refreshHpCount - 1 });
  }

  reduceGoldCount(): void {
    this.change("UserData", { refreshGoldCount: this.UserData.refreshGoldCount - 1 });
  }

  reduiceSceondPetCount(): void {
    this.change("UserData", { showSceondPetCount: this.UserData.showSceondPetCount - 1 });
  }

  setRefreshGoldCount(count: number): void {
    this.change("UserData", { refreshGoldCount: count });
  }
}

/**
 * Object keys are strings, hence the parsing. An entry without keys gives NaN, which equals no pet
 * id.
 */
const isForPet = (entry: Record<string, number>, petId: number) =>
  Number.parseInt(Object.keys(entry)[0], 10) === petId;
