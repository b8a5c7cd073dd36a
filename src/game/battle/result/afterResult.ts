import { GameManager } from "@/game/services/GameManager";
import { vq } from "@/vq/scripts/vq";

export const isAssembleTaught = () => GameManager.guideManager.isFinish("guideAssemble");

/** After some results a player of the store's edition may buy the advertisements away. */
export function offerNoAds(): void {
  const { userManager, ws } = GameManager;
  if (!vq.adMgr.isGOOGLE || !isAssembleTaught() || vq.common.isBuyRemoveAd) return;
  if (ws.wsconf.showRemoveAdTimes.includes(userManager.UserDaily.showRemoveAdTimes)) {
    vq.ui.openUI(vq.ui.views.removeAdView);
  }
}

export function openLimitShop(): void {
  const { event, ui } = vq;
  const chooseTab = () => {
    event.trigger(event.events.OPENLIMITSHOP, true);
    // The workshop opens anew with what is bought now.
    ui.closeUI(ui.views.assemble);
  };
  ui.openUI(ui.views.home, () => ui.openUI(ui.views.storeView, chooseTab));
}

/** Some stages are followed by a tentacle on loan or a gift. */
export function showGifts(stageId: number): void {
  const { ws, variableManager } = GameManager;
  for (const { level, open } of ws.wsconf.tempClaws) {
    if (level === stageId && open) vq.ui.open(vq.ui.views.tempClawView, stageId, true);
  }
  for (const { level } of ws.wsconf.afterShowGift) {
    if (level !== stageId) continue;
    variableManager.isShowDragonClaw = true;
    vq.event.trigger(vq.event.events.showClawGift);
  }
}
