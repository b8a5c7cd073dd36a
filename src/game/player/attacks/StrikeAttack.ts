/*
 * Passes the tentacle to the shared toHit action and sets it idle in the same call, keeping no
 * state between strikes.
 */
import type { ClawComponent } from "../components/ClawComponent";
import { ClawState } from "../components/ClawState";
import { ClawAttack } from "./ClawAttack";

/** One strike at everything in reach. */
export class StrikeAttack extends ClawAttack {
  protected override toAtk(claw: ClawComponent): void {
    this.system.actions.toHit(claw);
    claw.state = ClawState.IDLE;
  }
}
