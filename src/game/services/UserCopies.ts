import { engine } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import { GameManager } from "./GameManager";
import { UPLOAD_INDEX } from "./records/UPLOAD_INDEX";
import { isBeyond, type Section } from "./records/UserLevel";
import { COPIES, type Copy, cloudCopy, freshFields, readCopy, type Stored } from "./save/cloudCopies";
import { Homecoming } from "./save/Homecoming";
import { UserSocial } from "./UserSocial";

const { UPLOAD_INDEX_USERINFO: INFO } = UPLOAD_INDEX;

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
export abstract class UserCopies extends UserSocial {
  protected lookedAt = Number.NEGATIVE_INFINITY;
  private looking: Promise<boolean> | null = null;
  protected readonly homecoming = new Homecoming();

  // ---- when

  /** Does the device still know what the cloud holds? */
  get isCurrent(): boolean {
    return engine.clock.elapsed - this.lookedAt < MINUTE;
  }

  /** Nobody knows yet what the cloud holds. */
  protected get isLookDue(): boolean {
    return this.lookedAt < 0;
  }

  /** The save belongs to somebody else than who has logged in. */
  protected get isForeign(): boolean {
    const { userId } = this.UserData.dataUploadDate;
    return userId !== 0 && userId !== vq.vorrelSDK.requestId;
  }

  private get isShared(): boolean {
    return vq.vorrelSDK.isLogin && !this.isForeign;
  }

  /** Makes the device's save the newest one, and answers whether it is. Whoever asks meanwhile shares the answer. */
  synchronise(): Promise<boolean> {
    this.looking ??= this.lookUntilCurrent().finally(() => {
      this.looking = null;
    });
    return this.looking;
  }

  private async lookUntilCurrent(): Promise<boolean> {
    for (let left = RETRIES; this.isShared && !this.isCurrent; left--) {
      if (await this.look()) continue;
      if (left <= 0) {
        this.lookedAt = Number.NEGATIVE_INFINITY;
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
    const { knownDate, uploaded } = this.UserData.dataUploadDate;
    const save = await this.fetchSave();
    if (!save || engine.clock.elapsed - askedAt > MINUTE) return false;
    const date = Math.max(...save.map(({ updateDate }) => updateDate));
    const isNewer = date > (uploaded ? knownDate : 0);
    if (isNewer || this.isInGame) await new Promise<void>((go) => this.homecoming.whenHome(go));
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
    const { dataUploadDate } = this.UserData;
    COPIES.forEach((copy, i) => {
      const stored = save[i]!;
      if (!stored.updateDate) return;
      this.objectCopy(stored, Object.assign(this.record(i + 1), freshFields(copy)));
      dataUploadDate[`${copy.key}Date`] = stored.updateDate;
      this.asyncFlushData(i + 1, false);
    });
    Object.assign(dataUploadDate, { knownDate: date, uploaded: true });
    this.followBestStage();
    this.tidyPetCircle();
    this.checkLastDate();
    this.showMainRecord();
    // The lobby shows another save now, and a finger on it may have meant the old one.
    this.dataSyncStatus = false;
    engine.input.releaseAll();
  }

  /** The copies tell the best stage but not the place in the run, so a new device goes on behind that stage. */
  private followBestStage(): void {
    const { passMaxCustomLv: chapter, passMaxLv: stage, passMaxSection } = this.UserLevel;
    if (!chapter) return;
    const isDone = stage >= LAST_STAGE && chapter < CHAPTERS;
    const next: Section = isDone ? [chapter + 1, 0] : [chapter, Math.min(stage + 1, LAST_STAGE)];
    if (!isBeyond(next, passMaxSection)) return;
    this.UserLevel.passMaxSection = next;
    this.UserLevel.curSectionData = [...next];
    GameManager.customManager.checkLevel();
  }

  /** Has the screens show what the main record holds now. */
  showMainRecord(): void {
    const { events } = vq.event;
    for (const event of [
      events.UPDATE_GOLD,
      events.UPDATE_POWER,
      events.UPDATE_SHELL,
      events.UPDATE_HEART,
      events.UPDATE_POWERFULLDEBRIS,
      events.refreshTentacle,
    ])
      vq.event.trigger(event);
  }

  // ---- sending

  /** The present by the service's clock, and later than all before: the device's own may be set to any day. */
  private get nextDate(): number {
    return Math.max(
      this.getServerTime() + this.UserData.dataUploadDate.timecutDifference,
      this.newestDate + 1,
    );
  }

  /** A decided battle counts more than what another device has sent before. */
  protected countAsPlayed(): void {
    this.UserData.dataUploadDate.knownDate = this.nextDate;
  }

  private sendChanged(save: Stored[]): void {
    COPIES.forEach(({ key }, i) => {
      const date = this.UserData.dataUploadDate[`${key}Date`];
      if (!date || date !== save[i]!.updateDate) this.upload(i + 1);
    });
  }

  /** Dates a changed record and sends it, if need be after a look at the cloud. */
  protected upload(index: UPLOAD_INDEX): void {
    const copy = COPIES[index - 1];
    if (!copy || !this.UserData.guides.guideStartGame) return;
    const { dataUploadDate } = this.UserData;
    dataUploadDate[`${copy.key}Date`] = this.nextDate;
    if (this.isShared && this.isCurrent) this.send(copy);
    else if (this.isShared) this.synchronise();
    // The dates decide next time, so they must reach the device together with the record.
    if (dataUploadDate.uploaded) this.asyncFlushData(INFO, false);
  }

  /** The main copy takes the others along: one request brings a save that fits together. */
  private send(changed: Copy): void {
    const { dataUploadDate } = this.UserData;
    Object.assign(dataUploadDate, { knownDate: this.newestDate, uploaded: true });
    const [main, ...others] = COPIES.map((copy, i) =>
      cloudCopy(copy, this.record(i + 1), dataUploadDate[`${copy.key}Date`]),
    );
    vq.vorrelSDK.setUserData("userInfo", { toJSON: () => ({ ...main!.toJSON(), others }) });
    const own = others[COPIES.indexOf(changed) - 1];
    if (own) vq.vorrelSDK.setUserData(changed.key, own);
  }
}
