/*
 * Venom variant of the shared scorpion state: 2 shots at an interval of 1, one fewer than fire and
 * ice.
 */
import { Vec2 } from "@/vq/scripts/Vec2";
import { SCORPTIONTYPE } from "./SCORPTIONTYPE";
import { ScorpionBaseComponent } from "./ScorpionBaseComponent";

export class ScorpionVenomComponent extends ScorpionBaseComponent {
  override scorptionType = SCORPTIONTYPE.VENOM;
  override shootTotalCount = 2;
  override shootTotalIntervalTime = 1;
  shootInitPos = new Vec2(50, 450);
}
