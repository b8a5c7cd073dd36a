import type { CollideConf } from "@/game/battle/objects";
import { FreshComponent } from "./FreshComponent";

/** Blows up some time after its death. */
export class BlastComponent extends FreshComponent {
  /** Seconds the fuse has burnt. */
  timer = 0;
  time = 0;
  range: CollideConf = { width: 0, height: 0, offx: 0, offy: 0 };

  init(time: number, range: CollideConf): void {
    this.time = time;
    this.range = range;
  }
}
