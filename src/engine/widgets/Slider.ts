import { register } from "../core/classes";
import type { NodeTouchEvent } from "../input/TouchEvent";
import { Gauge } from "./Gauge";
import { ProgressBar } from "./ProgressBar";

/** A handle that the player moves along its node's width. Emits "slide" for the player's changes only. */
export class Slider extends Gauge {
  static {
    register(Slider, "Slider");
  }
  /** The path of the handle's node. */
  handle = "handle";

  protected override onLoad(): void {
    this.node.on("touch-start", this.slide, this);
    this.node.on("touch-move", this.slide, this);
    super.onLoad();
  }

  private slide(event: NodeTouchEvent): void {
    event.stopPropagation();
    const { width, anchorX } = this.node;
    this.progress = event.in(this.node).x / width + anchorX;
    this.node.emit("slide", this);
  }

  protected show(): void {
    const { width, anchorX } = this.node;
    this.node.get(this.handle).x = (this.share - anchorX) * width;
    const bar = this.node.getComponent(ProgressBar);
    if (bar) bar.progress = this.share;
  }
}
