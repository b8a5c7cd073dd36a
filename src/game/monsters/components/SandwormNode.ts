import type { Vec2 } from "@/vq/scripts/Vec2";
import { ChainNode } from "./ChainNode";

/** One segment of a sand worm. */
export class SandwormNode extends ChainNode {
  /** Where the octopus was when the head last looked. */
  targetPos: Vec2 | null = null;
  dir = 1;
  /** Sign of the wave at the last step. */
  turnAround = 1;
}
