/*
 * Asks the server for parameters by key and passes each answer to its place in vq.common or to
 * GameManager.ws. Init starts the requests, and loadActivityConf picks the events whose switch is
 * open. Everything runs through fetch, which completes the key and drops unusable answers;
 * fetchEvent adds a flag and an event on top. Answers come by callback, so code that needs a
 * record should wait for its event.
 */
import type { EventConfig } from "@/vq/scripts/EventConfig";
import { vq } from "@/vq/scripts/vq";
import { GameManager } from "./GameManager";
import { UPLOAD_INDEX } from "./records/UPLOAD_INDEX";

/** Fetches the operators' remote parameters and lays them over the built-in records. */
export class ConfManager {
  /**
   * These four are set by name in fetchEvent, whose flag parameter lists them; a renamed field has
   * to be renamed there too.
   */
  isloadDragonConf = false;
  isLoadCapstuleConf = false;
  loadPaintEdEgg = false;
  limitSignIn = false;

  Init(): void {
    // The activities are looked at twice: further down with the switches as they stand, and here
    // again once the fetched ones are in place. The flags spare records that have already arrived
    // from a second request.
    this.getAcitvitySwitchOnlineParam(() => this.loadActivityConf());
    this.getWsOnlineParam();
    GameManager.userManager.synUserData(UPLOAD_INDEX.UPLOAD_INDEX_NONE, () => {});
    this.getNoticeOnlineParam();
    this.loadActivityConf();
    this.getOnlineRewardParam();
    this.getRotaryParam();
  }

  loadActivityConf(): void {
    const open = vq.common.ActivitySwitchData;
    if (open.openDragonBoat === 1 && !this.isloadDragonConf) this.getDragonBoatOnlineParam();
    if (open.openCapsuleToys === 1 && !this.isLoadCapstuleConf) this.getCapstuleToysOnlineParam();
    if (open.openPaintedEggshell === 1 && !this.loadPaintEdEgg) this.getPaintedEggshellOnlineParam();
    if (open.openLimitSignIn === 1 && !this.limitSignIn) this.getLimitSignInParam();
    // This one has neither switch nor flag, so it is asked for on every call.
    this.getPharaohParam();
  }

  /** An account from before this version has the first tutorials behind it. */
  checkOld(): void {
    const { guides } = GameManager.userManager.UserData;
    // Which three are meant depends on the order of the keys in guides, which for ordinary names
    // is the order of insertion. A new tutorial put in front would shift the choice.
    for (const name of Object.keys(guides).slice(0, 3)) guides[name] = true;
  }

  getAcitvitySwitchOnlineParam(done: () => void): void {
    this.fetch("activitySwitch_", (data) => {
      vq.common.setActivitySwitchData(data);
      done();
    });
  }

  getWsOnlineParam(): void {
    this.fetch("wsconf_", (data) => {
      const { ws, userManager } = GameManager;
      // Has to come first, because the lines below read the new values from ws.wsconf. The event
      // comes last, so its listeners find the sign-in date already compared and, if it differed,
      // reset.
      ws.Init(data);
      if (vq.adMgr.isTT || vq.adMgr.isWX) vq.adMgr.setClipboardData(ws.wsconf.clipboardData, () => {});
      if (vq.adMgr.isTT && ws.wsconf.showAddShortcut) vq.adMgr.allReadyAddIcon();
      if (ws.wsconf.signDayDate !== userManager.UserWelfare.signInDate) userManager.resetSignInDate();
      vq.event.trigger(vq.event.events.GET_WS_DATA_SUCCESS);
    });
  }

  getAdOnlineParam(): void {
    this.fetch("adconf_", (data) => {
      vq.common.setDynamicData(data);
      if (vq.adMgr.isOppo) vq.adMgr.setEnableDebug(vq.isDebug);
    });
  }

  getGMList(): void {
    this.fetch("getGMUserIDList", (data) => {
      vq.common.gmUserIDList = data as typeof vq.common.gmUserIDList;
    });
  }

  getNoticeOnlineParam(): void {
    this.fetch("notice_", (data) => {
      vq.common.noticeData = data as typeof vq.common.noticeData;
    });
  }

  getDragonBoatOnlineParam(): void {
    // The strings are, in order, the key and the event to announce, then the flag that stops
    // further requests. This key has no "_" at its end, so it is sent without a version.
    this.fetchEvent("dragonboat", vq.common.setDragibBoatData, "LOAD_DRAGONBOAT_SUCCESS", "isloadDragonConf");
  }

  getPaintedEggshellOnlineParam(): void {
    this.fetchEvent(
      "paintedEggshell",
      vq.common.setPaintedEggData,
      "LOAD_PATINEDEGG_SUCCESS",
      "loadPaintEdEgg",
    );
  }

  getCapstuleToysOnlineParam(): void {
    this.fetchEvent(
      "CapsuleToys_",
      vq.common.setCapsuleToysData,
      "LOAD_CAPSTULE_SUCCESS",
      "isLoadCapstuleConf",
    );
  }

  getLimitSignInParam(): void {
    this.fetchEvent("LimitSignIn_", vq.common.setLimitSignData, "UPDATE_LIMIT_SIGNIN", "limitSignIn");
  }

  getRedeemCodeOnlineParam(): void {
    this.fetch("redeemCode_", vq.common.setRedeemCodeData);
  }

  getOnlineRewardParam(): void {
    this.fetchEvent("onlineReward_", vq.common.setOnlineReward, "LOAD_ONLINE_REWARD_SUCCESS");
  }

  getPharaohParam(): void {
    this.fetchEvent("aijifalao_", vq.common.setPharaoh, "UPDATE_PHARAOH");
  }

  getRotaryParam(): void {
    this.fetchEvent("rotary_", vq.common.setRotary, "REFRESH_REDPOINT");
  }

  /** Lays the answer over its record and announces it; a record with a flag is not asked for again. */
  private fetchEvent(
    stem: string,
    merge: (data: object) => void,
    event: keyof EventConfig,
    flag?: "isloadDragonConf" | "isLoadCapstuleConf" | "loadPaintEdEgg" | "limitSignIn",
  ): void {
    this.fetch(stem, (data) => {
      // The flag is set on arrival and not on asking, so a request without a usable answer can be
      // repeated. The merge comes before the event, so listeners read the new record.
      if (flag) this[flag] = true;
      merge(data);
      vq.event.trigger(vq.event.events[event]);
    });
  }

  /** A stem that ends in "_" is completed by the client's version code. */
  private fetch(stem: string, arrived: (data: object) => void): void {
    // With a version code of 12, "notice_" becomes "notice_12", while "getGMUserIDList" stays as
    // it is.
    const key = stem.endsWith("_") ? stem + vq.sys.VERSIONC : stem;
    GameManager.ws.getOnlineParam(key, (data) => {
      // Null, text and numbers are dropped silently: the record keeps its values, and neither flag
      // nor event follows. An array passes, since its typeof is "object" too.
      if (typeof data === "object" && data !== null) arrived(data);
    });
  }
}
