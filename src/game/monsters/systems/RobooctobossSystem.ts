/*
 * Runs the boss as a small state machine kept in formState. After coming near, it circles the
 * octopus while its claws spin with it; low health sends it through retracting and extending into
 * its second form, which also strikes from far off at intervals. Movement comes first in a frame,
 * then the claws are placed and tested, so they hit where the boss now stands. A claw contact or a
 * hit from outside can switch it to being knocked back, and from there it returns to circling.
 */
import { ECSEvents } from "@/game/battle/ecs";
import type { Hurt } from "@/game/battle/objects";
import type { PlayerComponent } from "@/game/player/components/PlayerComponent";
import { distance, getAngle } from "@/vq/scripts/helpers/geometry";
import { randomNum } from "@/vq/scripts/helpers/numbers";
import { Vec2 } from "@/vq/scripts/Vec2";
import { comeNear } from "../circling";
import { BoosClaw } from "../components/BoosClaw";
import { MonsterComponent } from "../components/MonsterComponent";
import { RobooctobossComponent } from "../components/RobooctobossComponent";
import { approach, putOnCircle, towards } from "../motion";
import { MonsterControlSystem } from "./MonsterControlSystem";

const SMALL_FISH = 1006;
const NEAR = 350;
const NEAREST = 60;
const FARTHEST = 400;
/**
 * Limit for mx, the sweep since the last change of direction. With d at 1 or -1 it equals one and
 * a half turns.
 */
const REVERSAL = 540;
const OUT_OF_SIGHT = 1600;
const PAUSE = 2;

/** What it does, as `formState`. */
const CIRCLING = 0;
const RETRACTING = 1;
const EXTENDING = 2;
const KNOCKED_BACK = 3;
const REVERSING = 4;
const STRIKING = 5;

/** The robot octopus: spins around the octopus, grows two more arms and dives out of the dark. */
export class RobooctobossSystem extends MonsterControlSystem {
  static override readonly NAME = "RobooctobossSystem";

  constructor() {
    super();
    this.on(ECSEvents.ATK_MONSTER, this.onHit);
  }

  protected override onUpdate(dt: number, target: PlayerComponent): void {
    this.ecs.components.each(RobooctobossComponent, (boss) => {
      const monster = boss.entity.getComponent(MonsterComponent);
      if (!monster.electricShock) this.step(boss, monster, target, dt);
    });
  }

  private step(
    boss: RobooctobossComponent,
    monster: MonsterComponent,
    target: PlayerComponent,
    dt: number,
  ): void {
    if (!boss.isInit) {
      boss.isInit = true;
      boss.angle = getAngle(monster.pos, target.pos);
      this.initState(boss);
    }
    if (!boss.isnear) {
      comeNear(boss, monster, target.pos, dt, NEAR);
      return;
    }
    // Taken before act, so a change of form shows in the spin one frame later. With moveSpeed 20
    // and dt 0.1 the claws turn 3 degrees in the first form and 32 in the second.
    const spin = dt * monster.moveSpeed * (boss.form === 1 ? 1.5 : 16);
    if (!this.act(boss, monster, target, dt)) return;
    this.clawCollide(boss, monster, target);
    boss.callInterval -= dt;
    monster.angle += spin;
    if (boss.repelTimer > 0) boss.repelTimer -= dt;
  }

  private initState(boss: RobooctobossComponent): void {
    // The arms at 90 and 270 leave a remainder and get one set of measures, those at 0 and 180 the
    // other. clawCollide tells them apart by the same test on baseAngle, so the two must agree.
    boss.claws1 = [0, 90, 180, 270].map((angle) =>
      angle % 180 ? new BoosClaw(angle, 80, 120) : new BoosClaw(angle, 10, 300),
    );
    boss.claws2 = [0, 60, 120, 180, 240, 300].map((angle) => new BoosClaw(angle, 60, 130));
  }

  /** Answers false when something new begins, which takes the rest of the frame. */
  private act(
    boss: RobooctobossComponent,
    monster: MonsterComponent,
    target: PlayerComponent,
    dt: number,
  ): boolean {
    switch (boss.formState) {
      case CIRCLING:
        return this.circle(boss, monster, target, dt);
      case RETRACTING:
      case EXTENDING:
        // Both stages share formTimer: circle sets it to 1 for retracting, and it is set to 1
        // again for extending. The form changes only at the end, so the first set of claws goes on
        // hitting for these two seconds.
        boss.formTimer -= dt;
        if (boss.formTimer > 0) break;
        if (boss.formState === RETRACTING) {
          boss.formTimer = 1;
          boss.formState = EXTENDING;
        } else {
          boss.formTimer = 0;
          boss.formState = CIRCLING;
          boss.form = 2;
        }
        break;
      case KNOCKED_BACK:
        if (!this.rush(monster, boss.repelPos!, 500, dt)) break;
        boss.repelPos = null;
        // The push has changed the gap, so the radius is measured again; otherwise circle would go
        // on from the old one. A value above 400 is cut to 400 there.
        boss.distance = distance(monster.pos, target.pos);
        boss.changeTimer = 0;
        boss.formState = CIRCLING;
        break;
      case REVERSING:
        boss.changeTimer -= dt;
        if (boss.changeTimer <= 0) boss.formState = CIRCLING;
        break;
      case STRIKING:
        if (this.rush(monster, boss.strikePos!, 1000, dt)) this.turnStrike(boss, monster, target);
    }
    return true;
  }

