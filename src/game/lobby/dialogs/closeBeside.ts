import { GameManager } from "@/game/services/GameManager";
import type { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";

/** A tap beside a dialog closes it, except where a host wants its button used. `behind` names what lies there. */
export function closeBeside(screen: UIView, close: () => void, behind = "mask"): void {
  if (vq.adMgr.isOppo || vq.adMgr.isVivo) return;
  const tapped = () => {
    GameManager.AudioMgr.addClickEffect();
    close.call(screen);
  };
  screen.node.get(behind).on("touch-end", tapped, screen);
}
