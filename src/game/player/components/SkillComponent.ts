import { ECSComponent } from "@/game/battle/ecs";
import type { Collide, Hurt } from "@/game/battle/objects";
import { Vec2 } from "@/vq/scripts/Vec2";

/** An area effect of a skill that stays on the field for a while. */
export class SkillComponent extends ECSComponent {
  pos!: Vec2;
  angle!: number;
  hurt!: Hurt;
  collider!: Collide;
  /** Seconds left. */
  continueTime!: number;
  /** Seconds until the next strike. */
  atkTime!: number;

  override onload(): void {
    this.pos = new Vec2();
    this.angle = 0;
    this.continueTime = 0;
    this.atkTime = 0;
  }
}
