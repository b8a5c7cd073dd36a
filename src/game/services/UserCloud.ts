import { engine } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import { RankManager } from "../rewards/ranks/RankManager";
import { GameManager } from "./GameManager";
import { UPLOAD_INDEX } from "./records/UPLOAD_INDEX";
import { COPIES } from "./save/cloudCopies";
import { LAST_STAGE, UserCopies } from "./UserCopies";

const {
  UPLOAD_INDEX_NONE: NONE,
  UPLOAD_INDEX_USERINFO: INFO,
  UPLOAD_INDEX_USERLEVEL: LEVEL,
  UPLOAD_INDEX_USERWELFARE: WELFARE,
  UPLOAD_INDEX_DAILY: DAILY,
} = UPLOAD_INDEX;

type Done = (isSynced: boolean) => void;

/** Who plays with the save, and what follows when it has been compared with the cloud's. */
export abstract class UserCloud extends UserCopies {
  /** What the lobby does when the save is complete. Until there is a lobby, nothing follows. */
  private lobby: (() => void) | null = null;

  // ---- the whole save

  /** Fetches the save. Without an account or a network this waits for better times. */
  async synUserData(firstIndex: UPLOAD_INDEX, done: () => void): Promise<void> {
    vq.common.isBuyRemoveAd = this.UserData.isBuyRemoveAd;
    // At the start the save is only fetched early; what follows it belongs to the lobby.
    if (firstIndex !== NONE) {
      this.lobby = done;
      this.dataSyncStatus = false;
    }
    await this.synchronise();
  }

  override async synchronise(): Promise<boolean> {
    try {
      const isNewest = await super.synchronise();
      if (isNewest && this.lobby && !this.dataSyncStatus) this.finishSync(this.lobby);
      return isNewest;
    } catch (error) {
      // A screen that breaks over the new save must not keep the player waiting for ever.
      vq.error(error);
      return false;
    }
  }

  /** Nobody knows any more what the cloud holds. Before there is a lobby that can wait. */
  protected lookAgain(): void {
    this.lookedAt = Number.NEGATIVE_INFINITY;
    if (this.lobby) this.synchronise();
  }

  private finishSync(done: () => void): void {
    vq.event.trigger(vq.event.events.finishSysData);
    this.dataSyncStatus = true;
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

  // ---- who plays

  /** Somebody has logged in; perhaps not the one whose save this is. */
  protected welcome(): void {
    this.setTimecutDifference(vq.vorrelSDK.clockDifference);
    this.homecoming.whenHome(() => {
      const { requestId } = vq.vorrelSDK;
      const { userId } = this.UserData.dataUploadDate;
      if (this.isForeign) this.changePlayer(userId, requestId);
      if (!userId) this.keepGuest();
      this.UserData.dataUploadDate.userId = requestId;
      this.saveUserInfo(INFO, false);
      this.lookAgain();
    });
  }

  /** What he has played may give way to the player's own save, but isn't thrown away. */
  private keepGuest(): void {
    this.flushData();
    this.dataManager.putAside("guest");
  }

  protected override changePlayer(from: number, to: number): void {
    super.changePlayer(from, to);
    this.dataSyncStatus = false;
    GameManager.rankMgr = new RankManager();
    GameManager.customManager.checkLevel();
    this.showMainRecord();
    if (GameManager.variableManager.onlineTime !== -1) vq.event.trigger(vq.event.events.ON_ONLINE_INTERVAL);
  }

  /** Empties the copies. The device keeps its records, and no older copy comes back. */
  clearUserAllData(): void {
    for (const { key } of COPIES) vq.vorrelSDK.setUserData(key, {});
    this.countAsPlayed();
    // What is played from now on belongs to whoever logs in next.
    this.UserData.dataUploadDate.userId = 0;
    this.saveUserInfo(INFO, false);
    this.dataManager.cleanOldData();
  }

  // ---- one record: only the whole save is ever exchanged

  synUserGameData(index: UPLOAD_INDEX, done: Done): void {
    if (index < NONE) done(false);
    else this.synchronise().then(done);
  }

  getUserInfo = (done: Done): void => this.ask(done);
  getUserLevel = (done: Done): void => this.ask(done);
  getUserWelfare = (done: Done): void => this.ask(done);
  getUserDaily = (done: Done): void => this.ask(done);

  private ask(done: Done): void {
    if (vq.vorrelSDK.isLogin) this.synchronise().then(done);
  }

  setUserInfo = (): void => this.upload(INFO);
  setUserLevel = (): void => this.upload(LEVEL);
  setUserWelfare = (): void => this.upload(WELFARE);
  setUserDaily = (): void => this.upload(DAILY);

  setUploaded(uploaded: boolean): void {
    this.UserData.dataUploadDate.uploaded = uploaded;
    this.saveUserInfo(INFO, false);
  }

  hasUploaded(): boolean {
    return this.UserData.dataUploadDate.uploaded;
  }

  getTimecutDifference(): number {
    return this.UserData.dataUploadDate.timecutDifference;
  }

  setTimecutDifference(ms: number): void {
    this.UserData.dataUploadDate.timecutDifference = ms;
  }
}
