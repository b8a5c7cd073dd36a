import type { Vec2 } from "@/vq/scripts/Vec2";
import { FreshComponent } from "./FreshComponent";

/** A boss that circles the octopus. */
export abstract class CirclingComponent extends FreshComponent {
  isInit = false;
  isnear = false;
  /** Radius of its circle. */
  abstract distance: number;
  angle = 0;
  /** Which way round it goes. */
  d = -1;
  /** Degrees circled since the last reversal. */
  mx = 0;
  changeTimer = 0;
  repelPos: Vec2 | null = null;
  repelTimer = 0;
}
