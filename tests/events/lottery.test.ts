/*
 * Tests the two lotteries, dragon boat and capsule toys, which run on the same kind of event
 * object with tasks, tokens and a prize pool. Tasks pay tokens, tokens buy draws, and the number
 * of draws unlocks gifts. Most tests drive these managers directly, while the long one goes
 * through the screens for three days. The others cover the opening dates, the weights of the
 * prizes and the change of season.
 */
import { expect, test } from "vitest";
import { countWonStage } from "@/game/battle/stage/eventTasks";
import { countKill } from "@/game/monsters/countKill";
import { LotteryType, SelectGameMode } from "@/game/services/gameData";
import type { Section } from "@/game/services/records/UserLevel";
import { type GameOptions, startGame } from "@/testing/headless";
import { loadPools } from "@/testing/loadPools";
import { savedGame } from "@/testing/savedGame";
import type { LotteryConf } from "@/vq/scripts/remoteRecords";

const { SIGN, PASS_LEVEL, KILL_MONSTER, LOOK_VIDEO, FOLLOW } = LotteryType;
const DAY = 86_400_000;
/**
 * The start belongs to the week: 00:00:00 on the 2nd is open, while one second after midnight on
 * the 9th is closed.
 */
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
  // Just the dates are set, so the built-in tasks and prizes stay in place for the tests to read.
  common.setDragibBoatData({ activityTime: WEEK });
  common.setCapsuleToysData({ activityTime: WEEK });
  return { ...game, ...game.GameManager.activityMgr };
}

// The goal normally lies two stages ahead and runs on into the next chapter: from [3, 5] the
// stages [4, 0] and [4, 1] follow. [4, 2] is the exception and leads to [4, 5]. From [4, 4] on the
// goal is some stage of chapter 4, so the rows accept any number there.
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

// Values are reported one after another, and the second report past the goal must not pay again.
// Most tasks need 6; kills are given as [10, 20] and pay at 20, not at 19.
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
  // The task is asked for while the player is at [2, 0], which makes [2, 2] the goal. The next
  // line puts the player exactly there.
  tasks.getTaskDataByType(type);
  GameManager.userManager.UserLevel.passMaxSection = [2, 2];
  for (const value of values) tasks.changeSchedule(type, value);
  expect(capsuleToysMgr.tokens).toBe(tokens);
  expect(tasks.getTaskDataByType(type)).toMatchObject({ schedule: values.at(-1), status: Number(isDone) });
  // Both lotteries have the same kinds of tasks, but progress in one must not pay tokens in the
  // other.
  expect(dragonBoatMgr.tokens).toBe(0);
});

// The dragon boat also needs a stage: within the same week it is open at [1, 3] and closed at [1,
// 2], where the capsules are open.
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

/** Few prizes and near gifts, so that three days are enough. */
const SHORT: Partial<LotteryConf> = {
  rewards: [
    { type: 5, id: 1, min: 666, max: 666, num: 4, weight: 50 },
    { type: 12, id: 10001, min: 5, max: 5, num: 3, weight: 50 },
    { type: 11, id: 10028, min: 5, max: 5, num: 2, weight: 50 },
  ],
  sumrewards: [
    { id: 1, num: 3, group: { type: 5, id: 1, count: 2888 } },
    { id: 2, num: 9, group: { type: 8, id: 10031, count: 1 } },
  ],
  tasks: [
    { id: 1, type: SIGN, reward: 2, func: [1] },
    { id: 2, type: PASS_LEVEL, reward: 3, func: [1] },
    { id: 3, type: KILL_MONSTER, reward: 5, func: [2] },
    { id: 4, type: LOOK_VIDEO, reward: 5, func: [1] },
  ],
};

