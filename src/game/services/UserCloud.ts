import { engine } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import { COPIES, cloudCopy } from "./cloudCopies";
import { GameManager } from "./GameManager";
import { UPLOAD_INDEX } from "./records/UPLOAD_INDEX";
import { UserDaily } from "./records/UserDaily";
import { UserData } from "./records/UserData";
import { isBeyond, type Section, UserLevel } from "./records/UserLevel";
import { UserWelfare } from "./records/UserWelfare";
import { UserSocial } from "./UserSocial";

const {
  UPLOAD_INDEX_NONE: NONE,
  UPLOAD_INDEX_USERINFO: INFO,
  UPLOAD_INDEX_USERLEVEL: LEVEL,
  UPLOAD_INDEX_USERWELFARE: WELFARE,
  UPLOAD_INDEX_DAILY: DAILY,
} = UPLOAD_INDEX;

type Done = (isSynced: boolean) => void;

const RETRIES = 3;
const PAUSE = 1000;
const CHAPTERS = 5;
const LAST_STAGE = 5;

/** The save's copies in the cloud: fetched when a player with an account comes, sent after each change. */
export abstract class UserCloud extends UserSocial {
  private readonly fetching = new Map<UPLOAD_INDEX, Promise<boolean>>();
  /** The dates that records had before this run first changed them. */
  private readonly datesBefore = new Map<UPLOAD_INDEX, number>();
  /** Records whose copy in the cloud is older than ours. */
  private readonly ahead = new Set<UPLOAD_INDEX>();

  // ---- the whole save

  /** Fetches the main record, then from `firstIndex` on the others. Without an account nothing ever answers. */
  async synUserData(firstIndex: UPLOAD_INDEX, done: () => void): Promise<void> {
    vq.common.isBuyRemoveAd = this.UserData.isBuyRemoveAd;
    if (!vq.vorrelSDK.isLogin || !(await this.synced(INFO))) return;
    vq.event.trigger(vq.event.events.finishSysData);
    const others = [INFO, LEVEL, WELFARE].filter((index) => index >= firstIndex);
    const answers = await Promise.all(others.map((index) => this.synced(index)));
    if (!answers.every(Boolean) || !(await this.synced(DAILY))) return;
    // At the start the copies are only fetched early; what follows them belongs to the lobby.
    if (firstIndex !== NONE) this.finishSync(done);
  }

  private finishSync(done: () => void): void {
    this.dataSyncStatus = true;
    for (const index of this.ahead) this.upload(index);
    this.ahead.clear();
    done();
    const { todayShareNum, todayVideoNum } = this.UserDaily;
    const { isBuyRemoveAd } = this.UserData;
    Object.assign(vq.common, { todayShareNum, todayVideoNum, isBuyRemoveAd });
    vq.log("同步是否已经购买免广告： ", isBuyRemoveAd);
    this.lastOnlineTime = engine.now();
    vq.event.trigger(vq.event.events.UPLOAD_DATA_FINIFH);
    vq.ui.isFinishGuide = Boolean(this.UserData.guides.guideStartGame);
    vq.log("======同步完数据查看已通过的最大章节", this.passMaxCustomLv);
    if (!this.passMaxCustomLv) this.rankByPosition();
  }

  /** Saves from before the rankings have no best stage; it is the one before the current one. */
  private rankByPosition(): void {
    const [chapter, stage] = this.UserLevel.curSectionData;
    const isNewChapter = !stage && chapter > 1;
    this.passMaxCustomLv = isNewChapter ? chapter - 1 : chapter || 1;
    this.passMaxLv = isNewChapter ? LAST_STAGE : (stage || 0) - 1;
  }

  // ---- one record

  synUserGameData(index: UPLOAD_INDEX, done: Done): void {
    if (!vq.vorrelSDK.isLogin || index < NONE) done(false);
    else if (this.dataSynStatus[index]) done(true);
    else this.synced(index || INFO).then(done);
  }

  /** Whoever asks while a record is on its way waits for the same answer. */
  private synced(index: UPLOAD_INDEX): Promise<boolean> {
    if (this.dataSynStatus[index]) return Promise.resolve(true);
    const running = this.fetching.get(index);
    if (running) return running;
    const fetch = this.tryToFetch(index).finally(() => this.fetching.delete(index));
    this.fetching.set(index, fetch);
    return fetch;
  }

