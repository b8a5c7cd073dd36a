import { register } from "@/engine";
import type { MonsterComponent } from "../components/MonsterComponent";
import { MonsterState } from "../components/MonsterState";
import { MonsterSp } from "./MonsterSp";

/** The flying house. */
export class WhiteHouseBoss extends MonsterSp {
  static {
    register(WhiteHouseBoss, "WhiteHouseBoss");
  }

  protected override updateState(comp: MonsterComponent): void {
    const isNew = comp.state !== this.state && !this.isLoad;
    super.updateState(comp);
    if (!isNew) return;
    if (comp.state === MonsterState.bouncing) this.sp.setAnimation(1, "bouncing", false);
    if (comp.state === MonsterState.shoot_pre) this.sp.setAnimation(3, "shoot_pre");
    if (comp.state === MonsterState.shoot_go) this.sp.setAnimation(3, "shoot_go", false);
  }
}
