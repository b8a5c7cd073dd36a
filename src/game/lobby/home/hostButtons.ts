import type { SceneNode } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { vq } from "@/vq/scripts/vq";

/** Some hosts lay buttons of their own over those of the home screen. */
export function showHostButtons(button: (name: string) => SceneNode): void {
  const { adMgr } = vq;
  adMgr.showFeedback(button("feedbackBtn"));
  adMgr.showGameClub(button("btn_gameLoop"));
  adMgr.showOtherGameClub(button("btn_recWelfare"));
  adMgr.createServiceButton(() => {}, {}, button("serviceBtn"));
}

/** They would cover any other screen. */
export function hideHostButtons(): void {
  const { adMgr } = vq;
  adMgr.hideFeedback();
  adMgr.hideGameClub();
  adMgr.hideOtherGameClub();
  adMgr.hideServiceButton();
}

/** The host's list of other games. */
export function openHostGames(): void {
  const { adMgr } = vq;
  adMgr.vorrelTrack("homeMoreGame");
  if (adMgr.isOppo) adMgr.preLoadGamePortalVideoAd(() => adMgr.showPortalVideoAd());
  else if (adMgr.isQQ) {
    adMgr.showAppBoxAd();
    GameManager.variableManager.isTouchMoreGame = true;
  }
}
