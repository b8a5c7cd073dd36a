import { Align, type SceneNode } from "@/engine";
import { vq } from "@/vq/scripts/vq";

/** Kuaishou has its own menu in the upper left corner; there the way back moves to the right. */
export function keepOffMenu(back: SceneNode, right = 180): void {
  if (!vq.adMgr.isKS) return;
  const align = back.need(Align);
  align.left = null;
  align.right = right;
  align.update();
  back.scaleX = -Math.abs(back.scaleX);
}
