import { SkinSkillComponent } from "./SkinSkillComponent";
import type { SkinSkillLevel } from "./SkinSkillLevel";

/** Charges that absorb hits, for the whole battle or, started by a button, for some seconds. */
export class ShieldComponent extends SkinSkillComponent {
  iShieldConf!: SkinSkillLevel;
  shieldCount!: number;
  isLimitTime!: boolean;
  totalDefenseTime!: number;
  defenseTime!: number;

  protected override setLevel(level: SkinSkillLevel): void {
    this.iShieldConf = level;
    this.shieldCount = level.shieldCount ?? 0;
    this.isLimitTime = level.isLimitTime ?? false;
    this.totalDefenseTime = level.defenseTime ?? 0;
    this.defenseTime = 0;
  }
}
