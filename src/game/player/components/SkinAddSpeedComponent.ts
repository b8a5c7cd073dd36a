/*
 * Holds the speed bonus of a head skin, copied from the numbers of its level, or 0 without one.
 */
import { SkinSkillComponent } from "./SkinSkillComponent";
import type { SkinSkillLevel } from "./SkinSkillLevel";

/** The octopus rolls faster. */
export class SkinAddSpeedComponent extends SkinSkillComponent {
  /** Per cent. */
  addMoveSpeed!: number;

  protected override setLevel(level: SkinSkillLevel): void {
    this.addMoveSpeed = level.addMoveSpeed ?? 0;
  }
}
