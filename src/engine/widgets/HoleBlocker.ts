import { register } from "../core/classes";
import type { Point } from "../core/matrix";
import type { SceneNode } from "../core/SceneNode";
import { BlockInput } from "../input/BlockInput";

/** Keeps touches from everything but one node's area. Without a node it blocks all of them. */
export class HoleBlocker extends BlockInput {
  static {
    register(HoleBlocker, "HoleBlocker");
  }
  hole: SceneNode | null = null;

  override covers(point: Point): boolean {
    if (!super.covers(point)) return false;
    const { hole } = this;
    return !hole?.activeInHierarchy || !hole.holds(hole.toLocal(this.node.toWorld(point)));
  }
}
