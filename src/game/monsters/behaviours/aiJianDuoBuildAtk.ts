/*
 * Each step first lets chooseSkill draw or keep a skill, then carries on with the drawn one.
 * Volleys and rain run over many steps and keep their counters on the tower, while the mummy call
 * is over in one.
 */
import { ECSEvents } from "@/game/battle/ecs";
import { Vec2 } from "@/vq/scripts/Vec2";
import { BowArrowComponent } from "../components/BowArrowComponent";
import { JianDuoBuildComponent } from "../components/JianDuoBuildComponent";
import type { Behaviour } from "./Behaviour";
import { chooseSkill, endSkill, rain } from "./towerSkills";

const ARROW = 10010;
const RANGE = 1000;

/** The arrow tower: a volley at every octopus, a rain of arrows, or a mummy. */
export const aiJianDuoBuildAtk: Behaviour = (ai, monster, dt) => {
  const tower = monster.getCompoent(JianDuoBuildComponent)!;
  // chooseSkill stands first so that its wait also runs down out of range; a drawn skill is then
  // held until a player is near.
  if (!chooseSkill(tower, dt) || !ai.playerIsNear(monster, RANGE)) return;
  const { pos } = monster;
  const shoot = (offset: Vec2, target: Vec2) => {
    const start = new Vec2(pos.x + offset.x, pos.y + offset.y);
    const arrow = ai.propSys.addProp(ARROW, start).entity.getComponent(BowArrowComponent);
    arrow.init(start, target);
  };
  if (tower.useSkillIndex === 1) {
    tower.shootInterval -= dt;
    if (tower.shootInterval > 0) return;
    tower.shootInterval = tower.totalShootInterval;
    // Tested after the interval, so the skill ends one interval after its last volley.
    if (tower.shootCount >= tower.totalShootCount) return endSkill(tower);
    tower.shootCount++;
    for (const octopus of ai.octopuses) {
      // With RandOffX at 50, the volleys aim 0, 50, then 100 to the right of each octopus.
      const spread = (tower.shootCount - 1) * tower.RandOffX;
      shoot(tower.shootPosArr[0]!, new Vec2(octopus.pos.x + spread, octopus.pos.y));
    }
  } else if (tower.useSkillIndex === 2) {
    rain(ai, monster, tower, dt, (target) => shoot(tower.shootPosArr[1]!, target));
  } else {
    endSkill(tower);
    ai.trigger(ECSEvents.CALL_MONSTER, tower.callMonsterId, new Vec2(pos.x - 150, -200));
  }
};
