/*
 * Gives each monster one turn per update. A turn can end early: a held monster does nothing more,
 * a pushed one only slides, a shocked one only waits; otherwise the behaviours listed for its kind
 * run in order. Those behaviours receive this system as their first argument, so the public
 * methods further down are tools they can move, ram and search with.
 */
import type { Point } from "@/engine";
import type { Collide } from "@/game/battle/objects";
import { PlayerComponent } from "@/game/player/components/PlayerComponent";
import { TornadoComponent } from "@/game/player/components/TornadoComponent";
import { distance, getAngle } from "@/vq/scripts/helpers/geometry";
import { MonsterComponent } from "../components/MonsterComponent";
import { isBuilding } from "../isBuilding";
import { KINDS } from "../kinds";
import { advance, approach } from "../motion";
import { MonsterControlSystem } from "./MonsterControlSystem";

const REVEAL_DISTANCE = 200;
const KNOCK_BACK_SPEED = 100;

/** Moves every monster that is no boss, and lets the towers attack. */
export class MonsterAISystem extends MonsterControlSystem {
  static override readonly NAME = "MonsterAISystem";
  /**
   * Kept here because step is handed over as a fixed callback that takes only the monster.
   */
  private dt = 0;

  protected override onUpdate(dt: number): void {
    this.dt = dt;
    this.ecs.components.each(MonsterComponent, this.step);
  }

  private readonly step = (monster: MonsterComponent): void => {
    const target = this.target!;
    // Comes before the early returns, so even a held or shocked monster is revealed within 200.
    if (monster.isHide && distance(monster.middle, target.pos) < REVEAL_DISTANCE) monster.isHide = false;
    if (monster.isArrested) return;
    // Buildings ignore a push and carry on below. For others the push comes first, so the shock
    // timer stands still while they slide.
    if (monster.repelPos && !isBuilding(monster.conf)) {
      this.knockBack(monster, monster.repelPos, target);
      return;
    }
    if (monster.electricShock && monster.electricShockTimer > 0) {
      monster.electricShockTimer -= this.dt;
      if (monster.electricShockTimer <= 0) monster.electricShock = false;
      return;
    }
    const behaviours = KINDS[monster.conf.type].behaviours;
    if (!behaviours) return;
    for (const behave of behaviours) {
      behave(this, monster, this.dt, target);
      // A behaviour such as a ram can destroy the monster; the ones after it must not work on a
      // removed entity.
      if (monster.isDestroy) return;
    }
  };

  private knockBack(monster: MonsterComponent, goal: Point, target: PlayerComponent): void {
    approach(monster.pos, goal, KNOCK_BACK_SPEED * this.dt);
    // Closer than 10 counts as arrived. repelPos is cleared before the hook runs, so the hook is
    // called once per push.
    if (distance(monster.pos, goal) >= 10) return;
    monster.repelPos = null;
    KINDS[monster.conf.type].afterBlow?.(monster, target.pos);
  }

  /** One step towards a point. Whoever is caught in a whirlpool keeps its heading. */
  move(monster: MonsterComponent, goal: Point, dt: number): void {
    if (monster.isNeedDestory) return;
    const heading = getAngle(monster.pos, goal);
    advance(monster.pos, heading, monster.moveSpeed * dt);
    if (monster.conf.isRotate && !this.isInWhirlpool(monster)) monster.angle = heading;
  }

  private isInWhirlpool(monster: MonsterComponent): boolean {
    for (const { collider } of this.ecs.components.all(TornadoComponent)) {
      if (monster.collides.some((collide) => collide.isCollide(collider))) return true;
    }
    return false;
  }

  /** Rams and paralyses. */
  shock(monster: MonsterComponent): PlayerComponent | null {
    return this.ram(monster, (octopus) => this.monsterSystem.electricShockPlayer(octopus));
  }

  /** Another monster that an electric one touches, none of its own kind. */
  isCollideElect(monster: MonsterComponent): MonsterComponent | null {
    const others = this.ecs.components.all(MonsterComponent);
    for (const collide of monster.collides) {
      for (let i = others.length - 1; i >= 0; i--) {
        const other = others[i]!;
        // Comparing ids also rules out the monster itself.
        if (other.conf.id === monster.conf.id || isBuilding(other.conf)) continue;
        if (other.collides.some((body: Collide) => collide.isCollide(body))) return other;
      }
    }
    return null;
  }

  playerIsNear(monster: MonsterComponent, reach = 800): boolean {
    // Only the horizontal distance counts, and a distance of exactly the reach is still near.
    return this.octopuses.some((octopus) => Math.abs(octopus.pos.x - monster.pos.x) <= reach);
  }

  get octopuses(): readonly PlayerComponent[] {
    return this.ecs.components.all(PlayerComponent);
  }
}
