import { engine } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import { settings } from "./settings";

const WARM_UP = 60000;
const GOOGLE_WARM_UP = 1000;
const RETRY = 60000;

/** Decides when an advertisement may come between two steps of the game. */
export class Interstitials {
  private pending = 0;
  /** Somebody goes on only after the pending decision. */
  private isAwaited = false;
  private retry = -1;
  private scene = "";

  /** Asks for one. The caller goes on either way; the last request counts. */
  ask(scene: string, callback?: (shown: boolean) => void): void {
    const { insertADdelayTime: range, insertADrate: rate } = vq.common.DynamicData;
    if (vq.common.isBuyRemoveAd) {
      callback?.(true);
      return;
    }
    if (engine.random() < rate || range?.length !== 2) {
      callback?.(false);
      return;
    }
    // The minute's own request must not take the decision from a player who wants to go on.
    if (this.isAwaited && !callback) return;
    this.isAwaited = Boolean(callback);
    engine.clock.cancel(this.pending);
    this.pending = engine.clock.after(vq.adMgr.randomFrom(range[0], range[1]), () => {
      const isReady = this.isWarm(vq.adMgr.isGOOGLE ? GOOGLE_WARM_UP : WARM_UP) && this.areOffered;
      this.isAwaited = false;
      callback?.(isReady);
      if (isReady) this.show(scene);
    });
  }

  preload(): void {
    if (this.isWarm(WARM_UP) && this.areOffered && !vq.adMgr.isGOOGLE)
      vq.adMgr.curAdAgent?.preloadInterstitialAD();
  }

  /** From now on one is asked for each minute outside battles. */
  repeat(): void {
    engine.clock.cancel(this.retry);
    this.retry = engine.clock.every(RETRY, () => {
      if (!vq.common.isInBattle && vq.ui.isFinishGuide) vq.adMgr.showInterstitialAd(this.scene);
      else this.repeat();
    });
  }

  private isWarm(warmUp: number): boolean {
    return engine.now() - vq.adMgr.gameStartTime >= warmUp;
  }

  private get areOffered(): boolean {
    const { isWX, isTT, isVivo, isQQ, isGOOGLE } = vq.adMgr;
    return isWX || isTT || isVivo || isQQ || isGOOGLE;
  }

  private show(scene: string): void {
    const { adMgr } = vq;
    const agent = adMgr.curAdAgent;
    if (!agent) return;
    if (adMgr.isQQ && vq.common.DynamicData.interstitialType) {
      adMgr.showAppBoxTime = engine.now();
      agent.showAppBoxAd()?.catch((error) => vq.log(error));
      return;
    }
    adMgr.showInterstitialAdTime = engine.now();
    this.scene = scene;
    adMgr.trackApp("IV_Chance", { click: scene });
    adMgr.adjustEventApp(settings.interstitialEvent);
    const shown = async () => agent.showInterstitialAd(scene);
    shown().then(
      () => vq.log("插屏显示成功"),
      (error) => vq.log("插屏显示失败： ", error),
    );
  }
}
