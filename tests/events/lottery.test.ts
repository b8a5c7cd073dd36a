import { expect, test } from "vitest";
import { LotteryType, SelectGameMode } from "@/game/services/gameData";
import type { Section } from "@/game/services/records/UserLevel";
import { type GameOptions, startGame } from "@/testing/headless";
import { savedGame } from "@/testing/savedGame";

const { SIGN, PASS_LEVEL, KILL_MONSTER, LOOK_VIDEO, FOLLOW } = LotteryType;
const WEEK = ["2026/03/02,00:00:00", "2026/03/09,00:00:00"];

/** A game in the first week of March, with both lotteries open. */
async function openLotteries(passMaxSection: Section = [2, 0], options: GameOptions = {}) {
  const game = await startGame({
    screens: false,
    storage: savedGame({ UserLevel: { passMaxSection, curSectionData: passMaxSection } }),
    ...options,
  });
  const { common } = game.vq;
  common.setActivitySwitchData({ openDragonBoat: 1, openCapsuleToys: 1 });
  common.setDragibBoatData({ activityTime: WEEK });
  common.setCapsuleToysData({ activityTime: WEEK });
  return { ...game, ...game.GameManager.activityMgr };
}

test.each<[at: Section, wanted: Section]>([
  [
    [1, 0],
    [1, 2],
  ],
  [
    [1, 3],
    [1, 5],
  ],
  [
    [2, 4],
    [3, 0],
  ],
  [
    [3, 4],
    [4, 0],
  ],
  [
    [3, 5],
    [4, 1],
  ],
  [
    [4, 1],
    [4, 3],
  ],
  [
    [4, 2],
    [4, 5],
  ],
  [
    [4, 3],
    [4, 5],
  ],
  [
    [4, 4],
    [4, expect.any(Number) as number],
  ],
  [
    [5, 2],
    [4, expect.any(Number) as number],
  ],
])("whoever has reached %j is asked to win %j, in any mode", async (at, wanted) => {
  const { GameManager, capsuleToysMgr, dragonBoatMgr } = await openLotteries(at);
  GameManager.customManager.curSelectMode = SelectGameMode.COOPERATION;
  for (const { tasks } of [capsuleToysMgr, dragonBoatMgr])
    expect(tasks.getTaskDataByType(PASS_LEVEL).needPassLevel).toEqual(wanted);
});

test.each<[task: LotteryType, values: number[], tokens: number, isDone: boolean]>([
  [SIGN, [1], 0, false],
  [SIGN, [6, 7], 1, true],
  [PASS_LEVEL, [1], 1, true],
  [KILL_MONSTER, [19], 0, false],
  [KILL_MONSTER, [20, 21], 2, true],
  [LOOK_VIDEO, [5, 6], 3, true],
  [FOLLOW, [1], 0, false],
])("task %i at %j pays %i tokens, once", async (type, values, tokens, isDone) => {
  const { vq, GameManager, capsuleToysMgr, dragonBoatMgr } = await openLotteries([2, 0]);
  const { tasks } = capsuleToysMgr;
  const func = (kind: LotteryType) => (kind === KILL_MONSTER ? [10, 20] : [6]);
  vq.common.setCapsuleToysData({
    tasks: tasks.getLotteryTask().map((task) => ({ ...task, func: func(task.type) })),
  });
  tasks.getTaskDataByType(type);
  GameManager.userManager.UserLevel.passMaxSection = [2, 2];
  for (const value of values) tasks.changeSchedule(type, value);
  expect(capsuleToysMgr.tokens).toBe(tokens);
  expect(tasks.getTaskDataByType(type)).toMatchObject({ schedule: values.at(-1), status: Number(isDone) });
  expect(dragonBoatMgr.tokens).toBe(0);
});

test.each<[now: string, at: Section, dragonBoat: boolean, capsuleToys: boolean]>([
  ["2026-03-01T23:59", [2, 0], false, false],
  ["2026-03-02T00:00:00", [2, 0], true, true],
  ["2026-03-08T23:59", [1, 3], true, true],
  ["2026-03-09T00:00:01", [2, 0], false, false],
  ["2026-03-05T12:00:00", [1, 2], false, true],
])("at %s a player at %j sees the dragon boat: %s, the capsules: %s", async (now, at, ...open) => {
  const { dragonBoatMgr, capsuleToysMgr } = await openLotteries(at, { now });
  expect([dragonBoatMgr.activitySwitch, capsuleToysMgr.activitySwitch]).toEqual(open);
});

test("prizes are drawn by their weights until all are won", async () => {
  const { capsuleToysMgr, vq } = await openLotteries();
  const { pool } = capsuleToysMgr;
  const { rewards } = vq.common.CapsuleToysData;
  const { weight } = pool.resideData();
  const counts = rewards.map(() => 0);
  for (let i = 0; i < 20_000; i++) counts[pool.MathResult()]!++;
  for (const [i, reward] of rewards.entries())
    expect(counts[i]! / 20_000).toBeCloseTo(reward.weight / weight, 1.7);
  const won = Array.from({ length: 13 }, () => {
    const place = pool.MathResult();
    pool.addGrandCount(rewards[place]!.id);
    return place;
  });
  expect(won.toSorted()).toEqual([0, 0, 1, 1, 2, 2, 3, 4, 5, 6, 7, 7, 7]);
  expect(pool.MathResult()).toBe(-1);
});
