/*
 * Plays two limited-time task events through in a headless game and checks tasks, rewards and
 * titles as the days go by. openEvents gives each test a fresh game in which both events share one
 * window. The tests then sign in or count stages, move the clock with later, and read the result
 * from the managers, the player's records or the labels on the screens. The order of steps
 * matters, since progress, payouts and titles all hang on the day on which something is done.
 */
import { expect, test } from "vitest";
import { Button, Label } from "@/engine";
import { countSharedStage, countWonStage } from "@/game/battle/stage/eventTasks";
import { TaskIdx } from "@/game/events/tasks/SuperModelManager";
import { SelectGameMode } from "@/game/services/gameData";
import type { GameOptions } from "@/testing/headless";
import { savedGame } from "@/testing/savedGame";
import { startLobby } from "@/testing/startLobby";

const DAY = 86_400_000;
/**
 * Both events take the same window. Starting from noon of 2 March, later(10) still lands inside
 * it, on the 12th, while later(11) lands outside.
 */
const WINDOW = ["2026/03/01,00:00:00", "2026/03/12,23:59:59"];
const SUPER_SKIN = 20000;
const PHARAOH_SKIN = 10045;

/** A game at noon of 2 March, with both events open until the 12th. */
async function openEvents(options: GameOptions = {}) {
  const game = await startLobby(savedGame(), options);
  const { vq, GameManager } = game;
  GameManager.ws.Init({ isOpenSuperModel: true, superModelTime: WINDOW });
  // The goal of a task comes from its name, not from its wording: task 7 speaks of 3 games but is
  // done after 2, and task 8 names stage 20103.
  vq.common.setPharaoh({
    isOpenActivity: 1,
    activityTime: WINDOW,
    tasks: [
      { id: 7, type: "1", name: "2", des: "完成3局合作模式", rewards: [{ type: 2, id: 2, num: 1000 }] },
      { id: 8, type: 2, name: 20103, des: "通关合作模式第3关", rewards: [{ type: 2, id: 2, num: 2000 }] },
    ],
  });
  // The clock has to move first, so that the daily check meets the new date. later(0) runs the
  // check without moving the clock.
  const later = (days: number) => {
    game.sleep(days * DAY);
    GameManager.userManager.checkDay();
  };
  later(0);
  const text = (path: string) => game.node(path).need(Label).string;
  // The managers are copied out by reference at this moment, so a test can take them apart in one
  // line beside the helpers.
  return { ...game, ...GameManager, later, text };
}

// The numbers are gaps between sign-ins, not dates: [0, 2, 1] signs in on days 0, 2 and 3, so the
// missed day starts the row again at 1 and the next makes it 2. In the last row a run of two has
// been reached, and the longer gap doesn't take it back.
test.each<[days: number[], progress: number]>([
  [[0], 1],
  [[0, 1], 2],
  [[0, 2], 1],
  [[0, 2, 1], 2],
  [[0, 1, 3], 2],
])("signing in after %j days counts %i in a row", async (gaps, progress) => {
  const { signInManager, superModelManager, later } = await openEvents();
  for (const gap of gaps) {
    later(gap);
    signInManager.claim(false);
  }
  expect(superModelManager.getTaskDataByIndex(TaskIdx.SIGN).schedule).toBe(progress);
});

test("two tasks unlock the super mode, its gold grows day by day, and the title outlives the event", async () => {
  const game = await openEvents();
  const { vq, signInManager, superModelManager, skinManager, userManager, later, text } = game;
  signInManager.claim(false);
  countWonStage(10105, 1, 4);
  countWonStage(10106, 1, 5);
  // One sign-in and two won stages aren't enough yet; the second sign-in, a day later, is what
  // completes the pair of tasks.
  expect([skinManager.getIsOwnHeadSkin(SUPER_SKIN), superModelManager.titleEndTime]).toEqual([false, 0]);
  later(1);
  signInManager.claim(false);
  expect(skinManager.getIsOwnHeadSkin(SUPER_SKIN)).toBe(true);
  // The title is won on 3 March and runs to the last second of the seventh day after it, in local
  // time. That is before the event's own end.
  expect(superModelManager.titleEndTime).toBe(new Date("2026-03-10T23:59:59").getTime());

  vq.ui.openUI(vq.ui.views.superModel);
  await game.run(1.5);
  const button = "superModel/view/frame/btn_rec";
  // Seven days, 3 to 9 March. The gold rises up to the sixth day and then stays at 1388.
  for (const gold of [888, 999, 1088, 1188, 1288, 1388, 1388]) {
    const { coin } = userManager.UserData;
    // Pressed twice, yet the coins may grow by one day's gold only.
    await game.touch(button);
    await game.touch(button);
    await game.run(0.5);
    expect(userManager.UserData.coin - coin).toBe(gold);
    expect([game.node(button).need(Button).interactable, text(`${button}/txt`)]).toEqual([false, "明天领取"]);
    vq.ui.closeUI(vq.ui.views.getReward);
    later(1);
    vq.event.trigger(vq.event.events.UPDATE_SUPERMODEL_SCHEDULE);
  }
  // The loop ends on the 10th, so this is the 13th, when both the title and the event are over.
  later(3);
  expect(superModelManager.isInActivites()).toBe(false);
  expect(userManager.UserWelfare).toMatchObject({
    superModelTask: [],
    superModelInfo: { titleEndTime: 0, recDay: 0 },
  });
});

