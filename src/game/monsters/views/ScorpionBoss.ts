import { register } from "@/engine";
import type { MonsterComponent } from "../components/MonsterComponent";
import { MonsterState } from "../components/MonsterState";
import { MonsterSp } from "./MonsterSp";

export class ScorpionBoss extends MonsterSp {
  static {
    register(ScorpionBoss, "ScorpionBoss");
  }

  protected override updateState(comp: MonsterComponent): void {
    const isNew = comp.state !== this.state && !this.isLoad;
    super.updateState(comp);
    if (!isNew) return;
    if (comp.state === MonsterState.idle) this.sp.setAnimation(1, "idle");
    else this.sp.setAnimation(2, comp.state, false);
  }
}
