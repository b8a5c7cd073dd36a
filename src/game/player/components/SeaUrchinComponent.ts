import { PetSkillComponent } from "./PetSkillComponent";

/** Sprays spikes around itself. */
export class SeaUrchinComponent extends PetSkillComponent {
  /** Seconds between spikes. */
  atkSpeed!: number;
  /** Spikes left. */
  shootTimes!: number;
  shootDT!: number;

  override onload(): void {
    super.onload();
    this.atkSpeed = this.shootTimes = this.shootDT = 0;
  }
}
