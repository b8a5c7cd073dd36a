import type { ClawComponent } from "../components/ClawComponent";
import { ClawState } from "../components/ClawState";
import { ClawAttack } from "./ClawAttack";

/** Degrees to roll from one cut to the next. */
const CUT_EVERY = 5;

/** Saws while the octopus rolls. */
export class SawAttack extends ClawAttack {
  protected override idle(claw: ClawComponent): void {
    if (claw.accumulation < CUT_EVERY) return;
    claw.accumulation = 0;
    this.onAtk(claw);
  }

  protected override start(claw: ClawComponent): void {
    this.system.actions.toHit(claw);
    this.windUp(claw);
  }

  protected override toAtk(claw: ClawComponent): void {
    this.system.updateState(claw, ClawState.IDLE);
  }
}
