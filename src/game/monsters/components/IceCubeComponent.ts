import type { Vec2 } from "@/vq/scripts/Vec2";
import { FreshComponent } from "./FreshComponent";

/** An ice ball that turns into an ice cube. */
export class IceCubeComponent extends FreshComponent {
  moveSpeed = 600;
  /** Spacing of the points that a volley aims at. */
  intervalDir = 400;
  callMonsterId = 1073;
  targetPos!: Vec2;
}
