/*
 * Plays the limited sign-in from settings that haven't arrived, through a full cycle of seven
 * days, to the end of the event. A day opens once enough videos were watched anywhere in the game,
 * and limitSignInState 1 marks it as claimed. The test sets the state back to 0 by hand to begin
 * another day without moving the clock.
 */
import { expect, test } from "vitest";
import { Button } from "@/engine";
import { startLobby } from "@/testing/startLobby";

const DAY = 86_400_000;
const SKIN = { type: 8, id: 10044, count: 1 };

test("videos of the whole game earn a day each, until the event ends", async () => {
  const game = await startLobby();
  const { vq, GameManager } = game;
  const { limitSignInMgr, userManager } = GameManager;
  userManager.limitSignInData = { count: 1, signTime: game.engine.now(), actCycle: 2 };
  expect(limitSignInMgr.activityAwitch).toBe(false);
  // Settings that are still on their way cost nobody's progress.
  expect(userManager.limitSignInData.count).toBe(1);

  vq.common.setActivitySwitchData({ openLimitSignIn: 1 });
  vq.common.setLimitSignData({
    isOpenActivity: 1,
    activityTime: ["2026/03/01,00:00:00", "2026/03/09,00:00:00"],
    signIn: [1, 2, 3, 4, 5, 6, 7].map((day) => ({ day, adCount: day === 2 ? 2 : 0, reward: [SKIN] })),
  });
  expect(limitSignInMgr.activityAwitch).toBe(true);
  vq.ui.openUI(vq.ui.views.limitSignIn);
  await game.run(1);
  const box = game.node("limitSignIn/view/panel/btn_box");
  // Day 2 asks for two videos, so it can't be claimed with 0 or 1. They are played for freeCoin,
  // not for this event, and count all the same.
  for (const videos of [0, 1]) {
    expect([limitSignInMgr.canClaim, userManager.todayVideoNum]).toEqual([false, videos]);
    vq.adMgr.playRewardVideo("freeCoin", "", () => {});
    await game.run(0.1);
  }
  const [, today] = game.node("limitSignIn/view/panel/list").children;
  // The touch on the second entry claims day 2. The box is touched afterwards and must not claim
  // again, so the count stops at 2.
  await game.touch(today!.worldPosition);
  expect(userManager.limitSignInState).toBe(1);
  await game.touch(box.path);
  await game.run(1);
  expect(userManager.limitSignInData).toMatchObject({ count: 2, actCycle: 2 });
  expect(GameManager.skinManager.getIsOwnHeadSkin(SKIN.id)).toBe(true);
  expect(box.need(Button).interactable).toBe(false);

  // Who has the costume gets shards; after the seventh day the next cycle begins.
  const { debris } = userManager.UserData;
  // Six claims cover days 3 to 7 and day 1 of the next cycle. Each reward is the owned costume and
  // pays 50 shards instead, 300 in all.
  for (let day = 3; day <= 8; day++) {
    userManager.limitSignInState = 0;
    expect(limitSignInMgr.getTodayInfo().day).toBe(day === 8 ? 1 : day);
    limitSignInMgr.receiveReward();
  }
  expect(userManager.UserData.debris).toBe(debris + 6 * 50);
  expect(userManager.limitSignInData).toMatchObject({ count: 1, actCycle: 3 });

  // The large button asks for videos until they are watched; then it pays.
  vq.ui.closeUI(vq.ui.views.rewardView);
  await game.run(1);
  userManager.limitSignInState = 0;
  const large = "limitSignIn/view/corner/btn_info";
  // The count of 1 makes it day 2 again. With one video the button opens freeCoin and the count
  // stays; with two it pays and the count becomes 2.
  for (const [todayVideoNum, count, opened] of [
    [1, 1, vq.ui.views.freeCoin],
    [2, 2, vq.ui.views.rewardView],
  ] as const) {
    userManager.todayVideoNum = todayVideoNum;
    await game.touch(large);
    await game.run(1);
    expect([userManager.limitSignInData.count, vq.ui.isShowing(opened)]).toEqual([count, true]);
    vq.ui.closeUI(opened);
    await game.run(1);
  }
  expect(game.node(large).active).toBe(false);

  game.sleep(8 * DAY);
  expect(limitSignInMgr.activityAwitch).toBe(false);
  // The end clears the count and the time but keeps the number of the cycle.
  expect(userManager.limitSignInData).toEqual({ count: 0, signTime: 0, actCycle: 3 });
});
