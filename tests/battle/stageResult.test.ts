/*
 * Checks what stageResult pays for one stage outcome. A single won outcome serves as the base, and
 * each case spreads a few changed fields over it and compares the gold and shells.
 */
import levels from "@assets/res/json/level.json";
import { expect, it } from "vitest";
import type { StageConf } from "@/game/battle/records";
import { type StageOutcome, stageResult } from "@/game/battle/stage/stageResult";

const stage = levels.find((row) => row.id === 10101) as StageConf;
const outcome: StageOutcome = {
  won: true,
  stage,
  kills: new Map([[1016, 8]]),
  scoreOf: () => 3,
  coins: 15,
  goldPro: 0,
  shellPro: 0,
  reviveCount: 0,
  chapter: 1,
  index: 0,
};

it("pays kills up to a limit, the stage and the coins of the map", () => {
  // Each case holds the change, then the gold and the shells expected. The base pays 8 kills at 3
  // each, 250 for the stage and 15 coins: 24 + 250 + 15 = 289.
  const cases: [Partial<StageOutcome>, number, number][] = [
    [{}, 289, 5],
    [{ kills: new Map([[1016, 100]]) }, 80 + 250 + 15, 5],
    [{ won: false }, 24 + 100 + 15, 0],
    // A bonus counts for the stage's gold, not for what was collected.
    [{ goldPro: 30, shellPro: 50 }, 274 + 83 + 15, 8],
    [{ won: false, stage: { ...stage, failShell: undefined } }, 139, 0],
  ];
  for (const [change, gold, shells] of cases) {
    const result = stageResult({ ...outcome, ...change });
    expect([result.goldCount, result.shellCount]).toEqual([gold, shells]);
  }
  expect(stageResult(outcome).rewards).toEqual([{ monsterId: 1016, hitCount: 8, score: 24 }]);
});
