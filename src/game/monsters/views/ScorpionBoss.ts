/*
 * Plays idle on track 1 and any other state once on track 2, using the state's value as animation
 * name.
 */
import { register } from "@/engine";
import { MonsterState } from "../components/MonsterState";
import { MonsterSp } from "./MonsterSp";

export class ScorpionBoss extends MonsterSp {
  static {
    register(ScorpionBoss, "ScorpionBoss");
  }

  protected override onState(state: MonsterState): void {
    if (state === MonsterState.idle) this.sp.setAnimation(1, "idle");
    else this.sp.setAnimation(2, state, false);
  }
}
