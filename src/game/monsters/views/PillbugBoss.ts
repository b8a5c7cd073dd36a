/*
 * Plays a one-shot animation for three of the monster states, each on its own track; attack and
 * close share the "attack" clip, and other states change nothing here.
 */
import { register } from "@/engine";
import { MonsterState } from "../components/MonsterState";
import { MonsterSp } from "./MonsterSp";

export class PillbugBoss extends MonsterSp {
  static {
    register(PillbugBoss, "PillbugBoss");
  }

  protected override onState(state: MonsterState): void {
    if (state === MonsterState.attack) this.sp.setAnimation(1, "attack", false);
    if (state === MonsterState.close) this.sp.setAnimation(2, "attack", false);
    if (state === MonsterState.shell) this.sp.setAnimation(5, "shell", false);
  }
}
