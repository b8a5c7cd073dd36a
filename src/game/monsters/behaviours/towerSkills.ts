/*
 * Holds the skill cycle both towers share: wait, draw, act, wait again. isCanUseSkill stays set
 * from the draw until endSkill, and the counters are cleared only at the draw.
 */
import { engine } from "@/engine";
import { randomNum } from "@/vq/scripts/helpers/numbers";
import { Vec2 } from "@/vq/scripts/Vec2";
import type { MonsterComponent } from "../components/MonsterComponent";
import type { TowerComponent } from "../components/TowerComponent";
import type { MonsterAISystem } from "../systems/MonsterAISystem";

/** Waits for the next skill and draws it; answers whether one is under way. */
export function chooseSkill(tower: TowerComponent, dt: number): boolean {
  if (tower.atkInterval > 0) tower.atkInterval -= dt;
  if (tower.atkInterval <= 0 && !tower.isCanUseSkill) {
    tower.isCanUseSkill = true;
    tower.shootCount = 0;
    tower.skill2Count = 0;
    tower.useSkillIndex = randomNum(1, 3);
  }
  return tower.isCanUseSkill;
}

/**
 * Every skill has to come through here, or chooseSkill never draws another.
 */
export function endSkill(tower: TowerComponent): void {
  tower.isCanUseSkill = false;
  tower.atkInterval = tower.totalAtkInterval;
}

/** Shots that fall in equal steps before the tower, the farthest first. */
export function rain(
  ai: MonsterAISystem,
  monster: MonsterComponent,
  tower: TowerComponent,
  dt: number,
  shoot: (target: Vec2) => void,
): void {
  tower.shoot2Interval -= dt;
  if (tower.shoot2Interval > 0) return;
  tower.shoot2Interval = tower.shoot2TotalInterval;
  // The last shot is followed by one more interval before the skill ends.
  if (tower.skill2Count >= tower.totalSkill2Count) {
    endSkill(tower);
    return;
  }
  tower.skill2Count++;
  // The count has already gone up, so on a 1000 wide screen the shots land 1000, 750, 500 and 250
  // left of the tower.
  const reach = (engine.screen.width / 4) * (5 - tower.skill2Count);
  shoot(new Vec2(monster.pos.x - reach, ai.octopuses[0]!.pos.y));
}
