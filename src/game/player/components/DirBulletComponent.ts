import { SkinSkillComponent } from "./SkinSkillComponent";
import type { SkinSkillLevel } from "./SkinSkillLevel";

/** Volleys of bullets in a ring. */
export class DirBulletComponent extends SkinSkillComponent {
  /** Seconds between volleys. */
  readonly atkSpeed = 0.8;
  /** Wind-up before the first volley. */
  readonly totalWaitTime = 0.3;
  atk!: number;
  /** Bullets in a ring. */
  dir!: number;
  /** Bullets left. */
  bulletCount!: number;
  totalBulletCount!: number;
  shootDT!: number;
  waitTime!: number;

  protected override setLevel(level: SkinSkillLevel): void {
    this.atk = level.atk ?? 0;
    this.dir = level.dir ?? 1;
    this.bulletCount = this.totalBulletCount = level.bulletCount ?? 0;
    this.shootDT = this.waitTime = 0;
  }
}
