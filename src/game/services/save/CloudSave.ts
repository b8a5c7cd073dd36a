import { engine } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import { GameManager } from "../GameManager";
import { UPLOAD_INDEX } from "../records/UPLOAD_INDEX";
import { isBeyond, type Section } from "../records/UserLevel";
import { COPIES, type Copy, cloudCopy, freshFields, readCopy, type Stored } from "./cloudCopies";
import type { Homecoming } from "./Homecoming";
import type { SaveRecords } from "./SaveRecords";
import { showMainRecord } from "./showMainRecord";
import { turnDay } from "./turnDay";

const MINUTE = 60000;
const RETRIES = 3;
const PAUSE = 1000;
const CHAPTERS = 5;
/** Of a chapter, from 0. */
export const LAST_STAGE = 5;

/**
 * The player's save in the cloud, which his devices share.
 *
 * When: a device sends only within a minute after it has looked at the cloud. After that, and after every start and
 * log-in, another device may have written, so it looks first. It sends what the player does. What changes by itself,
 * as stamina and the day do, is saved without an upload, so a game that is left alone needs no service.
 *
 * Which: `knownDate` tells when the device last exchanged the save, or last decided a battle. A save in the cloud
 * that is newer replaces the device's; otherwise the device's goes to the cloud. Either way it is the whole save.
 */
export class CloudSave {
  /** The lobby has been told that the save is complete, and shows it. */
  isAnnounced = false;
  /** Tells the lobby. Until there is one, nobody waits for the save. */
  private announce: (() => void) | null = null;
  private lookedAt = Number.NEGATIVE_INFINITY;
  private looking: Promise<boolean> | null = null;

  constructor(
    private readonly records: SaveRecords,
    private readonly homecoming: Homecoming,
  ) {}

  // ---- when

  /** Does the device still know what the cloud holds? */
  get isCurrent(): boolean {
    return engine.clock.elapsed - this.lookedAt < MINUTE;
  }

  /** Nobody knows yet what the cloud holds. */
  get isLookDue(): boolean {
    return this.lookedAt < 0;
  }

  /** The save belongs to somebody else than who has logged in. */
  get isForeign(): boolean {
    const { userId } = this.records.UserData.dataUploadDate;
    return userId !== 0 && userId !== vq.vorrelSDK.requestId;
  }

  private get isShared(): boolean {
    return vq.vorrelSDK.isLogin && !this.isForeign;
  }

  /** Another device may have written; the next exchange begins with a look. */
  forget(): void {
    this.lookedAt = Number.NEGATIVE_INFINITY;
  }

  /** Looks anew at once, unless there is no lobby yet: then that can wait. */
  lookAgain(): void {
    this.forget();
    if (this.announce) this.synchronise();
  }

  /** Has `announce` called when the save is complete, and again after another one has taken its place. */
  whenComplete(announce: () => void): void {
    this.announce = announce;
    this.isAnnounced = false;
  }

  /** Makes the device's save the newest one, and answers whether it is. Whoever asks meanwhile shares the answer. */
  async synchronise(): Promise<boolean> {
    this.looking ??= this.lookUntilCurrent().finally(() => {
      this.looking = null;
    });
    try {
      const isNewest = await this.looking;
      if (isNewest && !this.isAnnounced) this.announce?.();
      return isNewest;
    } catch (error) {
      // A screen that breaks over the new save must not keep the player waiting for ever.
      vq.error(error);
      return false;
    }
  }

  private async lookUntilCurrent(): Promise<boolean> {
    for (let left = RETRIES; this.isShared && !this.isCurrent; left--) {
      if (await this.look()) continue;
      if (left <= 0) {
        this.forget();
        return false;
      }
      vq.log("synUserGame request retry");
      await new Promise<void>((go) => engine.clock.after(PAUSE, go));
    }
    return this.isShared;
  }

  // ---- which

  /** One look at the cloud; false when it can't be had. */
  private async look(): Promise<boolean> {
    const player = vq.vorrelSDK.requestId;
    const askedAt = engine.clock.elapsed;
    // A battle that ends before the answer comes is short against what may have been played elsewhere.
    const { knownDate, uploaded } = this.records.UserData.dataUploadDate;
    const save = await this.fetchSave();
    if (!save || engine.clock.elapsed - askedAt > MINUTE) return false;
    const date = Math.max(...save.map(({ updateDate }) => updateDate));
    const isNewer = date > (uploaded ? knownDate : 0);
    if (isNewer || this.records.isInGame) await new Promise<void>((go) => this.homecoming.whenHome(go));
    if (player !== vq.vorrelSDK.requestId) return false;
    this.lookedAt = askedAt;
    if (isNewer) this.takeOver(save, date);
    else this.sendChanged(save);
    return true;
  }

