import { Collide } from "@/game/battle/objects";
import { FreshComponent } from "./FreshComponent";
import type { MonsterComponent } from "./MonsterComponent";

/** Sweeps over the octopus and fires a beam straight down. */
export class LaserPlaneComponent extends FreshComponent {
  laserAtking = false;
  laserAtkTime = 1.8;
  laserAtkTotalTime = 1.8;
  ligthAtkTime = 5;
  lightAtkTotalTime = 5;
  /** This attack has hit already. */
  isAtkPlayer = false;
  lasetCollide: Collide | null = null;
  targetPosX = 0;
  /** 1 heading right, 2 heading left */
  isMoveLeft = 2;

  setCollider(monster: MonsterComponent): void {
    this.lasetCollide = new Collide(monster, { width: 300, height: 50, offx: 0, offy: -180 });
  }
}
