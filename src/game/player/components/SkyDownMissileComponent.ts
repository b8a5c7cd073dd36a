/*
 * Keeps the counts and timers of a missile skill beside the fixed totals from which they are
 * refilled.
 */
import { SkinSkillComponent } from "./SkinSkillComponent";
import type { SkinSkillLevel } from "./SkinSkillLevel";

/** Rising missiles, then a rain of falling ones. */
export class SkyDownMissileComponent extends SkinSkillComponent {
  readonly totalIntervalTime = 0.1;
  readonly totalUpMissileCount = 3;
  readonly totalUpMissileTime = 0.5;
  atk!: number;
  /** Falling missiles left. */
  bulletCount!: number;
  totalBulletCount!: number;
  intervalTime!: number;
  upMissileCount!: number;
  upMissileTime!: number;
  isupMissileFirstEnd!: boolean;

  /**
   * Both timers start full. The rain counts down from `bulletCount`, while `totalBulletCount`
   * keeps the level's number for the next cast.
   */
  protected override setLevel(level: SkinSkillLevel): void {
    this.atk = level.atk ?? 0;
    this.bulletCount = this.totalBulletCount = level.bulletCount ?? 0;
    this.intervalTime = this.totalIntervalTime;
    this.upMissileCount = this.totalUpMissileCount;
    this.upMissileTime = this.totalUpMissileTime;
    this.isupMissileFirstEnd = false;
  }
}
