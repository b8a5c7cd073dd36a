import { FreshComponent } from "./FreshComponent";

/** A building that fights back with one of three skills at a time. */
export abstract class TowerComponent extends FreshComponent {
  atkInterval = 2;
  totalAtkInterval = 5;
  isCanUseSkill = false;
  useSkillIndex = 0;
  shootCount = 0;
  /** Shots that rain down, one after the other. */
  totalSkill2Count = 4;
  skill2Count = 0;
  shoot2Interval = 0;
  shoot2TotalInterval = 0.2;
}