  private async fetchSave(): Promise<Stored[] | null> {
    const { others, ...main } = (await this.fetch(COPIES[0]!)) ?? {};
    if (!("updateDate" in main)) return null;
    // Earlier versions sent each copy by itself.
    const rest = others ?? (await Promise.all(COPIES.slice(1).map((copy) => this.fetch(copy))));
    return rest.every((copy) => copy !== null) ? [main, ...rest] : null;
  }

  private fetch(copy: Copy): Promise<Stored | null> {
    return new Promise((answer) => {
      vq.vorrelSDK.getUserData((err, _msg, data) => {
        if (err !== 0) vq.log("获取信息失败： ", err);
        answer(err === 0 ? readCopy(copy, data) : null);
      }, copy.key);
    });
  }

  /** What a copy lacks is not kept from the device's record: two saves don't fit together. */
  private takeOver(save: Stored[], date: number): void {
    const { records } = this;
    const { dataUploadDate } = records.UserData;
    COPIES.forEach((copy, i) => {
      const stored = save[i]!;
      if (!stored.updateDate) return;
      Object.assign(records.at(i + 1), freshFields(copy));
      records.lay(i + 1, stored);
      dataUploadDate[`${copy.key}Date`] = stored.updateDate;
      records.mark(i + 1);
    });
    Object.assign(dataUploadDate, { knownDate: date, uploaded: true });
    this.followBestStage();
    turnDay(records);
    showMainRecord();
    // The lobby shows another save now, and a finger on it may have meant the old one.
    this.isAnnounced = false;
    engine.input.releaseAll();
  }

  /** The copies tell the best stage but not the place in the run, so a new device goes on behind that stage. */
  private followBestStage(): void {
    const { UserLevel } = this.records;
    const { passMaxCustomLv: chapter, passMaxLv: stage, passMaxSection } = UserLevel;
    if (!chapter) return;
    const isDone = stage >= LAST_STAGE && chapter < CHAPTERS;
    const next: Section = isDone ? [chapter + 1, 0] : [chapter, Math.min(stage + 1, LAST_STAGE)];
    if (!isBeyond(next, passMaxSection)) return;
    UserLevel.passMaxSection = next;
    UserLevel.curSectionData = [...next];
    GameManager.customManager.checkLevel();
  }

  // ---- sending

  /** The present by the service's clock, and later than all before: the device's own may be set to any day. */
  private get nextDate(): number {
    const { newestDate, UserData } = this.records;
    return Math.max(engine.now() + UserData.dataUploadDate.timecutDifference, newestDate + 1);
  }

  /** A decided battle counts more than what another device has sent before. */
  countAsPlayed(): void {
    this.records.UserData.dataUploadDate.knownDate = this.nextDate;
  }

  private sendChanged(save: Stored[]): void {
    COPIES.forEach(({ key }, i) => {
      const date = this.records.UserData.dataUploadDate[`${key}Date`];
      if (!date || date !== save[i]!.updateDate) this.upload(i + 1);
    });
  }

  /** Dates a changed record and sends it, if need be after a look at the cloud. */
  upload(index: UPLOAD_INDEX): void {
    const copy = COPIES[index - 1];
    const { dataUploadDate, guides } = this.records.UserData;
    if (!copy || !guides.guideStartGame) return;
    dataUploadDate[`${copy.key}Date`] = this.nextDate;
    if (this.isShared && this.isCurrent) this.send(copy);
    else if (this.isShared) this.synchronise();
    // The dates decide next time, so they must reach the device together with the record.
    if (dataUploadDate.uploaded) this.records.mark(UPLOAD_INDEX.UPLOAD_INDEX_USERINFO);
  }

  /** The main copy takes the others along: one request brings a save that fits together. */
  private send(changed: Copy): void {
    const { records } = this;
    const { dataUploadDate } = records.UserData;
    Object.assign(dataUploadDate, { knownDate: records.newestDate, uploaded: true });
    const [main, ...others] = COPIES.map((copy, i) =>
      cloudCopy(copy, records.at(i + 1), dataUploadDate[`${copy.key}Date`]),
    );
    vq.vorrelSDK.setUserData("userInfo", { toJSON: () => ({ ...main!.toJSON(), others }) });
    const own = others[COPIES.indexOf(changed) - 1];
    if (own) vq.vorrelSDK.setUserData(changed.key, own);
  }

  /** Empties the copies. No older one of another device comes back. */
  clear(): void {
    for (const { key } of COPIES) vq.vorrelSDK.setUserData(key, {});
    this.countAsPlayed();
    // What is played from now on belongs to whoever logs in next.
    this.records.UserData.dataUploadDate.userId = 0;
  }
}
