/*
 * Takes one step at a time: a step starts when the cooldown ends with the octopus near, runs for
 * walkTime, and sets the cooldown again.
 */
import { MonsterState } from "../components/MonsterState";
import type { Fight } from "./Fight";
import { shakeScreen } from "./shakeScreen";

const STEP = 45;

/** Heavy steps to the right while the octopus is near. */
export function walk({ system, eagle, monster, target, dt }: Fight): void {
  const isNear = Math.abs(target.pos.x - monster.pos.x) < eagle.walkDir;
  if (!eagle.isMoving && isNear && monster.pos.x < system.loadLenght) {
    // The cooldown stands still while the octopus is too far away or the monster has reached
    // loadLenght.
    if (eagle.walkCDTime > 0) eagle.walkCDTime -= dt;
    if (eagle.walkCDTime <= 0) {
      eagle.foot1InFloorTime = eagle.foot1InFloorTotalTime;
      eagle.isMoving = true;
      // The shift is a single jump at the start, skipped the first time: three steps move it 90.
      if (!eagle.isFirstMove) monster.pos.x += STEP;
      eagle.isFirstMove = false;
      eagle.walkTime = eagle.walkTotalTime;
      monster.state = MonsterState.walk;
    }
  }
  if (eagle.walkTime <= 0) return;
  eagle.walkTime -= dt;
  if (eagle.foot1InFloorTime > 0) {
    eagle.foot1InFloorTime -= dt;
    if (eagle.foot1InFloorTime <= 0) shakeScreen();
  }
  if (eagle.walkTime > 0) return;
  eagle.isMoving = false;
  eagle.walkCDTime = eagle.walkCDTotalTime;
  shakeScreen();
  monster.state = MonsterState.idle;
}
