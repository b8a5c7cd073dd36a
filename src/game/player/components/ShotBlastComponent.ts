import type { SkinSkillLevel } from "../rows";
import { SkinSkillComponent } from "./SkinSkillComponent";

/** Each hit taken damages every monster. */
export class ShotBlastComponent extends SkinSkillComponent {
  atk!: number;

  protected override setLevel(level: SkinSkillLevel): void {
    this.atk = level.atk ?? 0;
  }
}
