import { vq } from "@/vq/scripts/vq";
import { GameManager } from "./GameManager";
import { PROPTYPE } from "./gameData";
import { Purse } from "./Purse";
import { UPLOAD_INDEX } from "./records/UPLOAD_INDEX";
import type { UserData } from "./records/UserData";
import type { UserLevel } from "./records/UserLevel";
import { UserLife } from "./UserLife";

const { UPLOAD_INDEX_USERINFO, UPLOAD_INDEX_USERLEVEL } = UPLOAD_INDEX;

/** The player's save and everything that changes it in more than one place. */
export class UserManager extends UserLife {
  baseHeart = 3;
  baseLife = 2;
  readonly purse = new Purse(this);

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
      unpaidStage: null,
    } satisfies Partial<UserData>);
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

  // ---- currencies

  fixGold(amount: number, source?: string, reason?: string): void {
    this.purse.add("gold", amount, source, reason);
  }

  fixShell(amount: number, source?: string, reason?: string): void {
    this.purse.add("shell", amount, source, reason);
  }

  fixPower(amount: number): void {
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
    this.UserData.isBuyRemoveAd = bought;
    vq.common.isBuyRemoveAd = bought;
    this.saveUserInfo(UPLOAD_INDEX_USERINFO);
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
