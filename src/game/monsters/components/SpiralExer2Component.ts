import { Vec2 } from "@/vq/scripts/Vec2";
import { FreshComponent } from "./FreshComponent";

/** Flies half a turn around the octopus, then dashes at it. */
export class SpiralExer2Component extends FreshComponent {
  /** Degrees turned since the last dash. */
  rval = 180;
  d = 1;
  r = 0;
  /** Where the dash leads; none while orbiting. */
  around: Vec2 | null = null;
  dis = 0;
  /** Centre of the orbit. */
  targetPos = new Vec2(0, 0);
}
