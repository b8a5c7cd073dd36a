import { randomNum } from "@/vq/scripts/helpers/numbers";
import { Vec2 } from "@/vq/scripts/Vec2";
import { TowerComponent } from "./TowerComponent";

/** The arrow tower. */
export class JianDuoBuildComponent extends TowerComponent {
  shootInterval = 0;
  totalShootInterval = 0.15;
  totalShootCount = 3;
  /** Where the arrows of skill 1 and of skill 2 start. */
  shootPosArr = [new Vec2(-80, 190), new Vec2(-80, 80)];
  randRange = [30, 60];
  callMonsterId = 1066;

  get RandOffX(): number {
    return randomNum(this.randRange[0]!, this.randRange[1]!);
  }
}
