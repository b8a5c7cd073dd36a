import { ECSComponent } from "@/game/battle/ecs";
import type { BuffRow } from "@/game/services/rows/battleRows";

/** A passing effect on a monster. */
export class BuffComponent extends ECSComponent {
  conf!: BuffRow;
  /** Seconds left. */
  timer!: number;
  /** Entity of the monster. */
  targetID!: string;
  /** Seconds until it takes effect again. */
  triggerTime!: number;
  /** How often it has taken effect; all of that ends with it. */
  applied!: number;

  init(conf: BuffRow, targetID: string): void {
    this.conf = conf;
    this.targetID = targetID;
    this.timer = conf.time;
    this.triggerTime = conf.triggerTime;
    this.applied = 0;
  }
}
