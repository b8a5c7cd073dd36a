import { engine } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import { RankManager } from "../../rewards/ranks/RankManager";
import { GameManager } from "../GameManager";
import { UPLOAD_INDEX } from "../records/UPLOAD_INDEX";
import type { UserManager } from "../UserManager";
import type { CloudSave } from "./CloudSave";
import type { Homecoming } from "./Homecoming";
import { type SaveRecords, SYNCED } from "./SaveRecords";
import { showMainRecord } from "./showMainRecord";

const { UPLOAD_INDEX_USERINFO, UPLOAD_INDEX_DAILY } = UPLOAD_INDEX;

const FLUSH = 3000;
const MINUTE = 60000;
/** Longer than that a player's touch doesn't wait for the cloud. */
const PATIENCE = 2000;
/** After that he is told to wait: the notice stops touches, so it must not come under the one that began this. */
const UNNOTICED = 500;

/**
 * Sees to the save while the game runs: the events and clocks at which it is written, compared with the cloud's, or
 * changes hands.
 */
export class SaveKeeper {
  private touchedAt = Number.NEGATIVE_INFINITY;
  private minutesWithout = 0;

  constructor(
    private readonly user: UserManager,
    private readonly records: SaveRecords,
    private readonly cloud: CloudSave,
    private readonly homecoming: Homecoming,
  ) {
    const { event } = vq;
    const { events } = event;
    event.add(events.Game_Start, this, () => homecoming.leave());
    event.add(events.Game_InGame, this, this.onBattle);
    event.add(events.Game_End, this, this.endBattle);
    event.add(events.Game_BackHome, this, this.onHome);
    event.add(events.GAME_SHOW, this, () => user.saveUserInfo(UPLOAD_INDEX_USERINFO, false));
    event.add(events.UPDATE_SHARE_NUM, this, () => user.updateShareNum());
    event.add(events.UPDATE_VIDEO_NUM, this, () => user.updateVideoNum());
    event.add(events.VORREL_LOGIN, this, this.welcome);
    engine.events.on("WRITE_DATA_ERR", this.onWriteError, this);
    engine.events.on("UPLOAD_ERR", cloud.lookAgain, cloud);
    engine.events.on("hide", this.onHide, this);
    engine.events.on("show", this.onShow, this);
    engine.input.fingers.on("down", this.onTouch, this);
    engine.clock.every(FLUSH, () => this.tick());
    engine.clock.every(MINUTE, () => this.onMinute());
  }

  // ---- clocks

  private tick(): void {
    if (this.records.isInGame) return;
    this.user.checkDay();
    const seconds = GameManager.variableManager?.onlineTime ?? -1;
    if (seconds !== -1 && GameManager.ws.wsconf.showOnline) {
      this.records.UserDaily.onlineTime = seconds;
      this.user.saveUserInfo(UPLOAD_INDEX_DAILY, false);
    }
    this.records.flush();
  }

  private onMinute(): void {
    this.user.lastOnlineTime = engine.now();
    // The service may be well again. It is asked after one minute, two, four and so on.
    this.minutesWithout = this.cloud.isLookDue ? this.minutesWithout + 1 : 0;
    if (!this.records.isInGame && Number.isInteger(Math.log2(this.minutesWithout))) this.cloud.synchronise();
  }

  // ---- battles

  private onBattle(): void {
    // What was bought a moment ago would wait until the battle is over, or leave with half of the battle in it.
    this.onHide();
    this.records.isInGame = true;
    this.homecoming.leave();
  }

  private endBattle(): void {
    if (this.records.isInGame) this.cloud.countAsPlayed();
    this.records.isInGame = false;
    for (const index of SYNCED) this.user.saveUserInfo(index);
  }

  private onHome(): void {
    this.endBattle();
    this.user.checkDay();
    this.homecoming.arrive();
  }

  // ---- leaving the game and coming back

  /** A tab that is closed hides first, and seldom waits for the next tick. */
  private onHide(): void {
    this.tick();
    vq.vorrelSDK.sendQueue();
  }

  private onShow(): void {
    this.tick();
    this.cloud.forget();
    this.comeBack();
  }

  private onTouch(): void {
    const { elapsed } = engine.clock;
    if (elapsed - this.touchedAt > MINUTE) this.comeBack();
    this.touchedAt = elapsed;
  }

  /** The player may have been on another device meanwhile. He spends nothing before he sees that save. */
  private comeBack(): void {
    const isCurrent = this.cloud.synchronise();
    if (this.homecoming.isAway) return;
    const enough = new Promise<void>((go) => engine.clock.after(PATIENCE, go));
    const isReady = Promise.race([isCurrent, enough]);
    engine.input.holdBack(isReady);
    const notice = engine.clock.after(UNNOTICED, () => {
      vq.ui.UImodel.showLoad(undefined, isReady);
      isReady.then(() => vq.ui.UImodel.hideLoad(isReady));
    });
    isReady.then(() => engine.clock.cancel(notice));
  }

  // ---- who plays

  /** Somebody has logged in; perhaps not the one whose save this is. */
  private welcome(): void {
    const { records, cloud } = this;
    records.UserData.dataUploadDate.timecutDifference = vq.vorrelSDK.clockDifference;
    this.homecoming.whenHome(() => {
      const { requestId } = vq.vorrelSDK;
      const { userId } = records.UserData.dataUploadDate;
      if (cloud.isForeign) this.changePlayer(userId, requestId);
      // What a guest has played may give way to the player's own save, but isn't thrown away.
      if (!userId) records.putAside("guest");
      records.UserData.dataUploadDate.userId = requestId;
      this.user.saveUserInfo(UPLOAD_INDEX_USERINFO, false);
      cloud.lookAgain();
    });
  }

  private changePlayer(from: number, to: number): void {
    this.records.changePlayer(from, to);
    this.cloud.isAnnounced = false;
    GameManager.rankMgr = new RankManager();
    GameManager.customManager.checkLevel();
    showMainRecord();
    if (GameManager.variableManager.onlineTime !== -1) vq.event.trigger(vq.event.events.ON_ONLINE_INTERVAL);
  }

  /** The cloud goes on hearing of every change: it may be the only place left. */
  private onWriteError(): void {
    vq.log("writeErr data clear");
    vq.adMgr.dotSendEvent("writeErr", String(vq.vorrelSDK.UserID));
  }
}
