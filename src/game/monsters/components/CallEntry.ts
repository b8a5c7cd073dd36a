import type { WaveMonster } from "@/game/battle/records";

/** A call of small monsters that a boss repeats. */
export interface CallEntry {
  cd: number;
  timer: number;
  /** Active while the boss's `hpRatio` is at or below this. */
  hp: number;
  /** 1 the monsters' own start positions, 2 next to the boss */
  posType: number;
  wave: WaveMonster[];
}
