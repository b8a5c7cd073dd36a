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
const LAST_STAGE = 5;

/** The save's copies in the cloud: fetched when a player with an account comes, sent after each change. */
export abstract class UserCloud extends UserSocial {
  /**
   * The fetches under way. They belong to one visit: when somebody else logs in, or after a long sleep, another
   * visit begins, and late answers of the last one count no more.
   */
  private visit = new Map<UPLOAD_INDEX, Promise<boolean>>();
  /** The dates that records had before this run first changed them; nothing once they don't matter. */
  private datesBefore: Map<UPLOAD_INDEX, number> | null = new Map();
  /** Records that have changed since the cloud last heard of them. */
  private readonly ahead = new Set<UPLOAD_INDEX>();
  /** What the lobby does when the save is complete. Until there is a lobby, nothing follows the fetching. */
  private lobby: (() => void) | null = null;
  private hasPlayed = false;
  private readonly homecoming = new Homecoming();

  // ---- the whole save

  /** Fetches the save. Without an account or a network this waits for better times. */
  async synUserData(firstIndex: UPLOAD_INDEX, done: () => void): Promise<void> {
    vq.common.isBuyRemoveAd = this.UserData.isBuyRemoveAd;
    // At the start the copies are only fetched early; what follows them belongs to the lobby.
    if (firstIndex !== NONE) this.lobby = done;
    await this.synchronise();
  }

  protected async synchronise(): Promise<void> {
    const { visit } = this;
    if (!vq.vorrelSDK.isLogin) return;
    // An answer asked for before the first battle may know of a longer one elsewhere. Later ones can't.
    if (this.hasPlayed && !visit.size) this.datesBefore = null;
    if (!(await this.synced(INFO))) return;
    vq.event.trigger(vq.event.events.finishSysData);
    const answers = await Promise.all([LEVEL, WELFARE].map((index) => this.synced(index)));
    if (!answers.every(Boolean) || !(await this.synced(DAILY)) || visit !== this.visit) return;
    if (this.lobby) this.finishSync(this.lobby);
  }

  /** Tries again what didn't work; the service may be well again. */
  protected catchUp(): void {
    if (this.lobby && !this.dataSyncStatus && !this.homecoming.isAway && !this.visit.size) this.synchronise();
  }

  private finishSync(done: () => void): void {
    this.dataSyncStatus = true;
    for (const index of this.ahead) this.upload(index);
    // From here on the device knows as much as the cloud, and its own dates count.
    this.setUploaded(true);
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

  /** Somebody has logged in; perhaps not the one whose save this is. */
  protected welcome(): void {
    if (this.isForeign) this.startOver();
    this.homecoming.whenHome(() => {
      const { requestId } = vq.vorrelSDK;
      if (this.isForeign) this.changePlayer(this.UserData.dataUploadDate.userId, requestId);
      this.UserData.dataUploadDate.userId = requestId;
      this.saveUserInfo(INFO, false);
      if (this.lobby) this.synchronise();
    });
  }

  /** The save belongs to somebody else than who has logged in. */
  private get isForeign(): boolean {
    const { userId } = this.UserData.dataUploadDate;
    return userId !== 0 && userId !== vq.vorrelSDK.requestId;
  }

  protected leaveHome(): void {
    this.hasPlayed = true;
    this.homecoming.leave();
  }

  protected comeHome(): void {
    this.homecoming.arrive();
  }

  protected override changePlayer(from: number, to: number): void {
    super.changePlayer(from, to);
    GameManager.customManager.checkLevel();
    this.showMainRecord();
    if (GameManager.variableManager.onlineTime !== -1) vq.event.trigger(vq.event.events.ON_ONLINE_INTERVAL);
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
    const { visit } = this;
    const running = visit.get(index);
    if (running) return running;
    const fetch = this.tryToFetch(index).finally(() => visit.delete(index));
    visit.set(index, fetch);
    return fetch;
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

  /** Empties the copies. The device keeps its records and their dates, so that no older copy comes back. */
  clearUserAllData(): void {
    for (const { key } of Object.values(COPIES)) vq.vorrelSDK.setUserData(key, {});
    // What is played from now on belongs to whoever logs in next.
    this.UserData.dataUploadDate.userId = 0;
    this.saveUserInfo(INFO, false);
    this.dataManager.cleanOldData();
  }
}
