/*
 * Fires a set number of beams at intervals, each from where the octopus is at that moment. `start`
 * refills the counters, and `run` picks a target anew for every beam, so a beam can go to another
 * monster than the one before. With no monster on the field, `astray` supplies a random point
 * instead.
 */
import { engine, type Point } from "@/engine";
import { Hurt } from "@/game/battle/objects";
import { MonsterComponent } from "@/game/monsters/components/MonsterComponent";
import { distance } from "@/vq/scripts/helpers/geometry";
import { vq } from "@/vq/scripts/vq";
import { LasingComponent } from "../components/LasingComponent";
import type { PlayerComponent } from "../components/PlayerComponent";
import { SkinSkill } from "./SkinSkill";

/** Without a monster, beams go somewhere within this distance. */
const ASTRAY = 400;

/** Beam after beam at the nearest monster. */
export class LaserSkill extends SkinSkill<LasingComponent> {
  readonly kind = LasingComponent;

  override start(skill: LasingComponent): void {
    skill.durationTime = skill.totalDurationTime;
    skill.laserCount = skill.totalLaserCount;
    skill.atkIntervalTime = skill.totalAtkIntervalTime;
  }

  /** It begins to cool down after the last beam. */
  override step(skill: LasingComponent, octopus: PlayerComponent, dt: number): void {
    if (skill.isUserSkill) this.run(skill, octopus, dt);
    else super.step(skill, octopus, dt);
  }

  protected run(skill: LasingComponent, { pos, playerID }: PlayerComponent, dt: number): void {
    // Tested before the timer, so the skill ends in the frame after the last beam without waiting
    // for another interval.
    if (skill.laserCount <= 0) {
      skill.isUserSkill = false;
      return;
    }
    // `start` fills this timer, so the first beam also waits a full interval.
    skill.atkIntervalTime -= dt;
    if (skill.atkIntervalTime > 0) return;
    skill.laserCount--;
    skill.atkIntervalTime = skill.totalAtkIntervalTime;
    const target = this.findNearlyMonster(pos) ?? astray(pos);
    this.system.createLasing(pos, target, new Hurt(playerID, skill.atk), skill.durationTime);
  }

  private findNearlyMonster(from: Point): Point | null {
    let nearest: Point | null = null;
    let least = Number.POSITIVE_INFINITY;
    for (const { middle } of this.system.ecs.components.all(MonsterComponent)) {
      const away = distance(middle, from);
      // At equal distance the monster met first stays the target.
      if (away >= least) continue;
      least = away;
      nearest = middle;
    }
    return nearest;
  }
}

function astray({ x, y }: Point): Point {
  // Drawn separately for each axis, sign included: from (100, 50), shifts of 300 and -120 lead to
  // (400, -70).
  const shift = () => vq.randomNum(0, ASTRAY) * (engine.random() < 0.5 ? -1 : 1);
  return { x: x + shift(), y: y + shift() };
}
