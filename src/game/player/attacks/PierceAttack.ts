import type { ClawComponent } from "../components/ClawComponent";
import { ClawState } from "../components/ClawState";
import { ClawAttack } from "./ClawAttack";

/** Seconds that the horn stays out. */
const PIERCE_TIME = 0.25;

/** Thrusts its horn: hits each monster once and drives it back. */
export class PierceAttack extends ClawAttack {
  protected override start(claw: ClawComponent): void {
    claw.atkDuration = PIERCE_TIME;
    claw.atkMonsters.length = 0;
    this.windUp(claw);
  }

  protected override toAtk(claw: ClawComponent, dt: number): void {
    this.system.actions.toHit(claw, true);
    claw.atkDuration -= dt;
    if (claw.atkDuration <= 0) claw.state = ClawState.IDLE;
    this.system.actions.onPuffAway(claw);
  }
}
