import { MonsterState } from "../components/MonsterState";
import type { Behaviour } from "./Behaviour";

const FLOOR = -200;

/** Drops to the road and walks at the octopus. */
export const onMummy: Behaviour = (ai, monster, dt, target) => {
  if (monster.isDie) {
    monster.state = MonsterState.dead;
    return;
  }
  monster.direction = monster.pos.x > target.pos.x ? 1 : -1;
  if (monster.pos.y > FLOOR) {
    ai.move(monster, { x: monster.pos.x, y: FLOOR }, dt);
  } else {
    monster.state = MonsterState.walk;
    ai.move(monster, { x: target.pos.x, y: FLOOR }, dt);
  }
  ai.ram(monster);
};
