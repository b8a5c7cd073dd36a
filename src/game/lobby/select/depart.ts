import { GameManager } from "@/game/services/GameManager";
import type { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";

/** Pays for a stage and goes there: only the asking screen stays until the loading screen covers it. */
export function depart(from: UIView, stageId: number, power: number, loadingIsUp: () => void): void {
  const { ui } = vq;
  GameManager.userManager.fixPower(-power);
  // The lesson that points at the start button still has to hear of the touch; then it goes by itself.
  const staying = [from.viewName, ui.views.loading, ui.views.guide];
  for (const { viewName } of [...ui.viewList]) if (!staying.includes(viewName)) ui.closeUI(viewName);
  ui.openUI(ui.views.loading, loadingIsUp, null, stageId);
}
