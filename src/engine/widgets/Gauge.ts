/*
 * Clamps one number and leaves drawing it to subclasses, at loading and after later sets.
 */
import { Component } from "../core/Component";

/** Shows a share of a whole, 0 to 1. */
export abstract class Gauge extends Component {
  protected share = 0;

  get progress(): number {
    return this.share;
  }
  set progress(value: number) {
    // 0 / 0 gives NaN, which becomes 0.
    this.share = Math.min(1, Math.max(0, value)) || 0;
    if (this.isLoaded) this.show();
  }

  protected override onLoad(): void {
    this.show();
  }

  protected abstract show(): void;
}
