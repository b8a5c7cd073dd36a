import { register } from "@/engine";
import type { MonsterComponent } from "../components/MonsterComponent";
import { SandwormComponent } from "../components/SandwormComponent";
import { CentipedeBoss } from "./CentipedeBoss";

/** A sand worm, drawn like the centipedes. */
export class SandwormBoss extends CentipedeBoss {
  static {
    register(SandwormBoss, "SandwormBoss");
  }
  protected override readonly smallType = 38;

  protected override chainOf(comp: MonsterComponent): SandwormComponent | null {
    return comp.getCompoent(SandwormComponent);
  }
}
