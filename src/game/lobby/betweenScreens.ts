import { engine } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { settings } from "@/platform/settings";
import { vq } from "@/vq/scripts/vq";

/** May an advertisement come between two screens, so many seconds after the last one? */
export function isAdDue(seconds: number): boolean {
  const { endInterstitialAdTime, isWX, isTT, isQQ, isGOOGLE } = vq.adMgr;
  return (
    seconds > 0 &&
    engine.now() - endInterstitialAdTime > seconds * 1000 &&
    (isWX || isTT || isQQ || isGOOGLE) &&
    GameManager.guideManager.isFinish("guideAssemble")
  );
}

/** Shows one, and counts it under `tag`. */
export function showAdBetween(scene: string, tag: string, goOn: () => void): void {
  const { adMgr } = vq;
  adMgr.trackApp("InterstitialAd", { success: tag });
  adMgr.adjustEventApp(settings.interstitialEvent);
  adMgr.showInterstitialAd(scene, goOn);
}
