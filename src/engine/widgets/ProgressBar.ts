import { register } from "../core/classes";
import { Sprite } from "../draw/Sprite";
import { Gauge } from "./Gauge";

/** Shows a share, 0 to 1, by the length of the node "bar"; a filled sprite is filled instead. */
export class ProgressBar extends Gauge {
  static {
    register(ProgressBar, "ProgressBar");
  }
  /** The path of the node that grows. */
  bar = "bar";
  protected override share = 1;
  private length = 0;

  protected override onLoad(): void {
    this.length = this.node.get(this.bar).width;
    super.onLoad();
  }

  protected show(): void {
    const bar = this.node.get(this.bar);
    const sprite = bar.getComponent(Sprite);
    if (sprite?.type === "filled") {
      sprite.fillRange = this.share;
      return;
    }
    const left = bar.x - bar.anchorX * bar.width;
    // Round ends need their height; below it the bar would lose its shape.
    bar.width = Math.max(Math.min(bar.height, this.length), this.length * this.share);
    bar.x = left + bar.anchorX * bar.width;
    bar.active = this.share > 0;
  }
}
