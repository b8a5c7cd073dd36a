/*
 * Opens the result screen over the lobby with results made by hand, so that no battle has to be
 * played, and follows its payments, its offers of a life and the warning before a new run. The
 * tests set the player's lives, coins and shells directly and read them back after the taps.
 * Dialogs hand over to one another, which is why the taps are parted by short runs.
 */
import { beforeEach, expect, it } from "vitest";
import { Skeleton } from "@/engine";
import { drawPowers } from "@/game/battle/dialogs/powers";
import type { GameResultData } from "@/game/battle/records";
import { HeartInfo } from "@/game/battle/result/HeartInfo";
import type { HeadlessGame } from "@/testing/headless";
import { startLobby } from "@/testing/startLobby";

let game: HeadlessGame;
const won: GameResultData = {
  status: 1,
  goldCount: 120,
  shellCount: 4,
  rewards: [],
  reviveCount: 0,
  isBoss: false,
  curLevel: 10101,
  curCustomLevel: 1,
  curLittleLevel: 0,
};
const user = () => game.GameManager.userManager.UserData;
const view = (path: string) => game.node(`gameResult/view/${path}`);

async function show(result: GameResultData): Promise<void> {
  const { vq } = game;
  // Passes a copy, since the tests share one result and the screen must not be able to change it.
  vq.ui.openUI(vq.ui.views.gameResult, null, null, { ...result });
  await game.run(1);
}

beforeEach(async () => {
  game = await startLobby();
  // No battle has set the current stage here, so it is set to match the result that the tests
  // show.
  game.GameManager.customManager.curCustomLevel = 1;
  game.GameManager.customManager.curLittleLevel = 0;
});

it("shows the octopus as it is dressed, and how it feels", async () => {
  game.GameManager.userManager.UserLevel.headSkinsArr = [[10002, 0, true, true, 0, 0, 1]];
  // Looks up the node at each call, because the screen is closed and opened again in between.
  const head = () => view("commonView/hero/octopus/octopusHead").need(Skeleton).data;
  await show(won);
  expect(head()).toBe("res/skeleton/doggie/doggie");
  game.vq.ui.closeUI(game.vq.ui.views.gameResult);
  // After a loss the sad head takes the place of the one that the player has put on.
  await show({ ...won, status: 0 });
  expect(head()).toBe("res/skeleton/failOctopus/octohead");
});

it("pays once, however often and wherever the player taps", async () => {
  await show(won);
  const { coin, shell } = user();
  expect(view("resultView/btn_doubleGet/mulCount/lbl_mulCount").getComponent("Label")).toMatchObject({
    string: "240",
  });
  for (const button of ["btn_get", "btn_doubleGet", "btn_get", "btn_doubleGet"]) {
    // Emits the touch on the button itself, so it arrives even if the button is hidden or covered
    // by then.
    view(`resultView/${button}`).emit("touch-end");
  }
  await game.run(2);
  expect(user().shell).toBe(shell + 4);
  // Either the plain 120 is paid, or the doubled 240 on top of it, which makes 360. Paying the
  // plain prize twice would give 240 and fail.
  expect([coin + 120, coin + 360]).toContain(user().coin);
});

it("shows what can be had: a video only while today's are left, no empty prizes", async () => {
  await show({ ...won, shellCount: 0 });
  expect(view("resultView/btn_doubleGet").active).toBe(true);
  expect(view("resultView/moneyShow/shellShow").active).toBe(false);
  game.vq.ui.closeUI(game.vq.ui.views.gameResult);
  // Ten doublings use up the day's videos, so the button for them goes and the plain one takes its
  // place at -30.
  game.GameManager.userManager.UserDaily.doubleGet = 10;
  await show(won);
  expect(view("resultView/btn_doubleGet").active).toBe(false);
  expect(view("resultView/btn_get").y).toBe(-30);
});

