import { Component } from "./Component";
import { Change, changes } from "./changes";
import { register } from "./classes";
import type { Point } from "./matrix";
import type { SceneNode } from "./SceneNode";

/**
 * A second view: everything below the camera's own node is drawn shifted, so that the point
 * `x`, `y` of that node's space lies in the middle of the screen.
 */
export class Camera extends Component {
  static {
    register(Camera, "Camera");
  }
  private _x = 0;
  private _y = 0;

  get x() {
    return this._x;
  }
  set x(value: number) {
    if (value !== this._x) {
      this._x = value;
      changes.mark(this.node, Change.transform);
    }
  }
  get y() {
    return this._y;
  }
  set y(value: number) {
    if (value !== this._y) {
      this._y = value;
      changes.mark(this.node, Change.transform);
    }
  }

  /** Where a point of the camera's world is seen, from the middle of the screen. */
  toScreen(point: Point): Point {
    return { x: point.x - this._x, y: point.y - this._y };
  }

  toMap(point: Point): Point {
    return { x: point.x + this._x, y: point.y + this._y };
  }
}

/** The nearest camera above a node, if any. */
export function cameraOf(node: SceneNode): Camera | null {
  for (let n: SceneNode | null = node; n; n = n.parent) {
    const camera = n.getComponent(Camera);
    if (camera) return camera;
  }
  return null;
}
