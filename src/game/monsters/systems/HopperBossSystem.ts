/*
 * Moves two kinds of jumpers, a boss and the small ones it releases, through the same cycle of
 * resting, leaping and landing. `takeOff` stores the curve of a leap, `fly` follows it and
 * switches to `jumpEnd`, and `hasLanded` leads back to `idle`; all three work on the timers of the
 * jumper's component. The boss also has one boomerang at a time, thrown during a leap and called
 * back by the next, and releases small hoppers when its health is low.
 */
import { ECSEvents } from "@/game/battle/ecs";
import type { PlayerComponent } from "@/game/player/components/PlayerComponent";
import { distance, getAngle } from "@/vq/scripts/helpers/geometry";
import { randomNum } from "@/vq/scripts/helpers/numbers";
import { Vec2 } from "@/vq/scripts/Vec2";
import { HopperBossComponent } from "../components/HopperBossComponent";
import type { JumpComponent } from "../components/JumpComponent";
import { MiniHopperComponent } from "../components/MiniHopperComponent";
import { MonsterComponent } from "../components/MonsterComponent";
import { MonsterState } from "../components/MonsterState";
import { advance } from "../motion";
import { MonsterControlSystem } from "./MonsterControlSystem";

const BOOMERANG = 10001;
const BOOMERANG_SPEED = 450;
const OUTWARD = 1;
const RETURNING = 2;
const MINI_HOPPER = 1022;
const REST = 3;
const LANDING = 0.2;

/** The kangaroo boss with its boomerang, and the small hoppers that it lets out. */
export class HopperBossSystem extends MonsterControlSystem {
  static override readonly NAME = "HopperBossSystem";

  constructor() {
    super();
    // Just the boss's own step moves the boomerang, so without this it would be left hanging after
    // the boss's death.
    this.on(ECSEvents.KILL_MONSTER, (id: string) => {
      const boss = this.ecs.entities.getComponetByID(id, HopperBossComponent);
      if (boss) this.dropBoomerang(boss);
    });
  }

  protected override onUpdate(dt: number, target: PlayerComponent): void {
    this.ecs.components.each(HopperBossComponent, (boss) => this.stepBoss(boss, target, dt));
    this.ecs.components.each(MiniHopperComponent, (hopper) => this.stepMini(hopper, target, dt));
  }

  private stepBoss(boss: HopperBossComponent, target: PlayerComponent, dt: number): void {
    const monster = boss.entity.getComponent(MonsterComponent);
    // A shock also stops the boomerang in the air, since that is moved at the end of this method.
    if (monster.electricShock) return;
    // This cooldown runs in whatever state the boss is, the one for leaps just while it is idle.
    if (boss.callCoolingTimer > 0) boss.callCoolingTimer -= dt;
    if (monster.state === MonsterState.idle) {
      boss.jumpCoolingTimer -= dt;
      face(monster, target);
      // A leap that is due goes before a call.
      if (boss.jumpCoolingTimer <= 0) this.jump(boss, monster, target);
      else if (boss.callCoolingTimer <= 0 && monster.hpRatio < 4) {
        boss.callCoolingTimer = 8;
        boss.callDlayTimer = 0.4;
        monster.state = MonsterState.open;
      }
    }
    // The states are checked one after another without else, so a leap begun above starts its
    // crouch in this same update.
    if (monster.state === MonsterState.jump) {
      const share = fly(boss, monster, 0.4, dt);
      if (share >= 1) {
        this.trigger(ECSEvents.RENDER_DES_ROAD, new Vec2(monster.pos.x, target.pos.y - 50), 2);
      } else if (share > 0.5 && !boss.boomerang && boss.boomerangCooling && monster.hpRatio < 7) {
        boss.boomerang = this.propSys.addProp(BOOMERANG, monster.pos);
        boss.boomerangF = getAngle(monster.pos, target.pos);
        boss.boomerangType = OUTWARD;
        boss.boomerangCooling = false;
      }
    }
    // The blow falls once, when the landing moment is over, and not at touchdown itself.
    if (monster.state === MonsterState.jumpEnd && hasLanded(boss, monster, dt)) {
      const octopus = this.isCollideByMonster(monster);
      if (octopus) this.monsterSystem.hitPlayer(monster, octopus);
    }
    if (monster.state === MonsterState.open) {
      boss.callDlayTimer -= dt;
      if (boss.callDlayTimer <= 0) {
        monster.state = MonsterState.idle;
        // The small hopper comes out 50 units to the side that the boss faces.
        const side = monster.direction === 1 ? -1 : 1;
        const place = new Vec2(monster.pos.x + 50 * side, monster.pos.y - 48);
        this.monsterSystem.createMonster(MINI_HOPPER, place);
      }
    }
    this.moveBoomerang(boss, monster, dt);
  }

  private jump(boss: HopperBossComponent, monster: MonsterComponent, target: PlayerComponent): void {
    const x = randomNum(target.pos.x - 400, target.pos.x + 400);
    takeOff(boss, monster, x, 600);
    // A boomerang still in the air is called back instead, so this leap brings no new throw.
    if (boss.boomerang) boss.boomerangType = RETURNING;
    else boss.boomerangCooling = true;
  }

