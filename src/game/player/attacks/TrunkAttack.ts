import type { ClawComponent } from "../components/ClawComponent";
import { ClawAttack } from "./ClawAttack";

/** Blows monsters away, all the time. */
export class TrunkAttack extends ClawAttack {
  protected override toAtk(claw: ClawComponent): void {
    this.system.actions.onPuffAway(claw);
  }
}
