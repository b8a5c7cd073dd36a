/*
 * Checks how finished battles move campaign and co-operation progress, and how level numbers and
 * tentacle swaps are looked up. A fresh game is started before each test. Battles are not fought:
 * play() triggers the events of one, and the game's own listeners change the managers that the
 * expectations read.
 */
import { beforeEach, describe, expect, test } from "vitest";
import { GameManager } from "@/game/services/GameManager";
import { SelectGameMode } from "@/game/services/gameData";
import type { Section } from "@/game/services/records/UserLevel";
import { type HeadlessGame, startGame } from "@/testing/headless";
import { vq } from "@/vq/scripts/vq";

let game: HeadlessGame;
beforeEach(async () => {
  game = await startGame({ screens: false });
});

/**
 * Sets chapter and stage first, so that they are in place when the events go out. The status
 * travels with Game_GameOver; in the rows below 1 is a victory, and 2 brings no progress.
 */
function play(stage: number, status: number, chapter: number): void {
  const { customManager } = GameManager;
  customManager.curCustomLevel = chapter;
  customManager.curLittleLevel = stage;
  const { events } = vq.event;
  vq.event.trigger(events.Game_InGame);
  vq.event.trigger(events.Game_Start);
  vq.event.trigger(events.Game_GameOver, { status });
  vq.event.trigger(events.Game_BackHome);
}

// After stage 5 comes stage 0 of the next chapter, so [1, 5] turns into [2, 0], while [5, 5] is
// the end and stays. Winning stage 1-1 when already at [1, 4] is a replay and must not set the
// player back.
test.each<{ at: Section; chapter: number; stage: number; status: number; after: Section }>([
  { at: [1, 2], chapter: 1, stage: 2, status: 1, after: [1, 3] },
  { at: [1, 5], chapter: 1, stage: 5, status: 1, after: [2, 0] },
  { at: [5, 5], chapter: 5, stage: 5, status: 1, after: [5, 5] },
  { at: [1, 4], chapter: 1, stage: 1, status: 1, after: [1, 4] },
  { at: [2, 3], chapter: 2, stage: 3, status: 2, after: [2, 3] },
])(
  "from $at, stage $chapter-$stage with result $status leads to $after",
  async ({ at, after, ...played }) => {
    GameManager.userManager.UserLevel.curSectionData = at;
    play(played.stage, played.status, played.chapter);
    // A change is written within three seconds, so after 3.1 the copied storage holds the new
    // section for the restart below.
    await game.run(3.1);
    await startGame({ screens: false, storage: game.storage.copy() });
    const { userManager, customManager } = GameManager;
    expect(userManager.UserLevel.curSectionData).toEqual(after);
    expect([customManager.curCustomLevel, customManager.curLittleLevel]).toEqual(after);
  },
);

test("the tutorial's victory moves nothing", () => {
  GameManager.customManager.isGuideLevel = true;
  // The victory is at chapter 1, stage 0, just where a fresh game stands, and still the section
  // stays. The flag is down again once the battle is over.
  play(0, 1, 1);
  expect(GameManager.userManager.UserLevel.curSectionData).toEqual([1, 0]);
  expect(GameManager.customManager.isGuideLevel).toBe(false);
});

test.each([
  { level: 3, won: 3, after: 4 },
  { level: 3, won: 2, after: 3 },
  { level: 10, won: 10, after: 10 },
])("co-operation: up to $level, winning $won leads to $after", ({ level, won, after }) => {
  const { userManager, customManager } = GameManager;
  customManager.curSelectMode = SelectGameMode.COOPERATION;
  userManager.setMinCoopeartionLevel(0, level);
  // In co-operation the level goes in as the stage. Only winning the highest level reached moves
  // on, and 10 is the last.
  play(won, 1, 1);
  expect(userManager.minCooperationLevel).toBe(after);
});

test("an opened last chest leads into the next chapter on entry", () => {
  const { userManager, customManager } = GameManager;
  userManager.UserLevel.curSectionData = [2, 5];
  customManager.checkNextLevel();
  expect(userManager.UserLevel.curSectionData).toEqual([2, 5]);
  // 10206 is the chest of chapter 2. Until it is in the list, checkNextLevel leaves [2, 5] as it
  // is.
  userManager.pushBoxRewardLevel(10206);
  customManager.checkNextLevel();
  expect(userManager.UserLevel.curSectionData).toEqual([3, 0]);
});

describe("lookups", () => {
  test.each([
    { id: 1008, claws: [1005, 1004], slot: 0, after: [1008, 1004], old: 1005 },
    { id: 1003, claws: [1004, 1007], slot: 1, after: [1004, 1003], old: 1007 },
    { id: 1002, claws: [1009, 1010], slot: 1, after: [1009, 1010], old: -1 },
  ])("tentacle $id for $claws", ({ id, claws, slot, after, old }) => {
    // Where nothing can be replaced, oldClawId is -1 and the claws come back unchanged, yet
    // clawIndex is still 1.
    expect(GameManager.customManager.findRepClaw(id, claws)).toEqual({
      clawIndex: slot,
      isCanRep: old !== -1,
      newClaws: after,
      oldClawId: old,
    });
  });

  test("levels are found in their modes", () => {
    const { customManager } = GameManager;
    const { COOPERATION, STAGEMODE } = SelectGameMode;
    // The number splits into mode, max and min: 20105 is 2, 01 and 05. A short number such as 101
    // gives stage mode with zeros.
    expect(customManager.multiSwitchByLevel(20105)).toEqual({ gameMode: COOPERATION, max: 1, min: 5 });
    expect(customManager.multiSwitchByLevel(10304)).toEqual({ gameMode: STAGEMODE, max: 3, min: 4 });
    expect(customManager.multiSwitchByLevel(101)).toEqual({ gameMode: STAGEMODE, max: 0, min: 0 });
    customManager.curSelectMode = COOPERATION;
    // The way back takes its mode from curSelectMode and keeps the level within 1 and 10, so 0
    // gives 20101 and 12 gives 20110.
    expect([0, 12].map((level) => customManager.multiSwitchByMaxMin(1, level))).toEqual([20101, 20110]);
  });
});
