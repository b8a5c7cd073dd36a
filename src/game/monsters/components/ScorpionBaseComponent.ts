/*
 * Holds the state of a scorpion's three skills, each with its own set of clocks, and the counters
 * for shots and jets. Subclasses override the type and the shot totals, which are 0 here.
 */
import { Collide } from "@/game/battle/objects";
import { Vec2 } from "@/vq/scripts/Vec2";
import { FreshComponent } from "./FreshComponent";
import type { MonsterComponent } from "./MonsterComponent";
import { SCORPTIONTYPE } from "./SCORPTIONTYPE";
import { ScorpionSkill } from "./ScorpionSkill";

/** What the three scorpions share. */
export class ScorpionBaseComponent extends FreshComponent {
  isInit = false;
  scorptionType = SCORPTIONTYPE.BASE;
  /** 0 none, 1 strike, 2 shots, 3 jets */
  curUseSkill = 0;
  /**
   * The arguments are the start animation, animation, attack, ready and cool-down times: here 0.3,
   * 0.8, 0.8, 2.5 and a full 6 seconds to begin with.
   */
  skill_Arrest = new ScorpionSkill(0.3, 0.8, 0.8, 2.5, 6);
  skill_Shoot = new ScorpionSkill(0.3, 0.6, 0.86, 2, 13);
  skill_Laser = new ScorpionSkill(1.3, 2, 0.76, 2, 18);
  arrestAtkCollide: Collide | null = null;
  atkTime = 0;
  atkTotalTime = 0.2;
  isUseShootSkill = false;
  shootCount = 0;
  shootTotalCount = 0;
  shootIntervalTime = 0;
  shootTotalIntervalTime = 0;
  isUserLaser = false;
  laserCount = 0;
  laserTotalCount = 4;
  laserIntervalDis = 300;
  laserIntervalTime = 0;
  laserIntervalTotalTime = 0.5;
  laserSkillPos: Vec2[] = [];

  /**
   * The box hangs on a point of its own, 450 to the left: a monster at x 1000 gives 550, and the
   * box stays there when the monster moves.
   */
  setCollide(monster: MonsterComponent): void {
    const pos = new Vec2(monster.pos.x - 450, monster.pos.y);
    this.arrestAtkCollide = new Collide({ pos, angle: 0 }, { width: 250, height: 300, offx: 0, offy: 50 });
  }
}
