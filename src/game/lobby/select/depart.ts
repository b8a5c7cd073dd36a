import { GameManager } from "@/game/services/GameManager";
import type { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";

/** Pays for a stage and goes there: only the asking screen stays until the loading screen covers it. */
export function depart(from: UIView, stageId: number, power: number, loadingIsUp: () => void): void {
  const { ui } = vq;
  GameManager.userManager.fixPower(-power);
  for (const { viewName } of [...ui.viewList]) {
    if (viewName !== from.viewName && viewName !== ui.views.loading) ui.closeUI(viewName);
  }
  ui.openUI(ui.views.loading, loadingIsUp, null, stageId);
}
