/*
 * Runs the eagle man's missile attack in two stages. checkBodyStatus counts down the cooldown,
 * picks the numbers from bodyRatio, notes where the octopus is and sets isShootMissile.
 * checkShootMissile then fires red and blue on separate timers and, when both are done, restarts
 * the cooldown. The first must have run before the second, which relies on missileTargetPos.
 */
import { Vec2 } from "@/vq/scripts/Vec2";
import { MissilePropComponent } from "../components/MissilePropComponent";
import { MonsterState } from "../components/MonsterState";
import type { Fight } from "./Fight";

const RED_MISSILE = 10007;
const BLUE_MISSILE = 10008;

/** Begins a volley of missiles once the body is damaged. */
export function checkBodyStatus({ eagle, monster, target, dt }: Fight): void {
  if (eagle.shootMissileCD > 0) eagle.shootMissileCD -= dt;
  if (eagle.shootMissileCD > 0) return;
  const ratio = eagle.bodyRatio;
  if (ratio > 0 && ratio < 9) {
    eagle.redMissileCount = 4;
    // A ratio of 8 brings four red missiles alone, 5 brings four of both colours.
    eagle.blueMissileCount = ratio >= 7 ? 0 : 4;
  }
  if (!eagle.redMissileCount) return;
  eagle.shootRedMissileTime = eagle.shootRedMissileTotalTime;
  eagle.shootBlueMissileTime = eagle.shootBlueMissileTotalTime;
  eagle.isShootRed = eagle.isShootBlue = false;
  monster.state = MonsterState.shoot2;
  // A copy, so the volley falls where the octopus stood at this moment, even if it moves on.
  eagle.missileTargetPos = target.pos.clone();
  eagle.isShootMissile = true;
}

export function checkShootMissile(fight: Fight): void {
  const { eagle, monster, dt } = fight;
  eagle.shootRedMissileTime -= dt;
  eagle.shootBlueMissileTime -= dt;
  if (!eagle.isShootRed && eagle.shootRedMissileTime <= 0) {
    eagle.isShootRed = true;
    shootMissiles(fight, RED_MISSILE, eagle.redMissileCount, 0);
  }
  if (!eagle.isShootBlue && eagle.shootBlueMissileTime <= 0) {
    eagle.isShootBlue = true;
    shootMissiles(fight, BLUE_MISSILE, eagle.blueMissileCount, 125);
  }
  // A blue count of 0 still sets its flag when its timer runs out, so a red volley can end too.
  if (!eagle.isShootRed || !eagle.isShootBlue) return;
  eagle.isShootMissile = false;
  eagle.shootMissileCD = eagle.shootMissileTotalCD;
  monster.state = MonsterState.idle;
}

function shootMissiles({ system, eagle, monster }: Fight, id: number, count: number, offset: number): void {
  const { x, y } = eagle.missileTargetPos!;
  for (let s = 0; s < count; s++) {
    const prop = system.propSys.addProp(id, new Vec2(monster.pos.x + 200, monster.pos.y + 320));
    const missile = prop.entity.getComponent(MissilePropComponent);
    missile.hurt = system.monsterSystem.getHurt(monster);
    // With x at 1000, red missiles aim at 1000, 750, 500 and 250, and blue ones, offset by 125, at
    // 875, 625, 375 and 125.
    missile.target = new Vec2(x - 250 * s - offset, y);
  }
}
