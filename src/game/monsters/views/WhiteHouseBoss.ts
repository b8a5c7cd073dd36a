/*
 * Maps three states to animations: bouncing has track 1, while both shooting steps share track 3,
 * so shoot_go takes the place of shoot_pre without touching the bounce.
 */
import { register } from "@/engine";
import { MonsterState } from "../components/MonsterState";
import { MonsterSp } from "./MonsterSp";

/** The flying house. */
export class WhiteHouseBoss extends MonsterSp {
  static {
    register(WhiteHouseBoss, "WhiteHouseBoss");
  }

  protected override onState(state: MonsterState): void {
    if (state === MonsterState.bouncing) this.sp.setAnimation(1, "bouncing", false);
    if (state === MonsterState.shoot_pre) this.sp.setAnimation(3, "shoot_pre");
    if (state === MonsterState.shoot_go) this.sp.setAnimation(3, "shoot_go", false);
  }
}
