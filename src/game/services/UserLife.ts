import { engine } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import { GameManager } from "./GameManager";
import { UPLOAD_INDEX } from "./records/UPLOAD_INDEX";
import { UserCloud } from "./UserCloud";

const { UPLOAD_INDEX_USERINFO, UPLOAD_INDEX_DAILY } = UPLOAD_INDEX;

const FLUSH = 3000;
const MINUTE = 60000;

/** When the save is read, written and synchronised. */
export abstract class UserLife extends UserCloud {
  private hiddenAt = 0;

  constructor() {
    super(GameManager.dataManager);
    this.getlocalData();
    if (this.dataManager.isReadNew()) this.syncLocalData2();
    else this.syncLocalData();
    const now = String(engine.now());
    this.UserData.createTime ||= now;
    this.LocalData.lastLoginTime = now;
    // Earlier versions noted only who had logged in last.
    this.UserData.dataUploadDate.userId ??= vq.vorrelSDK.getCacheUserId() ?? 0;
    this.listen();
    engine.clock.every(FLUSH, () => this.tick());
    engine.clock.every(MINUTE, () => {
      this.lastOnlineTime = engine.now();
      this.catchUp();
    });
  }

  private listen(): void {
    const { event } = vq;
    const { events } = event;
    event.add(events.Game_Start, this, this.leaveHome);
    event.add(events.Game_InGame, this, this.onBattle);
    event.add(events.Game_End, this, this.onBattleDecided);
    event.add(events.Game_BackHome, this, this.onHome);
    event.add(events.GAME_SHOW, this, () => this.saveUserInfo(UPLOAD_INDEX_USERINFO, false));
    event.add(events.UPDATE_SHARE_NUM, this, this.updateShareNum);
    event.add(events.UPDATE_VIDEO_NUM, this, this.updateVideoNum);
    event.add(events.VORREL_LOGIN, this, this.welcome);
    engine.events.on("WRITE_DATA_ERR", this.onWriteError, this);
    engine.events.on("UPLOAD_ERR", () => this.dataSyncStatus && this.loseTouch(), this);
    engine.events.on("hide", this.onHide, this);
    engine.events.on("show", this.onShow, this);
  }

  private onBattle(): void {
    // What was bought a moment ago would wait until the battle is over.
    this.tick();
    this.isInGame = true;
    this.leaveHome();
  }

  private onBattleDecided(): void {
    this.isInGame = false;
    this.saveAll();
  }

  private onHome(): void {
    this.isInGame = false;
    this.checkDay();
    this.saveAll();
    this.comeHome();
  }

  /** A tab that is closed hides first, and seldom waits for the next tick. */
  private onHide(): void {
    this.tick();
    vq.vorrelSDK.sendQueue();
    this.hiddenAt = engine.clock.elapsed;
  }

  /** The player may have been on another device meanwhile. */
  private onShow(): void {
    const isStale = vq.vorrelSDK.isLogin && engine.clock.elapsed - this.hiddenAt > MINUTE;
    if (isStale) {
      // What still waits is too old by now, and is dropped.
      vq.vorrelSDK.sendQueue();
      this.startOver();
    }
    this.tick();
    if (isStale) this.synchronise();
  }

  private tick(): void {
    if (this.isInGame) return;
    this.checkDay();
    const seconds = GameManager.variableManager?.onlineTime ?? -1;
    if (seconds !== -1 && GameManager.ws.wsconf.showOnline) {
      this.UserDaily.onlineTime = seconds;
      this.saveUserInfo(UPLOAD_INDEX_DAILY, false);
    }
    this.on3SecondTick();
  }

  /** Turns the day if it has changed: on a page left open, too, but never in a battle. */
  checkDay(): void {
    if (this.UserDaily.lastDate) {
      this.checkLastDate(GameManager.variableManager.onlineTime !== -1);
      return;
    }
    this.UserDaily.lastDate = this.getServerTime();
    this.saveUserInfo(UPLOAD_INDEX_DAILY);
  }
}
