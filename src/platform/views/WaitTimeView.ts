/*
 * Fills the ring once a second and lowers the number after each round; at 0 it calls done and
 * closes.
 */
import { Label, register, Sprite } from "@/engine";
import { UIView } from "@/vq/scripts/UIView";

declare module "@/vq/scripts/ViewConfig" {
  interface ViewData {
    waitTime: [times: number, done: () => void];
  }
}

/** Counts the last seconds down before a battle goes on. */
export class WaitTimeView extends UIView<"waitTime"> {
  static {
    register(WaitTimeView, "WaitTimeView");
  }

  private showTimes = 0;
  private mathTime = 0;
  private cb: (() => void) | undefined;

  /**
   * Takes the data over only once the opening animation has ended. Until then showTimes is 0 and
   * update returns at once.
   */
  protected override onAniEnd(): void {
    this.mathTime = 0;
    this.showTimes = this._data[0];
    this.cb = this._data[1];
  }

  override update(dt: number): void {
    if (this.showTimes <= 0) return;
    this.mathTime += dt;
    this.view.get("img_circle").need(Sprite).fillRange = Math.min(1, this.mathTime);
    if (this.mathTime < 1) return;
    // Drops what went beyond the second: a frame that reaches 1.03 starts again at 0, not at 0.03.
    this.mathTime = 0;
    this.showTimes--;
    this.view.get("lbl_countDown").need(Label).string = String(this.showTimes);
    if (this.showTimes > 0) return;
    this.cb?.();
    this.CloseView();
  }
}
