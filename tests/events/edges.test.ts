/*
 * Plays a headless lobby through the moments when an event ends or a day turns, and through
 * settings with gaps or text in the place of numbers. Each test starts its own game at a fixed
 * clock, publishes event data through vq.common, and then moves the clock with sleep. Where a
 * screen has to notice the change, frames are run before it is looked at. The purse starts at 0
 * coins, so a coin count shows directly what was paid.
 */
import { expect, test, vi } from "vitest";
import { countSharedStage } from "@/game/battle/stage/eventTasks";
import { SelectGameMode } from "@/game/services/gameData";
import type { GameOptions } from "@/testing/headless";
import { savedGame } from "@/testing/savedGame";
import { startLobby } from "@/testing/startLobby";
import { hearToasts } from "@/testing/toasts";

/**
 * Starts the lobby but leaves the home screen to the returned home function, so that a test can
 * publish its settings first. Passing undefined as storage keeps the default saved game.
 */
async function openHome(now: string, storage = savedGame(), video?: GameOptions["video"]) {
  const game = await startLobby(storage, { now, video });
  return { ...game, ...game.GameManager, home: () => game.vq.ui.openUI(game.vq.ui.views.home) };
}
const season = (activityTime: string[]) => ({
  isOpenActivity: 1,
  activityTime,
  tasks: [{ id: 1, type: 1, name: 1, des: "", rewards: [{ type: 2, id: 2, num: 100 }] }],
});

// The extra brackets make the whole date list one argument; without them the rows would be spread
// into single dates.
test.each([[[]], [["2026/03/01,00:00:00"]]])(
  "an event with the dates %j is closed, and home stands",
  async (dates) => {
    const game = await openHome("2026-03-02T12:00:00");
    game.vq.common.setPharaoh(season(dates));
    game.home();
    await game.run(4);
    expect(game.node("home/view/giftNode/btn_pharaoh").active).toBe(false);
  },
);

test("a limited sign-in that has ended pays nothing more", async () => {
  const game = await openHome("2026-03-02T23:00:00");
  const { vq, limitSignInMgr, userManager } = game;
  const signIn = [{ day: 1, adCount: 0, reward: [{ type: 2, id: 2, count: 1000 }] }];
  vq.common.setActivitySwitchData({ openLimitSignIn: 1 });
  vq.common.setLimitSignData({ ...season(["2026/03/01,00:00:00", "2026/03/02,23:30:00"]), signIn });
  game.home();
  await game.run(1);
  // Half an hour leads from 23:00 to exactly the end, and the end itself already counts as closed.
  // No frame runs before the claims, so receiveReward has to refuse by itself.
  game.sleep(3_600_000 / 2);
  for (let i = 0; i < 2; i++) limitSignInMgr.receiveReward();
  expect(userManager.UserData.coin).toBe(0);
});

test("the wheel turns on over midnight, from its last column to the first", async () => {
  const game = await openHome("2026-03-02T23:59:00");
  const { vq, userManager } = game;
  game.home();
  await game.run(1);
  // Set before the view opens, so that the wheel is built at its last column and midnight moves it
  // on while it is showing.
  userManager.UserDaily.rotaryAwardIndex = 3;
  vq.ui.openUI(vq.ui.views.rotaryView);
  await game.run(1);
  game.sleep(60_000);
  await game.run(4);
  await game.touch("rotaryView/view/rotaryNode/BtnDraw");
  await game.until(() => vq.ui.isShowing(vq.ui.views.rewardView));
});

test("a sign-in that is open at midnight offers the new day", async () => {
  const { vq, signInManager, node, ...game } = await openHome("2026-03-02T23:59:00");
  game.home();
  await game.run(1);
  signInManager.claim(true);
  vq.ui.openUI(vq.ui.views.signInView);
  await game.run(1);
  // The same node is looked at before and after midnight. The view isn't opened again, so it has
  // to refresh the button it already has.
  const claim = node("signInView/view/panel/btn_layout/btn_rec");
  expect(claim.active).toBe(false);
  game.sleep(60_000);
  await game.run(4);
  expect(claim.active).toBe(true);
});

