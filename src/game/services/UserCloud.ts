import { engine } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import { COPIES } from "./cloudCopies";
import { GameManager } from "./GameManager";
import { UPLOAD_INDEX } from "./records/UPLOAD_INDEX";
import { LAST_STAGE, UserCopies } from "./UserCopies";

const {
  UPLOAD_INDEX_NONE: NONE,
  UPLOAD_INDEX_USERINFO: INFO,
  UPLOAD_INDEX_USERLEVEL: LEVEL,
  UPLOAD_INDEX_USERWELFARE: WELFARE,
  UPLOAD_INDEX_DAILY: DAILY,
} = UPLOAD_INDEX;

/** The whole save and its player: fetched when somebody with an account comes, and changed with him. */
export abstract class UserCloud extends UserCopies {
  /** What the lobby does when the save is complete. Until there is a lobby, nothing follows the fetching. */
  private lobby: (() => void) | null = null;

  // ---- the whole save

  /** Fetches the save. Without an account or a network this waits for better times. */
  async synUserData(firstIndex: UPLOAD_INDEX, done: () => void): Promise<void> {
    vq.common.isBuyRemoveAd = this.UserData.isBuyRemoveAd;
    // At the start the copies are only fetched early; what follows them belongs to the lobby.
    if (firstIndex !== NONE) this.lobby = done;
    await this.synchronise();
  }

  protected async synchronise(): Promise<void> {
    if (vq.vorrelSDK.isLogin) await this.share(NONE, () => this.fetchAll());
  }

  private async fetchAll(): Promise<boolean> {
    const { visit } = this;
    // An answer asked for before the first battle may know of a longer one elsewhere. Later ones can't.
    if (this.hasPlayed && !visit.size) this.datesBefore = null;
    if (!(await this.synced(INFO))) return false;
    vq.event.trigger(vq.event.events.finishSysData);
    const answers = await Promise.all([LEVEL, WELFARE].map((index) => this.synced(index)));
    if (!answers.every(Boolean) || !(await this.synced(DAILY)) || visit !== this.visit) return false;
    if (this.lobby) this.finishSync(this.lobby);
    return true;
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

  // ---- who plays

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

  protected override changePlayer(from: number, to: number): void {
    super.changePlayer(from, to);
    GameManager.customManager.checkLevel();
    this.showMainRecord();
    if (GameManager.variableManager.onlineTime !== -1) vq.event.trigger(vq.event.events.ON_ONLINE_INTERVAL);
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
