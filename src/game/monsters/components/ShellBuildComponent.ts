import { Vec2 } from "@/vq/scripts/Vec2";
import { FreshComponent } from "./FreshComponent";

/** The cannon tower. */
export class ShellBuildComponent extends FreshComponent {
  atkInterval = 2;
  totalAtkInterval = 5;
  isCanUseSkill = false;
  shootCount = 0;
  /** Where the shells of skills 1 to 3 start; the first place is free. */
  shootPosArr = [new Vec2(0, 0), new Vec2(-150, 210), new Vec2(-130, 110), new Vec2(-270, -70)];
  totalSkill2Count = 4;
  skill2Count = 0;
  shoot2Interval = 0;
  shoot2TotalInterval = 0.2;
  useSkillIndex = 0;
}
