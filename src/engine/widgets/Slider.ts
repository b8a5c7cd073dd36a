import { Component } from "../core/Component";
import { register } from "../core/classes";
import type { NodeTouchEvent } from "../input/TouchEvent";
import { ProgressBar } from "./ProgressBar";

/** A handle that the player moves along its node's width. Emits "slide" for the player's changes only. */
export class Slider extends Component {
  static {
    register(Slider, "Slider");
  }
  /** The path of the handle's node. */
  handle = "handle";
  private share = 0;

  get progress(): number {
    return this.share;
  }
  set progress(value: number) {
    this.share = Math.min(1, Math.max(0, value)) || 0;
    if (this.isLoaded) this.show();
  }

  protected override onLoad(): void {
    this.node.on("touch-start", this.slide, this);
    this.node.on("touch-move", this.slide, this);
    this.show();
  }

  private slide(event: NodeTouchEvent): void {
    event.stopPropagation();
    const { width, anchorX } = this.node;
    this.progress = event.in(this.node).x / width + anchorX;
    this.node.emit("slide", this);
  }

  private show(): void {
    const { width, anchorX } = this.node;
    this.node.get(this.handle).x = (this.share - anchorX) * width;
    const bar = this.node.getComponent(ProgressBar);
    if (bar) bar.progress = this.share;
  }
}
