import { ECSComponent } from "@/game/battle/ecs";
import type { SkinSkillRow } from "@/game/services/rows/heroRows";
import type { SkinSkillLevel } from "./SkinSkillLevel";

/** A skill of the worn head skin. */
export class SkinSkillComponent extends ECSComponent {
  playerID!: string;
  conf!: SkinSkillRow;
  level!: number;
  /** An active skill is running. */
  isUserSkill!: boolean;
  /** Seconds until it can start again. */
  coolDown!: number;
  /** Undefined for skills that never cool down. */
  totalCoolDown!: number | undefined;

  override onload(): void {
    this.isUserSkill = false;
    this.coolDown = 0;
    this.totalCoolDown = undefined;
  }

  onInit(playerID: string, conf: SkinSkillRow, level: number): void {
    this.playerID = playerID;
    this.conf = conf;
    this.level = level;
    const numbers = conf.property[Math.min(level, conf.property.length) - 1];
    this.totalCoolDown = numbers.coolDown;
    this.setLevel(numbers);
  }

  /** Each kind copies its own numbers. */
  protected setLevel(_level: SkinSkillLevel): void {}
}
