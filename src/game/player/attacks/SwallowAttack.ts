/*
 * Takes a tentacle through bite, two chewing stages and spitting, with devourTimer as the clock
 * for each stage. Swallowed things are held in the tentacle's devours list until eat2 moves the
 * survivors to spitList, which all tentacles of this attack share. From then on update flies them,
 * independently of the tentacle's state.
 */
import { advance } from "@/game/monsters/motion";
import type { ClawComponent } from "../components/ClawComponent";
import { ClawState } from "../components/ClawState";
import type { Held } from "../components/Held";
import { ClawAttack } from "./ClawAttack";

/** Where swallowed things wait. */
const OFF_FIELD = -2000;
const SWALLOW_TIME = 2.5;
const CHEW_TIME = 1;
const SPIT_TIME = 0.5;
const SPIT_SPEED = 600;
const SPIT_RANGE = 2000;
const SPIT_PUSH = 100;
/** Seconds between the strikes of spat things; one clock for all. */
const SPIT_STRIKE = 0.3;

/** Swallows everything in its mouth and spits it out at others. */
export class SwallowAttack extends ClawAttack {
  /** Spat things in flight. */
  readonly spitList: Held[] = [];
  spitTimer = 0;

  protected override start(claw: ClawComponent): void {
    if (this.system.actions.canCatch(claw.collide)) this.windUp(claw);
  }

  protected override toAtk(claw: ClawComponent): void {
    claw.devours = this.system.actions.onArrested(claw.collide, true);
    // The mouth can be empty by now, although start found something to catch.
    if (!claw.devours.length) {
      claw.state = ClawState.IDLE;
      return;
    }
    for (const { thing } of claw.devours) thing.pos.x = OFF_FIELD;
    claw.devourTimer = SWALLOW_TIME;
    this.system.updateState(claw, ClawState.EAT);
  }

  protected override eat(claw: ClawComponent, dt: number): void {
    claw.devourTimer -= dt;
    if (claw.devourTimer > 0) return;
    claw.devourTimer = CHEW_TIME;
    this.system.updateState(claw, ClawState.EAT2);
  }

  protected override eat2(claw: ClawComponent, dt: number): void {
    claw.devourTimer -= dt;
    if (claw.devourTimer > 0) return;
    claw.devourTimer = SPIT_TIME;
    const { x, y } = claw.pos;
    for (const held of claw.devours) {
      // Something that died while swallowed is dropped here, since its record may already serve
      // another monster.
      if (held.isGone(this.system.ecs)) continue;
      held.moveTo(x, y);
      held.thing.angle = claw.angle;
      // Flight range counts from the mouth: 2000 pixels at 600 a second last about 3.3 seconds.
      held.thing.distance = 0;
      held.thing.bindClaw = claw;
      this.spitList.push(held);
    }
    claw.devours = [];
    this.system.updateState(claw, ClawState.SPIT);
  }

  protected override spit(claw: ClawComponent, dt: number): void {
    claw.devourTimer -= dt;
    if (claw.devourTimer <= 0) claw.state = ClawState.IDLE;
  }

  /** Flies what has been spat. */
  override update(dt: number): void {
    this.spitTimer += dt;
    const isStriking = this.spitTimer >= SPIT_STRIKE;
    if (isStriking) this.spitTimer = 0;
    // Runs backwards so that splice shifts only entries already visited.
    for (let i = this.spitList.length - 1; i >= 0; i--) {
      if (this.fly(this.spitList[i], SPIT_SPEED * dt, isStriking)) continue;
      const [held] = this.spitList.splice(i, 1);
      this.system.actions.destroyArrested(held);
    }
  }

  /** False when it is at its end. */
  private fly(held: Held, distance: number, isStriking: boolean): boolean {
    const { thing } = held;
    if (held.isGone(this.system.ecs) || thing.distance >= SPIT_RANGE) return false;
    advance(thing.pos, thing.angle, distance);
    thing.distance += distance;
    // Between strikes it flies on; on a strike frame, a true result from spitAtk ends the flight.
    return !isStriking || !this.system.actions.spitAtk(held, SPIT_PUSH);
  }
}
