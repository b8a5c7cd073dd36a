import { JumpComponent } from "./JumpComponent";
import type { PropComponent } from "./PropComponent";

export class HopperBossComponent extends JumpComponent {
  override jumpCoolingTimer = 3;
  boomerang: PropComponent | null = null;
  boomerangF = 0;
  /** 1 outward, 2 returning */
  boomerangType = 0;
  /** A throw is allowed in this leap. */
  boomerangCooling = false;
  callCoolingTimer = 0;
  callDlayTimer = 0;
}
