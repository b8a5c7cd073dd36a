/*
 * Plays a boss stage to a win and checks the chest screens that follow: on the first clear, on a
 * later clear, and when leaving early. The first two tests go through winBoss, which takes the
 * list of boss levels already cleared and returns the running game with the result of the stage.
 * They note the balance before the closing steps and compare it with paid afterwards, so a reward
 * given twice or not at all shows up as a difference. The third test opens the chest screen
 * directly, with a close handler that counts its calls.
 */
import { expect, test } from "vitest";
import type { GameResultData } from "@/game/battle/records";
import type { HeadlessGame } from "@/testing/headless";
import { middleOf } from "@/testing/nodes";
import { playStage } from "@/testing/playStage";
import { savedGame } from "@/testing/savedGame";
import { startLobby } from "@/testing/startLobby";

const CLAWS = [1001, 1006, 1002, 1002, 1006, 1006];
const BOSS = 10103;

/** Wins the first boss stage and waits for its chests. */
async function winBoss(cleared: number[]): Promise<{ game: HeadlessGame; result: GameResultData }> {
  const storage = savedGame({
    UserData: { clawsID: CLAWS, boxRewardLevel: cleared, shell: 0 },
    UserLevel: { curSectionData: [1, 2] },
  });
  const game = await startLobby(storage, { seed: 1 });
  // The guide counts as done only when a boss was cleared before. With an empty list the tutor
  // therefore appears, as the first test expects.
  game.GameManager.userManager.UserData.guides.guideOpenSkinBox = cleared.length > 0;
  // What follows a win is tested here, not how hard the boss is.
  game.GameManager.gmManager.isOpenInvincible = true;
  const { won, result } = await playStage(game, BOSS);
  expect(won).toBe(true);
  // The chests don't open at once after the win, so this waits for the screen and then gives it
  // time to settle before anyone taps.
  await game.until(() => game.vq.ui.isShowing(game.vq.ui.views.boxRewardView), 20);
  await game.run(1);
  return { game, result: result! };
}

/** Two quick taps, of which one counts. */
async function tapTwice(game: HeadlessGame, path: string): Promise<void> {
  // The position is taken once, before the first tap, so the second lands on the same spot even if
  // the first has already closed the screen.
  const middle = middleOf(game.node(path));
  await game.touch(middle);
  await game.touch(middle);
}

/**
 * Copies the two numbers into a new object. A reference to UserData would change along with the
 * game, and the comparison would prove nothing.
 */
const money = ({ GameManager }: HeadlessGame) => {
  const { coin, shell } = GameManager.userManager.UserData;
  return { coin, shell };
};

const paid = ({ coin, shell }: ReturnType<typeof money>, { goldCount, shellCount }: GameResultData) => ({
  coin: coin + goldCount,
  shell: shell + shellCount,
});

test("the first boss leads over guided chests and a costume to the workshop, and pays once", async () => {
  const { game, result } = await winBoss([]);
  const { vq, GameManager } = game;
  const { views } = vq.ui;
  const { skinManager, userManager } = GameManager;
  const before = money(game);
  // The tutor speaks first, and then points at one chest after the other.
  await game.run(6);
  for (const chest of [1, 2, 3]) {
    await tapTwice(game, `boxReward/view/itemLayout/boxItem${chest}`);
    await game.run(0.1);
  }
  await game.until(() => vq.ui.isShowing(views.boxRewardTip), 5);
  await game.run(1);
  const debris = [10016, 10018].map((id) => skinManager.getClawSkinDebris(id));
  expect([skinManager.getHeadSkinTryCount(10002), ...debris]).toEqual([1, 30, 30]);
  expect(userManager.UserData.boxRewardLevel).toEqual([BOSS]);
  // The guided chests have given a costume trial and shards, but the gold and shells of the stage
  // are not paid until the tip is left.
  expect(money(game)).toEqual(before);

  await tapTwice(game, "boxRewardTip/view/panel/btnLayout/btn_video");
  await game.until(() => vq.ui.isShowing(views.assemble), 10);
  await game.run(2);
  expect(skinManager.getIsOwnHeadSkin(10002)).toBe(true);
  // The workshop must be the only view left, with no chest screen or tip still open behind it.
  expect(vq.ui.viewList.map((view) => view.viewName)).toEqual([views.assemble]);
  expect(userManager.UserLevel.curSectionData).toEqual([1, 3]);
  expect(money(game)).toEqual(paid(before, result));
});

test("later clears give more chests for a video, then the result", async () => {
  const { game, result } = await winBoss([BOSS]);
  const { vq, GameManager } = game;
  const { views } = vq.ui;
  const { boxRewardManager, userManager } = GameManager;
  for (const chest of [1, 2, 3]) await game.touch(`boxReward/view/itemLayout/boxItem${chest}`);
  await game.run(1);
  expect(vq.ui.isShowing(views.boxRewardTip)).toBe(false);
  // Read after the free chests, so that only the reward for the video counts in the difference.
  const { coin } = money(game);
  await tapTwice(game, "boxReward/view/videoNode/pulse/btn_video");
  await game.until(() => vq.ui.isShowing(views.getReward), 5);
  await game.run(1);
  await game.touch({ x: 0, y: -300 });
  await game.run(1);
  // Two taps on the video button give 20 coins and one counted use, not 40 and two, and bring the
  // chances back to three.
  expect(money(game).coin).toBe(coin + 20);
  expect(userManager.UserDaily.bossBoxGoldTimes).toBe(1);
  expect(boxRewardManager.freeTimes).toBe(3);

  // Four chests are tapped with three chances, so the last one stays shut: 3 free and 3 from the
  // video make the 6 opened below.
  for (const chest of [4, 5, 6, 7]) await game.touch(`boxReward/view/itemLayout/boxItem${chest}`);
  await game.run(2);
  const opened = game.node("boxReward/view/itemLayout").children.filter((cell) => cell.get("icon").active);
  expect(opened).toHaveLength(6);
  const before = money(game);
  await tapTwice(game, "boxReward/view/btn_close");
  await game.until(() => vq.ui.isShowing(views.gameResult), 10);
  await game.run(2);
  expect(vq.ui.isShowing(views.boxRewardView)).toBe(false);
  await tapTwice(game, "gameResult/view/resultView/btn_get");
  await game.until(() => vq.ui.isShowing(views.assemble), 10);
  await game.run(2);
  expect(money(game)).toEqual(paid(before, result));
});

test("leaving with chances left asks first", async () => {
  const game = await startLobby();
  let closed = 0;
  const data = { levelId: 10106, reward: {} as GameResultData, close: () => closed++ };
  game.vq.ui.openUI(game.vq.ui.views.boxRewardView, null, null, data);
  await game.run(1);
  // Asks to leave and then answers the question. "succeed" keeps the player in the room, while
  // "fail" really leaves, which is why only the second answer raises closed.
  const answer = async (button: "succeed" | "fail") => {
    await game.touch("boxReward/view/btn_close");
    await game.run(0.5);
    await game.touch(`Canvas/Root/UImodel/modal/view/btnBox/${button}`);
    await game.run(1);
  };
  await answer("succeed");
  expect(closed).toBe(0);
  await answer("fail");
  expect(closed).toBe(1);
});
