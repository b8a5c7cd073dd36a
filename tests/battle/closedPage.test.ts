/*
 * Closes the page at several moments after a boss stage is decided, by emitting "hide" on the
 * engine, then starts a second game from a copy of the first one's storage to see what has
 * survived. A table pairs the outcome with the wait that leads to the moment of closing.
 * GameManager is imported rather than taken from a game, so what it holds is that of the game
 * started last, and values of the earlier game have to be read before the next start.
 */
import { expect, test } from "vitest";
import type { BattleView } from "@/game/battle/BattleView";
import { ECSEvents } from "@/game/battle/ecs";
import { localPlayer } from "@/game/battle/localPlayer";
import { GameControlSystem } from "@/game/battle/systems/GameControlSystem";
import { GameManager } from "@/game/services/GameManager";
import { type HeadlessGame, startGame } from "@/testing/headless";
import { openBattle } from "@/testing/openBattle";
import { savedGame } from "@/testing/savedGame";
import { vq } from "@/vq/scripts/vq";

const BOSS = 10106;
const COINS = 7;
const isShowing = (view: "home" | "rewardView" | "boxRewardView" | "gameResult") => () =>
  vq.ui.isShowing(vq.ui.views[view]);

/** Decides a boss stage a moment after its beginning. */
async function decide(won: boolean): Promise<HeadlessGame> {
  // The 100 coins are the base of the sum expected later. The section [1, 5] must become [2, 0]
  // after a win and stay as it is after a loss.
  const storage = savedGame({
    UserData: { coin: 100, shell: 0, debris: 0 },
    UserLevel: { curSectionData: [1, 5] },
  });
  const game = await startGame({ storage });
  await game.until(isShowing("home"), 60);
  vq.event.trigger(vq.event.events.Game_InGame);
  await openBattle(game, BOSS);
  const { ecs } = vq.ui.uiList[vq.ui.views.battle] as BattleView;
  await game.run(0.5);
  // Sets the count by hand instead of collecting coins on the way. Counted twice, these 7 make 14
  // of the expected sum.
  ecs.systems.get(GameControlSystem).countCoin = COINS;
  // A win needs only the event, while a loss goes the way of a real death and hands over the
  // octopus that died.
  if (won) ecs.events.trigger(ECSEvents.Game_Result);
  else ecs.events.trigger(ECSEvents.RENDER_DIE_PLAYER, localPlayer(ecs));
  return game;
}

/** Everything that chests can hold, in one number each. */
const belongings = () => {
  const { UserData, UserLevel } = GameManager.userManager;
  // A string is a snapshot: later changes to the arrays don't reach it, and toBe can compare the
  // contents.
  return JSON.stringify([UserData.shell, UserData.debris, UserLevel.headSkinsArr, UserLevel.clawSkinsArr]);
};

const moments: { won: boolean; moment: string; wait: (game: HeadlessGame) => Promise<unknown> }[] = [
  { won: true, moment: "the banner", wait: (game) => game.run(1) },
  {
    won: true,
    moment: "the chest room",
    wait: async (game) => {
      await game.until(isShowing("boxRewardView"), 20);
      await game.run(1);
      // The page closes right after this choice, with no time given for the chest's prize to be
      // shown.
      await game.touch("boxReward/view/itemLayout/boxItem2");
    },
  },
  { won: false, moment: "the banner", wait: (game) => game.run(1) },
  {
    won: false,
    moment: "the result",
    wait: async (game) => {
      await game.until(isShowing("gameResult"), 20);
      await game.run(1);
    },
  },
];

test.each(moments)("a page closed at $moment (won: $won) loses nothing", async ({ won, wait }) => {
  const game = await decide(won);
  await wait(game);
  game.engine.events.emit("hide");
  const { passCoin, failCoin } = GameManager.customManager.levelConf.get(BOSS)!;
  const nothing = belongings();
  const next = await startGame({ storage: game.storage.copy() });
  await next.until(isShowing("home"), 60);
  // The second start itself has to notice the unpaid stage and show its reward soon after the home
  // screen.
  await next.until(isShowing("rewardView"), 5);
  const { UserData, UserLevel } = GameManager.userManager;
  // The coins of the map count twice, as on the result screen.
  expect(UserData.coin).toBeGreaterThanOrEqual(100 + (won ? passCoin : failCoin) + 2 * COINS);
  expect(UserLevel.curSectionData).toEqual(won ? [2, 0] : [1, 5]);
  // The two outcomes differ by the one life that a loss costs.
  expect(UserData.LifeCount).toBe(won ? 2 : 1);
  expect(UserData.boxRewardLevel).toEqual(won ? [BOSS] : []);
  // Only a win brings chests, and at least one of the four values must have changed through them.
  if (won) expect(belongings()).not.toBe(nothing);

  // It was paid for good.
  const { coin } = UserData;
  // A third start would raise the coins again if the second had paid without putting that on
  // record.
  next.engine.events.emit("hide");
  const last = await startGame({ storage: next.storage.copy() });
  await last.until(isShowing("home"), 60);
  expect(GameManager.userManager.UserData.coin).toBe(coin);
});

test("a stage paid by the result screen is not paid by the next start", async () => {
  const game = await decide(false);
  await game.until(isShowing("gameResult"), 20);
  await game.run(1);
  const before = GameManager.userManager.UserData.coin;
  await game.touch("gameResult/view/resultView/btn_get");
  // The rise in coins proves that the screen has paid before the page closes. Closing earlier
  // would leave the payment to the next start, as in the table above.
  await game.until(() => GameManager.userManager.UserData.coin > before, 5);
  const { coin, LifeCount } = GameManager.userManager.UserData;
  game.engine.events.emit("hide");
  const next = await startGame({ storage: game.storage.copy() });
  await next.until(isShowing("home"), 60);
  expect(GameManager.userManager.UserData).toMatchObject({ coin, LifeCount });
});
