import type { ClawComponent } from "../components/ClawComponent";
import { ClawAttack } from "./ClawAttack";

/** Shows hidden monsters, all the time. */
export class LightAttack extends ClawAttack {
  protected override toAtk(claw: ClawComponent): void {
    this.system.actions.onLight(claw);
  }
}
