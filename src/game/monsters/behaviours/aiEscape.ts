/*
 * Steers sideways past the octopus and ends the monster beyond the screen's edge, measuring from
 * the octopus anew each step.
 */
import { engine } from "@/engine";
import { MonsterType } from "@/game/services/rows/MonsterType";
import { randomNum } from "@/vq/scripts/helpers/numbers";
import type { Behaviour } from "./Behaviour";

/** Crosses the screen above the octopus and is gone. */
export const aiEscape: Behaviour = (ai, monster, dt, target) => {
  const side = monster.conf.type === MonsterType.CARRIER && monster.direction !== 2 ? -1 : 1;
  const { x, y } = target.pos;
  const { width } = engine.screen;
  // On a 1000 wide screen the goal is 1300 away and the end comes past 700, so it is never
  // reached.
  ai.move(monster, { x: x + side * (width + 300), y: y + randomNum(100, 150) }, dt);
  if ((monster.pos.x - x) * side > width / 2 + 200) ai.monsterSystem.onDie(monster.entityID, 1);
};
