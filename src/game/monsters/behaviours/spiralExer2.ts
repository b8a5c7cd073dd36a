/*
 * Alternates between two modes told apart by shark.around: set, the shark dashes to that point;
 * null, it turns around targetPos. A finished half turn sets the dash point, and arriving there
 * clears it and takes new aim, which starts the next turn from the right place.
 */
import type { Point } from "@/engine";
import type { PlayerComponent } from "@/game/player/components/PlayerComponent";
import { distance, getAngle } from "@/vq/scripts/helpers/geometry";
import type { MonsterComponent } from "../components/MonsterComponent";
import { SpiralExer2Component } from "../components/SpiralExer2Component";
import { approach, towards } from "../motion";
import type { Behaviour } from "./Behaviour";
import { orbit } from "./orbit";

const DASH_SPEED = 200;
const DASH_LENGTH = 150;
const FAR = 667;

/** Half a turn around the place where the octopus was, then a dash at it. */
export const spiralExer2: Behaviour = (ai, monster, dt, target) => {
  const shark = monster.getCompoent(SpiralExer2Component)!;
  monster.direction = monster.pos.x > target.pos.x ? 1 : 2;
  if (shark.around) {
    const arrived = distance(monster.pos, shark.around) < 5;
    monster.angle = approach(monster.pos, shark.around, DASH_SPEED * dt);
    if (arrived) {
      shark.around = null;
      aim(shark, monster, target);
    }
  } else {
    if (shark.rval >= 180) {
      aim(shark, monster, target);
      // Uses the distance that aim has just refreshed. From 900 away the dash is 233 long and ends
      // 667 from the octopus; from 667 or nearer it is 150.
      shark.around = towards(monster.pos, target.pos, shark.dis > FAR ? shark.dis - FAR : DASH_LENGTH);
      shark.d = monster.direction === 1 ? 1 : -1;
      shark.rval = 0;
    }
    const turn = monster.moveSpeed * dt;
    shark.r += turn * shark.d;
    // Counts the turn without its sign, so 180 is reached in either direction, while r follows d.
    shark.rval += turn;
    orbit(monster, shark.targetPos, shark.r, shark.dis);
  }
  ai.ram(monster);
};

function aim(shark: SpiralExer2Component, monster: MonsterComponent, target: PlayerComponent): void {
  huntAgain(monster, target.pos);
  // A copy, so the centre stays put while the octopus swims on.
  shark.targetPos = target.pos.clone();
}

/** Begins its half turn where it is now. */
export function huntAgain(monster: MonsterComponent, octopus: Point): void {
  const shark = monster.getCompoent(SpiralExer2Component)!;
  shark.dis = distance(monster.pos, octopus);
  shark.r = getAngle(monster.pos, octopus);
}
