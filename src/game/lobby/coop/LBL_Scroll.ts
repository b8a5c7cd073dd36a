/*
 * Steps a label through strArr from the moment the component starts, and begins again after the
 * last entry. Calling setNewStr ends the cycle, since nothing after the start turns it on again.
 */
import { Label, register } from "@/engine";
import { Component } from "@/vq/scripts/Component";

/** Lets its label say one text after the other. */
export class LBL_Scroll extends Component {
  static {
    register(LBL_Scroll, "LBL_Scroll");
  }
  /** Seconds for each text. */
  interTime = 0.5;
  strArr: { str: string }[] = [];
  private refreshTime = 0;
  private curIndex = 0;
  private isCycling = false;

  protected override onStart(): void {
    this.isCycling = true;
  }

  override update(dt: number): void {
    if (!this.isCycling || !this.strArr.length) return;
    // The timer begins at 0, so the first update shows the first text without waiting.
    this.refreshTime -= dt;
    if (this.refreshTime > 0) return;
    this.refreshTime = this.interTime;
    this.node.need(Label).string = this.strArr[this.curIndex].str;
    this.curIndex = (this.curIndex + 1) % this.strArr.length;
  }

  /** Stays with this text. */
  setNewStr(text: string): void {
    this.isCycling = false;
    this.node.need(Label).string = text;
  }
}
