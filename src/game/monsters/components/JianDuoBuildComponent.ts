import { randomNum } from "@/vq/scripts/helpers/numbers";
import { Vec2 } from "@/vq/scripts/Vec2";
import { FreshComponent } from "./FreshComponent";

/** The arrow tower. */
export class JianDuoBuildComponent extends FreshComponent {
  atkInterval = 2;
  totalAtkInterval = 5;
  isCanUseSkill = false;
  shootInterval = 0;
  totalShootInterval = 0.15;
  shootCount = 0;
  totalShootCount = 3;
  /** Where the arrows of skill 1 and of skill 2 start. */
  shootPosArr = [new Vec2(-80, 190), new Vec2(-80, 80)];
  randRange = [30, 60];
  totalSkill2Count = 4;
  skill2Count = 0;
  shoot2Interval = 0;
  shoot2TotalInterval = 0.2;
  useSkillIndex = 0;
  callMonsterId = 1066;

  get RandOffX(): number {
    return randomNum(this.randRange[0]!, this.randRange[1]!);
  }
}
