/*
 * Keeps the monster's place as an angle and a radius around the octopus's present position, so the
 * whole circle travels with it. Each step shrinks the radius, advances the angle and writes the
 * position from both.
 */
import type { Point } from "@/engine";
import { distance, getAngle } from "@/vq/scripts/helpers/geometry";
import type { MonsterComponent } from "../components/MonsterComponent";
import { SpiralComponent } from "../components/SpiralComponent";
import type { Behaviour } from "./Behaviour";
import { orbit } from "./orbit";

const CLOSING_SPEED = 80;

/** Circles the octopus counter-clockwise, ever closer. */
export const spiralExer: Behaviour = (ai, monster, dt, target) => {
  const spiral = monster.getCompoent(SpiralComponent)!;
  // The first step takes angle and radius from where the monster stands, or it would jump onto the
  // circle.
  if (!spiral.isInit) {
    spiral.isInit = true;
    circleAgain(monster, target.pos);
  }
  spiral.spiralRadius -= CLOSING_SPEED * dt;
  spiral.angle += monster.conf.moveSpeed * dt;
  orbit(monster, target.pos, spiral.angle, spiral.spiralRadius);
  ai.ram(monster);
};

/** Begins its circles where it is now. */
export function circleAgain(monster: MonsterComponent, octopus: Point): void {
  // After anything else has moved the monster, this must run before the next step, which would
  // otherwise put it back on its old circle.
  const spiral = monster.getCompoent(SpiralComponent)!;
  spiral.spiralRadius = distance(monster.pos, octopus);
  spiral.angle = getAngle(monster.pos, octopus);
}
