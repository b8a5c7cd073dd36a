/*
 * Spends a limited number of hits on the monsters of the field. `cast` loads the numbers, and
 * `step` strikes while hits are left and ends the skill when the wait has run out.
 */
import { ECSEvents } from "@/game/battle/ecs";
import { isBuilding } from "@/game/monsters/isBuilding";
import type { PetRow } from "@/game/services/rows/heroRows";
import { MonsterType } from "@/game/services/rows/MonsterType";
import { ElectricEelComponent } from "../components/ElectricEelComponent";
import { PetState } from "../components/PetSkillComponent";
import { PetSkill } from "./PetSkill";

const SHOCK_TIME = 0.5;

/** Strikes and paralyses every monster, wherever it is. */
export class ElectricEelSkill extends PetSkill<ElectricEelComponent> {
  readonly kind = ElectricEelComponent;

  cast(pet: ElectricEelComponent, row: PetRow, at: (list?: number[]) => number): void {
    pet.hitCount = at(row.hitCount);
    pet.paralysisTime = at(row.paralysisTime);
    // Keeps the skill running for half a second, even if the first frame spends all hits.
    pet.waitTime = SHOCK_TIME;
    this.began(pet);
  }

  step(pet: ElectricEelComponent, dt: number): void {
    if (pet.state !== PetState.SKILL) return;
    if (pet.hitCount > 0) this.shock(pet);
    pet.waitTime -= dt;
    if (pet.waitTime <= 0) this.finish(pet);
  }

  private shock(pet: ElectricEelComponent): void {
    this.system.eachMonster((monster) => {
      const { conf } = monster;
      // The count is tested again for each monster, because every strike in this same loop lowers
      // it.
      if (pet.hitCount <= 0 || monster.isDie || monster.isArrested) return;
      if (isBuilding(conf) || conf.type === MonsterType.BATTERY) return;
      monster.IsElectricMonster = true;
      monster.isHide = false;
      pet.hitCount--;
      // With a time of 4 seconds, a monster marked `isBoos` gets 2.
      const seconds = monster.isBoos ? pet.paralysisTime / 2 : pet.paralysisTime;
      this.system.trigger(ECSEvents.ELECTRICMONSTER, monster, seconds);
      this.system.strike(monster, this.hurt(pet), monster.collides[0]);
    });
  }
}
