import { engine } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import { GameManager } from "./GameManager";
import { UPLOAD_INDEX } from "./records/UPLOAD_INDEX";
import { UserCloud } from "./UserCloud";

const { UPLOAD_INDEX_USERINFO, UPLOAD_INDEX_DAILY } = UPLOAD_INDEX;

const FLUSH = 3000;
const MINUTE = 60000;
/** Longer than that a player's touch doesn't wait for the cloud. */
const PATIENCE = 2000;
/** After that he is told to wait: the notice stops touches, so it must not come under the one that began this. */
const UNNOTICED = 500;

/** When the save is read, written and synchronised. */
export abstract class UserLife extends UserCloud {
  private touchedAt = Number.NEGATIVE_INFINITY;
  private minutesWithout = 0;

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
      // The service may be well again. It is asked after one minute, two, four and so on.
      this.minutesWithout = this.isLookDue ? this.minutesWithout + 1 : 0;
      if (!this.isInGame && Number.isInteger(Math.log2(this.minutesWithout))) this.synchronise();
    });
  }

  private listen(): void {
    const { event } = vq;
    const { events } = event;
    event.add(events.Game_Start, this, () => this.homecoming.leave());
    event.add(events.Game_InGame, this, this.onBattle);
    event.add(events.Game_End, this, this.endBattle);
    event.add(events.Game_BackHome, this, this.onHome);
    event.add(events.GAME_SHOW, this, () => this.saveUserInfo(UPLOAD_INDEX_USERINFO, false));
    event.add(events.UPDATE_SHARE_NUM, this, this.updateShareNum);
    event.add(events.UPDATE_VIDEO_NUM, this, this.updateVideoNum);
    event.add(events.VORREL_LOGIN, this, this.welcome);
    engine.events.on("WRITE_DATA_ERR", this.onWriteError, this);
    engine.events.on("UPLOAD_ERR", this.lookAgain, this);
    engine.events.on("hide", this.onHide, this);
    engine.events.on("show", this.onShow, this);
    engine.input.fingers.on("down", this.onTouch, this);
  }

  private onBattle(): void {
    // What was bought a moment ago would wait until the battle is over, or leave with half of the battle in it.
    this.onHide();
    this.isInGame = true;
    this.homecoming.leave();
  }

  private endBattle(): void {
    if (this.isInGame) this.countAsPlayed();
    this.isInGame = false;
    this.saveAll();
  }

  private onHome(): void {
    this.endBattle();
    this.checkDay();
    this.homecoming.arrive();
  }

  /** A tab that is closed hides first, and seldom waits for the next tick. */
  private onHide(): void {
    this.tick();
    vq.vorrelSDK.sendQueue();
  }

  private onShow(): void {
    this.tick();
    this.lookedAt = Number.NEGATIVE_INFINITY;
    this.comeBack();
  }

  private onTouch(): void {
    const { elapsed } = engine.clock;
    if (elapsed - this.touchedAt > MINUTE) this.comeBack();
    this.touchedAt = elapsed;
  }

  /** The player may have been on another device meanwhile. He spends nothing before he sees that save. */
  private comeBack(): void {
    const isCurrent = this.synchronise();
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
