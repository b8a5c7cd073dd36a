import type { Hurt } from "@/game/battle/objects";
import type { Vec2 } from "@/vq/scripts/Vec2";
import { FreshComponent } from "./FreshComponent";

/** Rises out of sight and falls on its target point. */
export class MissilePropComponent extends FreshComponent {
  /** 0 rising, 1 out of sight, 2 falling */
  state = 0;
  height = 1600;
  upTime = 1.5;
  delayTimer = 1.5;
  downTime = 2;
  hurt!: Hurt;
  target!: Vec2;
}
