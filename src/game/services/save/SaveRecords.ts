import { engine } from "@/engine";
import { isValid } from "@/vq/scripts/helpers/records";
import { vq } from "@/vq/scripts/vq";
import type { DataManager } from "../DataManager";
import { LocalData } from "../records/LocalData";
import { UPLOAD_INDEX } from "../records/UPLOAD_INDEX";
import { UserDaily } from "../records/UserDaily";
import { UserData } from "../records/UserData";
import { UserLevel } from "../records/UserLevel";
import { UserWelfare } from "../records/UserWelfare";
import { layOver } from "./fitting";

const LOCAL_KEY = "localData";
/** All but `LocalData`, which the device keeps for itself. */
export const SYNCED = [
  UPLOAD_INDEX.UPLOAD_INDEX_USERINFO,
  UPLOAD_INDEX.UPLOAD_INDEX_USERLEVEL,
  UPLOAD_INDEX.UPLOAD_INDEX_USERWELFARE,
  UPLOAD_INDEX.UPLOAD_INDEX_DAILY,
];

/** The five save records on the device: how they are read, kept and written. */
export class SaveRecords {
  UserData = new UserData();
  UserLevel = new UserLevel();
  UserWelfare = new UserWelfare();
  UserDaily = new UserDaily();
  LocalData = new LocalData();
  /** A battle runs. What it changes is saved once it is decided. */
  isInGame = false;
  /** Those that have changed since they were last written. */
  private readonly changed = new Set<UPLOAD_INDEX>();
  /** The legacy save is still to be removed, once all its values are safe. */
  private isCarryingOver = false;

  constructor(private readonly device: DataManager) {
    this.readLocal();
    if (device.isReadNew()) this.read();
    else this.carryOver();
  }

  at(index: UPLOAD_INDEX): object {
    return [{}, this.UserData, this.UserLevel, this.UserWelfare, this.UserDaily][index];
  }

  /** The latest date of any record. */
  get newestDate(): number {
    const { userInfoDate, userLevelDate, userWelfareDate, userDailyDate, knownDate } =
      this.UserData.dataUploadDate;
    return Math.max(userInfoDate, userLevelDate, userWelfareDate, userDailyDate, knownDate ?? 0);
  }

  // ---- reading

  readLocal(): LocalData {
    try {
      const text = engine.storage.getItem(LOCAL_KEY);
      if (text) layOver(JSON.parse(text) ?? {}, this.LocalData);
    } catch (error) {
      vq.log("localData", error);
    }
    vq.log("本地存储", this.LocalData);
    return this.LocalData;
  }

  /** Reads the four records and announces that they are there. */
  private read(): void {
    for (const index of SYNCED) this.readRecord(index);
    // Earlier versions noted only when the records had changed.
    this.UserData.dataUploadDate.knownDate ??= this.newestDate;
    vq.event.trigger(vq.event.events.resetTask);
  }

  private readRecord(index: UPLOAD_INDEX): void {
    const key = this.device.recordKey(index);
    const text = this.device.readData(key);
    try {
      const stored = typeof text === "string" ? JSON.parse(text) : text;
      if (typeof stored !== "object" || stored === null) throw new Error("not a record");
      this.lay(index, stored);
    } catch (error) {
      this.device.cleanKeyData(key);
      vq.log(`readData = ${key}`, error);
      vq.adMgr.dotSendEvent("readDataFail", `dataKey = ${key}`);
    }
  }

  /** Lays stored values over a record, whether they come from the device or from the cloud. */
  lay(index: UPLOAD_INDEX, stored: object): void {
    layOver(stored, this.at(index));
    if (index === UPLOAD_INDEX.UPLOAD_INDEX_USERWELFARE) this.tidyPetCircle();
  }

  /** Earlier saves hold a list with pet ids as indices: ten million places for one pet. */
  private tidyPetCircle(): void {
    const stored: unknown = this.UserWelfare.petCircle;
    if (!Array.isArray(stored)) return;
    const cycles: Record<number, number> = {};
    stored.forEach((cycle, petId) => {
      if (isValid(cycle)) cycles[petId] = cycle;
    });
    this.UserWelfare.petCircle = cycles;
  }

  /** Takes over the single record of an earlier version. It goes only when all four new ones are stored. */
  private carryOver(): void {
    vq.log("syncLocalData call");
    const legacy: Record<string, unknown> = { lastLoginTime: "", ...this.device.legacyData };
    for (const index of SYNCED) {
      const known = Object.entries(legacy).filter(([field]) => Object.hasOwn(this.at(index), field));
      this.lay(index, Object.fromEntries(known));
      this.mark(index);
    }
    this.isCarryingOver = true;
    this.read();
    this.flush();
  }

  // ---- writing

  /** Notes that a record has changed; the next flush writes it. */
  mark(index: UPLOAD_INDEX): void {
    if (SYNCED.includes(index)) this.changed.add(index);
  }

  /** Writes what has changed. What the device refuses stays marked and is tried again. */
  flush(): void {
    for (const index of SYNCED) {
      if (!this.changed.delete(index)) continue;
      try {
        const text = JSON.stringify(this.at(index));
        if (!this.device.writeData(this.device.recordKey(index), text)) this.mark(index);
      } catch (error) {
        vq.adMgr.dotSendEvent("DataWriteFail", JSON.stringify(String(error)));
      }
    }
    if (this.isCarryingOver && !this.changed.size) {
      this.isCarryingOver = false;
      this.device.cleanOldData();
    }
  }

  saveLocal(): void {
    try {
      engine.storage.setItem(LOCAL_KEY, JSON.stringify(this.LocalData));
    } catch (error) {
      vq.log("localData", error);
    }
  }

  /** Removes the records from the device. The game goes on with those that it holds. */
  clear(): void {
    this.device.cleanOldData();
    this.device.cleanData();
    this.changed.clear();
  }

  // ---- whose they are

  /** Keeps a copy of the save on the device under the name of whose it is. */
  putAside(owner: number | "guest"): void {
    this.flush();
    this.device.putAside(owner);
  }

  /** Keeps one player's save until he comes back, and goes on with another's. */
  changePlayer(from: number, to: number): void {
    this.putAside(from);
    this.device.takeOut(to);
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
    this.read();
    Object.assign(this.UserData.dataUploadDate, { userId: to, timecutDifference });
    for (const index of SYNCED) this.mark(index);
    this.flush();
  }
}
