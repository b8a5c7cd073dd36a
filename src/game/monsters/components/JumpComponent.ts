import { Vec2 } from "@/vq/scripts/Vec2";
import { FreshComponent } from "./FreshComponent";

/** A leap along a curve. */
export class JumpComponent extends FreshComponent {
  jumpCoolingTimer = 0;
  jumpStart = new Vec2(0, 0);
  jumpEnd = new Vec2(0, 0);
  /** Control point of the curve. */
  jumpCp = new Vec2(0, 0);
  jumpTimer = 0;
  jumpDlay = 0;
  jumpEndTimer = 0;
}
