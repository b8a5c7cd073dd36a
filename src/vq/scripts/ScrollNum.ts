import { Label, register } from "@/engine";
import { Component } from "./Component";

/** Frames that a large change takes. */
const FRAMES = 20;

/** Rolls the number of its label towards a new value. */
export class ScrollNum extends Component {
  static {
    register(ScrollNum, "ScrollNum");
  }
  private lbl_fix!: Label;
  private curNum = 0;
  private targetNum = 0;
  private diffVal = 0;
  private prefix = "";
  private suffix = "";
  /** Does the label still have to be brought up to date? */
  private isScroll = true;

  protected override onAwake(): void {
    this.lbl_fix = this.node.need(Label);
  }

  /** Shows a value at once. */
  setNum(value: number): void {
    this.curNum = this.targetNum = value;
    this.isScroll = true;
    this.write(value);
  }

  /** Rolls to a value, with texts around it. */
  setScrollNum(value: number, prefix = "", suffix = ""): void {
    this.prefix = prefix;
    this.suffix = suffix;
    this.targetNum = value;
    this.diffVal = Math.max(1, Math.abs(Math.abs(value) - Math.abs(this.curNum)) / FRAMES);
    this.isScroll = true;
  }

  override update(_dt: number): void {
    if (this.curNum !== this.targetNum) {
      const way = this.targetNum - this.curNum;
      this.curNum =
        Math.abs(way) <= this.diffVal ? this.targetNum : this.curNum + Math.sign(way) * this.diffVal;
      this.write(this.curNum);
    } else if (this.isScroll) this.write(this.curNum);
  }

  private write(value: number): void {
    this.lbl_fix ??= this.node.need(Label);
    if (Number.parseInt(this.lbl_fix.string, 10) === value) this.isScroll = false;
    else this.lbl_fix.string = this.prefix + Math.floor(value) + this.suffix;
  }
}
