import type { Vec2 } from "@/vq/scripts/Vec2";
import type { CallEntry } from "./CallEntry";
import { FreshComponent } from "./FreshComponent";

export class PillbugBossComponent extends FreshComponent {
  isInit = false;
  isnear = false;
  distance = 500;
  angle = 0;
  d = -1;
  mx = 0;
  changeTimer = 0;
  repelPos: Vec2 | null = null;
  repelTimer = 0;
  callConf: CallEntry[] = [];
  call: CallEntry | null = null;
  skill1CDTime = 3;
  skill1Time = 0;
  skill2CDTime = 8;
  skill2Time = 0;
  callJellyCDTime = 3;
  callJellyTime = 0;
  skill2MaxCount = 3;
  skill2Count = 0;
  refTotalTime = 1;
  refTime = 1;
  skill3CDTime = 15;
  skill3Time = 0;

  init(callConf: CallEntry[]): void {
    this.callConf = callConf;
  }
}
