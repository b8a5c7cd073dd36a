/*
 * Tests the rewards for time spent online, each step of which pays once plainly and once more for
 * a video. Every start also starts the counter of online time, which decides how many steps are
 * open. The tests claim through the screen, end videos by hand from `videos`, and compare coins
 * and row texts. The last one watches the badge instead, whose counter runs until everything is
 * taken.
 */
import { beforeEach, expect, test } from "vitest";
import { Button, Label } from "@/engine";
import type { HeadlessGame } from "@/testing/headless";
import { savedGame } from "@/testing/savedGame";
import { startLobby } from "@/testing/startLobby";

const frame = "onlineReward/view/bgFrame";
const single = `${frame}/btnNode/btn_single`;
const double = `${frame}/btnNode/btn_double`;

let game: HeadlessGame;
/** Videos that run; each ends when it is called. */
let videos: (() => void)[];

/**
 * A video is added to the list when it starts and pays when the test calls it. The list isn't
 * emptied here, so it goes on across a reload within a test.
 */
async function start(storage = savedGame(), now?: string): Promise<void> {
  const video = (_placement: string, earned: () => void) => videos.push(earned);
  game = await startLobby(storage, { video, now });
  game.GameManager.variableManager.showOnlineTime();
}

beforeEach(async () => {
  videos = [];
  // 130 seconds are just past the first step at two minutes, so one reward is open and the second
  // is still to come.
  await start(savedGame({ UserDaily: { lastDate: Date.parse("2026-03-02T12:00:00"), onlineTime: 130 } }));
});

async function open(): Promise<void> {
  game.vq.ui.openUI(game.vq.ui.views.onlineReward);
  await game.run(1.2);
}

const coins = () => game.GameManager.userManager.UserData.coin;
const rows = () =>
  game
    .node(`${frame}/rewardScrollView/view/content`)
    .children.map((row) => row.get("lbl_time").need(Label).string);

/**
 * Waits for the reward view before touching it, and afterwards for the list to be drawn again.
 */
async function confirm(): Promise<void> {
  await game.run(0.6);
  await game.touch("rewardView/view/btnLayout/btn_confirm");
  await game.run(0.6);
}

test("a step pays once plainly and once for a video, then the next one is chosen", async () => {
  await open();
  // The next step is at 240 seconds, so 110 remain at the start, or 01 : 50. The pattern leaves
  // room for the seconds spent opening the screen.
  expect(rows()).toEqual(["可领取", expect.stringMatching(/^01 : 4\d$/), "6分钟", "8分钟", "10分钟"]);
  const before = coins();
  await game.touch(single);
  await game.touch(single);
  expect(coins() - before).toBe(50);
  await confirm();
  expect(game.node(single).need(Button).interactable).toBe(false);
  // The plain half is taken, but the row stays claimable because of the video.
  expect(rows()[0]).toBe("可领取");
  await game.touch(double);
  videos[0]();
  // 50 plainly and 100 for the video. Only now is the step finished, and the next one, with a
  // plain reward of 100, is chosen.
  expect(coins() - before).toBe(150);
  await confirm();
  expect(rows()[0]).toBe("已领取");
  expect(game.node(`${single}/aloneReward/lbl_aloneReward`).need(Label).string).toBe("x100");
  expect(game.vq.common.onlineRewardData.rewards[0]).toMatchObject({ count: 50, adCount: 100 });
});

test("what a video has paid is there after a reload, and can't be claimed again", async () => {
  await open();
  const before = coins();
  await game.touch(double);
  videos[0]();
  game.engine.events.emit("hide");
  await start(game.storage.copy());
  expect(coins() - before).toBe(100);
  await open();
  // The two halves are saved separately: the video's is used up, while the plain one can still be
  // had.
  expect(game.node(double).need(Button).interactable).toBe(false);
  expect(game.node(single).need(Button).interactable).toBe(true);
});

test("a video that ends after midnight is paid, and the new day begins with all steps", async () => {
  await open();
  const before = coins();
  await game.touch(double);
  // Thirteen hours carry the game past midnight while the video runs. Its 100 belong to the old
  // day, so the first step of the new one must show neither half as taken.
  game.sleep(13 * 3_600_000);
  await game.run(3.2);
  videos[0]();
  expect(coins() - before).toBe(100);
  expect(game.GameManager.userManager.onlineRewardGetInfo[0]).toEqual({ index: 0, norGet: 0, douGet: 0 });
  await confirm();
  // The online time begins anew as well, so the first row names its two minutes again.
  expect(rows()[0]).toBe("2分钟");
});

test("the counter stops only when everything has been taken", async () => {
  const { userManager, variableManager } = game.GameManager;
  const { OnLineComp } = await import("@/game/rewards/online/OnLineComp");
  const { onlineBadge } = await import("@/game/rewards/online/onlineBadge");
  const badge = onlineBadge();
  game.scene.addChild(badge);
  expect(badge.need(OnLineComp).checkShow).toBe(true);
  const label = () => badge.get("btn_online/Background/lbl_onlineTime").need(Label).string;
  const dot = badge.get("btn_online/Background/red_point");
  await game.run(1);
  // The badge counts upwards, unlike the rows: 130 seconds read as 02 : 10 and a little more.
  expect([label().slice(0, 5), dot.active]).toEqual(["02 : ", true]);
  // Ten minutes open the last step. The counter still runs on to 602, because there are rewards
  // left to take.
  variableManager.onlineTime = 600;
  await game.run(2.1);
  expect([label(), dot.active, variableManager.onlineTime]).toEqual(["领取奖励", true, 602]);
  // Both halves of every step are marked as taken. Three more seconds must then leave the counter
  // at 602 and the red dot hidden.
  userManager.onlineRewardGetInfo = userManager.onlineRewardGetInfo.map(({ index }) => ({
    ...{ index, norGet: 1, douGet: 1 },
  }));
  await game.run(3);
  expect([label(), dot.active, variableManager.onlineTime]).toEqual(["已领取", false, 602]);
});
