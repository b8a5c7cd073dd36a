/*
 * Tests the daily sign-in through its panel: the plain claim, the second payment for a video, the
 * seventh day and settings that arrive late. Most checks compare purse, which puts the coins, the
 * day's place in the cycle and the state of today side by side. The state goes from 0 for
 * unclaimed to 1 after the plain claim and 2 after the video.
 */
import { expect, test } from "vitest";
import type { HeadlessGame } from "@/testing/headless";
import { savedGame } from "@/testing/savedGame";
import { startLobby } from "@/testing/startLobby";

const panel = "signInView/view/panel";

async function open(signCount = 0): Promise<HeadlessGame> {
  const game = await startLobby(savedGame({ UserWelfare: { signCount } }));
  await show(game);
  return game;
}

async function show(game: HeadlessGame): Promise<void> {
  game.vq.ui.openUI(game.vq.ui.views.signInView);
  await game.run(1.5);
}

/**
 * Gives the names of the buttons that are showing, in a fixed order, so a list tells at once what
 * can still be claimed.
 */
const buttons = (game: HeadlessGame) =>
  ["btn_rec", "btn_double"].filter((name) => game.node(`${panel}/btn_layout/${name}`).active);

const purse = ({ GameManager }: HeadlessGame) => {
  const { UserData, UserWelfare, todayStatusState } = GameManager.userManager;
  return [UserData.coin, UserWelfare.signCount, todayStatusState];
};

test("a day is paid plain and once more for a video, and never a third time", async () => {
  const game = await open();
  const plain = `${panel}/btn_layout/btn_rec`;
  const double = `${panel}/btn_layout/btn_double`;
  expect(buttons(game)).toEqual(["btn_rec", "btn_double"]);
  await game.touch(plain);
  // The second touch comes right after the first and must not pay again: 800 coins, not 1600.
  await game.touch(plain);
  expect(purse(game)).toEqual([800, 1, 1]);
  await game.run(1.5);
  await game.touch({ x: 0, y: -330 });
  await game.run(1);
  expect(buttons(game)).toEqual(["btn_double"]);
  await game.touch(double);
  await game.touch(double);
  await game.run(1.5);
  // The video pays another 800 but leaves signCount at 1, since it is still the same day.
  expect(purse(game)).toEqual([1600, 1, 2]);
  await game.touch({ x: 0, y: -330 });
  await game.run(1);
  expect(game.vq.ui.isShowing(game.vq.ui.views.signInView)).toBe(false);
});

test("a new day goes on where the player stopped, and after the seventh the cycle begins again", async () => {
  // Six days are already signed, so the panel opens on the seventh.
  const game = await open(6);
  const { userManager, skinManager, signInManager } = game.GameManager;
  // The costume can't be doubled; who has it gets shards.
  expect(buttons(game)).toEqual(["btn_rec"]);
  expect(signInManager.claim(false)).toMatchObject({ id: 10004 });
  expect(skinManager.getIsOwnHeadSkin(10004)).toBe(true);
  // Puts the player back before the seventh day with the costume now owned, so the same claim pays
  // 120 shards.
  userManager.signCount = 6;
  userManager.todayStatusState = 0;
  expect(signInManager.claim(true)).toMatchObject({ type: 12, count: 120 });
  game.vq.ui.closeUI(game.vq.ui.views.signInView);
  userManager.todayStatusState = 0;
  await show(game);
  // With the seventh day behind, the next day starts at 0 again and the circle goes up by one.
  expect([userManager.signCount, userManager.signCircle]).toEqual([0, 1]);
});

test("settings that come after a new player's first claim don't open the day again", async () => {
  const game = await open();
  game.GameManager.signInManager.claim(false);
  // Answers at once with empty settings, so they are taken in after the claim. Coins, count and
  // state must stay as the claim left them.
  game.vq.vorrelSDK.getOnlineParam = (_app, _key, done) => {
    done?.(0, "", { value: "{}" });
    return true;
  };
  game.GameManager.confMgr.getWsOnlineParam();
  expect(purse(game)).toEqual([800, 1, 1]);
});
