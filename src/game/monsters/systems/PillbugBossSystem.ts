/*
 * Moves the boss first in each update, then lets its state decide what it does. It comes near the
 * octopus and then circles it; in idle, three clocks pick the next state, which is carried out
 * from the following frame on and leads back to idle. In the close state it is invincible, calls
 * monsters one after another and waits a while before it opens. Hits arrive separately as events
 * and push it back unless it is closed. An electric shock skips the movement and forces idle.
 */
import { ECSEvents } from "@/game/battle/ecs";
import type { Hurt } from "@/game/battle/objects";
import type { PlayerComponent } from "@/game/player/components/PlayerComponent";
import { getAngle } from "@/vq/scripts/helpers/geometry";
import { callMonster, circle, comeNear, repel } from "../circling";
import { MonsterComponent } from "../components/MonsterComponent";
import { MonsterState } from "../components/MonsterState";
import { PillbugBossComponent } from "../components/PillbugBossComponent";
import { MonsterControlSystem } from "./MonsterControlSystem";

const NEAR = 400;
const CIRCLE = [300, 500] as const;

/** The pill bug: circles the octopus, hatches small ones and hides in its shell. */
export class PillbugBossSystem extends MonsterControlSystem {
  static override readonly NAME = "PillbugSystem";

  constructor() {
    super();
    this.on(ECSEvents.ATK_MONSTER, this.onHit);
  }

  protected override onUpdate(dt: number, target: PlayerComponent): void {
    this.ecs.components.each(PillbugBossComponent, (boss) => {
      const monster = boss.entity.getComponent(MonsterComponent);
      if (!boss.isInit) {
        boss.isInit = true;
        monster.angle = 270;
        boss.angle = getAngle(monster.pos, target.pos);
      }
      this.move(boss, monster, target, dt);
      this.act(boss, monster, target, dt);
    });
  }

  private move(
    boss: PillbugBossComponent,
    monster: MonsterComponent,
    target: PlayerComponent,
    dt: number,
  ): void {
    if (monster.electricShock) {
      // This runs before act, so a shock cuts off whatever state was chosen: act then sees idle,
      // and only the skill clocks go on.
      monster.state = MonsterState.idle;
      // A shock can cut off the close state, whose last step would have lifted the invincibility,
      // so it is lifted here.
      if (monster.electricShockTimer <= 0.1) monster.isInvincible = false;
    } else if (boss.isnear) {
      circle(boss, monster, target.pos, dt, CIRCLE);
    } else {
      comeNear(boss, monster, target.pos, dt, NEAR);
    }
  }

  private act(
    boss: PillbugBossComponent,
    monster: MonsterComponent,
    target: PlayerComponent,
    dt: number,
  ): void {
    const call = (index: number) => {
      boss.call = boss.callConf[index]!;
      callMonster(this.monsterSystem, monster, boss.call, target.pos);
    };
    switch (monster.state) {
      case MonsterState.idle:
        this.setIdleStatus(dt, boss, monster);
        break;
      case MonsterState.attack:
        call(0);
        boss.angle = getAngle(monster.pos, target.pos);
        monster.state = MonsterState.idle;
        break;
      case MonsterState.shell:
        call(2);
        monster.state = MonsterState.idle;
        break;
      case MonsterState.close:
        // Calls come first, one whenever callJellyTime runs out. Each call also refills refTime,
        // so the wait before opening counts from the last call.
        if (boss.skill2Count < boss.skill2MaxCount) {
          boss.callJellyTime -= dt;
          if (boss.callJellyTime > 0) break;
          boss.callJellyTime = boss.callJellyCDTime;
          call(1);
          boss.skill2Count++;
          boss.refTime = boss.refTotalTime;
          boss.angle = getAngle(monster.pos, target.pos);
        } else {
          boss.refTime -= dt;
          if (boss.refTime > 0) break;
          boss.refTime = boss.refTotalTime;
          monster.state = MonsterState.idle;
          monster.isInvincible = false;
        }
    }
  }

  /** Three skills with clocks of their own; of those that come due together the last one is used. */
  private setIdleStatus(dt: number, boss: PillbugBossComponent, monster: MonsterComponent): void {
    const { hpRatio } = monster;
    // The clock fires in the idle frame after it has run out: 0.01 less a dt of 0.016 gives
    // -0.006, and the next idle frame attacks. Other states leave the clocks standing.
    if (boss.skill1Time > 0) {
      boss.skill1Time -= dt;
    } else {
      boss.skill1Time = boss.skill1CDTime;
      monster.state = MonsterState.attack;
    }
    if (hpRatio <= 7 && !monster.isInvincible) {
      if (boss.skill2Time > 0) {
        boss.skill2Time -= dt;
      } else {
        boss.skill2Time = boss.skill2CDTime;
        monster.state = MonsterState.close;
      }
    }
    if (hpRatio <= 3) {
      if (boss.skill3Time > 0) {
        boss.skill3Time -= dt;
      } else {
        boss.skill3Time = boss.skill3CDTime;
        monster.state = MonsterState.shell;
      }
    }
    // Tested after the three clocks, because skill 3 may have replaced close with shell in this
    // same frame; then the boss must stay vulnerable, as only close ends by lifting the
    // invincibility.
    if (monster.state === MonsterState.close) monster.isInvincible = true;
  }

  private onHit(id: string, hurt: Hurt): void {
    const boss = this.ecs.entities.getComponetByID(id, PillbugBossComponent);
    const monster = boss?.getCompoent(MonsterComponent);
    if (!boss || !monster || !this.target || monster.isDie || hurt.value <= 0 || boss.repelTimer > 0) return;
    if (monster.state === MonsterState.close && monster.isInvincible) return;
    repel(boss, monster, this.target.pos);
  }
}
