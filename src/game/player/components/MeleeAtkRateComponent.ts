/*
 * Takes the bonus from the level it is given; a level that names none counts as 0 per cent.
 */
import { SkinSkillComponent } from "./SkinSkillComponent";
import type { SkinSkillLevel } from "./SkinSkillLevel";

/** Striking tentacles attack faster. */
export class MeleeAtkRateComponent extends SkinSkillComponent {
  /** Per cent. */
  atkSpeed_combat!: number;

  protected override setLevel(level: SkinSkillLevel): void {
    this.atkSpeed_combat = level.atkSpeed_combat ?? 0;
  }
}