test("games for two are paid task by task, and all of them free the pharaoh, once", async () => {
  const game = await openEvents();
  const { vq, customManager, pharaohManager, skinManager, userManager, later, text } = game;
  vq.ui.openUI(vq.ui.views.pharaoh);
  await game.run(1.5);
  // Outside co-operation mode a finished game leaves the task at 0; the same call counts once the
  // mode is set.
  countSharedStage();
  expect(pharaohManager.getTaskDataByIndex(7).schedule).toBe(0);
  customManager.curSelectMode = SelectGameMode.COOPERATION;
  countSharedStage();
  // The second stage counts neither as a shared game nor towards the task for the third, hence
  // (1/2) and (0/1) below.
  countWonStage(20102, 1, 2);
  const row = (i: number) => game.node("pharaoh/view/frame/taskList/view/content").children[i]!;
  const described = (i: number) => row(i).get("lab_des").need(Label).string;
  expect([described(0), described(1)]).toEqual(["完成3局合作模式(1/2)", "通关合作模式第3关(0/1)"]);

  // With tasks still open the button must give nothing.
  await game.touch("pharaoh/view/btn_unlock");
  expect(pharaohManager.isRecPharaohReward).toBe(false);
  later(1);
  countSharedStage();
  countWonStage(20103, 1, 3);
  const { coin } = userManager.UserData;
  // The first row is pressed twice, and the sum stays 1000 + 2000 = 3000, so no task pays a second
  // time.
  for (const i of [0, 0, 1]) {
    await game.touch(row(i).get("btn_complete").worldPosition);
    await game.run(0.5);
    vq.ui.closeUI(vq.ui.views.rewardView);
  }
  expect(userManager.UserData.coin - coin).toBe(3000);
  await game.touch("pharaoh/view/btn_unlock");
  await game.touch("pharaoh/view/btn_unlock");
  await game.run(0.5);
  expect(skinManager.getIsOwnHeadSkin(PHARAOH_SKIN)).toBe(true);
  expect(text("pharaoh/view/btn_unlock/txt")).toBe("已完成");
  expect(userManager.UserWelfare.pharaohInfo).toEqual({
    titleEndTime: new Date("2026-03-10T23:59:59").getTime(),
    recDay: 1,
  });
});

test("an event that ends half-way forgets its tasks, but neither a title that runs nor a video that was paid", async () => {
  let endVideo = () => {};
  const game = await openEvents({
    // Keeps the callback instead of calling it, which leaves the video running until the test ends
    // it.
    video: (_placement, earned) => {
      endVideo = earned;
    },
  });
  const { vq, customManager, pharaohManager, skinManager, superModelManager, later } = game;
  // Noon of the 12th, the last day of the window.
  later(10);
  customManager.curSelectMode = SelectGameMode.COOPERATION;
  for (let i = 0; i < 2; i++) countSharedStage();
  countWonStage(20103, 1, 3);
  superModelManager.changeSchedule(TaskIdx.KILL_BOSS, 10106);
  vq.ui.openUI(vq.ui.views.pharaoh);
  await game.run(1.5);
  await game.touch("pharaoh/view/btn_unlock");
  later(1);
  for (const event of [pharaohManager, superModelManager]) expect(event.isInActivites()).toBe(false);
  expect(superModelManager.isCompleteAllTask()).toBe(false);
  // The video was begun on the 12th and ends on the 13th, after the event has closed, and the skin
  // must still come.
  endVideo();
  expect(skinManager.getIsOwnHeadSkin(PHARAOH_SKIN)).toBe(true);
  // Remembered before the event is asked again, because that question must not wipe a title that
  // is still running.
  const { titleEndTime } = pharaohManager;
  expect(pharaohManager.isInActivites()).toBe(false);
  expect(pharaohManager.titleEndTime).toBe(titleEndTime);
  later(8);
  // Called for its effect, as the answer is dropped: after it the title that ran out reads 0,
  // while the reward stays marked as received.
  pharaohManager.isInActivites();
  expect([pharaohManager.titleEndTime, pharaohManager.isRecPharaohReward]).toEqual([0, true]);
});
