import type { Vec2 } from "@/vq/scripts/Vec2";
import { FreshComponent } from "./FreshComponent";

/** Thrown by the mime: rises out of sight and drops on its point. */
export class BatteryComponent extends FreshComponent {
  targetPos: Vec2 | null = null;
  /** 1 rising, 2 falling */
  moveState = 1;
}
