import { Align, type SceneNode } from "@/engine";
import { vq } from "@/vq/scripts/vq";

/** Design pixels that the counters of money leave at the right. */
const BESIDE_BACK = 256;

/**
 * Kuaishou has its own menu in the upper left corner; there the way back moves to the right, and the counters
 * that would cover it make room.
 */
export function keepOffMenu(
  back: SceneNode,
  { right = 180, counters }: { right?: number; counters?: SceneNode } = {},
): void {
  if (!vq.adMgr.isKS) return;
  const align = back.need(Align);
  align.left = null;
  align.right = right;
  align.update();
  back.scaleX = -Math.abs(back.scaleX);
  const bar = counters?.need(Align);
  if (!bar) return;
  bar.left = -BESIDE_BACK;
  bar.right = BESIDE_BACK;
  bar.update();
}
