/*
 * Plays the loss of one heart half as a chain of tweens on its node.
 */
import { type SceneNode, tween } from "@/engine";

const STEP = 0.025;

/** Half a heart swells, trembles, tips over to its side and falls. */
export function breakHalf(half: SceneNode, angle: number, fall: number): void {
  half.stopActions();
  half.anchorY = 0.5;
  half.y = 29;
  const tremble = tween(half)
    .to(STEP, { x: 10, angle: 20 })
    .to(STEP, { x: 0, angle: 0 })
    .to(STEP, { x: -10, angle: -20 })
    .to(STEP, { x: 0, angle: 0 });
  tween(half)
    .to(0.3, { scale: 1.3 }, "backOut")
    .repeat(2, tremble)
    .call(() => {
      // The swelling and trembling turn about the middle; from here the half tips about its lower
      // edge, so anchor and height change together.
      half.anchorY = 0;
      half.y = 0;
    })
    .to(0.3, { angle })
    .to(0.8, { y: fall, opacity: 0 }, "quadIn")
    .start();
}
