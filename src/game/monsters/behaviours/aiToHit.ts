/*
 * Both chasers move first and ram after; the slow one only sets the speed beforehand.
 */
import { distance } from "@/vq/scripts/helpers/geometry";
import type { Behaviour } from "./Behaviour";

/** Flies at the octopus. */
export const aiToHit: Behaviour = (ai, monster, dt, target) => {
  ai.move(monster, target.pos, dt);
  ai.ram(monster);
};

/** Slows down near the octopus. */
export const aiToHitSlow: Behaviour = (ai, monster, dt, target) => {
  const isNear = distance(monster.pos, target.pos) < 250;
  // Taken from the row each step, so slowing never adds up: 100 becomes 70 and returns to 100.
  monster._moveSpeed = monster.conf.moveSpeed * (isNear ? 0.7 : 1);
  aiToHit(ai, monster, dt, target);
};
