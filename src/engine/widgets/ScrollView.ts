import { Component } from "../core/Component";
import { register } from "../core/classes";
import type { Point } from "../core/matrix";
import { NodeEvent } from "../core/NodeEvent";
import type { SceneNode } from "../core/SceneNode";
import { engine } from "../Engine";
import type { NodeTouchEvent } from "../input/TouchEvent";
import type { WheelEvent } from "../input/WheelEvent";

/** A finger that moves farther than this scrolls, and no longer presses what lies under it. */
const DRAG_START = 12;
/** Speed that is left after one second of gliding. */
const GLIDE_LEFT = 0.06;
/** Speed that is left after one second outside the ends. */
const OUTSIDE_LEFT = 1e-6;
/** Share of the way back to the end that is done in one second, as an exponent. */
const RETURN_SPEED = 12;
const STILL = 8;

type Axis = "x" | "y";
const axes: Axis[] = ["x", "y"];

/** A scroll in time. It counts what it has done itself, so that code may shift the content meanwhile. */
interface Travel {
  way: Point;
  seconds: number;
  time: number;
  /** The share of the way that is done. */
  share: number;
}

/**
 * Lets the player move a larger content behind a window. The window is the content's parent, usually with a
 * mask. Emits "scrolling" whenever the content moves. Code may move the content at any time, even in mid-drag.
 */
export class ScrollView extends Component {
  static {
    register(ScrollView, "ScrollView");
  }
  /** The path of the content's node. */
  contentPath = "view/content";
  horizontal = false;
  vertical = true;
  /** Can the content be pulled past its ends? */
  elastic = true;
  inertia = true;

  private touch: number | null = null;
  protected isDragging = false;
  protected speed: Point = { x: 0, y: 0 };
  protected travel: Travel | null = null;
  private isTakingOver = false;
  private moved: Point = { x: 0, y: 0 };

  get content(): SceneNode {
    return this.node.get(this.contentPath);
  }

  private get window(): SceneNode {
    return this.content.parent!;
  }

  /** How far the content has moved: x goes down from 0 at the left end, y goes up from 0 at the upper one. */
  get offset(): Point {
    const { content, window } = this;
    const left = content.x - content.anchorX * content.width * content.scaleX;
    const top = content.y + (1 - content.anchorY) * content.height * content.scaleY;
    return {
      x: left + window.anchorX * window.width,
      y: top - (1 - window.anchorY) * window.height,
    };
  }

  /** The offset at the far end; zero for a content that fits. */
  get farOffset(): Point {
    const { content, window } = this;
    return {
      x: Math.min(0, window.width - content.width * content.scaleX),
      y: Math.max(0, content.height * content.scaleY - window.height),
    };
  }

  protected override onLoad(): void {
    this.node.on("touch-start", this.begin, this);
    this.node.on("touch-move", this.drag, this);
    this.node.on("touch-end", this.end, this);
    this.node.on("touch-cancel", this.end, this);
    this.node.on("wheel", this.wheel, this);
  }

  protected override onDisable(): void {
    this.touch = null;
    this.isDragging = false;
    this.stop();
  }

  /** Ends gliding and every scroll in time. */
  stop(): void {
    this.speed = { x: 0, y: 0 };
    this.travel = null;
  }

  /** Goes to a share of the whole way: 0 is the left and the lower end, 1 the right and the upper one. */
  scrollTo(fractionX: number, fractionY: number, seconds = 0): void {
    const far = this.farOffset;
    this.scrollToOffset({ x: far.x * fractionX, y: far.y * (1 - fractionY) }, seconds);
  }

  scrollToTop(seconds = 0): void {
    this.scrollTo(0, 1, seconds);
  }

  scrollToBottom(seconds = 0): void {
    this.scrollTo(0, 0, seconds);
  }

  scrollToOffset(to: Point, seconds = 0): void {
    this.stop();
    const from = this.offset;
    const way = { x: this.horizontal ? to.x - from.x : 0, y: this.vertical ? to.y - from.y : 0 };
    if (seconds > 0) this.travel = { way, seconds, time: 0, share: 0 };
    else this.moveBy(way.x, way.y);
  }

  // ---- touches

  private begin(event: NodeTouchEvent): void {
    if (this.touch !== null) return;
    this.touch = event.id;
    this.isDragging = false;
    this.moved = { x: 0, y: 0 };
    this.stop();
  }

