/*
 * Holds the flight, beam and antitank state of the house, with running clocks that start level
 * with their totals.
 */
import { Collide } from "@/game/battle/objects";
import { FreshComponent } from "./FreshComponent";
import type { MonsterComponent } from "./MonsterComponent";

/** The flying house. */
export class WhiteHouseBossComponent extends FreshComponent {
  isInit = false;
  flyHeight = 200;
  /** Entity id of the eagle man that called it. */
  bindMonster = "";
  targetPosX = 0;
  /** 1 flying right, 2 flying left */
  isMoveLeft = 0;
  ligthAtkTime = 5;
  lightAtkTotalTime = 5;
  laserAtking = false;
  readyAtkTime = 2;
  readyAtkTotalTime = 2;
  laserAtkTime = 1.5;
  laserAtkTotalTime = 1.5;
  isAtkPlayer = false;
  lasetCollide: Collide | null = null;
  antitankTime = 2;
  antitankTotalTime = 2;

  /**
   * Run this after the monster's onload and init: onload empties the collider list, and the
   * monster's middle is read from the first entry, which must stay the body box. The field keeps
   * the same object that is in the list, so deleteCollide can find it by identity.
   */
  setCollider(monster: MonsterComponent): void {
    this.lasetCollide = new Collide(monster, { width: 100, height: 350, offx: 0, offy: -200 });
    monster.addCollide(this.lasetCollide);
  }
}