// Each day's tasks pay 2 + 3 + 5 + 5 = 15 tokens, enough for three draws at 5. Three days make
// nine draws, exactly the 4 + 3 + 2 prizes in SHORT, and the second gift needs all nine.
test.each(["capsuleToysMgr", "dragonBoatMgr"] as const)("%s is played to its last prize", async (name) => {
  const game = await openLotteries([2, 0], { now: "2026-03-03T12:00:00" });
  const { vq, GameManager } = game;
  await loadPools(game);
  const event = game[name];
  const { screens } = event.lottery;
  // The clone keeps the two runs apart, since Object.assign alone would put the arrays of SHORT
  // itself into the live settings.
  Object.assign(event.lottery.conf(), structuredClone(SHORT));
  const { userManager } = GameManager;
  const { UserData } = userManager;
  const shells = UserData.shell;
  // Waits for the reward screen and then taps it away; it would otherwise still be open at the
  // next touch.
  const shown = async () => {
    await game.until(() => vq.ui.isShowing(vq.ui.views.getReward));
    await game.run(0.5);
    await game.touch("getReward/view");
    await game.run(0.5);
  };
  for (let day = 1; day <= 3; day++) {
    GameManager.signInManager.claim(false);
    const [chapter, stage] = event.tasks.getTaskDataByType(PASS_LEVEL).needPassLevel;
    // The player has to stand at the wanted stage before the win is counted.
    userManager.UserLevel.passMaxSection = [chapter, stage];
    countWonStage(0, chapter, stage);
    for (let kill = 0; kill < 2; kill++) countKill();
    vq.ui.openUI(vq.ui.views[screens.tasks], null, null, { isOpen: true });
    await game.run(1);
    const rows = game.node(`${screens.tasks}/view/bgFrame/getTimesList/view/content`).children;
    // The fourth row is the video task. Its button brings the last 5 tokens, so the check for 15
    // below covers all four tasks.
    const { x, y } = rows[3]!.get("btn_complete").worldPosition;
    await game.touch({ x, y });
    await shown();
    expect(event.tokens).toBe(15);
    await game.touch(`${screens.tasks}/view/bgFrame/btn_close`);
    await game.run(1);
    for (let draw = 0; draw < 3; draw++) {
      const button = `${screens.draws}/view/bgFrame/btn_getReward`;
      await game.touch(button);
      // The second touch comes before the reward is shown and must not buy another draw: the
      // tokens go 10, 5, 0.
      await game.touch(button);
      expect(event.tokens).toBe(10 - 5 * draw);
      await shown();
    }
    await game.touch(`${screens.draws}/view/btn_close`);
    await game.run(1);
    // The tasks can pay again on the next day, which takes both the moved clock and the check.
    game.sleep(DAY);
    userManager.checkDay();
  }
  vq.ui.openUI(vq.ui.views[screens.draws]);
  await game.run(1);
  const gifts = game.node(`${screens.draws}/view/grandTotal/grandTotalList/view/content`).children;
  for (const gift of gifts) {
    await game.touch(gift.worldPosition);
    await shown();
    // A gift that was taken is touched again; a second payment would raise the shells above 4 *
    // 666 + 2888 = 5552.
    await game.touch(gift.worldPosition);
  }
  expect(UserData.shell - shells).toBe(4 * 666 + 2888);
  expect(UserData.debris).toBe(15);
  expect(GameManager.skinManager.getIsOwnHeadSkin(10031)).toBe(true);
  // MathResult gives the place of a prize in the list, or -1 when none is left.
  expect(event.pool.MathResult()).toBe(-1);

  // The window ends while the screen is open: no more tokens, nothing is lost.
  event.fixTokens(5);
  await game.touch(`${screens.draws}/view/bgFrame/btn_getReward`);
  game.sleep(5 * DAY);
  userManager.checkDay();
  GameManager.signInManager.claim(false);
  expect([event.activitySwitch, event.tokens, event.pool.DragonSumCount]).toEqual([false, 5, 9]);
});

test("prizes are drawn by their weights until all are won", async () => {
  const { capsuleToysMgr, vq } = await openLotteries();
  const { pool } = capsuleToysMgr;
  const { rewards } = vq.common.CapsuleToysData;
  const { weight } = pool.resideData();
  const counts = rewards.map(() => 0);
  // Picking a place doesn't use up the prize; that takes addGrandCount. So the pool is still full
  // after 20,000 picks.
  for (let i = 0; i < 20_000; i++) counts[pool.MathResult()]!++;
  for (const [i, reward] of rewards.entries())
    expect(counts[i]! / 20_000).toBeCloseTo(reward.weight / weight, 1.7);
  // The pool holds 13 prizes. Each pick is booked before the next one, so a place drops out when
  // its number is used up: place 7 comes three times, places 3 to 6 once.
  const won = Array.from({ length: 13 }, () => {
    const place = pool.MathResult();
    pool.addGrandCount(rewards[place]!.id);
    return place;
  });
  expect(won.toSorted()).toEqual([0, 0, 1, 1, 2, 2, 3, 4, 5, 6, 7, 7, 7]);
  expect(pool.MathResult()).toBe(-1);
});

test("a season is told from the last by the operators' number, whether it comes before or after the save", async () => {
  const { vq, GameManager, capsuleToysMgr } = await openLotteries();
  const { userManager, ws } = GameManager;
  const { GET_WS_DATA_SUCCESS, UPLOAD_DATA_FINIFH } = vq.event.events;
  const tokensAfter = (event: string, season: number) => {
    // Once the save has been synced this stays true for the later calls. It and the season are set
    // before the event, because the listeners react to them during the trigger.
    userManager.dataSyncStatus ||= event === UPLOAD_DATA_FINIFH;
    ws.wsconf.capsuleTopsStage = season;
    vq.event.trigger(event);
    return capsuleToysMgr.tokens;
  };
  capsuleToysMgr.fixTokens(10);
  // The built-in number belongs to no season, and the first one known takes nothing.
  expect(tokensAfter(UPLOAD_DATA_FINIFH, 1)).toBe(10);
  expect(tokensAfter(GET_WS_DATA_SUCCESS, 3)).toBe(10);
  // The same number again is the same season and keeps the tokens; just the step from 3 to 4
  // clears them.
  expect(tokensAfter(UPLOAD_DATA_FINIFH, 3)).toBe(10);
  expect(tokensAfter(GET_WS_DATA_SUCCESS, 4)).toBe(0);
});
