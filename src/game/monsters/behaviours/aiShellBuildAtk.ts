/*
 * Shares its timing and rain with the arrow tower through towerSkills. The skill drawn there picks
 * both the muzzle and the kind of shot; the rain lasts many steps, the two others fire a single
 * shell.
 */
import { engine } from "@/engine";
import { randomNum } from "@/vq/scripts/helpers/numbers";
import { Vec2 } from "@/vq/scripts/Vec2";
import { ShellBuildComponent } from "../components/ShellBuildComponent";
import { ShellComponent } from "../components/ShellComponent";
import type { Behaviour } from "./Behaviour";
import { chooseSkill, endSkill, rain } from "./towerSkills";

const SHELL = 10011;
const RANGE = 1000;

/** The cannon tower: a rain of shells, one aimed at an octopus, or one that flies far. */
export const aiShellBuildAtk: Behaviour = (ai, monster, dt) => {
  const tower = monster.getCompoent(ShellBuildComponent)!;
  if (!chooseSkill(tower, dt) || !ai.playerIsNear(monster, RANGE)) return;
  const { pos } = monster;
  // The skill number is the index itself, so shootPosArr needs entries at 1, 2 and 3.
  const offset = tower.shootPosArr[tower.useSkillIndex]!;
  const start = new Vec2(pos.x + offset.x, pos.y + offset.y);
  const shoot = (target: Vec2, height?: number) => {
    const shell = ai.propSys.addProp(SHELL, start).entity.getComponent(ShellComponent);
    shell.init(start, target, height);
  };
  if (tower.useSkillIndex === 1) return rain(ai, monster, tower, dt, shoot);
  // This leaves useSkillIndex as it is, so the choice below still sees the drawn skill.
  endSkill(tower);
  const { octopuses } = ai;
  if (tower.useSkillIndex === 2) shoot(octopuses[randomNum(0, octopuses.length - 1)]!.pos);
  else shoot(new Vec2(pos.x - engine.screen.width, octopuses[0]!.pos.y), start.y);
};
