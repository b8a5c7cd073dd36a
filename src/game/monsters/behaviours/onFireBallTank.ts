/*
 * Drives along its own height towards the octopus, firing on the way whenever the timer allows,
 * and rams at the end of the step.
 */
import { distance } from "@/vq/scripts/helpers/geometry";
import { Vec2 } from "@/vq/scripts/Vec2";
import { FireBallPropComponent } from "../components/FireBallPropComponent";
import { FireBallTankComponent } from "../components/FireBallTankComponent";
import type { Behaviour } from "./Behaviour";

const RANGE = 600;

/** Rolls at the octopus and lobs fireballs. */
export const onFireBallTank: Behaviour = (ai, monster, dt, target) => {
  const tank = monster.getCompoent(FireBallTankComponent)!;
  const side = target.pos.x > monster.pos.x ? 1 : -1;
  monster.direction = side === 1 ? 1 : 2;
  if (distance(monster.pos, target.pos) <= RANGE) {
    // Counts only within range, so reloading stands still while the octopus is farther than 600
    // and goes on from there when it returns.
    tank.shootTimer -= dt;
    if (tank.shootTimer <= 0) {
      tank.shootTimer = 5;
      const start = new Vec2(monster.pos.x + 90 * side, monster.pos.y + 90 * side);
      const ball = ai.propSys.addProp(10003, start).entity.getComponent(FireBallPropComponent);
      // The point itself: the ball reads every frame where the octopus is.
      ball.shootTarget = target.pos;
      // Worked out at launch, so the ball carries the damage the tank dealt at that moment.
      ball.hurt = ai.monsterSystem.getHurt(monster);
    }
  }
  ai.move(monster, { x: target.pos.x, y: monster.pos.y }, dt);
  ai.ram(monster);
};
