/*
 * Checks what the advertisement manager answers in a game started without naming a host. Callbacks
 * are mocks whose calls are counted or compared in full, so a doubled answer fails just as a
 * missing one does. The manager is reached through the shared vq object, so each test starts a
 * game before using it.
 */
import { expect, test, vi } from "vitest";
import { SponsorKit } from "@/platform/sponsor/SponsorKit";
import { startGame } from "@/testing/headless";
import { vq } from "@/vq/scripts/vq";

test("a sponsor's moment pays once, at its end, and only when it was watched", async () => {
  const game = await startGame({ screens: false });
  vq.channelKit = new SponsorKit();
  const paid = vi.fn();
  vq.adMgr.playRewardVideo("getCoin", "", paid);
  await game.until(() => game.scene.find("Canvas/Root/sponsor"));
  await game.run(2);
  expect(paid).not.toHaveBeenCalled();
  await game.run(8);
  expect(paid.mock.calls).toEqual([[true]]);
  // A late second answer must not pay again.
  vq.adMgr.ocCallBack?.();
  expect(paid).toHaveBeenCalledTimes(1);
  expect(game.scene.find("Canvas/Root/sponsor")).toBeNull();

  const closed = vi.fn();
  vq.adMgr.playRewardVideo("getCoin", "", paid, closed);
  await game.until(() => game.scene.find("Canvas/Root/sponsor"));
  await game.touch("Canvas/Root/sponsor/btn_close");
  // Waits past the moment's full length, so a payment that came in spite of closing would show.
  await game.run(10);
  expect(paid).toHaveBeenCalledTimes(1);
  expect(closed).toHaveBeenCalledTimes(1);
});

test("an interstitial never keeps its caller waiting for long, and the last request counts", async () => {
  const game = await startGame({ screens: false });
  const [first, second] = [vi.fn(), vi.fn()];
  vq.adMgr.showInterstitialAd("gameOver", first);
  await game.run(0.05);
  // Takes the place of the first request, whose callback is never called. The request without a
  // callback that follows must not displace this one.
  vq.adMgr.showInterstitialAd("gameOver", second);
  // One that nobody waits for, as the timer asks for them.
  vq.adMgr.showInterstitialAd("gameOver");
  await game.run(0.6);
  expect([first.mock.calls, second.mock.calls]).toEqual([[], [[false]]]);
  vq.common.isBuyRemoveAd = true;
  // With advertisements bought off the answer comes within the call, so nothing has to run in
  // between.
  vq.adMgr.showInterstitialAd("gameOver", first);
  expect(first.mock.calls).toEqual([[true]]);
});

test("without a host, analytics and host services harm nobody", async () => {
  await startGame({ screens: false });
  const params = { level: 3 };
  vq.adMgr.dotSendEvent("level", params);
  // The numbers are turned into text in the caller's own object.
  expect(params).toEqual({ level: "3" });
  expect(vq.adMgr.allReadyAddIcon()).toBe(false);
  expect(vq.adMgr.sendRankInfo(5)).toBeUndefined();
  expect(vq.adMgr.isShowAdByLevel(10101, 2)).toBe(false);
  expect(vq.adMgr.isShowAdByLevel(10104, 2)).toBe(true);
});

// A window of 1024 by 768 is narrower in shape than 1334 by 750, so the width of 1334 is kept and
// the height becomes 1334 * 768 / 1024 = 1000.5.
test.each([
  { frame: [2400, 1080], x: 60, height: 750 },
  { frame: [1334, 750], x: 0, height: 750 },
  { frame: [1024, 768], x: 0, height: 1000.5 },
])("the screen fits a window of $frame", async ({ frame, x, height }) => {
  const { engine } = await startGame({ screens: false, frame: frame as [number, number] });
  expect(vq.adMgr.safeRect.x).toBe(x);
  expect(vq.adMgr.safeRect.width).toBeCloseTo(engine.screen.width - 2 * x);
  expect(engine.screen.height).toBeCloseTo(height);
});
