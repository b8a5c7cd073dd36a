/*
 * Drives the hammer through cooldown, wind-up and sweep, chosen by isClockAtk and clockAtking.
 * Hand position and collision box are changed together, and raiseHand puts both back to rest
 * before and after a sweep. Both must exist on the eagle man by then.
 */
import type { EagleManComponent } from "../components/EagleManComponent";
import type { MonsterComponent } from "../components/MonsterComponent";
import { MonsterState } from "../components/MonsterState";
import type { Fight } from "./Fight";
import { shakeScreen } from "./shakeScreen";

export const RAISED = { width: 100, height: 300 };

/** The hammer: a long wind-up, then a sweep down to the road. */
export function checkRightHandStatus(fight: Fight): void {
  const { eagle, monster, dt } = fight;
  if (!eagle.isClockAtk) {
    // Counts only between attacks, so the full cooldown follows the end of a sweep.
    eagle.clockCDTime -= dt;
    if (eagle.clockCDTime > 0) return;
    eagle.clockCDTime = eagle.clockTotalCDTime;
    eagle.clockAtkTime = eagle.clockAtkTotalTime;
    eagle.clockHitTime = eagle.clockHitTotalTime;
    monster.state = MonsterState.zhong;
    eagle.clockAtking = false;
    eagle.isClockAtk = true;
  } else if (!eagle.clockAtking) {
    eagle.waitClockAtkTime -= dt;
    if (eagle.waitClockAtkTime > 0) return;
    eagle.waitClockAtkTime = eagle.waitClockAtkTotalTime;
    eagle.clockAtking = true;
    eagle.atkPlayer = false;
    raiseHand(eagle, monster);
  } else {
    swing(fight);
  }
}

function swing({ system, eagle, monster, dt }: Fight): void {
  const hand = eagle.rightHandPos!;
  const box = eagle.rightHandCollide!;
  // From rest, width grows by 80 at 128 and height shrinks by 130 at 208, so both finish after a
  // summed dt of about 0.625.
  if (box.width < 180) box.width += 128 * dt;
  if (box.height > 170) box.height -= 208 * dt;
  if (hand.pos.x > monster.pos.x - 180) hand.pos.x -= 230 * dt;
  if (hand.pos.y > monster.pos.y + 70) hand.pos.y -= 322 * dt;
  box.resetRect();
  eagle.atkPlayer ||= system.hitWith(monster, box);
  if (eagle.clockHitTime > 0) {
    eagle.clockHitTime -= dt;
    if (eagle.clockHitTime <= 0) {
      // Marks the hit as done even if nothing was struck, so the rest of the sweep does no harm.
      // The timer stays at or below zero, so the screen shakes once.
      eagle.atkPlayer = true;
      shakeScreen();
    }
  }
  eagle.clockAtkTime -= dt;
  if (eagle.clockAtkTime > 0) return;
  eagle.clockAtkTime = eagle.clockAtkTotalTime;
  raiseHand(eagle, monster);
  eagle.isClockAtk = false;
  monster.state = MonsterState.idle;
}

/** The hammer at rest. */
export function raiseHand(
  { rightHandPos, rightHandCollide }: EagleManComponent,
  { pos }: MonsterComponent,
): void {
  const hand = rightHandPos!.pos;
  hand.x = pos.x + 220;
  hand.y = pos.y + 230;
  const box = rightHandCollide!;
  box.width = RAISED.width;
  box.height = RAISED.height;
  box.resetRect();
}
