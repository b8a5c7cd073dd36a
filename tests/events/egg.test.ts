/*
 * Taps the egg on the home screen until it breaks, collects the reward cards, and repeats this
 * until the day's limit and then once more on the next day. The egg stays hidden until the switch,
 * the data and the success event have arrived. Two tracks of four rewards are published, one more
 * than a day gives, so the limit shows.
 */
import { expect, test } from "vitest";
import { Button } from "@/engine";
import { startGame } from "@/testing/headless";
import { savedGame } from "@/testing/savedGame";

const GOLD = 2;
const PIECES = 10010;
const TOKENS = 4;

test("an egg breaks under quick taps and gives three rewards of each kind a day, each once", async () => {
  const game = await startGame({ storage: savedGame() });
  const { vq, GameManager } = game;
  const { views } = vq.ui;
  const track = (type: number, propId: number, way: number) =>
    [1, 2, 3, 4].map((id) => ({ id, propId, count: 10 * id, type, way }));
  await game.until(() => vq.ui.isShowing(views.home));
  await game.run(2);
  const { userManager } = GameManager;
  const egg = game.node("home/view/egg/paintedEggshell");
  expect(egg.active).toBe(false);
  vq.common.setActivitySwitchData({ openPaintedEggshell: 1 });
  vq.common.setPaintedEggData({
    rewardConf: [
      { pos: "home", clickCount: 5, firstReward: track(1, GOLD, 0), secReward: track(2, PIECES, 1) },
    ],
  });
  vq.event.trigger(vq.event.events.LOAD_PATINEDEGG_SUCCESS);
  const tap = async (times: number) => {
    for (let i = 0; i < times; i++) await game.touch(egg.path);
    await game.run(0.2);
  };
  // Four taps, a pause of over three seconds and a fifth tap don't break the egg, as the pause
  // starts the count afresh.
  await tap(4);
  await game.run(3.1);
  await tap(1);
  expect(vq.ui.isShowing(views.paintEggshell)).toBe(false);

  const { coin } = userManager.UserData;
  for (let visit = 0; visit < 4; visit++) {
    // The tap after the pause already counts as the first, so the first visit needs four more and
    // the later ones five.
    await tap(visit ? 5 : 4);
    await game.run(2);
    expect(vq.ui.isShowing(views.paintEggshell)).toBe(visit < 3);
    if (visit === 3) break;
    for (const card of game.node("paintEggshell/view/rewards").children) {
      const button = card.get("btn_get");
      await game.touch(button.worldPosition);
      await game.run(0.5);
      expect(button.need(Button).interactable).toBe(false);
      vq.ui.closeUI(views.getReward);
    }
    vq.ui.closeUI(views.paintEggshell);
    await game.run(0.2);
  }
  // The gold rewards 1 to 3 pay 10 + 20 + 30 = 60; the fourth visit opened nothing.
  expect(userManager.UserData.coin - coin).toBe(60);
  expect(userManager.UserWelfare).toMatchObject({ homeEggFirIds: [1, 2, 3], homeEggSecIds: [1, 2, 3] });

  game.sleep(86_400_000);
  userManager.checkDay();
  // What can't be granted is not counted either.
  vq.common.PaintedEggData.rewardConf![0]!.firstReward[3]!.propId = TOKENS;
  await tap(5);
  await game.run(2);
  for (const card of game.node("paintEggshell/view/rewards").children) {
    await game.touch(card.get("btn_get").worldPosition);
    await game.run(0.5);
    vq.ui.closeUI(views.getReward);
  }
  // The first track stays at three ids because its fourth reward was not granted, while the second
  // track moves on to 4.
  expect(userManager.UserWelfare).toMatchObject({ homeEggFirIds: [1, 2, 3], homeEggSecIds: [1, 2, 3, 4] });
});
