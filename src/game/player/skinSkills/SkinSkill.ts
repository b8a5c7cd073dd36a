import type { ComponentType } from "@/game/battle/ecs";
import type { PlayerComponent } from "../components/PlayerComponent";
import type { SkinSkillComponent } from "../components/SkinSkillComponent";
import type { SkinSkillSystem } from "../systems/SkinSkillSystem";

/** One kind of active head-skin skill. */
export abstract class SkinSkill<T extends SkinSkillComponent = SkinSkillComponent> {
  abstract readonly kind: ComponentType<T>;

  constructor(protected readonly system: SkinSkillSystem) {}

  /** The button was pressed and the skill was ready; it runs and cools down from now on. */
  start(_skill: T): void {}

  /** Each frame, running or not. */
  step(skill: T, octopus: PlayerComponent, dt: number): void {
    if (skill.isUserSkill) this.run(skill, octopus, dt);
    if (skill.coolDown > 0) skill.coolDown -= dt;
  }

  /** Each frame until it clears `isUserSkill`. */
  protected abstract run(skill: T, octopus: PlayerComponent, dt: number): void;
}
