import type { Vec2 } from "@/vq/scripts/Vec2";

/** A point that a boss moves on its own and binds colliders to. */
export interface Anchor {
  pos: Vec2;
  angle: number;
}
