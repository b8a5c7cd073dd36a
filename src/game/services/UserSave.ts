import { engine } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import type { DataManager } from "./DataManager";
import { LocalData } from "./records/LocalData";
import { UPLOAD_INDEX } from "./records/UPLOAD_INDEX";
import { UserDaily } from "./records/UserDaily";
import { UserData } from "./records/UserData";
import { UserLevel } from "./records/UserLevel";
import { UserWelfare } from "./records/UserWelfare";
import { fitting } from "./save/fitting";

const LOCAL_KEY = "localData";
const SYNCED = [
  UPLOAD_INDEX.UPLOAD_INDEX_USERINFO,
  UPLOAD_INDEX.UPLOAD_INDEX_USERLEVEL,
  UPLOAD_INDEX.UPLOAD_INDEX_USERWELFARE,
  UPLOAD_INDEX.UPLOAD_INDEX_DAILY,
];

/** The five save records: how they are read, kept and written. */
export abstract class UserSave {
  UserData = new UserData();
  UserLevel = new UserLevel();
  UserWelfare = new UserWelfare();
  UserDaily = new UserDaily();
  LocalData = new LocalData();
  /** A battle runs; nothing is saved until it is decided. */
  isInGame = false;
  /** 1 for each record that has changed since it was last written. */
  protected needflushData: number[] = [];
  /** The lobby shows the save as it is after a comparison with the cloud's. */
  dataSyncStatus = false;
  /** The legacy save is still to be removed, once all its values are safe. */
  private isCarryingOver = false;

  constructor(protected dataManager: DataManager) {}

  /** Hands a record to the cloud save. */
  protected abstract upload(index: UPLOAD_INDEX): void;

  protected record(index: UPLOAD_INDEX): object {
    return [{}, this.UserData, this.UserLevel, this.UserWelfare, this.UserDaily][index];
  }

  isValid(value: unknown): boolean {
    return value !== null && value !== undefined;
  }

  /** Lays the source's valid fields over the target. One of another kind than the target's is left out. */
  objectCopy(source: object, target: object): void {
    const record = target as Record<string, unknown>;
    for (const [field, value] of Object.entries(source)) {
      const sound = fitting(field, value, record[field]);
      if (this.isValid(sound) && field !== "__proto__") record[field] = sound;
    }
  }

  // Reading

  getlocalData(): LocalData {
    try {
      const text = engine.storage.getItem(LOCAL_KEY);
      if (text) this.objectCopy(JSON.parse(text) ?? {}, this.LocalData);
    } catch (error) {
      vq.log("localData", error);
    }
    vq.log("本地存储", this.LocalData);
    return this.LocalData;
  }

  /** Reads the four records and announces that they are there. */
  protected syncLocalData2(): void {
    for (const index of SYNCED) this.readRecord(index);
    this.tidyPetCircle();
    // Earlier versions noted only when the records had changed.
    this.UserData.dataUploadDate.knownDate ??= this.newestDate;
    vq.event.trigger(vq.event.events.resetTask);
  }

  protected get newestDate(): number {
    const { userInfoDate, userLevelDate, userWelfareDate, userDailyDate, knownDate } =
      this.UserData.dataUploadDate;
    return Math.max(userInfoDate, userLevelDate, userWelfareDate, userDailyDate, knownDate ?? 0);
  }

  private readRecord(index: UPLOAD_INDEX): void {
    const key = this.dataManager.recordKey(index);
    const text = this.dataManager.readData(key);
    try {
      const stored = typeof text === "string" ? JSON.parse(text) : text;
      if (typeof stored !== "object" || stored === null) throw new Error("not a record");
      this.objectCopy(stored, this.record(index));
    } catch (error) {
      this.dataManager.cleanKeyData(key);
      vq.log(`readData = ${key}`, error);
      vq.adMgr.dotSendEvent("readDataFail", `dataKey = ${key}`);
    }
  }

  /** Earlier saves hold a list with pet ids as indices: ten million places for one pet. */
  protected tidyPetCircle(): void {
    const stored: unknown = this.UserWelfare.petCircle;
    if (!Array.isArray(stored)) return;
    const cycles: Record<number, number> = {};
    stored.forEach((cycle, petId) => {
      if (this.isValid(cycle)) cycles[petId] = cycle;
    });
    this.UserWelfare.petCircle = cycles;
  }

