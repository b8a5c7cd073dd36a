import { engine } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import { COPIES, cloudCopy } from "./cloudCopies";
import { GameManager } from "./GameManager";
import { Homecoming } from "./Homecoming";
import { UPLOAD_INDEX } from "./records/UPLOAD_INDEX";
import { isBeyond, type Section } from "./records/UserLevel";
import { UserSocial } from "./UserSocial";

const {
  UPLOAD_INDEX_NONE: NONE,
  UPLOAD_INDEX_USERINFO: INFO,
  UPLOAD_INDEX_USERLEVEL: LEVEL,
  UPLOAD_INDEX_USERWELFARE: WELFARE,
  UPLOAD_INDEX_DAILY: DAILY,
} = UPLOAD_INDEX;

type Done = (isSynced: boolean) => void;

/** A copy as the service gives it: a record's text, and when it was saved. */
interface Stored {
  data: string;
  timestamp: number;
}

const RETRIES = 3;
const PAUSE = 1000;
const CHAPTERS = 5;
/** Of a chapter, from 0. */
export const LAST_STAGE = 5;

/** Each record's copy in the cloud: how it is fetched, weighed against the device's own, and sent. */
export abstract class UserCopies extends UserSocial {
  /**
   * The fetches under way, the whole save's under NONE. They belong to one visit: when somebody else logs in, or
   * after a long sleep, another visit begins, and late answers of the last one count no more.
   */
  protected visit = new Map<UPLOAD_INDEX, Promise<boolean>>();
  /** The dates that records had before this run first changed them; nothing once they don't matter. */
  protected datesBefore: Map<UPLOAD_INDEX, number> | null = new Map();
  /** Records that have changed since the cloud last heard of them. */
  protected readonly ahead = new Set<UPLOAD_INDEX>();
  protected hasPlayed = false;
  protected readonly homecoming = new Homecoming();

  // ---- visits

  /** The copies may have changed elsewhere: they are fetched again before anything is sent. */
  protected startOver(): void {
    this.loseTouch();
    this.datesBefore = new Map();
    this.hasPlayed = false;
  }

  /** The same while the player goes on playing here. */
  protected loseTouch(): void {
    this.visit = new Map();
    this.datesBefore = null;
    this.ahead.clear();
    this.dataSyncStatus = false;
    this.dataSynStatus.fill(false);
  }

  protected leaveHome(): void {
    this.hasPlayed = true;
    this.homecoming.leave();
  }

  protected comeHome(): void {
    this.homecoming.arrive();
  }

  // ---- one record

  synUserGameData(index: UPLOAD_INDEX, done: Done): void {
    if (!vq.vorrelSDK.isLogin || index < NONE) done(false);
    else if (this.dataSynStatus[index]) done(true);
    else this.synced(index || INFO).then(done);
  }

  /** Whoever asks while something is on its way waits for the same answer. */
  protected share(index: UPLOAD_INDEX, fetch: () => Promise<boolean>): Promise<boolean> {
    const { visit } = this;
    const running = visit.get(index);
    if (running) return running;
    const fetching = fetch().finally(() => visit.delete(index));
    visit.set(index, fetching);
    return fetching;
  }

  protected synced(index: UPLOAD_INDEX): Promise<boolean> {
    if (this.dataSynStatus[index]) return Promise.resolve(true);
    return this.share(index, () => this.tryToFetch(index));
  }

  private async tryToFetch(index: UPLOAD_INDEX): Promise<boolean> {
    const { visit } = this;
    for (let left = RETRIES; ; left--) {
      vq.log("同步游戏数据： ", COPIES[index]?.key);
      if (await new Promise<boolean>((answer) => this.fetch(index, answer))) return true;
      if (!left || visit !== this.visit) break;
      vq.log("synUserGame request retry");
      await new Promise<void>((go) => engine.clock.after(PAUSE, go));
    }
    vq.log("synUserGame request error: ", index);
    return false;
  }

  getUserInfo(done: Done): void {
    this.fetch(INFO, done);
  }

  getUserLevel(done: Done): void {
    this.fetch(LEVEL, done);
  }

  getUserWelfare(done: Done): void {
    this.fetch(WELFARE, done);
  }

  getUserDaily(done: Done): void {
    this.fetch(DAILY, done);
  }

