import { engine } from "@/engine";
import { NativePay } from "@/platform/NativePay";
import { vq } from "@/vq/scripts/vq";
import { GameManager } from "./GameManager";

/** What lasts for one run of the game and is never saved. */
export class VariableManager {
  /** Seconds online today; -1 until a count was taken from the save. */
  onlineTime = -1;
  isFirstOpenOffline = true;
  /** The pet lent for the current battle. */
  temporaryPet: { id: number; level: number } | null = null;
  curIsShowSceondSkill = false;
  isUseTempAd = false;
  noInterstitialAd = false;
  /** A skin to be offered again; 0 for none. */
  againSkinTipId = 0;
  isShowDragonClaw = false;
  isAddColorSign = false;
  isTouchMoreGame = false;
  isTouchGameClub = false;
  isShowHomeGift = false;
  isFirstOpenHome = true;
  private saveOnlineTime = -1;
  private timeId = 0;

  constructor() {
    const { events } = vq.event;
    vq.event.add(events.UPLOAD_DATA_FINIFH, this, this.uploadDataFinish);
    // The switch for offline gold may come after the save.
    vq.event.add(events.GET_WS_DATA_SUCCESS, this, () => {
      if (GameManager.userManager.dataSyncStatus) this.offerOfflineGold();
    });
    vq.event.add(events.OFF_UPDATE_ONLINE_TIME, this, this.offOnlineInterval);
    vq.event.add(events.ON_ONLINE_INTERVAL, this, this.onOnlineInterval);
    vq.event.add(events.ON_LINE, this, this.onOnline);
    vq.event.add(events.OFF_LINE, this, this.checkNet);
  }

  /** Waits a moment for the network to come back, then offers to reconnect. */
  checkNet(): void {
    vq.ui.UImodel.showLoad();
    engine.clock.cancel(this.timeId);
    this.timeId = engine.clock.after(3000, () => {
      this.timeId = 0;
      vq.ui.UImodel.hideLoad();
      if (!NativePay.getInstance().checkNetworkState()) this.askToReconnect();
    });
  }

  private onOnline(): void {
    if (this.timeId) vq.ui.UImodel.hideLoad();
    engine.clock.cancel(this.timeId);
    this.timeId = 0;
    vq.ui.closeUI(vq.ui.views.disconnectView);
  }

  private askToReconnect(): void {
    vq.ui.open(vq.ui.views.disconnectView, {
      isShowConfirm: true,
      confirnTip: "重新连接",
      contents: [{ type: 1, content: "网络连接已断开，请重新连接" }],
    });
  }

  uploadDataFinish(): void {
    this.offerOfflineGold();
    this.showOnlineTime();
  }

  private offerOfflineGold(): void {
    const { showOffline, offlineMaxTimes, openOfflineTime } = GameManager.ws.wsconf;
    const isAllowed = showOffline && GameManager.userManager.offlineTimes < offlineMaxTimes;
    const away = engine.now() - vq.common.lastOnlineTime;
    if (!isAllowed || !this.isFirstOpenOffline || away < 60000 * openOfflineTime) return;
    this.isFirstOpenOffline = false;
    const { home, offline } = vq.ui.views;
    // The save comes when it likes: before the lobby, or in the middle of a lesson elsewhere.
    const top = vq.ui.getCurView()?.viewName ?? home;
    if (top === home) vq.ui.open(offline);
    else vq.ui.addPendingEvent(home, () => vq.ui.open(offline));
  }

  showOnlineTime(): void {
    if (GameManager.ws.wsconf.showOnline) this.onOnlineInterval();
  }

  offOnlineInterval(): void {
    engine.clock.cancel(this.saveOnlineTime);
  }

  onOnlineInterval(): void {
    this.onlineTime = GameManager.userManager.onlineTime;
    this.offOnlineInterval();
    this.saveOnlineTime = engine.clock.every(1000, () => {
      this.onlineTime++;
    });
    vq.event.trigger(vq.event.events.UPDATE_ONLINE_INFO);
  }
}