it("offers a life to those who have none, warns, and begins the run anew", async () => {
  const { vq, GameManager } = game;
  // No life is left at -1, not at 0: a life count of 0 still pays for one more loss.
  Object.assign(user(), { LifeCount: -1, tempLife: 0, coin: 5000, shell: 60 });
  await show({ ...won, status: 0 });
  const { TempLifeTip, resetLevelTip } = vq.ui.views;
  expect(vq.ui.isShowing(TempLifeTip)).toBe(true);
  await game.touch("TempLifeTip/view/btn_close");
  await game.run(1);
  expect(vq.ui.isShowing(resetLevelTip)).toBe(true);
  // Reviving from the warning leads back to the offer of a life. Confirming it costs 50 of the 60
  // shells, brings one lent life and takes the warning away.
  await game.touch("resetLevelTip/view/bgFrame/btn/btn_revive");
  await game.run(1);
  await game.touch("TempLifeTip/view/btn_confirm");
  await game.run(1);
  expect([user().tempLife, user().shell]).toEqual([1, 10]);
  expect(vq.ui.isShowing(resetLevelTip)).toBe(false);

  // Takes the lent life back and has the screen look at the lives again, so that the offer
  // returns.
  user().tempLife = 0;
  vq.event.trigger(vq.event.events.FixLifeTime);
  await game.run(1);
  await game.touch("TempLifeTip/view/btn_close");
  await game.run(1);
  await game.touch("resetLevelTip/view/bgFrame/btn/btn_confirm");
  await game.run(0.1);
  // The new run costs 4800 of the 5000 coins and fills up the lives.
  expect([user().coin, user().LifeCount]).toEqual([200, GameManager.userManager.curMaxLife]);
  const hearts = view("commonView/life")
    .getComponentsInChildren(HeartInfo)[0]!
    .node.get("heartShow").children;
  expect(hearts.map((heart) => heart.get("heart_left").active)).toEqual([true, true, true]);
  // Nothing is left to be doubled.
  expect(view("resultView/btn_doubleGet").active).toBe(false);
  // The store's limited offers make the next run easier.
  await game.until(() => vq.ui.isShowing(vq.ui.views.storeView));
  await game.run(1);
  expect(game.node("storeView/view/limitList").activeInHierarchy).toBe(true);
  expect(vq.ui.isShowing(vq.ui.views.gameResult)).toBe(false);
});

it("goes on with the run when a life comes behind the warning", async () => {
  const { vq } = game;
  const { TempLifeTip, resetLevelTip, gameResult } = vq.ui.views;
  const videos: (() => void)[] = [];
  // Keeps the callback instead of playing a video, so that the life can be paid at a moment the
  // test chooses.
  vq.adMgr.playRewardVideo = (_placement, _suffix, pay) => videos.push(() => pay(true));
  Object.assign(user(), { LifeCount: -1, tempLife: 0, coin: 5000 });
  await show({ ...won, status: 0 });
  await game.touch("TempLifeTip/view/btn_cancel");
  await game.touch("TempLifeTip/view/btn_close");
  await game.run(1);
  expect([vq.ui.isShowing(TempLifeTip), vq.ui.isShowing(resetLevelTip)]).toEqual([false, true]);
  // The life arrives while the warning is still open. Confirming must then neither take coins nor
  // reset the run, so the 5000 coins and the -1 stay and only the lent life is added.
  videos[0]();
  await game.touch("resetLevelTip/view/bgFrame/btn/btn_confirm");
  await game.run(1);
  expect(user()).toMatchObject({ LifeCount: -1, tempLife: 1, coin: 5000 });
  expect([vq.ui.isShowing(resetLevelTip), vq.ui.isShowing(gameResult)]).toEqual([false, true]);
});

it("draws three powers of different kinds", () => {
  // The draw is random, so one good result would prove little.
  for (let i = 0; i < 50; i++) {
    expect(new Set(drawPowers(3).map((power) => power.type)).size).toBe(3);
  }
});