  private rush(monster: MonsterComponent, goal: Vec2, speed: number, dt: number): boolean {
    approach(monster.pos, goal, speed * dt);
    // Being within 5 units counts as arrival, so the goal need not be met exactly.
    return distance(monster.pos, goal) < 5;
  }

  private circle(
    boss: RobooctobossComponent,
    monster: MonsterComponent,
    target: PlayerComponent,
    dt: number,
  ): boolean {
    if (boss.form === 1 && monster.hpRatio <= 4) {
      boss.formTimer = 1;
      boss.formState = RETRACTING;
      return false;
    }
    if (boss.form === 2) {
      // Runs only while circling in the second form, so knock-backs, reversals and the strike
      // itself do not use up the 12 seconds between strikes.
      boss.strikeTimer -= dt;
      if (boss.strikeTimer <= 0) {
        boss.strikeTimer = 12;
        boss.formState = STRIKING;
        boss.strikeState = 1;
        boss.strikePos = towards(monster.pos, target.pos, -OUT_OF_SIGHT);
        return false;
      }
    }
    if (boss.mx > REVERSAL) {
      boss.mx = 0;
      boss.d = -boss.d;
      boss.changeTimer = 0.5;
      // For the next half second the position stands still while the claws keep spinning. The
      // current frame still takes a step, already in the new direction.
      boss.formState = REVERSING;
    }
    // The circle tightens by 30 units a second of circling and stays between 60 and 400: from 400
    // it takes about 11 seconds to reach 60.
    boss.distance = Math.min(FARTHEST, Math.max(NEAREST, boss.distance - 30 * dt));
    const step = dt * monster.moveSpeed;
    boss.angle += step * boss.d;
    boss.mx += step;
    putOnCircle(monster.pos, target.pos, boss.angle, boss.distance);
    return true;
  }

  /** Out of sight it jumps to a random side and dives; at the octopus the strike is over. */
  private turnStrike(boss: RobooctobossComponent, monster: MonsterComponent, target: PlayerComponent): void {
    if (boss.strikeState === 2) {
      boss.formState = CIRCLING;
      return;
    }
    // Stage 1 was the way out, stage 2 is the dive. Start and goal share one direction, so the
    // dive is a straight run of 1540 units, about a second and a half at speed 1000. The goal is
    // fixed now and does not follow the octopus.
    boss.strikeState = 2;
    const direction = randomNum(0, 360);
    boss.strikePos = new Vec2();
    putOnCircle(boss.strikePos, target.pos, direction, NEAREST);
    putOnCircle(monster.pos, target.pos, direction, OUT_OF_SIGHT);
    boss.distance = OUT_OF_SIGHT;
    boss.angle = direction;
  }

  private clawCollide(boss: RobooctobossComponent, monster: MonsterComponent, target: PlayerComponent): void {
    // Both sets are placed, even the one not in use and even during the pause, so neither is left
    // behind when the form changes.
    for (const claws of [boss.claws1, boss.claws2]) {
      for (const claw of claws) claw.follow(monster.pos, monster.angle);
    }
    if (boss.callInterval > 0) return;
    for (const claw of boss.form === 1 ? boss.claws1 : boss.claws2) {
      const octopus = this.isCollideByCollide(claw.collide);
      if (!octopus) continue;
      // One pause serves all claws: the first contact ends the search, and for 2 seconds no claw
      // is tested.
      boss.callInterval = PAUSE;
      const isLong = boss.form === 1 && claw.baseAngle % 180 === 0;
      if (isLong) {
        this.monsterSystem.createMonster(SMALL_FISH, towards(claw.pos, monster.pos, 50), true);
      } else {
        this.monsterSystem.hitPlayer(monster, octopus);
        this.repel(boss, monster, target, 200);
      }
      return;
    }
  }

  private repel(
    boss: RobooctobossComponent,
    monster: MonsterComponent,
    target: PlayerComponent,
    push: number,
  ): void {
    // The negative length puts the goal on the side away from the octopus. Whatever state was
    // running is replaced, a strike included. repelTimer holds off only onHit; claw contacts are
    // limited by callInterval.
    boss.repelPos = towards(monster.pos, target.pos, -push);
    boss.repelTimer = 2;
    boss.formState = KNOCKED_BACK;
  }

  private onHit(id: string, hurt: Hurt): void {
    const boss = this.ecs.entities.getComponetByID(id, RobooctobossComponent);
    const monster = boss?.getCompoent(MonsterComponent);
    if (!boss || !monster || !this.target || monster.isDie || hurt.value <= 0 || boss.repelTimer > 0) return;
    // A push here would replace formState before form becomes 2, and circle would have to start
    // the change all over again.
    if (boss.formState === RETRACTING || boss.formState === EXTENDING) return;
    this.repel(boss, monster, this.target, 100);
  }
}
