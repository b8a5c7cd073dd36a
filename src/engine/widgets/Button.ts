/*
 * Turns touches on a node into clicks and shows the press by shrinking and darkening that node.
 * Touch handlers only set whether the button is held; a scheduled callback then moves the press
 * depth towards that state, and the node's scale and colour are worked out from the depth and the
 * look saved at rest. A click needs the touch to end while the button is still held, and it runs
 * the event records before the node emits.
 */
import { Component } from "../core/Component";
import { register } from "../core/classes";
import { Drawable } from "../draw/Drawable";
import type { NodeTouchEvent } from "../input/TouchEvent";
import { callRecords, type EventRecord } from "./EventRecord";

const PRESSED_SCALE = 0.93;
const PRESSED_TINT = 0xc8c8c8;
/** Seconds for the way down and back. */
const PRESS_TIME = 0.07;

/** Emits "click" on its node. One that is not interactable is grey and silent; its node still gets touches. */
export class Button extends Component {
  static {
    register(Button, "Button");
  }
  transition: "scale" | "none" = "scale";
  events: EventRecord[] = [];

  private canClick = true;
  private isHeld = false;
  /** 0 at rest, 1 fully pressed. */
  private depth = 0;
  private rest = { scaleX: 1, scaleY: 1, color: 0xffffff };
  private readonly follow = (dt: number) => this.movePress(dt);

  get interactable(): boolean {
    return this.canClick;
  }
  /**
   * Before loading only the flag is kept, and onLoad greys the drawables later. Switching off also
   * lets go of a held button, so the touch that is under way ends without a click.
   */
  set interactable(value: boolean) {
    if (value === this.canClick) return;
    this.canClick = value;
    if (this.isLoaded) this.showState();
    if (!value) this.release();
  }

  protected override onLoad(): void {
    if (!this.canClick) this.showState();
    this.node.on("touch-start", this.press, this);
    this.node.on("touch-move", this.drag, this);
    this.node.on("touch-end", this.lift, this);
    this.node.on("touch-cancel", this.release, this);
  }

  private showState(): void {
    for (const drawable of this.node.getComponentsInChildren(Drawable)) drawable.grey = !this.canClick;
  }

  private press(): void {
    if (!this.canClick || !this.enabledInHierarchy) return;
    this.setHeld(true);
  }

  /**
   * Sliding off the node lets the button go and sliding back presses it again, so only the place
   * where the finger was last decides about the click.
   */
  private drag(event: NodeTouchEvent): void {
    if (this.canClick && this.enabledInHierarchy) this.setHeld(this.node.holds(event.in(this.node)));
  }

  private lift(event: NodeTouchEvent): void {
    // Read before the release, which clears it.
    const isClick = this.isHeld;
    this.release();
    if (isClick) this.click(event);
  }

  private release(): void {
    this.setHeld(false);
  }

  /** What a press does; also for tests and scripted players. */
  click(event?: NodeTouchEvent): void {
    if (!this.canClick || !this.enabledInHierarchy) return;
    callRecords(this.node, this.events, event);
    this.node.emit("click", event);
  }

  private setHeld(value: boolean): void {
    if (value === this.isHeld) return;
    this.isHeld = value;
    if (this.transition === "none") return;
    // The look at rest is taken only at depth 0. A new press during the way back would otherwise
    // save the half-shrunk scale and the tint as the node's own.
    if (value && this.depth === 0) {
      const { scaleX, scaleY, color } = this.node;
      this.rest = { scaleX, scaleY, color };
    }
    // A timer and not a tween, since the game stops the tweens of its buttons.
    this.schedule(this.follow);
  }

  private movePress(dt: number): void {
    const goal = this.isHeld ? 1 : 0;
    const step = dt / PRESS_TIME;
    // Clamping makes the depth meet the goal exactly, which the comparison that ends the timer
    // relies on. A step of 0.035 s moves it by 0.5, so the scale is then 0.965 of that at rest.
    this.depth = goal ? Math.min(1, this.depth + step) : Math.max(0, this.depth - step);
    this.showPress();
    if (this.depth === goal) this.unschedule(this.follow);
  }

  private showPress(): void {
    const scale = 1 - (1 - PRESSED_SCALE) * this.depth;
    this.node.scaleX = this.rest.scaleX * scale;
    this.node.scaleY = this.rest.scaleY * scale;
    // Only a white node is darkened, at full strength from the first step; one with a colour of
    // its own keeps it.
    this.node.color = this.depth > 0 && this.rest.color === 0xffffff ? PRESSED_TINT : this.rest.color;
  }

  protected override onDisable(): void {
    this.isHeld = false;
    this.unschedule(this.follow);
    // At depth 0 nothing is written, as the saved look may be older than what the node has now.
    if (this.depth === 0) return;
    this.depth = 0;
    this.showPress();
  }
}
