/*
 * Moves the jellyfish first, at the octopus or, in state 2, towards targetPos, and tests for
 * contact after. Other monsters are tried only when ai.shock reports nothing and IsElectricMonster
 * is set.
 */
import { engine } from "@/engine";
import { ElectricityComponent } from "../components/ElectricityComponent";
import type { Behaviour } from "./Behaviour";

const SHOCK_TIME = 3;

/** Shocks the octopus; blown back by a trunk, it shocks other monsters instead. */
export const electricJellyFish: Behaviour = (ai, monster, dt, target) => {
  const jelly = monster.getCompoent(ElectricityComponent)!;
  if (jelly.state === 2 && jelly.targetPos) {
    ai.move(monster, jelly.targetPos, dt);
    const { width, height } = engine.screen;
    // Blown back, it ends once it is a full screen to the right of the octopus or above it.
    if (monster.pos.x > target.pos.x + width || monster.pos.y > target.pos.y + height) {
      return ai.monsterSystem.onDie(monster.entityID);
    }
  } else {
    ai.move(monster, target.pos, dt);
  }
  if (ai.shock(monster) || !monster.IsElectricMonster) return;
  const other = ai.isCollideElect(monster);
  if (!other || other.isArrested) return;
  ai.monsterSystem.onDie(monster.entityID);
  ai.monsterSystem.electricShockMonster(other, SHOCK_TIME);
};
