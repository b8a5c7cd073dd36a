/*
 * Chases and rams without pause, with the shot as a side action before the move.
 */
import { distance, getAngle } from "@/vq/scripts/helpers/geometry";
import { ShooterplaneComponent } from "../components/ShooterplaneComponent";
import { towards } from "../motion";
import type { Behaviour } from "./Behaviour";

const RANGE = 600;

/** Flies at the octopus and spits a fireball now and then. */
export const onShooterplane: Behaviour = (ai, monster, dt, target) => {
  const plane = monster.getCompoent(ShooterplaneComponent)!;
  plane.shootTimer -= dt;
  // The timer also runs out of range, so a ready shot waits and leaves as soon as the octopus is
  // within 600.
  if (plane.shootTimer <= 0 && distance(monster.pos, target.pos) <= RANGE) {
    plane.shootTimer = 20;
    const start = towards(monster.pos, target.pos, 50);
    ai.propSys.addProp(10005, start).angle = getAngle(start, target.pos);
  }
  ai.move(monster, target.pos, dt);
  ai.ram(monster);
};
