/*
 * Adds calls of small monsters to the circling state, with a radius of 350.
 */
import type { CallEntry } from "./CallEntry";
import { CirclingComponent } from "./CirclingComponent";

export class SpawnerminibossComponent extends CirclingComponent {
  distance = 350;
  call: CallEntry | null = null;
  callConf: CallEntry[] = [];
  callDelayTimer = 0;

  /**
   * Must follow onload, whose reset leaves callConf empty.
   */
  init(callConf: CallEntry[]): void {
    this.callConf = callConf;
  }
}
