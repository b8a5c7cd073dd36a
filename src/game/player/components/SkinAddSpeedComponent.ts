import type { SkinSkillLevel } from "../rows";
import { SkinSkillComponent } from "./SkinSkillComponent";

/** The octopus rolls faster. */
export class SkinAddSpeedComponent extends SkinSkillComponent {
  /** Per cent. */
  addMoveSpeed!: number;

  protected override setLevel(level: SkinSkillLevel): void {
    this.addMoveSpeed = level.addMoveSpeed ?? 0;
  }
}
