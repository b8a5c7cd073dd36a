/*
 * Reuses the centipede view for the sand worm by replacing two things: the monster type in
 * smallType, and the component that supplies the chain, which may be null.
 */
import { register } from "@/engine";
import { MonsterType } from "@/game/services/rows/MonsterType";
import type { MonsterComponent } from "../components/MonsterComponent";
import { SandwormComponent } from "../components/SandwormComponent";
import { CentipedeBoss } from "./CentipedeBoss";

/** A sand worm, drawn like the centipedes. */
export class SandwormBoss extends CentipedeBoss {
  static {
    register(SandwormBoss, "SandwormBoss");
  }
  protected override readonly smallType = MonsterType.SMALL_SAND_WORM;

  protected override chainOf(comp: MonsterComponent): SandwormComponent | null {
    return comp.getCompoent(SandwormComponent);
  }
}