  private fetch(index: UPLOAD_INDEX, done: Done): void {
    const { visit } = this;
    if (!vq.vorrelSDK.isLogin) return;
    vq.vorrelSDK.getUserData((err, _msg, data) => {
      this.homecoming.whenHome(() => {
        const isOurs = visit === this.visit;
        if (err !== 0) vq.log("获取信息失败： ", err);
        const isSynced = isOurs && err === 0 && this.merge(index, data as Partial<Stored> | null);
        if (index === DAILY && isOurs) this.checkLastDate();
        done(isSynced);
      });
    }, COPIES[index]!.key);
  }

  private merge(index: UPLOAD_INDEX, answer: Partial<Stored> | null): boolean {
    const { data = "", timestamp = 0 } = answer ?? {};
    const { key, unread } = COPIES[index]!;
    let cloud: { updateDate?: number };
    try {
      cloud = JSON.parse(data);
      if (typeof cloud !== "object" || !cloud) throw new Error("not a record");
    } catch (error) {
      vq.adMgr.dotSendEvent("readRemoteDataFail");
      vq.log(unread, JSON.stringify(data), error);
      return false;
    }
    if (this.isNewer(index, cloud.updateDate || timestamp)) {
      this.objectCopy(cloud, this.record(index));
      this.UserData.dataUploadDate[`${key}Date`] = cloud.updateDate || this.serviceTime;
      if (index === LEVEL) this.followBestStage();
      if (index === WELFARE) this.tidyPetCircle();
      this.asyncFlushData(index, false);
      if (cloud.updateDate) this.ahead.delete(index);
      else this.ahead.add(index);
    } else this.ahead.add(index);
    this.dataSynStatus[index] = true;
    if (index === INFO) this.showMainRecord();
    return true;
  }

  /**
   * Does the cloud's copy replace ours? Starting the game changes records before the copies arrive. That must
   * not hide what the player has done on another device since this one was last used.
   */
  private isNewer(index: UPLOAD_INDEX, date: number): boolean {
    const { uploaded, ...dates } = this.UserData.dataUploadDate;
    const ours = dates[`${COPIES[index]!.key}Date`];
    const before = this.datesBefore?.get(index);
    if (!uploaded || !ours || (before !== undefined && date > before)) return true;
    return index === INFO ? date >= ours : date > ours;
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
    if (!this.isInGame) GameManager.customManager.checkLevel();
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

  setUserInfo(): void {
    this.upload(INFO);
  }

  setUserLevel(): void {
    this.upload(LEVEL);
  }

  setUserWelfare(): void {
    this.upload(WELFARE);
  }

  setUserDaily(): void {
    this.upload(DAILY);
  }

  /** The device's own clock may be set to any day. */
  private get serviceTime(): number {
    return this.getServerTime() + this.getTimecutDifference();
  }

  /** Dates a changed record and, once the whole save is synchronised, sends it. */
  protected upload(index: UPLOAD_INDEX): void {
    const copy = COPIES[index];
    if (!copy || !this.UserData.guides.guideStartGame) return;
    const { dataUploadDate } = this.UserData;
    const date = `${copy.key}Date` as const;
    if (!this.dataSynStatus[index] && !this.datesBefore?.has(index))
      this.datesBefore?.set(index, dataUploadDate[date]);
    dataUploadDate[date] = Math.max(this.serviceTime, dataUploadDate[date] + 1);
    // The dates decide against the cloud next time, so they must reach the device together with the record.
    if (dataUploadDate.uploaded) this.asyncFlushData(INFO, false);
    this.ahead.add(index);
    if (!vq.vorrelSDK.isLogin || !this.dataSynStatus[index] || !this.dataSyncStatus) return;
    this.ahead.delete(index);
    if (index === INFO) this.setUploaded(true);
    vq.vorrelSDK.setUserData(copy.key, cloudCopy(copy, this.record(index), dataUploadDate[date]));
  }

  setUploaded(uploaded: boolean): void {
    this.UserData.dataUploadDate.uploaded = uploaded;
    this.saveUserInfo(INFO, false);
  }

  getTimecutDifference(): number {
    return this.UserData.dataUploadDate.timecutDifference;
  }

  setTimecutDifference(ms: number): void {
    this.UserData.dataUploadDate.timecutDifference = ms;
  }

  hasUploaded(): boolean {
    return this.UserData.dataUploadDate.uploaded;
  }
}
