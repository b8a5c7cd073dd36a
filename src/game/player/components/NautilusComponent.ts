/*
 * Adds whirlpool counters to the pet's record and zeroes them in onload, after the base class has
 * reset its own fields.
 */
import { PetSkillComponent } from "./PetSkillComponent";

/** Throws whirlpools all around. */
export class NautilusComponent extends PetSkillComponent {
  continueTime!: number;
  /** Whirlpools left. */
  spiralCount!: number;
  totalSpiralCount!: number;

  override onload(): void {
    super.onload();
    this.continueTime = this.spiralCount = this.totalSpiralCount = 0;
  }
}
