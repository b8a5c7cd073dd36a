import { register } from "@/engine";
import type { MonsterComponent } from "../components/MonsterComponent";
import { MonsterState } from "../components/MonsterState";
import { MonsterSp } from "./MonsterSp";

export class PillbugBoss extends MonsterSp {
  static {
    register(PillbugBoss, "PillbugBoss");
  }

  protected override updateState(comp: MonsterComponent): void {
    const isNew = comp.state !== this.state && !this.isLoad;
    super.updateState(comp);
    if (!isNew) return;
    if (comp.state === MonsterState.attack) this.sp.setAnimation(1, "attack", false);
    if (comp.state === MonsterState.close) this.sp.setAnimation(2, "attack", false);
    if (comp.state === MonsterState.shell) this.sp.setAnimation(5, "shell", false);
  }
}
