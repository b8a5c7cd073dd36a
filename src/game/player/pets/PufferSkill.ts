/*
 * Strikes the monsters in a square around the pet, once or twice in a cast. `cast` only sets
 * flags, and `step` turns them into blasts. Each blast swells the pet, and `shrink` later brings
 * it back to its own size and ends the skill once no second blast is due.
 */
import { ECSEvents } from "@/game/battle/ecs";
import { Collide } from "@/game/battle/objects";
import type { PetRow } from "@/game/services/rows/heroRows";
import { PetState } from "../components/PetSkillComponent";
import { PufferComponent } from "../components/PufferComponent";
import { touchedBox } from "../mayTouch";
import { PetSkill } from "./PetSkill";

/** Seconds from the cast to the second blast. */
const SECOND_AFTER = 0.6;
/** Seconds that it stays blown up. */
const SWOLLEN = 0.4;
/** Side of a blast that the pet fills at its own size. */
const OWN_SIZE = 140;

/** Blows itself up, sometimes a second time and much wider. */
export class PufferSkill extends PetSkill<PufferComponent> {
  readonly kind = PufferComponent;

  cast(pet: PufferComponent, row: PetRow, at: (list?: number[]) => number): void {
    pet.atkRange = at(row.atkRange);
    pet.strengProb = at(row.strengProb);
    pet.isUseSkill1 = true;
    // Decided once, at the cast: with a `strengProb` of 30, a roll of 29 brings the second blast
    // and a roll of 30 does not.
    pet.isUseSkill2 = this.system.percent() < pet.strengProb;
  }

  step(pet: PufferComponent, dt: number): void {
    if (pet.isUseSkill1) {
      pet.isUseSkill1 = false;
      this.blast(pet, pet.atkRange, 1);
    }
    if (pet.isUseSkill2) {
      pet.waitSecondTime += dt;
      if (pet.waitSecondTime >= SECOND_AFTER) {
        pet.waitSecondTime = 0;
        pet.isUseSkill2 = false;
        this.blast(pet, 2 * pet.atkRange, 1.5);
      }
    }
    this.shrink(pet, dt);
  }

  private blast(pet: PufferComponent, side: number, size: number): void {
    const area = new Collide({ pos: pet.pos, angle: 0 }, { width: side, height: side });
    this.system.eachMonster((monster) => {
      const box = touchedBox(monster.collides, area);
      // One strike a monster, however many of its boxes lie in the area.
      if (box) this.system.strike(monster, this.hurt(pet), box);
    });
    this.began(pet);
    // A range of 210 gives a scale of 1.5 for the first blast and 2.25 for the second.
    pet.scale = (pet.atkRange / OWN_SIZE) * size;
    pet.resetTime = SWOLLEN;
  }

  private shrink(pet: PufferComponent, dt: number): void {
    if (pet.scale === 1 || pet.resetTime <= 0) return;
    pet.resetTime -= dt;
    if (pet.resetTime > 0) return;
    pet.scale = 1;
    // The first swelling ends after 0.4 seconds, before the second blast at 0.6, so the pet must
    // not become idle yet.
    if (!pet.isUseSkill2) pet.state = PetState.IDLE;
    this.system.trigger(ECSEvents.PLAYER_SKILLEND, pet.playerID, pet.entityID);
  }
}
