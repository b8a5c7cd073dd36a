/*
 * Sends out one whirlpool a frame, spread evenly over the circle, and finishes in the frame of the
 * last one.
 */
import type { PetRow } from "@/game/services/rows/heroRows";
import { NautilusComponent } from "../components/NautilusComponent";
import { PetState } from "../components/PetSkillComponent";
import { PetSkill } from "./PetSkill";

/** Whirlpools in all directions. */
export class NautilusSkill extends PetSkill<NautilusComponent> {
  readonly kind = NautilusComponent;

  cast(pet: NautilusComponent, row: PetRow, at: (list?: number[]) => number): void {
    pet.continueTime = at(row.continueTime);
    pet.spiralCount = pet.totalSpiralCount = at(row.spiralCount);
    this.began(pet);
  }

  /** One each frame. */
  step(pet: NautilusComponent): void {
    if (pet.state !== PetState.SKILL) return;
    pet.spiralCount--;
    // The count has already dropped, so it runs from total - 1 to 0: four whirlpools leave at 270,
    // 180, 90 and 0 degrees.
    const angle = (360 / pet.totalSpiralCount) * pet.spiralCount;
    this.system.createTornado(pet.pos, angle, this.hurt(pet), pet.continueTime);
    if (pet.spiralCount <= 0) this.finish(pet);
  }
}
