import { SkinSkillComponent } from "./SkinSkillComponent";
import type { SkinSkillLevel } from "./SkinSkillLevel";

/** A stream of homing darts that slow. */
export class TrackDecBulletComponent extends SkinSkillComponent {
  readonly dir = 8;
  readonly totalAtkDirTime = 0.02;
  totalTargetCount!: number;
  slowEffect!: number;
  /** Darts that have left. */
  targetCount!: number;
  atkDirTime!: number;
  isStartSkill!: boolean;

  protected override setLevel(level: SkinSkillLevel): void {
    this.totalTargetCount = level.targetCount ?? 0;
    this.slowEffect = level.slowEffect ?? 0;
    this.targetCount = this.atkDirTime = 0;
    this.isStartSkill = false;
  }
}
