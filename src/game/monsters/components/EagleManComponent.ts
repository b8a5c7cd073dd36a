/*
 * Holds the whole fight state of the eagle man: separate hit points for body and hands, plus the
 * clocks and flags of its attacks and its walk. Many clocks come as a pair, a running value and a
 * total that keeps the full length. The reset on load restores both, so values set for one fight
 * must be set again after onload.
 */
import type { Collide } from "@/game/battle/objects";
import type { Vec2 } from "@/vq/scripts/Vec2";
import { tenths } from "../tenths";
import type { Anchor } from "./Anchor";
import { FreshComponent } from "./FreshComponent";

export class EagleManComponent extends FreshComponent {
  isInit = false;
  bornAtPosDir = 450;
  initTime = 7.4;
  bodyHp = 1000;
  bodyTotalHp = 1000;
  /** Body damage that calls the flying house. */
  separationHp = 800;
  isCallHouse = false;
  leftHandHp = 1000;
  /**
   * Divisor of leftHandRatio: change it together with leftHandHp, or the ratio no longer matches
   * the damage.
   */
  leftTotalHandHp = 1000;
  leftHandIsBroke = false;
  rightHandHp = 800;
  rightHandIsBroke = false;
  leftHandCollide: Collide | null = null;
  rightHandCollide: Collide | null = null;
  rightHandPos: Anchor | null = null;
  isShooting = false;
  shootPinBallCount = 0;
  pinballInterval = 1;
  pinballTotalInterval = 1;
  shootPinBallTime = 3.5;
  shootPinBallTotalTime = 3.5;
  isClockAtk = false;
  clockCDTime = 4;
  clockTotalCDTime = 4;
  waitClockAtkTime = 2;
  waitClockAtkTotalTime = 2;
  clockAtking = false;
  clockHitTime = 1.6;
  clockHitTotalTime = 1.6;
  clockAtkTime = 4.6;
  clockAtkTotalTime = 4.6;
  /** The swing can hit no more. */
  atkPlayer = false;
  isShootMissile = false;
  /**
   * Starts at half of shootMissileTotalCD, while the clock attack's timers start level with their
   * totals.
   */
  shootMissileCD = 5;
  shootMissileTotalCD = 10;
  redMissileCount = 0;
  blueMissileCount = 0;
  shootRedMissileTime = 0;
  shootRedMissileTotalTime = 0;
  shootBlueMissileTime = 0.9;
  shootBlueMissileTotalTime = 0.9;
  isShootRed = true;
  isShootBlue = true;
  missileTargetPos: Vec2 | null = null;
  isMoving = false;
  isFirstMove = true;
  walkTime = 0;
  walkTotalTime = 1.7;
  walkCDTime = 0;
  walkCDTotalTime = 3;
  foot1InFloorTime = 0.8;
  foot1InFloorTotalTime = 0.8;
  walkDir = 400;

  /**
   * Worked out on each read, so it follows damage at once; 500 of 1000 is half.
   */
  get leftHandRatio(): number {
    return tenths(this.leftHandHp, this.leftTotalHandHp);
  }

  get bodyRatio(): number {
    return tenths(this.bodyHp, this.bodyTotalHp);
  }
}
