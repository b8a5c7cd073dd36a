/*
 * Animates its parent, not itself: an endless tween on the button, which sets off the glow on
 * btn_light once a round. On other hosts, or without a parent, it only hides its own node.
 */
import { register, tween } from "@/engine";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";

/** Lets the button that holds it pulse and shine, on the one host where that is wanted. */
export class BtnLight extends Component {
  static {
    register(BtnLight, "BtnLight");
  }

  protected override onStart(): void {
    this.node.stopActions();
    const button = this.node.parent;
    if (!vq.adMgr.isWX || !button) {
      this.node.active = false;
      return;
    }
    const { scale } = button;
    const light = this.node.get("btn_light");
    light.active = false;
    button.stopActions();
    // Sizes are relative to the button's own scale: at 0.8 it swells to 0.88 and returns to 0.8.
    const pulse = (seconds: number) =>
      tween(button)
        .to(seconds, { scale: 1.1 * scale })
        .to(seconds, { scale });
    tween(button)
      .forever(
        tween(button)
          .parallel(pulse(0.3))
          .call(() => this.shine())
          .delay(1.2)
          .repeat(2, pulse(0.2))
          .delay(0.5),
      )
      .start();
  }

  private shine(): void {
    const light = this.node.get("btn_light");
    light.active = true;
    light.opacity = 0;
    // Takes 0.6 s in all, so it ends well within the 1.2 s pause that follows the call.
    tween(light).to(0.25, { opacity: 255 }).to(0.35, { opacity: 0 }).start();
  }
}
