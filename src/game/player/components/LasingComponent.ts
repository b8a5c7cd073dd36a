/*
 * Loads a level's laser damage and beam count, with 0 for whatever the level leaves out, and sets
 * the clocks.
 */
import { SkinSkillComponent } from "./SkinSkillComponent";
import type { SkinSkillLevel } from "./SkinSkillLevel";

/** A series of laser beams at the nearest monster. */
export class LasingComponent extends SkinSkillComponent {
  atk!: number;
  laserCount!: number;
  totalLaserCount!: number;
  readonly totalDurationTime = 1;
  readonly totalAtkIntervalTime = 0.2;
  durationTime!: number;
  atkIntervalTime!: number;

  protected override setLevel(level: SkinSkillLevel): void {
    this.atk = level.atk ?? 0;
    this.laserCount = this.totalLaserCount = level.laserCount ?? 0;
    // Both clocks start at their full totals, 1 and 0.2 seconds, not at zero.
    this.durationTime = this.totalDurationTime;
    this.atkIntervalTime = this.totalAtkIntervalTime;
  }
}
