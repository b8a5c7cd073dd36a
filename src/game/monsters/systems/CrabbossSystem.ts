/*
 * Drives a walking boss that waits until the octopus is near and then repeats timed walking
 * cycles. During a cycle the eye and the feet move on their own while the monster's position
 * stands still; at the end `move` shifts that position by one stride and lines the parts up with
 * it. Laser, missiles and waves run on separate timers beside the walk, the last two depending on
 * the remaining health. The step timers are shared by both feet, so they are reset between one
 * foot and the other.
 */
import { ECSEvents } from "@/game/battle/ecs";
import { Collide } from "@/game/battle/objects";
import type { PlayerComponent } from "@/game/player/components/PlayerComponent";
import { randomNum } from "@/vq/scripts/helpers/numbers";
import { Vec2 } from "@/vq/scripts/Vec2";
import { CrabbossComponent } from "../components/CrabbossComponent";
import { MissilePropComponent } from "../components/MissilePropComponent";
import { MonsterComponent } from "../components/MonsterComponent";
import { MonsterState } from "../components/MonsterState";
import { MonsterControlSystem } from "./MonsterControlSystem";

const MISSILE = 10002;
const REACH = 600;
const HOVER = 150;
/** From the eye to each foot. */
const STANCE = 250;
/** The way of one walking cycle, and its length in seconds. */
const STRIDE = 126;
/**
 * Longer than the steps need: twice 4.5 s for the feet and 0.5 s between them make about 9.5 s,
 * and the crab stands for the rest.
 */
const CYCLE = 11;
const LIFT = 0.5;
/**
 * The eye moves 18 units a second during a swing, so two swings of 3.5 s carry it 126 units, which
 * is `STRIDE`.
 */
const SWING = 3.5;
const STANDING_FOOT = { width: 100, height: 400 };
const SWINGING_FOOT = { width: 200, height: 300 };
/**
 * Seconds by `laserState`; one full round takes 14.
 */
const LASER_TIMES: Readonly<Record<number, number>> = { 1: 7, 2: 4, 3: 3 };

/** The crab: walks on two legs over the road, with a laser below, missiles and planes. */
export class CrabbossSystem extends MonsterControlSystem {
  static override readonly NAME = "CrabbossSystem";

  protected override onUpdate(dt: number, target: PlayerComponent): void {
    this.ecs.components.each(CrabbossComponent, (crab) => this.step(crab, target, dt));
  }

  private step(crab: CrabbossComponent, target: PlayerComponent, dt: number): void {
    const monster = crab.entity.getComponent(MonsterComponent);
    if (monster.electricShock) return;
    if (!crab.isInit) {
      crab.isInit = true;
      monster.pos.x += 500;
    }
    if (!crab.isActive) {
      // Until it is active the crab keeps 150 above the octopus; the height at the moment of
      // activation is the one it keeps.
      monster.pos.y = target.pos.y + HOVER;
      if (Math.abs(target.pos.x - monster.pos.x) > REACH) return;
      this.activate(crab, monster);
    }
    // The frame that begins a cycle moves nothing yet; the feet start with the next update.
    if (monster.state === MonsterState.idle) this.beginCycle(crab, monster);
    else this.move(crab, monster, target, dt);
    this.laser(crab, monster, dt);
    if (monster.hpRatio <= 7) this.launch(crab, monster, target, dt);
    if (monster.hpRatio <= 3) this.call(crab, dt);
  }

  private activate(crab: CrabbossComponent, monster: MonsterComponent): void {
    crab.isActive = true;
    const { x, y } = monster.pos;
    crab.eye = { pos: new Vec2(x, y), angle: 0 };
    // The first collider follows the eye from here on, because the monster's own position moves
    // just once per cycle.
    monster.collides[0]!.targetObj = crab.eye;
    crab.leftFoot = new Collide({ pos: new Vec2(x - STANCE, y), angle: 0 }, STANDING_FOOT);
    crab.rightFoot = new Collide({ pos: new Vec2(x + STANCE, y), angle: 0 }, STANDING_FOOT);
    monster.addObstacle(crab.leftFoot);
    monster.addObstacle(crab.rightFoot);
  }

  private beginCycle(crab: CrabbossComponent, monster: MonsterComponent): void {
    // At the end of the road the crab turns left for this cycle and four more, 630 units in all,
    // before the position is checked again.
    if (crab.leftCount > 0) {
      crab.leftCount--;
    } else if (monster.pos.x >= this.loadLenght - STRIDE) {
      monster.direction = 1;
      crab.leftCount = 4;
    } else {
      // Going right starts below the road length less one stride, so the cycle cannot end beyond
      // the road.
      monster.direction = 2;
    }
    monster.state = MonsterState.crabbossMove;
    this.resetStep(crab);
    crab.changeFoot = 0.5;
  }

  private resetStep(crab: CrabbossComponent): void {
    crab.upTimer = crab.downTimer = LIFT;
    crab.footDelayTimer = SWING;
  }

