import { expect, test } from "vitest";
import { countSharedStage } from "@/game/battle/stage/eventTasks";
import { SelectGameMode } from "@/game/services/gameData";
import { startGame } from "@/testing/headless";
import { loadPools } from "@/testing/loadPools";
import { savedGame } from "@/testing/savedGame";

async function openHome(now: string, storage = savedGame()) {
  const game = await startGame({ screens: false, now, storage });
  await loadPools(game);
  return { ...game, ...game.GameManager, home: () => game.vq.ui.openUI(game.vq.ui.views.home) };
}
const season = (activityTime: string[]) => ({
  isOpenActivity: 1,
  activityTime,
  tasks: [{ id: 1, type: 1, name: 1, des: "", rewards: [{ type: 2, id: 2, num: 100 }] }],
});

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
  game.sleep(3_600_000 / 2);
  for (let i = 0; i < 2; i++) limitSignInMgr.receiveReward();
  expect(userManager.UserData.coin).toBe(0);
});

test("the wheel turns on over midnight, from its last column to the first", async () => {
  const game = await openHome("2026-03-02T23:59:00");
  const { vq, userManager } = game;
  game.home();
  await game.run(1);
  userManager.UserDaily.rotaryAwardIndex = 3;
  vq.ui.openUI(vq.ui.views.rotaryView);
  await game.run(1);
  game.sleep(60_000);
  await game.run(4);
  await game.touch("rotaryView/view/rotaryNode/BtnDraw");
  await game.until(() => vq.ui.isShowing(vq.ui.views.rewardView));
});

test("who was away between two seasons begins the second from nothing", async () => {
  const first = await openHome("2026-03-02T12:00:00");
  first.vq.common.setPharaoh(season(["2026/03/01,00:00:00", "2026/03/09,00:00:00"]));
  first.pharaohManager.isInActivites();
  first.customManager.curSelectMode = SelectGameMode.COOPERATION;
  countSharedStage();
  expect(first.pharaohManager.claim(first.pharaohManager.tasks[0]!)).toHaveLength(1);
  await first.run(4);
  const { vq, pharaohManager } = await openHome("2026-05-02T12:00:00", first.storage.copy());
  vq.common.setPharaoh(season(["2026/05/01,00:00:00", "2026/05/09,00:00:00"]));
  expect([pharaohManager.isInActivites(), pharaohManager.isCompleteAllTask()]).toEqual([true, false]);
});
