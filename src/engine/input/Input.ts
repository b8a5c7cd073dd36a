import { Camera } from "../core/Camera";
import { Emitter } from "../core/Emitter";
import { invert, localMatrix, type Matrix, multiply, type Point, transform } from "../core/matrix";
import type { SceneNode } from "../core/SceneNode";
import { Mask } from "../draw/Mask";
import { BlockInput } from "./BlockInput";
import { NodeTouchEvent, pointIn, type TouchPhase } from "./TouchEvent";
import { WheelEvent } from "./WheelEvent";

const phases: TouchPhase[] = ["touch-start", "touch-move", "touch-end", "touch-cancel"];

/** A finger that lifts this near to its start has not slid. */
const STILL = 12;
/** The number under which a finger is kept that has lifted while touches are held back. No real one has it. */
const LIFTED = 0.5;

interface Touch {
  /** The finger's number. */
  id: number;
  target: SceneNode | null;
  /** What lay around the target at the start, from the inside out. */
  around: SceneNode[];
  start: Point;
  last: Point;
}

/** Brings touches to nodes and keys to their listeners ("key-down", "key-up", with the key's code). */
export class Input {
  readonly keys = new Emitter();
  /** Tells of each finger ("down") before what it touches hears of it. */
  readonly fingers = new Emitter();
  /** False where there is only a mouse. */
  hasTouch = true;
  /** Where a finger came down last. */
  lastStart: Point | null = null;
  /** A finger that lifts before this is over counts only afterwards. */
  private obstacle: Promise<unknown> | null = null;
  private touches = new Map<number, Touch>();
  private held = new Set<number>();
  private shut = new WeakSet<SceneNode>();

  constructor(private scene: SceneNode) {}

  touchStart(id: number, x: number, y: number): void {
    this.fingers.emit("down");
    if (this.touches.has(id)) this.end(id, "touch-cancel", x, y);
    const at = { x, y };
    this.lastStart = at;
    const target = this.hit(this.scene, [1, 0, 0, 1, 0, 0], at);
    // Of several taps on things the last one is meant.
    if (isThing(target)) this.touchCancel(LIFTED);
    this.touches.set(id, { id, target, around: ancestors(target), start: at, last: at });
    this.send("touch-start", id, x, y);
  }

  touchMove(id: number, x: number, y: number): void {
    const touch = this.touches.get(id);
    if (!touch) return;
    this.send("touch-move", id, x, y);
    touch.last = { x, y };
  }

  /** Has the last tap take effect only after that; `releaseAll` meanwhile takes it away altogether. */
  async holdBack(obstacle: Promise<unknown>): Promise<void> {
    this.obstacle = obstacle;
    await obstacle;
    if (this.obstacle === obstacle) this.obstacle = null;
  }

  /** Whoever slides off a thing before lifting the finger has thought better of it. */
  touchEnd(id: number, x: number, y: number): void {
    const touch = this.touches.get(id);
    if (!touch) return;
    const phase = hasSlidOff(touch, { x, y }) ? "touch-cancel" : "touch-end";
    if (!this.obstacle || !isThing(touch.target)) {
      this.end(id, phase, x, y);
      return;
    }
    this.touchCancel(LIFTED);
    // The mouse may go elsewhere meanwhile.
    this.touches.delete(id);
    this.touches.set(LIFTED, touch);
    this.obstacle.then(() => this.touches.get(LIFTED) === touch && this.end(LIFTED, phase, x, y));
  }

  touchCancel(id: number): void {
    const last = this.touches.get(id)?.last;
    if (last) this.end(id, "touch-cancel", last.x, last.y);
  }

  /** From now on touches end at this node: neither it, nor anything in it or below it, gets them. */
  close(node: SceneNode): void {
    this.shut.add(node);
    for (const [id, { target, around }] of [...this.touches])
      if (target === node || around.includes(node)) this.touchCancel(id);
  }

  reopen(node: SceneNode): void {
    this.shut.delete(node);
  }

  /** Gives a running touch to another node; the one that had it learns that it is over. */
  takeOver(id: number, node: SceneNode): void {
    const touch = this.touches.get(id);
    if (!touch || touch.target === node) return;
    this.send("touch-cancel", id, touch.last.x, touch.last.y, touch);
    touch.target = node;
    touch.around = ancestors(node);
  }

  /** Turns of the mouse wheel go to whatever lies under the pointer, and up to its parents. */
  wheel(x: number, y: number, deltaY: number): void {
    this.hit(this.scene, [1, 0, 0, 1, 0, 0], { x, y })?.dispatch(new WheelEvent(deltaY));
  }

  keyDown(code: number): void {
    if (this.held.has(code)) return;
    this.held.add(code);
    this.keys.emit("key-down", code);
  }

  keyUp(code: number): void {
    if (this.held.delete(code)) this.keys.emit("key-up", code);
  }

  /** Lets go of everything, as when the window loses the player's attention. */
  releaseAll(): void {
    for (const id of [...this.touches.keys()]) this.touchCancel(id);
    for (const code of [...this.held]) this.keyUp(code);
  }

  private end(id: number, phase: TouchPhase, x: number, y: number): void {
    const touch = this.touches.get(id);
    if (!touch) return;
    this.touches.delete(id);
    this.send(phase, touch.id, x, y, touch);
  }

  /** The node that took the start also gets the rest, whatever covers it by then. */
  private send(phase: TouchPhase, id: number, x: number, y: number, touch = this.touches.get(id)!): void {
    let { target } = touch;
    if (!target) return;
    if (!target.activeInHierarchy) {
      // The touched thing has gone; what it lay on must not wait for an end that never comes.
      target = touch.around.find((node) => node.activeInHierarchy) ?? null;
      touch.target = null;
      phase = "touch-cancel";
    }
    target?.dispatch(new NodeTouchEvent(phase, id, x, y, touch.start, touch.last, this.touches.size));
  }

  /** The topmost node under a point that listens to touches or blocks them. */
  private hit(node: SceneNode, parent: Matrix, at: Point): SceneNode | null {
    if (!node.activeInHierarchy) return null;
    const own = multiply(parent, localMatrix(node.x, node.y, node.scaleX, node.scaleY, node.angle));
    if (!(own[0] * own[3] - own[1] * own[2])) return null;
    const local = transform(invert(own), at);
    if (node.getComponent(Mask)?.enabled && !node.holds(local)) return null;
    if (this.shut.has(node)) return node;
    const camera = node.getComponent(Camera);
    const inner = camera ? multiply(own, [1, 0, 0, 1, -camera.x, -camera.y]) : own;
    for (let i = node.children.length - 1; i >= 0; i--) {
      const found = this.hit(node.children[i]!, inner, at);
      if (found) return found;
    }
    const block = node.getComponent(BlockInput);
    if (block?.enabled) return block.covers(local) ? node : null;
    return node.holds(local) && phases.some((phase) => node.listensTo(phase)) ? node : null;
  }
}

/** Is it more than a stop for touches? */
const isThing = (target: SceneNode | null): target is SceneNode =>
  target !== null && !target.getComponent(BlockInput);

/** Things may shrink or swing under a finger that keeps still; that doesn't count. */
function hasSlidOff({ target, start }: Touch, at: Point): boolean {
  if (!isThing(target)) return false;
  return Math.hypot(at.x - start.x, at.y - start.y) > STILL && !target.holds(pointIn(target, at));
}

function ancestors(node: SceneNode | null): SceneNode[] {
  const found: SceneNode[] = [];
  for (let one = node?.parent; one; one = one.parent) found.push(one);
  return found;
}
