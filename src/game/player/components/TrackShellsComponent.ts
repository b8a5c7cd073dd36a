import { SkinSkillComponent } from "./SkinSkillComponent";
import type { SkinSkillLevel } from "./SkinSkillLevel";

/** A stream of homing shells. */
export class TrackShellsComponent extends SkinSkillComponent {
  readonly dir = 8;
  readonly totalAtkDirTime = 0.05;
  atk!: number;
  totalBulletCount!: number;
  /** Shells that have left. */
  bulletCount!: number;
  atkDirTime!: number;

  protected override setLevel(level: SkinSkillLevel): void {
    this.atk = level.atk ?? 0;
    this.totalBulletCount = level.bulletCount ?? 0;
    this.bulletCount = this.atkDirTime = 0;
  }

  /** All are out. */
  get isSpent(): boolean {
    return this.bulletCount >= this.totalBulletCount;
  }

  restart(): void {
    this.bulletCount = 0;
  }

  /** Answers which one leaves now, from 1. */
  sendOne(): number {
    return ++this.bulletCount;
  }
}
