import type { SceneNode, Skeleton } from "@/engine";
import { tween } from "@/engine";

/** Draws attention to a button for ever: it swells, shines once, and swells twice more. */
export function btnAction(button: SceneNode, shine: Skeleton, scale: number): void {
  button.stopActions();
  button.scale = scale;
  shine.node.active = false;
  const pulse = (seconds: number) =>
    tween(button)
      .to(seconds, { scale: scale * 1.2 })
      .to(seconds, { scale });
  tween(button)
    .parallel(pulse(0.3))
    .call(() => {
      shine.node.active = true;
      shine.onPass = () => {
        shine.node.active = false;
      };
      shine.setAnimation(0, "run", false);
    })
    .delay(1.2)
    .repeat(2, pulse(0.2))
    .delay(0.5)
    .call(() => btnAction(button, shine, scale))
    .start();
}
