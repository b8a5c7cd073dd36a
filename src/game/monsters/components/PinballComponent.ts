/*
 * Adds rolling and hopping values to the ballistic state and remembers where the flight began.
 */
import { Vec2 } from "@/vq/scripts/Vec2";
import { BallisticComponent } from "./BallisticComponent";
import { PropComponent } from "./PropComponent";

/** Bounces along the road. */
export class PinballComponent extends BallisticComponent {
  startPos = new Vec2();
  override potential = 60;
  maxPotential = 100;
  moveSpeed = 280;
  jumpTotalTime = 0.2;
  jumpTime = 0;
  angleNum = 270;
  totalAngleNum = 500;
  rotationSpeed = 120;

  /**
   * The reset must come first, as it would overwrite startPos. The PropComponent needs its
   * position by then, and the clone keeps startPos fixed while the ball moves.
   */
  override onload(): void {
    super.onload();
    this.startPos = this.entity.getComponent(PropComponent).pos.clone();
  }
}
