import { type SceneNode, tween } from "@/engine";

/** Draws the eye to a button for ever: it shivers and breathes. */
export function wobble(button: SceneNode): void {
  button.stopActions();
  button.angle = 0;
  button.scale = 1;
  const shiver = tween(button).by(0.1, { angle: 5 }).by(0.1, { angle: -5 });
  tween(button)
    .repeat(2, shiver)
    .to(0.62, { scale: 0.9 }, "sineInOut")
    .to(0.62, { scale: 1 }, "sineInOut")
    .delay(0.05)
    .forever()
    .start();
}
