/*
 * Adds the pillbug's skill clocks and its calls of small monsters to the circling state, with a
 * radius of 500.
 */
import type { CallEntry } from "./CallEntry";
import { CirclingComponent } from "./CirclingComponent";

export class PillbugBossComponent extends CirclingComponent {
  distance = 500;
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

  /**
   * Keeps the caller's array itself, so a timer changed in an entry shows wherever that array is
   * used.
   */
  init(callConf: CallEntry[]): void {
    this.callConf = callConf;
  }
}
