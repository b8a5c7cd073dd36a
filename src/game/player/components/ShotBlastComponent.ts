/*
 * Stores the damage given by the level, or 0 when the level sets none.
 */
import { SkinSkillComponent } from "./SkinSkillComponent";
import type { SkinSkillLevel } from "./SkinSkillLevel";

/** Each hit taken damages every monster. */
export class ShotBlastComponent extends SkinSkillComponent {
  atk!: number;

  protected override setLevel(level: SkinSkillLevel): void {
    this.atk = level.atk ?? 0;
  }
}
