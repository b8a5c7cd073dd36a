import type { Collide } from "@/game/battle/objects";
import type { WaveMonster } from "@/game/battle/records";
import type { Anchor } from "./Anchor";
import { FreshComponent } from "./FreshComponent";

export class CrabbossComponent extends FreshComponent {
  isInit = false;
  isActive = false;
  eye: Anchor | null = null;
  leftFoot: Collide | null = null;
  rightFoot: Collide | null = null;
  moveTimer = 0;
  /** Further cycles to the left before the direction is chosen again. */
  leftCount = 0;
  footed1 = false;
  footed2 = false;
  upTimer = 0;
  footDelayTimer = 0;
  downTimer = 0;
  /** Pause between the two feet. */
  changeFoot = 0;
  /** 1 idle, 2 charging, 3 firing */
  laserState = 1;
  laserTimer = 5;
  islaserTarget = false;
  /** 1 waiting, 2 launching */
  missileState = 1;
  ismissile = false;
  missileTimer = 0;
  wave: WaveMonster[] = [
    { id: 1011, count: 1 },
    { id: 1001, count: 1 },
  ];
  callTimer = 6;
}
