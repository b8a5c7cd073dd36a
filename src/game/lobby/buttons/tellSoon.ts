import { GameManager } from "@/game/services/GameManager";
import { vq } from "@/vq/scripts/vq";

/** What an offer answers that can't be bought here yet. */
export function tellSoon(): void {
  GameManager.AudioMgr.addClickEffect();
  vq.ui.UImodel.showToast("敬请期待");
}
