import { Component } from "../core/Component";
import { register } from "../core/classes";
import { Sprite } from "../draw/Sprite";

/** Shows a share, 0 to 1, by the length of the node "bar"; a filled sprite is filled instead. */
export class ProgressBar extends Component {
  static {
    register(ProgressBar, "ProgressBar");
  }
  /** The path of the node that grows. */
  bar = "bar";
  private share = 1;
  private length = 0;

  get progress(): number {
    return this.share;
  }
  set progress(value: number) {
    this.share = Math.min(1, Math.max(0, value)) || 0;
    if (this.isLoaded) this.show();
  }

  protected override onLoad(): void {
    this.length = this.node.get(this.bar).width;
    this.show();
  }

  private show(): void {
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
