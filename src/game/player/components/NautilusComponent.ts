import { PetSkillComponent } from "./PetSkillComponent";

/** Throws whirlpools all around. */
export class NautilusComponent extends PetSkillComponent {
  continueTime!: number;
  /** Whirlpools left. */
  spiralCount!: number;
  totalSpiralCount!: number;
  setNextTime!: number;
  totalNextTime!: number;

  override onload(): void {
    super.onload();
    this.continueTime = this.spiralCount = this.totalSpiralCount = 0;
    this.setNextTime = this.totalNextTime = 0;
  }
}
