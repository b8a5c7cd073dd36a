/*
 * Draws the claws for a computer partner: the stage id picks a row of the table, the row gives a
 * range for the count and a pool of claw ids, and the claws are then drawn by lot from that pool.
 */
import { engine } from "@/engine";
import { vq } from "@/vq/scripts/vq";

/**
 * Both ends are included: range(1001, 1008) gives eight ids.
 */
const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, i) => from + i);

const LATE = [1002, 1003, 1004, ...range(1006, 1024)];
const LAST = [1002, ...range(1007, 1015), ...range(1017, 1024)];

/** How many tentacles the computer partner brings to a stage, and which. */
const LOADOUTS: Record<number, { count: [number, number]; claws: number[] }> = {
  20101: { count: [4, 6], claws: range(1001, 1008) },
  20102: { count: [4, 6], claws: range(1001, 1008) },
  20103: { count: [5, 7], claws: range(1002, 1011) },
  20104: { count: [5, 7], claws: range(1002, 1022) },
  20105: { count: [6, 7], claws: [1002, 1004, ...range(1006, 1022)] },
  20106: { count: [6, 7], claws: LATE },
  20107: { count: [7, 8], claws: LATE },
  20108: { count: [7, 8], claws: LATE },
  20109: { count: [7, 8], claws: LAST },
  20110: { count: [7, 9], claws: LAST },
};
const ANY = { count: [4, 10], claws: range(1001, 1024) };

/** The computer partner of co-operation battles. */
export class AIPlayerManager {
  getMultiClaw(stageId: number): number[] {
    // A stage without a row draws from the full pool, 1001 to 1024.
    const { count, claws } = LOADOUTS[stageId] ?? ANY;
    const size = vq.randomNum(count[0], count[1]);
    // Each draw is independent, so the same claw can come more than once.
    return Array.from({ length: size }, () => claws[Math.floor(engine.random() * claws.length)]);
  }
}
