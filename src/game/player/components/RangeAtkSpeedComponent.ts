/*
 * Keeps the level's bonus for shooting tentacles, falling back to 0 per cent when the level has no
 * such value.
 */
import { SkinSkillComponent } from "./SkinSkillComponent";
import type { SkinSkillLevel } from "./SkinSkillLevel";

/** Shooting tentacles attack faster. */
export class RangeAtkSpeedComponent extends SkinSkillComponent {
  /** Per cent. */
  atkSpeed_distance!: number;

  protected override setLevel(level: SkinSkillLevel): void {
    this.atkSpeed_distance = level.atkSpeed_distance ?? 0;
  }
}
