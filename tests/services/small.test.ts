/*
 * Checks small services one by one: sounds, toasts, unlocking and the own place on a board. Each
 * test gets a fresh game. The sound and toast tests put spies in place of the output and read from
 * their calls what got through, while game.sleep sets the pauses between requests.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { GameManager } from "@/game/services/GameManager";
import { type HeadlessGame, startGame } from "@/testing/headless";
import { vq } from "@/vq/scripts/vq";

let game: HeadlessGame;
beforeEach(async () => {
  game = await startGame({ screens: false });
});

test("music asked for while it is off starts when it is turned up, unless it was stopped", () => {
  const { AudioMgr, userManager } = GameManager;
  const play = vi.spyOn(vq.audio, "playBGM").mockImplementation(() => {});
  AudioMgr.volumeBGM = 0;
  // At volume 0 the request is only remembered; turning the volume up starts it.
  AudioMgr.playBGM(8);
  expect(play).not.toHaveBeenCalled();
  AudioMgr.volumeBGM = 0.5;
  expect(play.mock.lastCall?.[0]).toEqual({ url: "audio/bg_land1", recycle: false });
  // Stopping also forgets the request, so the next change of volume starts nothing and the count
  // stays at one.
  AudioMgr.stopBGM();
  AudioMgr.volumeBGM = 0.6;
  expect(play).toHaveBeenCalledTimes(1);
  expect(JSON.parse(game.storage.getItem("localData")!)).toMatchObject({ sound: 1, bgm: 0.6 });
  expect(userManager.LocalData.bgm).toBe(0.6);
});

test("a hail of blows is not a hail of the same sound", () => {
  const play = vi.spyOn(vq.audio, "playEffect").mockImplementation(() => {});
  // Each pair is a pause in milliseconds and a sound. Sound 20 plays at 0, is dropped at 20 and
  // plays again at 60; sound 14 at 20 is not held back by it.
  for (const [wait, id] of [
    [0, 20],
    [20, 20],
    [0, 14],
    [40, 20],
  ] as const) {
    game.sleep(wait);
    GameManager.AudioMgr.playEffect(id);
  }
  expect(play.mock.calls.map(([conf]) => conf.url)).toEqual(
    ["enemyDie", "broken_glass1", "enemyDie"].map((name) => `audio/${name}`),
  );
});

test("the same toast doesn't come again at once, another one does", () => {
  const show = vi.spyOn(vq.ui.UImodel, "showToast").mockImplementation(() => {});
  const texts = [
    [0, "A"],
    [500, "A"],
    [100, "B"],
    [1100, "A"],
    [800, "A"],
    [300, "A"],
  ] as const;
  for (const [wait, text] of texts) {
    game.sleep(wait);
    GameManager.ErrMgr.toastTip(text);
  }
  // The requests come at 0, 500, 600, 1700, 2500 and 2800 milliseconds. The last A is shown
  // although one was dropped 300 before, because the pause counts from the last A shown, at 1700.
  expect(show.mock.calls.map(([text]) => text).join("")).toBe("ABAA");
});

test.each([
  { section: [1, 2], chest: true, coopLocked: true, skinsOpen: false },
  { section: [1, 3], chest: true, coopLocked: true, skinsOpen: true },
  { section: [2, 5], chest: false, coopLocked: true, skinsOpen: false },
  { section: [3, 0], chest: true, coopLocked: false, skinsOpen: true },
])("at $section co-operation and skins are as open as they should be", ({ section, chest, ...expected }) => {
  const { userManager, UnLockMgr } = GameManager;
  userManager.UserLevel.passMaxSection = section as [number, number];
  userManager.UserData.guides.guideOpenSkinBox = chest;
  // The two answers point in opposite directions: true from isLockCooperation means locked, true
  // from isLockSkin means open. Skins need both the section and the opened chest.
  expect({ coopLocked: UnLockMgr.isLockCooperation(), skinsOpen: UnLockMgr.isLockSkin() }).toEqual(expected);
});

test("own place on a board", () => {
  const { rankMgr } = GameManager;
  // 999 stands for no place as long as there is no board data.
  expect(rankMgr.getFightRank()).toEqual({ index: 999, rankData: undefined });
  const me = { userID: "0" };
  rankMgr.fightRankData = { rankList: [{ userID: 5 }, me], myRankData: { level: 150 } };
  // Places count from 1, so the second entry has index 2.
  expect(rankMgr.getFightRank()).toEqual({ index: 2, rankData: me });
  // A player who isn't in the list gets the level from myRankData as the place.
  rankMgr.fightRankData.rankList = [];
  expect(rankMgr.getFightRank().index).toBe(150);
});
