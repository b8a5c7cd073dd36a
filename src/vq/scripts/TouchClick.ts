import { callRecords, type EventRecord, register } from "@/engine";
import { Component } from "./Component";

/** Tells clicks, double clicks and long presses apart. Times are milliseconds. */
export class TouchClick extends Component {
  static {
    register(TouchClick, "TouchClick");
  }
  isClick = false;
  clickEvent: EventRecord | null = null;
  isDoubleClick = false;
  /** The longest time between the taps of a double click. */
  maxOffTime = 400;
  doubleClickEvent: EventRecord | null = null;
  isLongTouch = false;
  /** From here on a touch is a long one. */
  minTouchTime = 2000;
  longTouchEvent: EventRecord | null = null;

  private _touchState = false;
  private _touchTime = 0;
  /** A tap waits to see whether another one follows. */
  private _clickState = false;
  private _offTime = 0;

  protected override onAwake(): void {
    this.node.on("touch-start", this.press, this);
    this.node.on("touch-end", this.lift, this);
    this.node.on("touch-cancel", this.endTouch, this);
  }

  private press(): void {
    this._touchState = true;
    this._touchTime = 0;
  }

  private endTouch(): void {
    this._touchState = false;
    this._touchTime = 0;
  }

  private lift(): void {
    const isShort = this._touchTime < this.minTouchTime;
    this.endTouch();
    if (!isShort) return;
    if (!this.isDoubleClick) this.click();
    else if (this._clickState) {
      this._clickState = false;
      this.tell(this.doubleClickEvent);
    } else {
      this._clickState = true;
      this._offTime = 0;
    }
  }

  override update(dt: number): void {
    if (this._touchState) {
      this._touchTime += dt * 1000;
      if (this.isLongTouch && this._touchTime >= this.minTouchTime) {
        this._touchState = false;
        this.tell(this.longTouchEvent);
      }
    }
    if (!this._clickState) return;
    this._offTime += dt * 1000;
    if (this._offTime <= this.maxOffTime) return;
    this._clickState = false;
    this.click();
  }

  private click(): void {
    if (this.isClick) this.tell(this.clickEvent);
  }

  private tell(record: EventRecord | null): void {
    if (record) callRecords(this.node, [record]);
  }
}