  private drag(event: NodeTouchEvent): void {
    if (event.id !== this.touch) return;
    if (!this.isDragging && !this.startsDrag(event)) return;
    event.stopPropagation();
    const pull = { x: this.horizontal ? event.deltaX : 0, y: this.vertical ? event.deltaY : 0 };
    for (const axis of axes) {
      const beyond = this.beyond()[axis];
      if (beyond * pull[axis] > 0) pull[axis] *= this.elastic ? 0.4 : 0;
    }
    this.moved.x += pull.x;
    this.moved.y += pull.y;
    this.moveBy(pull.x, pull.y);
  }

  private startsDrag(event: NodeTouchEvent): boolean {
    const x = Math.abs(event.x - event.start.x);
    const y = Math.abs(event.y - event.start.y);
    // A list in one direction leaves the other one to whatever lies around it.
    const isOurs =
      (this.horizontal && x > DRAG_START && x >= y) || (this.vertical && y > DRAG_START && y >= x);
    if (!isOurs) return false;
    this.isDragging = true;
    this.isTakingOver = true;
    engine.input.takeOver(event.id, this.node);
    this.isTakingOver = false;
    return true;
  }

  private end(event: NodeTouchEvent): void {
    if (event.id !== this.touch || this.isTakingOver) return;
    this.touch = null;
    this.isDragging = false;
    this.release();
  }

  /** What happens when the finger lets go, also after a mere tap. */
  protected release(): void {
    if (!this.inertia) this.speed = { x: 0, y: 0 };
  }

  protected wheel(event: WheelEvent): void {
    event.stopPropagation();
    const { x, y } = this.offset;
    const far = this.farOffset;
    const left = this.travel ? 1 - this.travel.share : 0;
    const goal = { x: x + left * (this.travel?.way.x ?? 0), y: y + left * (this.travel?.way.y ?? 0) };
    this.scrollToOffset(
      {
        x: this.vertical ? x : Math.max(far.x, Math.min(0, goal.x - event.deltaY)),
        y: Math.max(0, Math.min(far.y, goal.y + event.deltaY)),
      },
      0.15,
    );
  }

  // ---- movement

  /** How far the content lies outside its ends, with the sign of the way that led there. */
  private beyond(): Point {
    const { x, y } = this.offset;
    const far = this.farOffset;
    return {
      x: x > 0 ? x : Math.min(0, x - far.x),
      y: y < 0 ? y : Math.max(0, y - far.y),
    };
  }

  private moveBy(x: number, y: number): void {
    if (!x && !y) return;
    const { content } = this;
    content.setPosition(content.x + x, content.y + y);
    this.tell();
  }

  private tell(): void {
    this.node.dispatch(new NodeEvent("scrolling"));
  }

  override update(dt: number): void {
    if (dt <= 0) return;
    if (this.isDragging) this.measureSpeed(dt);
    else if (this.travel) this.goOn(this.travel, dt);
    else if (this.touch === null) this.glide(dt);
  }

  private measureSpeed(dt: number): void {
    for (const axis of axes) {
      this.speed[axis] = this.speed[axis] * 0.6 + (this.moved[axis] / dt) * 0.4;
      this.moved[axis] = 0;
    }
  }

  private goOn(travel: Travel, dt: number): void {
    travel.time += dt;
    const left = 1 - Math.min(1, travel.time / travel.seconds);
    const share = 1 - left ** 3;
    const step = share - travel.share;
    travel.share = share;
    if (left === 0) this.travel = null;
    this.moveBy(travel.way.x * step, travel.way.y * step);
  }

  private glide(dt: number): void {
    const beyond = this.beyond();
    const step = { x: 0, y: 0 };
    for (const axis of axes) {
      if (!(axis === "x" ? this.horizontal : this.vertical)) continue;
      const out = beyond[axis];
      const isReturning = Math.abs(out) > 0.5 && this.speed[axis] * out <= STILL * Math.abs(out);
      if (isReturning) {
        this.speed[axis] = 0;
        step[axis] = -out * Math.min(1, RETURN_SPEED * dt);
        continue;
      }
      if (Math.abs(this.speed[axis]) < STILL) this.speed[axis] = 0;
      step[axis] = out && Math.abs(out) <= 0.5 && !this.speed[axis] ? -out : this.speed[axis] * dt;
      if (!this.elastic) step[axis] = this.stayInside(axis, step[axis]);
      this.speed[axis] *= (out ? OUTSIDE_LEFT : GLIDE_LEFT) ** dt;
    }
    this.moveBy(step.x, step.y);
  }

  private stayInside(axis: Axis, step: number): number {
    const now = this.offset[axis];
    const far = this.farOffset[axis];
    return Math.min(Math.max(0, far), Math.max(Math.min(0, far), now + step)) - now;
  }
}
