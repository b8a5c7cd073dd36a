import { PetSkillComponent } from "./PetSkillComponent";

/** Shocks and paralyses the monsters everywhere. */
export class ElectricEelComponent extends PetSkillComponent {
  paralysisTime!: number;
  /** Strikes left. */
  hitCount!: number;
  waitTime!: number;

  override onload(): void {
    super.onload();
    this.paralysisTime = this.hitCount = this.waitTime = 0;
  }
}
