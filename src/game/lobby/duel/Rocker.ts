/*
 * Turns a drag on its node into a joystick: the base jumps to the finger, the knob follows within
 * a square, and the angle goes out as node events. The touch sets the start point that moves are
 * measured against; its end clears that point and puts both parts back.
 */
import { type NodeTouchEvent, type Point, register } from "@/engine";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";

/** How far the knob goes, along each axis. */
const REACH = 100;
/** A finger that trembles steers nothing. */
const STILL = 10;

/** A joystick that comes to the finger. Emits "onTouch", "onTouchMove" (angle, knob) and "onTouchEnd". */
export class Rocker extends Component {
  static {
    register(Rocker, "Rocker");
  }
  angle = 0;
  private start: Point | null = null;
  private rest: Point = { x: 0, y: 0 };

  protected override onAwake(): void {
    const { x, y } = this.node.get("rocker");
    this.rest = { x, y };
    this.node.on("touch-start", this.onTouch, this);
    this.node.on("touch-move", this.onMove, this);
    this.node.on("touch-end", this.onEnd, this);
    this.node.on("touch-cancel", this.onEnd, this);
  }

  private onTouch(event: NodeTouchEvent): void {
    this.start = { x: event.x, y: event.y };
    const place = event.in(this.node);
    this.node.get("rocker").setPosition(place.x, place.y);
    this.angle = 0;
    this.node.emit("onTouch");
  }

  private onMove(event: NodeTouchEvent): void {
    // Measured from the first touch, not from the last move: a finger at (6, 8) from it is exactly
    // 10 away and changes nothing.
    if (!this.start || Math.hypot(event.x - this.start.x, event.y - this.start.y) <= STILL) return;
    // Relative to the base, so a finger at (150, 40) puts the knob at (100, 40).
    const place = event.in(this.node.get("rocker"));
    const knob = {
      x: vq.clampNumber(place.x, -REACH, REACH),
      y: vq.clampNumber(place.y, -REACH, REACH),
    };
    this.node.get("rocker/rockerBar").setPosition(knob.x, knob.y);
    this.angle = vq.getAngle({ x: 0, y: 0 }, knob);
    this.node.emit("onTouchMove", this.angle, knob);
  }

  private onEnd(): void {
    this.start = null;
    const base = this.node.get("rocker");
    base.get("rockerBar").setPosition(0, 0);
    base.setPosition(this.rest.x, this.rest.y);
    this.node.emit("onTouchEnd");
  }
}
