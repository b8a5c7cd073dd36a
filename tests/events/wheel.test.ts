/*
 * Checks the prize wheel at three levels: the bare motion, the screen with its payouts and videos,
 * and the odds of the draw. The motion is stepped by hand without a game. The screen tests press
 * the real button and follow the player's daily record, in which rotaryIndex holds the sectors won
 * so far and so shapes the next draw.
 */
import { expect, test } from "vitest";
import { drawPrize, todaysPrizes } from "@/game/events/wheel/prizes";
import { moveWheel, startMotion } from "@/game/events/wheel/WheelMotion";
import { startGame } from "@/testing/headless";
import { savedGame } from "@/testing/savedGame";
import { startLobby } from "@/testing/startLobby";

test.each([1 / 144, 1 / 60, 1 / 30, 1 / 7, 1, 30])(
  "with frames of %f s the wheel stops on its sector",
  (frame) => {
    // Starts on a sector, just short of one, and just short of a full turn. Sector 3 lies at 360 -
    // 135 = 225, and sector 0 at 360, which must come out as 0.
    for (const from of [0, 44, 90, 359]) {
      for (let sector = 0; sector < 8; sector++) {
        let motion = startMotion(from, 360 - 45 * sector);
        let seconds = 0;
        // The limit of 60 s turns a wheel that never stops into a failure instead of a hang.
        for (; motion.isRunning && seconds < 60; seconds += frame) motion = moveWheel(motion, frame);
        expect(motion.turn).toBe((360 - 45 * sector) % 360);
        // A long frame can overrun the end by nearly its whole length, so the duration is checked
        // for short frames alone.
        if (frame < 1) expect(Math.abs(seconds - 4.2)).toBeLessThan(1.4);
      }
    }
  },
);

test("eight spins win all eight prizes, each paid when its spin begins", async () => {
  const videos: string[] = [];
  const video = (placement: string, earned: () => void) => {
    videos.push(placement);
    earned();
  };
  const game = await startLobby(savedGame(), { video });
  const { vq, GameManager } = game;
  const { UserData, UserDaily } = GameManager.userManager;
  vq.ui.openUI(vq.ui.views.rotaryView);
  await game.run(1);
  // In percent with one decimal; together the eight make 100.
  const chances = todaysPrizes().map(({ chance }) => Math.round(chance * 1000) / 10);
  expect(chances).toEqual([24.7, 24.7, 12.3, 9.9, 2.5, 6.2, 8.6, 11.1]);
  const had = UserData.coin + UserData.shell + UserData.debris;
  for (let spin = 1; spin <= 8; spin++) {
    await game.touch("rotaryView/view/rotaryNode/BtnDraw");
    // The second press meets a turning wheel and must not count as another spin.
    await game.touch("rotaryView/view/rotaryNode/BtnDraw");
    expect(UserDaily.totalDraw).toBe(spin);
    await game.until(() => vq.ui.isShowing(vq.ui.views.rewardView));
    await game.run(1);
    await game.touch("rewardView/view/btnLayout/btn_confirm");
    await game.run(1);
  }
  expect(UserDaily.rotaryIndex.toSorted()).toEqual([0, 1, 2, 3, 4, 5, 6, 7]);
  // The first spin was free, the other seven cost a video each.
  expect([videos.length, UserDaily.freeRotaryCount]).toEqual([7, 0]);
  // The order of the prizes is random, but once all eight are won the sum of the three currencies
  // is fixed: 4660.
  expect(UserData.coin + UserData.shell + UserData.debris - had).toBe(50 + 100 + 4500 + 10);
});

test("a video that ends while the wheel turns for the next one brings its prize beside the other", async () => {
  const ended: (() => void)[] = [];
  const video = (_placement: string, earned: () => void) => ended.push(earned);
  // With no free spin left, each press asks for a video.
  const storage = savedGame({ UserDaily: { freeRotaryCount: 0 } });
  const game = await startLobby(storage, { video });
  const { rotaryView, rewardView } = game.vq.ui.views;
  game.vq.ui.openUI(rotaryView);
  for (let i = 0; i < 2; i++) {
    await game.run(16);
    await game.touch("rotaryView/view/rotaryNode/BtnDraw");
  }
  // Closes the reward after seeing it, so that the next call has to wait for a new one.
  const shown = async () => {
    await game.until(() => game.vq.ui.isShowing(rewardView));
    game.vq.ui.closeUI(rewardView);
  };
  // The later video ends first and sets the wheel turning; a second later the earlier one ends, in
  // the middle of that turn.
  ended[1]!();
  await game.run(1);
  ended[0]!();
  await shown();
  await shown();
  expect(game.GameManager.userManager.UserDaily.totalDraw).toBe(2);
});

test("sectors are drawn as often as they say", async () => {
  const { GameManager } = await startGame({ screens: false, storage: savedGame() });
  const { UserDaily } = GameManager.userManager;
  const expected = todaysPrizes().map(({ chance }) => chance);
  const counts = expected.map(() => 0);
  for (let i = 0; i < 4000; i++) {
    // Emptied before each draw, since won sectors would change the chances of the rest.
    UserDaily.rotaryIndex = [];
    counts[drawPrize(true).sector]!++;
  }
  // For the largest chance, about 0.247, the standard deviation over 4000 draws is near 0.007, so
  // the margin is more than three times that.
  for (const [i, count] of counts.entries())
    expect(Math.abs(count / 4000 - expected[i]!)).toBeLessThan(0.025);
});