test("an operator's slip in the dates costs nobody's progress", async () => {
  const { vq, limitSignInMgr, pharaohManager, userManager } = await openHome("2026-03-02T12:00:00");
  const { activityTime: dates, ...rest } = season(["2026/03/01,00:00:00", "2026/03/09,00:00:00"]);
  vq.common.setActivitySwitchData({ openLimitSignIn: 1 });
  // Publishes the same dates to both events and reads their switches straight away, since an event
  // that is found closed may drop its progress.
  const publish = (activityTime: string[]) => {
    vq.common.setPharaoh({ ...rest, activityTime });
    vq.common.setLimitSignData({ ...rest, activityTime, signIn: [{ day: 1, reward: [] }] });
    return [pharaohManager.isInActivites(), limitSignInMgr.activityAwitch];
  };
  expect(publish(dates)).toEqual([true, true]);
  pharaohManager.changeSchedule(1, 1);
  userManager.limitSignInData = { count: 1, signTime: vq.parseDate(dates[0]!), actCycle: 0 };
  // The end date can't be read, so both events count as closed. Progress must survive that, unlike
  // at a real end, after which the sign-in count goes back to 0.
  expect(publish([dates[0]!, "2026/03/9th"])).toEqual([false, false]);
  expect([pharaohManager.getTaskDataByIndex(1).schedule, userManager.limitSignInData.count]).toEqual([1, 1]);
});

/**
 * Ends half an hour after the tests that start at 23:00, and is still open for those that start at
 * noon on the same day.
 */
const LAST_DAY = ["2026/03/01,00:00:00", "2026/03/02,23:30:00"];
const GOLD = { type: 2, id: 2 };

test.each(["limitSignIn", "pharaoh", "capsuleToys", "capsuleToysTimes"] as const)(
  "%s closes when its event ends, and pays nothing more",
  async (screen) => {
    const game = await openHome("2026-03-02T23:00:00");
    const { vq, userManager, customManager } = game;
    const { UserData } = userManager;
    vq.common.setActivitySwitchData({ openLimitSignIn: 1, openCapsuleToys: 1 });
    const signIn = [1, 2].map((day) => ({ day, adCount: 0, reward: [{ ...GOLD, count: 100 }] }));
    vq.common.setLimitSignData({ ...season(LAST_DAY), signIn });
    vq.common.setPharaoh(season(LAST_DAY));
    vq.common.setCapsuleToysData({ activityTime: LAST_DAY });
    game.home();
    await game.run(1);
    customManager.curSelectMode = SelectGameMode.COOPERATION;
    // Moves the pharaoh task on, so that a reward is waiting when the event ends and the coin
    // check has something to catch.
    countSharedStage();
    const path = vq.ui.views[screen];
    vq.ui.open(path);
    await game.run(1);
    expect(vq.ui.isShowing(path)).toBe(true);
    game.sleep(3_600_000 / 2);
    await game.run(4);
    // The screen has to be gone without a touch, and closing it must not hand out what was still
    // unclaimed.
    expect([vq.ui.isShowing(path), UserData.coin]).toEqual([false, 0]);
  },
);

// The video starts before the end and finishes after it. If it was the one video the task needs,
// its 5 tokens are still paid; if it was the first of three, nothing is paid and a toast says that
// the event is over.
test.each([
  { videos: 1, tokens: 5 },
  { videos: 3, tokens: 0 },
])(
  "of $videos videos one that runs when the event ends brings $tokens tokens",
  async ({ videos, tokens }) => {
    // Holds the callback that reports a watched video, so that the test decides when the video
    // ends.
    let watched = () => {};
    const game = await openHome("2026-03-02T23:00:00", undefined, (_placement, earned) => {
      watched = earned;
    });
    const { vq, activityMgr } = game;
    vq.common.setActivitySwitchData({ openCapsuleToys: 1 });
    const tasks = [{ id: 1, type: 4, reward: 5, func: [videos] }];
    vq.common.setCapsuleToysData({ activityTime: LAST_DAY, tasks });
    vq.ui.openUI(vq.ui.views.capsuleToysTimes);
    await game.run(1);
    await game.touch(
      "capsuleToysTimes/view/bgFrame/getTimesList/view/content/capsuleToysTimesItem/btn_complete",
    );
    game.sleep(3_600_000);
    // Listening starts after the clock has moved, so the list holds just what the finished video
    // causes.
    const toasts = hearToasts();
    watched();
    expect([activityMgr.capsuleToysMgr.tokens, toasts]).toEqual([tokens, tokens ? [] : ["活动已结束"]]);
  },
);

