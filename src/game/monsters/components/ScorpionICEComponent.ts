/*
 * Ice variant of the shared scorpion state: as many shots as the fire one, but at half the
 * interval, 0.5.
 */
import { Vec2 } from "@/vq/scripts/Vec2";
import { SCORPTIONTYPE } from "./SCORPTIONTYPE";
import { ScorpionBaseComponent } from "./ScorpionBaseComponent";

export class ScorpionICEComponent extends ScorpionBaseComponent {
  override scorptionType = SCORPTIONTYPE.ICE;
  override shootTotalCount = 3;
  override shootTotalIntervalTime = 0.5;
  shootInitPos = new Vec2(50, 650);
}