  private moveBoomerang(boss: HopperBossComponent, monster: MonsterComponent, dt: number): void {
    const { boomerang } = boss;
    if (!boomerang) return;
    const returns = boss.boomerangType === RETURNING;
    const gap = distance(boomerang.pos, monster.pos);
    const step = BOOMERANG_SPEED * dt;
    const heading = returns ? getAngle(boomerang.pos, monster.pos) : boss.boomerangF;
    // On the way out it keeps the heading of the throw; on the way back it aims anew at the boss,
    // and the step is cut to the gap so that it does not fly past.
    advance(boomerang.pos, heading, returns ? Math.min(step, gap) : step);
    if (returns && distance(boomerang.pos, monster.pos) < 10) {
      this.dropBoomerang(boss);
      return;
    }
    const octopus = this.isCollideByCollide(boomerang.collide);
    if (!octopus) return;
    this.monsterSystem.hitPlayer(monster, octopus);
    this.dropBoomerang(boss);
  }

  /**
   * Does nothing harmful when no boomerang is out, so the death of the boss can call it at any
   * time.
   */
  private dropBoomerang(boss: HopperBossComponent): void {
    if (boss.boomerang) this.propSys.deleteProp(boss.boomerang);
    boss.boomerang = null;
  }

  /** Small hoppers hop on whatever shocks them; only a tentacle holds them. */
  private stepMini(hopper: MiniHopperComponent, target: PlayerComponent, dt: number): void {
    const monster = hopper.entity.getComponent(MonsterComponent);
    if (monster.isArrested) return;
    if (monster.state === MonsterState.idle) {
      hopper.jumpCoolingTimer -= dt;
      face(monster, target);
      if (hopper.jumpCoolingTimer <= 0) {
        // An octopus 120 away gives a leap of 120, one 500 away a leap of 200.
        const length = Math.min(distance(monster.pos, target.pos), 200);
        takeOff(hopper, monster, monster.pos.x + (monster.direction === 1 ? -length : length), 200);
      }
    } else if (monster.state === MonsterState.jump) {
      fly(hopper, monster, 0.3, dt);
      // A leap is not turned aside; a blow in the air must not carry it off at that height later.
      monster.repelPos = null;
    } else {
      // Any state other than `idle` and `jump` ends here, and so returns to `idle` after the
      // landing time.
      hasLanded(hopper, monster, dt);
    }
    // Touching the octopus is checked in each state, resting included.
    this.ram(monster);
  }
}

function face(monster: MonsterComponent, target: PlayerComponent): void {
  monster.direction = monster.pos.x > target.pos.x ? 1 : 2;
}

/** Begins a leap to an x at the same height. */
function takeOff(jumper: JumpComponent, monster: MonsterComponent, x: number, height: number): void {
  monster.state = MonsterState.jump;
  jumper.jumpCoolingTimer = REST;
  // A copy, because `fly` changes the position while it still needs the start.
  jumper.jumpStart = monster.pos.clone();
  jumper.jumpEnd = new Vec2(x, monster.pos.y);
  // The curve rises to half the height of this point: 600 gives a peak of 300.
  jumper.jumpCp = new Vec2(x, monster.pos.y + height);
  jumper.jumpTimer = jumper.jumpDlay = 0;
}

/** Crouches, then follows the curve; answers the share of the way that is done. */
function fly(jumper: JumpComponent, monster: MonsterComponent, crouch: number, dt: number): number {
  jumper.jumpDlay += dt;
  // During the crouch the answer is 0 and the position stays untouched.
  if (jumper.jumpDlay <= crouch) return 0;
  const share = Math.min(1, jumper.jumpTimer / 2);
  const { jumpStart, jumpCp, jumpEnd } = jumper;
  const rest = 1 - share;
  // A quadratic Bézier curve. The control point shares its x with the end, so halfway through the
  // time three quarters of the way across is done.
  monster.pos.x = rest * rest * jumpStart.x + 2 * share * rest * jumpCp.x + share * share * jumpEnd.x;
  monster.pos.y = rest * rest * jumpStart.y + 2 * share * rest * jumpCp.y + share * share * jumpEnd.y;
  // Advanced after the position is set, so the curve begins exactly at its start; it lasts 2 s.
  jumper.jumpTimer += dt;
  if (share >= 1) {
    monster.state = MonsterState.jumpEnd;
    jumper.jumpEndTimer = 0;
  }
  return share;
}

/** The moment after touchdown; answers true when it is over. */
function hasLanded(jumper: JumpComponent, monster: MonsterComponent, dt: number): boolean {
  jumper.jumpEndTimer += dt;
  if (jumper.jumpEndTimer <= LANDING) return false;
  monster.state = MonsterState.idle;
  // Cleared for the next landing, although `fly` does so too on touchdown.
  jumper.jumpEndTimer = 0;
  return true;
}
