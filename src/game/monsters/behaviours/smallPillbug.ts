/*
 * Chases and rams in both phases; unrolling only adds the invincibility and the open state.
 */
import { MonsterState } from "../components/MonsterState";
import { SmallPillBugComponent } from "../components/SmallPillBugComponent";
import type { Behaviour } from "./Behaviour";

/** Invincible while it unrolls, then a chaser. */
export const smallPillbug: Behaviour = (ai, monster, dt, target) => {
  const bug = monster.getCompoent(SmallPillBugComponent)!;
  // Read before the countdown, so the step that uses up the time is still invincible.
  monster.isInvincible = bug.invincibleTime > 0;
  if (monster.isInvincible) {
    bug.invincibleTime -= dt;
    monster.state = MonsterState.open;
  }
  ai.move(monster, target.pos, dt);
  ai.ram(monster);
};
