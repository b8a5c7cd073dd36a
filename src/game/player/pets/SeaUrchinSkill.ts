/*
 * Shoots spikes one at a time, each turned 45 degrees from the last. `shootTimes` is both the
 * number left and the source of the angle, and `step` rests while it is 0.
 */
import { ECSEvents } from "@/game/battle/ecs";
import type { PetRow } from "@/game/services/rows/heroRows";
import { SeaUrchinComponent } from "../components/SeaUrchinComponent";
import { PetSkill } from "./PetSkill";

const SPIKE = 1005;
/** Spikes of one round. */
const ROUND = 8;
const SOUND = 43;

/** Spikes all around, one after another. */
export class SeaUrchinSkill extends PetSkill<SeaUrchinComponent> {
  readonly kind = SeaUrchinComponent;

  cast(pet: SeaUrchinComponent, row: PetRow, at: (list?: number[]) => number): void {
    pet.shootTimes = at(row.shootTimes);
    pet.atkSpeed = at(row.atkSpeed) / 1000;
    this.began(pet);
  }

  step(pet: SeaUrchinComponent, dt: number): void {
    if (pet.shootTimes <= 0) return;
    pet.shootDT += dt;
    if (pet.shootDT < pet.atkSpeed) return;
    pet.shootDT = 0;
    // From 16 spikes the angles run 0, 315, 270 and so on down to 45, then the same again.
    const angle = (pet.shootTimes % ROUND) * (360 / ROUND);
    this.system.shoot(SPIKE, angle, pet.playerID, pet.atk, pet.pos);
    pet.shootTimes--;
    // Tested after the count drops, so the sound comes with the last spike of a round.
    if (pet.shootTimes % ROUND === 0) {
      this.system.trigger(ECSEvents.PLAYER_SKILSOUND, pet.playerID, SOUND);
    }
    if (pet.shootTimes === 0) this.finish(pet);
  }
}