  /** Keeps one player's save on the device until he comes back, and goes on with another's. */
  protected changePlayer(from: number, to: number): void {
    this.flushData();
    this.dataManager.putAside(from);
    this.dataManager.takeOut(to);
    const { guides, permission, dataUploadDate } = this.UserData;
    const { timecutDifference } = dataUploadDate;
    this.UserData = Object.assign(new UserData(), {
      // Whoever plays has seen how it works.
      guides,
      permission,
      playerID: String(to),
      createTime: this.LocalData.lastLoginTime,
    });
    this.UserLevel = new UserLevel();
    this.UserWelfare = new UserWelfare();
    this.UserDaily = new UserDaily();
    this.syncLocalData2();
    Object.assign(this.UserData.dataUploadDate, { userId: to, timecutDifference });
    for (const index of SYNCED) this.needflushData[index] = 1;
    this.flushData();
  }

  /** Takes over the single record of an earlier version. It goes only when all four new ones are stored. */
  protected syncLocalData(): void {
    vq.log("syncLocalData call");
    const legacy: Record<string, unknown> = { lastLoginTime: "", ...this.dataManager.legacyData };
    for (const index of SYNCED) {
      const record = this.record(index);
      const known = Object.entries(legacy).filter(([field]) => Object.hasOwn(record, field));
      this.objectCopy(Object.fromEntries(known), record);
      this.needflushData[index] = 1;
    }
    this.isCarryingOver = true;
    this.syncLocalData2();
    this.flushData();
  }

  // Writing

  saveUserInfo(index: UPLOAD_INDEX = UPLOAD_INDEX.UPLOAD_INDEX_NONE, upload = true): void {
    if (!this.isInGame) this.asyncFlushData(index, upload);
  }

  asyncFlushData(index: UPLOAD_INDEX = UPLOAD_INDEX.UPLOAD_INDEX_NONE, upload = true): void {
    this.needflushData[index] = 1;
    if (upload) this.upload(index);
  }

  protected saveAll(): void {
    for (const index of SYNCED) this.saveUserInfo(index);
  }

  /** Writes what has changed. What the device refuses stays marked and is tried again. */
  flushData(): void {
    for (const index of SYNCED) {
      if (!this.needflushData[index]) continue;
      this.needflushData[index] = 0;
      try {
        const text = JSON.stringify(this.record(index));
        if (!this.dataManager.writeData(this.dataManager.recordKey(index), text))
          this.needflushData[index] = 1;
      } catch (error) {
        vq.adMgr.dotSendEvent("DataWriteFail", JSON.stringify(String(error)));
      }
    }
    if (this.isCarryingOver && !this.isDirty) {
      this.isCarryingOver = false;
      this.dataManager.cleanOldData();
    }
  }

  private get isDirty(): boolean {
    return SYNCED.some((index) => this.needflushData[index]);
  }

  on3SecondTick(): void {
    if (this.isDirty) this.flushData();
  }

  saveLocalData(): void {
    try {
      engine.storage.setItem(LOCAL_KEY, JSON.stringify(this.LocalData));
    } catch (error) {
      vq.log("localData", error);
    }
  }

  /** The cloud goes on hearing of every change: it may be the only place left. */
  protected onWriteError(): void {
    vq.log("writeErr data clear");
    vq.adMgr.dotSendEvent("writeErr", String(vq.vorrelSDK.UserID));
  }

  cleanData(): void {
    this.dataManager.cleanOldData();
    this.dataManager.cleanData();
    this.needflushData.fill(0);
  }

  // The day

  /** The device's clock, in milliseconds. */
  getServerTime(): number {
    return engine.now();
  }

  /** Do the two times lie on different dates of the local calendar? */
  isOneDayAgo(a: number, b: number): boolean {
    const differ = new Date(a).toDateString() !== new Date(b).toDateString();
    if (differ) vq.log("====跨天");
    return differ;
  }

  /** Clears the day's counters when the date has changed. */
  checkLastDate(restartOnlineTime = true): void {
    const now = this.getServerTime();
    const daily = this.UserDaily;
    if (this.isOneDayAgo(now, daily.lastDate)) {
      vq.log("每日重置刷新");
      Object.assign(daily, new UserDaily(), {
        lastDate: now,
        isUseAdTempLeft: daily.isUseAdTempLeft,
        rotaryAwardIndex: daily.rotaryAwardIndex + 1,
      });
      vq.common.todayVideoNum = vq.common.todayShareNum = 0;
      // It would be every open game at midnight.
      this.asyncFlushData(UPLOAD_INDEX.UPLOAD_INDEX_DAILY, false);
      const { events } = vq.event;
      if (restartOnlineTime) vq.event.trigger(events.ON_ONLINE_INTERVAL);
      vq.event.trigger(events.CHANGE_SIGN_STATE);
      vq.event.trigger(events.REFRESH_REDPOINT);
    }
  }
}
