import type { Hurt } from "@/game/battle/objects";
import type { Vec2 } from "@/vq/scripts/Vec2";
import { FreshComponent } from "./FreshComponent";

/** A lobbed fireball. */
export class FireBallPropComponent extends FreshComponent {
  /** Design pixels a frame. */
  upSpeed = 9.8;
  hurt!: Hurt;
  shootTarget!: Vec2;
}
