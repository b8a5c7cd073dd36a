import type { Point } from "@/engine";
import { distance, getAngle } from "@/vq/scripts/helpers/geometry";
import { randomNum } from "@/vq/scripts/helpers/numbers";
import type { CallEntry } from "./components/CallEntry";
import type { CirclingComponent } from "./components/CirclingComponent";
import type { MonsterComponent } from "./components/MonsterComponent";
import { approach, putOnCircle, towards } from "./motion";
import type { MonsterSystem } from "./systems/MonsterSystem";

/** Half-turns until a circling boss goes the other way. */
const REVERSAL = 540;
const PAUSE = 0.5;
const KNOCK_BACK_SPEED = 500;
const SHRINKING = 10;

const before = { x: 0, y: 0 };

/** Swims up to the octopus until it is close enough to circle it. */
export function comeNear(
  boss: CirclingComponent,
  monster: MonsterComponent,
  octopus: Point,
  dt: number,
  reach: number,
): void {
  const gap = distance(monster.pos, octopus);
  boss.isnear = gap <= reach;
  if (boss.isnear) boss.distance = gap;
  else approach(monster.pos, octopus, monster.moveSpeed * dt);
}

/** Knock-back, pause, reversal or a step on the circle, whichever is due. */
export function circle(
  boss: CirclingComponent,
  monster: MonsterComponent,
  octopus: Point,
  dt: number,
  [nearest, farthest]: readonly [number, number],
): void {
  if (boss.repelPos) {
    approach(monster.pos, boss.repelPos, KNOCK_BACK_SPEED * dt);
    boss.changeTimer = 0;
    if (distance(monster.pos, boss.repelPos) < 5) {
      boss.repelPos = null;
      boss.distance = distance(monster.pos, octopus);
    }
  } else if (boss.changeTimer > 0) {
    boss.changeTimer -= dt;
  } else {
    if (boss.mx > REVERSAL) {
      boss.mx = 0;
      boss.d = -boss.d;
      boss.changeTimer = PAUSE;
    }
    circularMotion(boss, monster, octopus, dt, nearest, farthest);
  }
  if (boss.repelTimer > 0) boss.repelTimer -= dt;
}

function circularMotion(
  boss: CirclingComponent,
  monster: MonsterComponent,
  octopus: Point,
  dt: number,
  nearest: number,
  farthest: number,
): void {
  boss.distance = Math.min(farthest, Math.max(nearest, boss.distance - SHRINKING * dt));
  // Slowing doesn't reach the circle.
  const step = dt * monster.conf.moveSpeed;
  boss.angle += step * boss.d;
  boss.mx += step;
  before.x = monster.pos.x;
  before.y = monster.pos.y;
  putOnCircle(monster.pos, octopus, boss.angle, boss.distance);
  const forward = boss.d < 0;
  monster.angle = forward ? getAngle(before, monster.pos) : getAngle(monster.pos, before);
  monster.direction = forward ? 2 : 1;
}

/** A hit pushes a boss straight away from the octopus, at most once in a while. */
export function repel(boss: CirclingComponent, monster: MonsterComponent, octopus: Point): void {
  boss.repelPos = towards(monster.pos, octopus, -50);
  boss.repelTimer = 3;
}

/** Hatches the monsters of a call, next to the boss or where they start by themselves. */
export function callMonster(
  monsters: MonsterSystem,
  boss: MonsterComponent,
  { wave, posType }: CallEntry,
  octopus: Point,
): void {
  const mouth = towards(boss.pos, octopus, 80);
  for (const { pos } of monsters.hatchWave(wave)) {
    if (posType !== 2) continue;
    pos.x = mouth.x + randomNum(-30, 30);
    pos.y = mouth.y + randomNum(-30, 30);
  }
}
