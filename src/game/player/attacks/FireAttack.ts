/*
 * Runs the flame through phases kept on the claw: waiting counts down in IDLE, igniting grows the
 * flame in ATTACK, and ready burns in EAT. readyTime serves both countdowns, and atkTimer paces
 * the light as well as the burns. Rolling leads back to waiting.
 */
import { type ClawComponent, ClawPhase } from "../components/ClawComponent";
import { ClawState } from "../components/ClawState";
import { ClawAttack } from "./ClawAttack";

/** Length of the whole flame. */
const FLAME = 300;
/** The first burn comes at once. */
const HEAT = 0.3;
/** The states that rolling ends. */
const BURNING = new Set([ClawState.IDLE, ClawState.ATTACK, ClawState.EAT]);

/** Breathes fire while the octopus stands still; rolling puts it out. */
export class FireAttack extends ClawAttack {
  override step(claw: ClawComponent, dt: number): void {
    if (claw.isRun && BURNING.has(claw.state)) this.rest(claw);
    else super.step(claw, dt);
  }

  protected override idle(claw: ClawComponent, dt: number): void {
    if (claw.readyTime > 0) {
      claw.readyTime -= dt;
    } else if (claw.curAtkState === ClawPhase.waiting) {
      claw.curAtkState = ClawPhase.igniting;
      claw.readyTime = claw.readyTotalTime;
      this.system.updateState(claw, ClawState.ATTACK);
    }
  }

  /** The octopus has to stand still for a while again. */
  private rest(claw: ClawComponent): void {
    // Already waiting, readyTime is left as it is, so rolling then pauses the countdown instead of
    // restarting it.
    if (claw.curAtkState === ClawPhase.waiting) return;
    claw.readyTime = claw.readyTotalTime;
    claw.curAtkState = ClawPhase.waiting;
    this.system.updateState(claw, ClawState.IDLE);
  }

  protected override attack(claw: ClawComponent, dt: number): void {
    if (claw.readyTime > 0) {
      claw.readyTime -= dt;
      // Skipped in the step that uses up readyTime, so growth stays below 1 here.
      if (claw.readyTime > 0 && claw.curAtkState === ClawPhase.igniting) this.eruptionAttack(claw, dt);
    } else if (claw.curAtkState === ClawPhase.igniting) {
      claw.curAtkState = ClawPhase.ready;
    } else if (claw.curAtkState === ClawPhase.ready) {
      // Growth stopped just short of full, so the whole length is set now.
      setHeight(claw, FLAME);
      this.system.updateState(claw, ClawState.EAT);
      // A head start towards the interval: at atkSpeed 4 it is 0.25 s, so the first eat step
      // burns.
      claw.atkTimer = HEAT;
    }
  }

  /** The flame grows; it lights up, but doesn't hurt yet. */
  private eruptionAttack(claw: ClawComponent, dt: number): void {
    // With 2 s in total and 0.5 s left this is 0.75, which makes the flame 225 high.
    const grown = (claw.readyTotalTime - claw.readyTime) / claw.readyTotalTime;
    claw.offy = (claw.conf.collide.height / 2) * grown - 100;
    setHeight(claw, FLAME * grown);
    if (this.isDue(claw, dt)) this.system.actions.onLight(claw);
  }

  protected override eat(claw: ClawComponent, dt: number): void {
    if (claw.curAtkState !== ClawPhase.ready || !this.isDue(claw, dt)) return;
    this.system.actions.onLight(claw);
    this.system.actions.toHit(claw);
  }

  /**
   * Asking also advances the timer, so call it at most once per step. Time beyond the interval is
   * dropped.
   */
  private isDue(claw: ClawComponent, dt: number): boolean {
    claw.atkTimer += dt;
    if (claw.atkTimer < 1 / claw.atkSpeed) return false;
    claw.atkTimer = 0;
    return true;
  }
}

function setHeight(claw: ClawComponent, height: number): void {
  claw.collide.height = height;
  claw.collide.resetRect();
}
