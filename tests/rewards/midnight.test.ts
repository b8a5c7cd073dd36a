/*
 * Lets midnight pass between the start of a video or payment and its end, and checks both sides:
 * the player is paid, and the new day's counters stay untouched. The game starts 30 seconds before
 * midnight, the test's video hook keeps the `earned` callback, and the clock then jumps a minute.
 * Only after the game has run on and begun the new day is the callback called. The other two tests
 * cover what is written to the device and the sign-in cycle that restarts overnight.
 */
import { expect, test } from "vitest";
import { onItsDay } from "@/game/services/sameDay";
import { startGame } from "@/testing/headless";
import { savedGame } from "@/testing/savedGame";
import { startLobby } from "@/testing/startLobby";
import type { ViewConfig } from "@/vq/scripts/ViewConfig";

const EVENING = "2026-03-02T23:59:30";
const GOLD = { type: 2, id: 2, count: 100 };
const RESULT = { status: 1, goldCount: 120, shellCount: 4, curLevel: 10101 };

/** Screens whose videos are limited for each day: the button, and where the save counts them. */
test.each<[view: keyof ViewConfig, button: string, counter: string, ...data: unknown[]]>([
  ["freePowerfulDebris", "bgFrame/btn/btn_get", "adDebrisTimes"],
  ["storeView", "freeList/view/content/storeItem/buyBtn", "videoBuyInfo"],
  ["rotaryView", "rotaryNode/BtnDraw", "loocVideoCount"],
  ["piggyBank", "btnNode/btn_fiveTimes", "exchangeGold"],
  ["onlineReward", "bgFrame/btnNode/btn_double", "onlineRewardGetInfo"],
  ["signInView", "panel/btn_layout/btn_double", "todayStatusState"],
  ["offline", "btnNode/btn_double", "offlineTimes"],
  ["receiveReward", "panel/btn_confirm", "todayRedeemCode", GOLD, { id: 1, triggerType: 2, lookVideo: 1 }],
  ["boxRewardView", "videoNode/pulse/btn_video", "bossBoxGoldTimes", { levelId: 10103 }],
  ["assemble", "shop/btn_refreshShop", "curShopRefreshCount"],
  ["gameResult", "resultView/btn_doubleGet", "doubleGet", RESULT],
])(
  "a video of %s that ends after midnight is paid, and the new day lacks nothing",
  async (key, button, ...rest) => {
    const [counter, ...data] = rest;
    // Replaced as soon as the screen asks for a video. If the button started none, this would do
    // nothing and the check for a payment would fail.
    let watched = () => {};
    // The save is dated to the same evening, so its counters hold at the start. With adDebrisTimes
    // at 2 the video is the third of the old day and must bring 12 shards, even though the counter
    // is reset before it ends.
    const storage = savedGame({
      UserData: { coin: 0, debris: 0, boxRewardLevel: [10103] },
      UserDaily: {
        ...{ lastDate: Date.parse(EVENING), usePower: 30, onlineTime: 130 },
        ...{ adDebrisTimes: 2, freeRotaryCount: 0 },
      },
    });
    const game = await startLobby(storage, {
      now: EVENING,
      video: (_placement, earned) => {
        watched = earned;
      },
    });
    const { userManager, variableManager } = game.GameManager;
    // Starts counting the time online, which the online reward depends on.
    variableManager.showOnlineTime();
    const view = game.vq.ui.views[key] as string;
    game.vq.ui.openUI(view, null, null, ...data);
    await game.run(1.5);
    // The node of a screen is named after the last part of its view path.
    await game.touch(`${view.split("/").at(-1)}/view/${button}`);
    // From 23:59:30 this leads to 00:00:30. The following run gives the game time to notice the
    // new date and reset its counters.
    game.sleep(60_000);
    await game.run(4);
    // Counters may be numbers, lists or objects, so they are compared as JSON. The cast only
    // satisfies the type checker; the key differs from case to case.
    const count = () => JSON.stringify(userManager.UserDaily[counter as "adDebrisTimes"]);
    const fresh = count();
    // Taken after the change of day, so that a difference can only come from the video.
    const before = JSON.stringify([userManager.UserData, userManager.UserLevel]);
    watched();
    await game.run(0.1);
    expect(JSON.stringify([userManager.UserData, userManager.UserLevel])).not.toBe(before);
    expect(count()).toBe(fresh);
    // The third video of a day brings the most shards.
    if (key === "freePowerfulDebris") expect(userManager.UserData.debris).toBe(12);
  },
);

test("a payment that is written at once leaves the new day on the device", async () => {
  const UserDaily = { lastDate: Date.parse(EVENING), adGoldTimes: 2 };
  const game = await startGame({ screens: false, now: EVENING, storage: savedGame({ UserDaily }) });
  const { userManager } = game.GameManager;
  // Wrapped before midnight and called after it, so the payment belongs to the evening. It also
  // writes the save while it is still at work, which is the moment when the two days could get
  // mixed up.
  const pay = onItsDay(() => {
    userManager.addGoldTime();
    userManager.flushData();
  });
  game.sleep(60_000);
  await game.run(4);
  pay();
  game.engine.events.emit("hide");
  const restarted = await startGame({
    screens: false,
    now: "2026-03-03T00:05:00",
    storage: game.storage.copy(),
  });
  const { adGoldTimes, lastDate } = restarted.GameManager.userManager.UserDaily;
  // The evening's count would be 2 + 1 = 3. The new day must be stored with 0 and with its own
  // date, the 3rd.
  expect([adGoldTimes, new Date(lastDate).getDate()]).toEqual([0, 3]);
});

test("the seventh day's reward comes again for a video, though the next cycle has begun", async () => {
  let watched = () => {};
  // All seven days are signed and today's plain reward is taken, which leaves the video. Midnight
  // then sets the count back to 0.
  const storage = savedGame({
    UserWelfare: { signCount: 7 },
    UserLevel: { headSkinsArr: [[10004, 0, true, false, 0, 0, 1]] },
    UserDaily: { lastDate: Date.parse(EVENING), todayStatusState: 1 },
  });
  const game = await startLobby(storage, {
    now: EVENING,
    video: (_placement, earned) => {
      watched = earned;
    },
  });
  const { userManager } = game.GameManager;
  await game.show(game.vq.ui.views.signInView);
  await game.touch("signInView/view/panel/btn_layout/btn_double");
  game.sleep(60_000);
  await game.run(4);
  watched();
  const { UserData, UserWelfare, todayStatusState } = userManager;
  // The 60 shards are the seventh day's reward, paid although the count already stands at 0.
  // Neither the count nor today's state may move, or the new cycle would lose a day.
  expect([UserData.coin, UserData.debris, UserWelfare.signCount, todayStatusState]).toEqual([0, 60, 0, 0]);
});
