import { Component } from "../core/Component";
import { register } from "../core/classes";
import type { Point } from "../core/matrix";

/** Keeps touches from everything below its node's area, even while invisible. */
export class BlockInput extends Component {
  static {
    register(BlockInput, "BlockInput");
  }
  /** Does it cover this point of its node's space? Subclasses leave holes. */
  covers(point: Point): boolean {
    return this.node.holds(point);
  }
}
