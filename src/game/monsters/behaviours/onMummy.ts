/*
 * Falls straight down first, then walks along the floor once awake; a dead mummy only keeps its
 * dead state.
 */
import { MonsterState } from "../components/MonsterState";
import { MummyComponent } from "../components/MummyComponent";
import type { Behaviour } from "./Behaviour";

export const MUMMY_FLOOR = -200;

/** Drops to the road and walks at the octopus. */
export const onMummy: Behaviour = (ai, monster, dt, target) => {
  if (monster.isDie) {
    monster.state = MonsterState.dead;
    return;
  }
  monster.direction = monster.pos.x > target.pos.x ? 1 : -1;
  const mummy = monster.getCompoent(MummyComponent)!;
  // Runs during the fall too, so after a long drop it can ram before landing, though it walks only
  // on the floor.
  mummy.wakingTime -= dt;
  if (monster.pos.y > MUMMY_FLOOR) {
    ai.move(monster, { x: monster.pos.x, y: MUMMY_FLOOR }, dt);
  } else if (mummy.wakingTime <= 0) {
    monster.state = MonsterState.walk;
    ai.move(monster, { x: target.pos.x, y: MUMMY_FLOOR }, dt);
  }
  if (mummy.wakingTime <= 0) ai.ram(monster);
};
