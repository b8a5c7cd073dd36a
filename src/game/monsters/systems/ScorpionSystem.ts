/*
 * Runs three skills per scorpion through one shared set of clocks: getting ready, wind-up, loop,
 * blow and cooldown. curUseSkill lets one skill at a time through the animated stages, while
 * cooldowns go on regardless. The stage that runSkill reports starts the real effect: the strike
 * lands after a delay, the shots and jets are handed out one by one over later frames. The strike
 * is asked first in a frame, then shots, then jets, so that is the order of preference when
 * several are ready. An electric shock stops all these clocks.
 */
import { ECSEvents } from "@/game/battle/ecs";
import { PlayerComponent } from "@/game/player/components/PlayerComponent";
import { Vec2 } from "@/vq/scripts/Vec2";
import { IceCubeComponent } from "../components/IceCubeComponent";
import { JetPropComponent } from "../components/JetPropComponent";
import { MonsterComponent } from "../components/MonsterComponent";
import { MonsterState } from "../components/MonsterState";
import { SCORPTIONTYPE } from "../components/SCORPTIONTYPE";
import type { ScorpionBaseComponent } from "../components/ScorpionBaseComponent";
import { ScorpionFireComponent } from "../components/ScorpionFireComponent";
import { ScorpionICEComponent } from "../components/ScorpionICEComponent";
import type { ScorpionSkill } from "../components/ScorpionSkill";
import { ScorpionVenomComponent } from "../components/ScorpionVenomComponent";
import { VenomComponent } from "../components/VenomComponent";
import { MonsterControlSystem } from "./MonsterControlSystem";

const STRIKE = 1;
const SHOTS = 2;
const JETS = 3;

/** Wind-up, loop and blow of each skill. */
const STATES = {
  [STRIKE]: [MonsterState.attack_1, MonsterState.attack_1_loop, MonsterState.attack_1_go],
  [SHOTS]: [MonsterState.attack_2, MonsterState.attack_2_loop, MonsterState.attack_2_go],
  [JETS]: [MonsterState.attack_3, MonsterState.attack_3_loop, MonsterState.attack_3_go],
} as const;

/** Projectile, jet and the jet's effect of each kind. */
const ELEMENTS = {
  [SCORPTIONTYPE.BASE]: { shot: 0, jet: 0, effect: 0 },
  [SCORPTIONTYPE.FIRE]: { shot: 10012, jet: 10016, effect: 10018 },
  [SCORPTIONTYPE.ICE]: { shot: 10013, jet: 10017, effect: 10019 },
  [SCORPTIONTYPE.VENOM]: { shot: 10014, jet: 10018, effect: 10020 },
} as const;

const KINDS = [ScorpionFireComponent, ScorpionICEComponent, ScorpionVenomComponent];

/** The scorpions: a pincer strike, shots of their element and a row of jets, in turns. */
export class ScorpionSystem extends MonsterControlSystem {
  static override readonly NAME = "ScorpionSystem";

  protected override onUpdate(dt: number): void {
    for (const kind of KINDS) this.ecs.components.each(kind, (scorpion) => this.step(scorpion, dt));
  }

  private step(scorpion: ScorpionBaseComponent & { shootInitPos: Vec2 }, dt: number): void {
    const monster = scorpion.entity.getComponent(MonsterComponent);
    if (!scorpion.isInit) {
      scorpion.isInit = true;
      scorpion.setCollide(monster);
      // The first frame only sets up the collision shapes; the clocks start with the next one.
      return;
    }
    if (monster.electricShock) return;
    this.arrestStaus(scorpion, monster, dt);
    this.shootStatus(scorpion, monster, dt);
    this.laserStatus(scorpion, monster, dt);
    this.shoot(scorpion, monster, dt);
  }

  /** The clocks of one skill; answers the stage that begins in this frame: 1 loop, 2 blow, 0 none. */
  private runSkill(
    scorpion: ScorpionBaseComponent,
    monster: MonsterComponent,
    index: keyof typeof STATES,
    skill: ScorpionSkill,
    dt: number,
  ): number {
    let begun = 0;
    // While another skill is in use, this one's readyTime stands still, so it waits its turn
    // instead of being lost.
    if (scorpion.curUseSkill === 0 || scorpion.curUseSkill === index) {
      const [start, loop, blow] = STATES[index];
      if (skill.status === 0 && runsOut(skill, "readyTime", dt)) {
        scorpion.curUseSkill = index;
        skill.status = 1;
        monster.state = start;
        skill.startAniTime = skill.startAniTotalTime;
      }
      // A clock set just above already loses dt in this frame: with dt 0.02 a wind-up of 0.5 has
      // 0.48 left. The totals must be above 0, since a clock set to 0 never runs out and the skill
      // would hold its turn for good.
      if (runsOut(skill, "startAniTime", dt)) {
        monster.state = loop;
        skill.aniTime = skill.aniTotalTime;
        begun = 1;
      }
      if (runsOut(skill, "aniTime", dt)) {
        skill.atkTime = skill.atkTotalTime;
        monster.state = blow;
        begun = 2;
      }
      if (runsOut(skill, "atkTime", dt)) {
        // Frees the turn at once: a skill that step asks later in this same frame can already take
        // it.
        scorpion.curUseSkill = 0;
        skill.cd = skill.totalCD;
        monster.state = MonsterState.idle;
      }
    }
    // Outside the test for the turn, so a skill recovers while another is in use. Status 0 then
    // lets readyTime count again.
    if (runsOut(skill, "cd", dt)) {
      skill.readyTime = skill.readyTotalTime;
      skill.status = 0;
    }
    return begun;
  }

