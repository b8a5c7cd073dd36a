import type { Vec2 } from "@/vq/scripts/Vec2";
import type { CallEntry } from "./CallEntry";
import { FreshComponent } from "./FreshComponent";

export class SpawnerminibossComponent extends FreshComponent {
  distance = 350;
  angle = 0;
  d = -1;
  /** Degrees circled since the last reversal. */
  mx = 0;
  changeTimer = 0;
  repelPos: Vec2 | null = null;
  repelTimer = 0;
  isnear = false;
  isInit = false;
  call: CallEntry | null = null;
  callConf: CallEntry[] = [];
  callDelayTimer = 0;

  init(callConf: CallEntry[]): void {
    this.callConf = callConf;
  }
}
