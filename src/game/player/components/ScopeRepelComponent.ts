/*
 * Reads the size of the push from the level; a missing range or distance becomes 0 instead of
 * undefined.
 */
import { SkinSkillComponent } from "./SkinSkillComponent";
import type { SkinSkillLevel } from "./SkinSkillLevel";

/** Pushes nearby monsters away. */
export class ScopeRepelComponent extends SkinSkillComponent {
  atkRange!: number;
  distance!: number;

  protected override setLevel(level: SkinSkillLevel): void {
    this.atkRange = level.atkRange ?? 0;
    this.distance = level.distance ?? 0;
  }
}
