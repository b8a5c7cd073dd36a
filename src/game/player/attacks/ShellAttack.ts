import { type ClawComponent, ClawPhase } from "../components/ClawComponent";
import { ClawAttack } from "./ClawAttack";

/** Never strikes: its box stops enemy projectiles. */
export class ShellAttack extends ClawAttack {
  protected override start(claw: ClawComponent): void {
    claw.curAtkState = ClawPhase.guarding;
  }
}