  private async tryToFetch(index: UPLOAD_INDEX): Promise<boolean> {
    for (let left = RETRIES; ; left--) {
      vq.log("同步游戏数据： ", COPIES[index]?.key);
      if (await new Promise<boolean>((answer) => this.fetch(index, answer))) return true;
      if (!left) break;
      vq.log("synUserGame request retry");
      await new Promise<void>((go) => engine.clock.after(PAUSE, go));
    }
    vq.log("synUserGame request error: ", index);
    // What is played from now on counts by its own date.
    this.datesBefore.delete(index);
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
    const { key } = COPIES[index]!;
    if (!vq.vorrelSDK.isLogin) return;
    vq.vorrelSDK.getUserData((err, _msg, data) => {
      const isSynced = err === 0 && this.merge(index, data as { data: string; timestamp: number });
      if (err !== 0) vq.log("获取信息失败： ", err);
      if (index === DAILY) this.checkLastDate();
      done(isSynced);
    }, key);
  }

  /** Another player's records, or copies that may have changed elsewhere, are fetched before anything is sent. */
  protected startOver(isForeign: boolean): void {
    if (isForeign) {
      Object.assign(this.UserData, new UserData(), { guides: this.UserData.guides });
      Object.assign(this.UserLevel, new UserLevel());
      Object.assign(this.UserWelfare, new UserWelfare());
      Object.assign(this.UserDaily, new UserDaily());
      this.datesBefore.clear();
    }
    this.dataSyncStatus = false;
    this.dataSynStatus.fill(false);
  }

  private merge(index: UPLOAD_INDEX, answer: { data: string; timestamp: number } | null): boolean {
    const { data, timestamp } = answer ?? { data: "", timestamp: 0 };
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
      this.UserData.dataUploadDate[`${key}Date`] = cloud.updateDate || engine.now();
      if (index === LEVEL) this.followBestStage();
      if (index === WELFARE) this.tidyPetCircle();
      this.asyncFlushData(index, false);
      if (!cloud.updateDate) this.ahead.add(index);
    } else this.ahead.add(index);
    this.datesBefore.delete(index);
    this.dataSynStatus[index] = true;
    if (index === INFO) this.showCurrencies();
    return true;
  }

  /**
   * Does the cloud's copy replace ours? Starting the game changes records before the copies arrive. That must
   * not hide what the player has done on another device since this one was last used.
   */
  private isNewer(index: UPLOAD_INDEX, date: number): boolean {
    const { uploaded, ...dates } = this.UserData.dataUploadDate;
    const ours = dates[`${COPIES[index]!.key}Date`];
    const before = this.datesBefore.get(index);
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

  showCurrencies(): void {
    const { events } = vq.event;
    for (const event of [
      events.UPDATE_GOLD,
      events.UPDATE_POWER,
      events.UPDATE_SHELL,
      events.UPDATE_HEART,
      events.UPDATE_POWERFULLDEBRIS,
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

  /** Dates a changed record and, once the whole save is synchronised, sends it. */
  protected upload(index: UPLOAD_INDEX): void {
    const copy = COPIES[index];
    if (!copy || !this.UserData.guides.guideStartGame) return;
    const { dataUploadDate } = this.UserData;
    const date = `${copy.key}Date` as const;
    if (!this.dataSynStatus[index] && !this.datesBefore.has(index))
      this.datesBefore.set(index, dataUploadDate[date]);
    dataUploadDate[date] = Math.max(this.getServerTime(), dataUploadDate[date] + 1);
    // The dates decide against the cloud next time, so they must reach the device together with the record.
    if (dataUploadDate.uploaded) this.asyncFlushData(INFO, false);
    if (!vq.vorrelSDK.isLogin || !this.dataSynStatus[index] || !this.dataSyncStatus) return;
    if (index === INFO) this.setUploaded(true);
    vq.vorrelSDK.setUserData(copy.key, cloudCopy(copy, this.record(index), dataUploadDate[date]));
  }

  setUploaded(uploaded: boolean): void {
    this.UserData.dataUploadDate.uploaded = uploaded;
    this.saveUserInfo(INFO, false);
  }

  hasUploaded(): boolean {
    return this.UserData.dataUploadDate.uploaded;
  }

  /** Empties the copies; the device keeps its records. */
  clearUserAllData(): void {
    for (const { key } of Object.values(COPIES)) {
      this.UserData.dataUploadDate[`${key}Date`] = 0;
      vq.vorrelSDK.setUserData(key, {});
    }
    this.dataManager.cleanOldData();
  }
}