  private arrestStaus(scorpion: ScorpionBaseComponent, monster: MonsterComponent, dt: number): void {
    // Checked before runSkill may set the clock, so the delay starts in the frame after the blow
    // begins. What counts is who touches the pincers when it ends, not when it starts.
    if (runsOut(scorpion, "atkTime", dt)) {
      const octopuses = this.ecs.components.all(PlayerComponent);
      for (const octopus of octopuses.filter(({ collide }) =>
        scorpion.arrestAtkCollide!.isCollide(collide),
      )) {
        this.monsterSystem.hitPlayer(monster, octopus);
      }
    }
    if (this.runSkill(scorpion, monster, STRIKE, scorpion.skill_Arrest, dt) === 2) {
      scorpion.atkTime = scorpion.atkTotalTime;
    }
  }

  private shootStatus(scorpion: ScorpionBaseComponent, monster: MonsterComponent, dt: number): void {
    if (this.runSkill(scorpion, monster, SHOTS, scorpion.skill_Shoot, dt) !== 2) return;
    scorpion.shootCount = scorpion.shootTotalCount;
    // With no interval left, the first shot leaves in this very frame, because step calls shoot
    // last.
    scorpion.shootIntervalTime = 0;
    scorpion.isUseShootSkill = true;
  }

  private laserStatus(scorpion: ScorpionBaseComponent, monster: MonsterComponent, dt: number): void {
    const begun = this.runSkill(scorpion, monster, JETS, scorpion.skill_Laser, dt);
    const { x, y } = monster.pos;
    if (begun === 1) {
      // The places are fixed when the loop begins and do not follow the scorpion. With
      // laserIntervalDis 100 and three jets they lie 100, 200 and 300 to the left of it, so the
      // marks on the map show where the jets will come.
      scorpion.laserSkillPos = Array.from(
        { length: scorpion.laserTotalCount },
        (_, i) => new Vec2(x - scorpion.laserIntervalDis * (i + 1), y - 30),
      );
      scorpion.laserSkillPos.forEach((place, i) => {
        this.trigger(ECSEvents.RENDER_TAG_MAP, place, 1 + 0.5 * i, 10001);
      });
    } else if (begun === 2) {
      scorpion.isUserLaser = true;
      scorpion.laserCount = scorpion.laserTotalCount;
    }
    // The row outlives its own skill: with curUseSkill back at 0 the jets go on, but they pause
    // while the strike or the shots are in use.
    if (!scorpion.isUserLaser || (scorpion.curUseSkill !== 0 && scorpion.curUseSkill !== JETS)) return;
    scorpion.laserIntervalTime -= dt;
    if (scorpion.laserIntervalTime > 0) return;
    scorpion.laserIntervalTime = scorpion.laserIntervalTotalTime;
    const { jet, effect } = ELEMENTS[scorpion.scorptionType];
    // Counts up while laserCount counts down: with a total of 3, counts 3, 2 and 1 give places 0,
    // 1 and 2, nearest first.
    const place = scorpion.laserSkillPos[scorpion.laserTotalCount - scorpion.laserCount]!;
    this.propSys.addProp(jet, place).entity.getComponent(JetPropComponent).effectId = effect;
    scorpion.laserCount--;
    if (!scorpion.laserCount) scorpion.isUserLaser = false;
  }

  /** The shots go on whatever the scorpion does meanwhile. */
  private shoot(
    scorpion: ScorpionBaseComponent & { shootInitPos: Vec2 },
    monster: MonsterComponent,
    dt: number,
  ): void {
    if (!scorpion.isUseShootSkill) return;
    if (!scorpion.shootCount) {
      scorpion.isUseShootSkill = false;
      return;
    }
    scorpion.shootIntervalTime -= dt;
    if (scorpion.shootIntervalTime > 0) return;
    scorpion.shootIntervalTime = scorpion.shootTotalIntervalTime;
    const { x, y } = monster.pos;
    const { shootInitPos, shootCount } = scorpion;
    const start = new Vec2(x + shootInitPos.x, y + shootInitPos.y);
    const { entity } = this.propSys.addProp(ELEMENTS[scorpion.scorptionType].shot, start);
    const ice = entity.find(IceCubeComponent);
    // shootCount falls with each shot, so the goals differ: with a count of 3 and intervalDir 100
    // the cubes aim 300, 200 and 100 to the left.
    if (ice) ice.targetPos = new Vec2(x - shootCount * ice.intervalDir, y);
    const venom = entity.find(VenomComponent);
    // Spread by speed instead: the first shot gets the largest multiple of offXSpeed, the last
    // gets it once.
    if (venom) venom.moveSpeed = shootCount * venom.offXSpeed;
    scorpion.shootCount--;
  }
}

/** Counts a clock down; true in the frame in which it runs out. */
function runsOut<K extends string>(clocks: Record<K, number>, clock: K, dt: number): boolean {
  // A clock that has run out stays silent until it is set again, so each setting gives a single
  // true. From 0.01 a dt of 0.016 leads to -0.006 and true, then false.
  if (clocks[clock] <= 0) return false;
  clocks[clock] -= dt;
  return clocks[clock] <= 0;
}
