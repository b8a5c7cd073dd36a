import { ECSComponent } from "@/game/battle/ecs";
import { Vec2 } from "@/vq/scripts/Vec2";

/** Whatever has a place in the battle. Subclasses call this `onload` first from their own. */
export class GameObjComponent extends ECSComponent {
  /** World pixels, y up, 0 in the middle of the screen. */
  pos = new Vec2();
  /** Degrees, 0 up, counter-clockwise. */
  angle = 0;

  override onload(): void {
    this.pos = new Vec2();
    this.angle = 0;
  }
}
