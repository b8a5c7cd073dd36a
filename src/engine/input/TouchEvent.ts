import { cameraOf } from "../core/Camera";
import type { Point } from "../core/matrix";
import { NodeEvent } from "../core/NodeEvent";
import type { SceneNode } from "../core/SceneNode";

export type TouchPhase = "touch-start" | "touch-move" | "touch-end" | "touch-cancel";

/** One finger (or the mouse) on its way. Positions are in the scene's space, from the middle of the screen. */
export class NodeTouchEvent extends NodeEvent {
  constructor(
    type: TouchPhase,
    readonly id: number,
    readonly x: number,
    readonly y: number,
    readonly start: Point,
    readonly previous: Point,
    /** How many touches are still down. */
    readonly touches: number,
  ) {
    super(type);
  }

  get deltaX(): number {
    return this.x - this.previous.x;
  }

  get deltaY(): number {
    return this.y - this.previous.y;
  }

  /** The position in a node's own space. */
  in(node: SceneNode): Point {
    return pointIn(node, this);
  }
}

/** A point of the scene in a node's own space, seen through the camera that shows the node. */
export function pointIn(node: SceneNode, point: Point): Point {
  const camera = node.parent && cameraOf(node.parent);
  return node.toLocal(camera ? camera.toMap(point) : point);
}
