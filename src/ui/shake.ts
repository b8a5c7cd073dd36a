import { type SceneNode, tween } from "@/engine";

/** Draws the eye to a button for ever: it rocks from side to side, and rests. */
export function shake(button: SceneNode): void {
  button.stopActions();
  const swing = tween(button);
  for (const angle of [10, -10, 10, -10, 0]) swing.to(0.2, { angle });
  swing.delay(0.8).forever().start();
}
