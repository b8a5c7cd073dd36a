import { SkinSkillComponent } from "./SkinSkillComponent";
import type { SkinSkillLevel } from "./SkinSkillLevel";

/** A stream of homing darts that slow. */
export class TrackDecBulletComponent extends SkinSkillComponent {
  /** Darts only slow. */
  readonly atk = 0;
  readonly dir = 8;
  readonly totalAtkDirTime = 0.02;
  totalTargetCount!: number;
  /** Darts that have left. */
  targetCount!: number;
  atkDirTime!: number;

  protected override setLevel(level: SkinSkillLevel): void {
    this.totalTargetCount = level.targetCount ?? 0;
    this.targetCount = this.atkDirTime = 0;
  }

  /** All are out. */
  get isSpent(): boolean {
    return this.targetCount >= this.totalTargetCount;
  }

  restart(): void {
    this.targetCount = 0;
  }

  /** Answers which one leaves now, from 1. */
  sendOne(): number {
    return ++this.targetCount;
  }
}