test("what operators write as text, or leave out, spoils neither purse nor event", async () => {
  const { vq, activityMgr, limitSignInMgr, pharaohManager, userManager, ws } =
    await openHome("2026-03-02T12:00:00");
  vq.common.setActivitySwitchData({ openCapsuleToys: "1", openLimitSignIn: "1" });
  vq.common.setCapsuleToysData({
    activityTime: LAST_DAY,
    drawCount: "5",
    rewards: [{ ...GOLD, num: "1", weight: "50" }],
    tasks: [{ id: 1, type: "1", reward: "5" }],
  });
  const { capsuleToysMgr: lottery } = activityMgr;
  lottery.tasks.changeSchedule(1, 1);
  // toBe compares the type too, so the reward "5" must have become a number before it reached the
  // purse.
  expect(lottery.tokens).toBe(5);
  // The draw costs the 5 tokens of drawCount and pays one gold, which leaves 0 tokens and 1 coin.
  expect([lottery.draw()?.prize.count, lottery.tokens, userManager.UserData.coin]).toEqual([1, 0, 1]);

  // The reward has no count and the day no adCount: the day can be claimed without videos, and the
  // reward counts as one, so the coins go from 1 to 2.
  const signIn = [{ day: 1, reward: [GOLD] }];
  vq.common.setLimitSignData({ ...season(LAST_DAY), signIn });
  expect(limitSignInMgr.canClaim).toBe(true);
  limitSignInMgr.receiveReward();
  expect(userManager.UserData.coin).toBe(2);

  ws.Init({ freeGold: { maxCount: "5" } });
  // The text becomes a number, and the fields that were left out are filled in.
  expect(ws.wsconf.freeGold).toEqual({ maxCount: 5, waitTime: 2, goldAward: [2000] });
  vq.common.setDynamicData({ newGuideExp: { bannerAD: "1" } });
  expect([vq.common.DynamicData.newGuideExp, vq.adMgr.isShowAdByLevel(10101, 1)]).toEqual([
    { bannerAD: 1 },
    true,
  ]);

  // Without activityTime and with an id and type written as text, the task must still be found by
  // the number 1.
  vq.common.setPharaoh({ tasks: [{ id: "1", type: "1", des: "", rewards: [] }] });
  pharaohManager.changeSchedule(1, 1);
  expect(pharaohManager.isCompleteAllTask()).toBe(true);
});

test("who was away between two seasons begins the second from nothing", async () => {
  const first = await openHome("2026-03-02T12:00:00");
  first.vq.common.setPharaoh(season(["2026/03/01,00:00:00", "2026/03/09,00:00:00"]));
  first.pharaohManager.isInActivites();
  first.customManager.curSelectMode = SelectGameMode.COOPERATION;
  countSharedStage();
  expect(first.pharaohManager.claim(first.pharaohManager.tasks[0]!)).toHaveLength(1);
  await first.run(4);
  // The second game starts two months later from a copy of the first one's storage, so no running
  // game saw the first season end. The finished task must not carry over.
  const { vq, pharaohManager } = await openHome("2026-05-02T12:00:00", first.storage.copy());
  vq.common.setPharaoh(season(["2026/05/01,00:00:00", "2026/05/09,00:00:00"]));
  expect([pharaohManager.isInActivites(), pharaohManager.isCompleteAllTask()]).toEqual([true, false]);
});

test("a lottery's tasks close after its end instead of asking for a video", async () => {
  // The spy never calls back, so the task stays unfinished and its button could ask for a video
  // again. At 13:00 the second touch has to close the screen instead.
  const videos = vi.fn();
  const game = await openHome("2026-03-02T12:00:00", undefined, videos);
  const { vq } = game;
  vq.common.setActivitySwitchData({ openCapsuleToys: 1 });
  const activityTime = ["2026/03/01,00:00:00", "2026/03/02,13:00:00"];
  vq.common.setCapsuleToysData({ activityTime, tasks: [{ id: 1, type: 4, reward: 5, func: [3] }] });
  const { capsuleToysTimes } = vq.ui.views;
  const button = "capsuleToysTimes/view/bgFrame/getTimesList/view/content/capsuleToysTimesItem/btn_complete";
  vq.ui.openUI(capsuleToysTimes);
  await game.run(1);
  await game.touch(button);
  expect(videos).toHaveBeenCalledTimes(1);
  game.sleep(3_600_000);
  await game.touch(button);
  await game.run(1);
  expect([videos.mock.calls.length, vq.ui.isShowing(capsuleToysTimes)]).toEqual([1, false]);
});

test("a gift that an operator wrote by halves spoils only its own screen", async () => {
  const game = await openHome("2026-03-02T12:00:00");
  const { vq } = game;
  game.home();
  await game.run(1);
  // The gift has no group, which makes the opening screen throw.
  vq.common.setCapsuleToysData({ sumrewards: [{ id: 1, num: 5 }] });
  vq.ui.openUI(vq.ui.views.capsuleToys);
  await expect(game.run(1)).rejects.toThrow();
  // The error may come up once; this run has to pass, and the close button must still lead back to
  // home.
  await game.run(1);
  await game.touch("capsuleToys/view/btn_close");
  await game.run(1);
  expect(vq.ui.getCurView()?.viewName).toBe(vq.ui.views.home);
});
