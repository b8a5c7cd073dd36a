import type { ComponentType } from "@/game/battle/ecs";
import { ECSEvents } from "@/game/battle/ecs";
import { Hurt } from "@/game/battle/objects";
import type { PetRow } from "@/game/services/rows/heroRows";
import { type PetSkillComponent, PetState } from "../components/PetSkillComponent";
import type { PetSkillSystem } from "../systems/PetSkillSystem";

/** The skill of one kind of pet. */
export abstract class PetSkill<T extends PetSkillComponent = PetSkillComponent> {
  abstract readonly kind: ComponentType<T>;

  constructor(protected readonly system: PetSkillSystem) {}

  /** Copies the row's numbers through `at`, which knows the pet's level, and begins. */
  abstract cast(pet: T, row: PetRow, at: (list: number[] | undefined) => number): void;

  /** Each frame, casting or not. */
  abstract step(pet: T, dt: number): void;

  /** The battle is left, perhaps in the middle of a cast. */
  dismiss(_pet: T): void {}

  protected hurt(pet: T): Hurt {
    return new Hurt(pet.playerID, pet.atk);
  }

  protected began(pet: T): void {
    this.system.trigger(ECSEvents.PLAYER_SKILL, pet.playerID, pet.entityID);
  }

  protected finish(pet: T): void {
    pet.state = PetState.IDLE;
    this.system.trigger(ECSEvents.PLAYER_SKILLEND, pet.playerID, pet.entityID);
  }
}
