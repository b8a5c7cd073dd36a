/*
 * Fires a volley of balls one by one, then pauses for shootPinBallTime before isShooting drops and
 * the next call sets up a new volley.
 */
import { Vec2 } from "@/vq/scripts/Vec2";
import { MonsterState } from "../components/MonsterState";
import type { Fight } from "./Fight";

const BALL = 10006;

/** Volleys of bouncing balls, the larger the more the hand is damaged. */
export function checkLeftHandStatus({ system, eagle, monster, dt }: Fight): void {
  if (!eagle.isShooting) {
    const ratio = eagle.leftHandRatio;
    // A ratio of 9 or more gives one ball, 6 gives two and 4 gives three.
    if (ratio > 0) eagle.shootPinBallCount = ratio >= 9 ? 1 : ratio >= 5 ? 2 : 3;
    eagle.shootPinBallTime = eagle.shootPinBallTotalTime;
    eagle.pinballInterval = eagle.pinballTotalInterval;
    eagle.isShooting = true;
  }
  if (eagle.shootPinBallCount > 0) {
    eagle.pinballInterval -= dt;
    if (eagle.pinballInterval > 0) return;
    // The first ball waits for pinballTotalInterval, later ones for 0.5.
    eagle.pinballInterval = 0.5;
    eagle.shootPinBallCount--;
    monster.state = MonsterState.shoot;
    system.propSys.addProp(BALL, new Vec2(monster.pos.x - 210, monster.pos.y + 430));
  } else {
    eagle.shootPinBallTime -= dt;
    if (eagle.shootPinBallTime <= 0) eagle.isShooting = false;
  }
}
