/*
 * Fire variant of the shared scorpion state, with 3 shots at an interval of 1; the reset restores
 * these overrides, not the base zeros.
 */
import { Vec2 } from "@/vq/scripts/Vec2";
import { SCORPTIONTYPE } from "./SCORPTIONTYPE";
import { ScorpionBaseComponent } from "./ScorpionBaseComponent";

export class ScorpionFireComponent extends ScorpionBaseComponent {
  override scorptionType = SCORPTIONTYPE.FIRE;
  override shootTotalCount = 3;
  override shootTotalIntervalTime = 1;
  shootInitPos = new Vec2(0, 300);
}
