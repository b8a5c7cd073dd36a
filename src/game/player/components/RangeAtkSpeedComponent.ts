import type { SkinSkillLevel } from "../rows";
import { SkinSkillComponent } from "./SkinSkillComponent";

/** Shooting tentacles attack faster. */
export class RangeAtkSpeedComponent extends SkinSkillComponent {
  /** Per cent. */
  atkSpeed_distance!: number;

  protected override setLevel(level: SkinSkillLevel): void {
    this.atkSpeed_distance = level.atkSpeed_distance ?? 0;
  }
}