  /** One foot after the other, the rear one first. */
  private move(
    crab: CrabbossComponent,
    monster: MonsterComponent,
    target: PlayerComponent,
    dt: number,
  ): void {
    const side = monster.direction === 1 ? -1 : 1;
    // The rear foot depends on the direction: going right it is the left one.
    const [rear, front] = side === 1 ? [crab.leftFoot!, crab.rightFoot!] : [crab.rightFoot!, crab.leftFoot!];
    if (!crab.footed1) {
      this.moveFoot(crab, rear, side, dt);
      if (crab.downTimer <= 0) {
        crab.footed1 = true;
        // Without this the front foot would find its timers already run out and count as finished
        // at once.
        this.resetStep(crab);
        this.stamp(monster, rear, target);
      }
    } else if (crab.changeFoot > 0) {
      crab.changeFoot -= dt;
    } else if (!crab.footed2) {
      this.moveFoot(crab, front, side, dt);
      if (crab.downTimer <= 0) {
        crab.footed2 = true;
        this.stamp(monster, front, target);
      }
    }
    crab.moveTimer += dt;
    // The cycle ends by its own timer, not when the second foot comes down.
    if (crab.moveTimer < CYCLE) return;
    monster.state = MonsterState.idle;
    monster.pos.x += STRIDE * side;
    crab.moveTimer = 0;
    crab.footed1 = crab.footed2 = false;
    // Eye and feet have moved by frame steps; setting them from the new position keeps rounding
    // from adding up over the cycles.
    crab.eye!.pos.x = monster.pos.x;
    crab.leftFoot!.targetObj.pos.x = monster.pos.x - STANCE;
    crab.rightFoot!.targetObj.pos.x = monster.pos.x + STANCE;
  }

  /**
   * Goes through three phases, one per frame: about 120 units up in half a second, 100 sideways in
   * 3.5 s, then 120 down. The collider is wide and low while the foot swings.
   */
  private moveFoot(crab: CrabbossComponent, foot: Collide, side: number, dt: number): void {
    const { pos } = foot.targetObj;
    if (crab.upTimer > 0) {
      crab.upTimer -= dt;
      pos.y += 240 * dt;
    } else if (crab.footDelayTimer > 0) {
      crab.footDelayTimer -= dt;
      crab.eye!.pos.x += 18 * dt * side;
      pos.x += (100 / SWING) * dt * side;
      resize(foot, SWINGING_FOOT);
    } else if (crab.downTimer > 0) {
      crab.downTimer -= dt;
      pos.y -= 240 * dt;
      resize(foot, STANDING_FOOT);
    }
  }

  private stamp(monster: MonsterComponent, foot: Collide, target: PlayerComponent): void {
    const { x } = foot.targetObj.pos;
    this.trigger(ECSEvents.RENDER_DES_ROAD, new Vec2(x, target.pos.y - 50), 2);
    // The box lies at the height of the octopus, so how far the foot is from it sideways decides.
    const box = new Collide({ pos: new Vec2(x, target.pos.y), angle: 0 }, { width: 100, height: 50 });
    this.hitWith(monster, box);
  }

  private laser(crab: CrabbossComponent, monster: MonsterComponent, dt: number): void {
    crab.laserTimer += dt;
    // The beam strikes in state 3, and after a hit the flag holds it back for the rest of the
    // round.
    if (crab.laserState === 3 && !crab.islaserTarget) {
      const beam = new Collide(monster, { width: 300, height: 200, offy: -100 });
      crab.islaserTarget = this.hitWith(monster, beam);
    }
    if (crab.laserTimer < LASER_TIMES[crab.laserState]!) return;
    crab.laserTimer = 0;
    if (crab.laserState === 1) crab.islaserTarget = false;
    // Runs 1, 2, 3 and back to 1, as 3 % 3 + 1 is 1.
    crab.laserState = (crab.laserState % 3) + 1;
  }

  private launch(
    crab: CrabbossComponent,
    monster: MonsterComponent,
    target: PlayerComponent,
    dt: number,
  ): void {
    crab.ismissile = true;
    crab.missileTimer += dt;
    if (crab.missileTimer < (crab.missileState === 1 ? 8 : 0.1)) return;
    crab.missileTimer = 0;
    // Switches between 1 and 2. The pair is fired on the way back to 1, thus after 8 s and a
    // further 0.1 s.
    crab.missileState = 3 - crab.missileState;
    if (crab.missileState !== 1) return;
    const { x, y } = target.pos;
    // The first one follows the octopus until it falls.
    this.shoot(crab, monster, 15, target.pos);
    // The second gets a point of its own: for an octopus at x 1000 it lies between 600 and 1400.
    this.shoot(crab, monster, -15, new Vec2(randomNum(x - 400, x + 400), y));
  }

  private shoot(crab: CrabbossComponent, monster: MonsterComponent, offset: number, target: Vec2): void {
    const { x, y } = crab.eye!.pos;
    const prop = this.propSys.addProp(MISSILE, new Vec2(x + offset, y + 60));
    const missile = prop.entity.getComponent(MissilePropComponent);
    missile.hurt = this.monsterSystem.getHurt(monster);
    missile.target = target;
  }

  private call(crab: CrabbossComponent, dt: number): void {
    // The timer advances just while health is low enough for `step` to call this, and a wave
    // follows after 15 s of that.
    crab.callTimer += dt;
    if (crab.callTimer < 15) return;
    crab.callTimer = 0;
    this.monsterSystem.hatchWave(crab.wave);
  }
}

function resize(box: Collide, { width, height }: { width: number; height: number }): void {
  // `moveFoot` asks for a size in every frame of a phase, so the rectangle is rebuilt just when
  // the size changes.
  if (box.width === width && box.height === height) return;
  box.width = width;
  box.height = height;
  box.resetRect();
}
