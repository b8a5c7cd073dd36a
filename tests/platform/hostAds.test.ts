/*
 * Checks how the advertisement manager deals with hosts that load late, refuse or are too old. The
 * fake host keeps a record: asked returns the arguments of each call to a function, and made
 * returns the newest object that a function created. Tests fire the host's events by hand and then
 * run a step, so the order of request, load and hiding is theirs to choose.
 */
import { expect, test, vi } from "vitest";
import { engine } from "@/engine";
import type { HostName } from "@/platform/agents/hostNames";
import { fakeHost } from "@/testing/fakeHost";
import { startGame } from "@/testing/headless";
import { vq } from "@/vq/scripts/vq";

const start = (host: HostName, hostObject = fakeHost()) =>
  startGame({ host, hostObject, screens: false }).then((game) => ({ ...game, hostObject }));

test("a banner follows the wish, and a used one makes room for a fresh one", async () => {
  const { hostObject: wx, sleep, step } = await start("wx");
  const { adMgr } = vq;
  // Looked up anew each time, as the manager may have replaced the banner meanwhile. A test that
  // needs a certain one keeps it in a variable.
  const banner = () => wx.made("createBannerAd");
  adMgr.showBanner();
  adMgr.hideBanner();
  banner().fire("load");
  await step();
  // It was no longer wanted when it came.
  expect(banner().asked("show")).toHaveLength(0);

  // The same banner is shown twice, so its own count rises to 2. The first hiding keeps it for
  // reuse, and the one after the loop destroys it.
  for (let showing = 1; showing <= 2; showing++) {
    adMgr.showBanner();
    await step();
    expect(banner().asked("show")).toHaveLength(showing);
    if (showing === 1) adMgr.hideBanner();
  }
  const used = banner();
  adMgr.hideBanner();
  expect(used.asked("destroy")).toHaveLength(1);
  // The fresh banner loads while none is wanted, so it waits unshown.
  banner().fire("load");
  await step();
  expect(banner().asked("show")).toHaveLength(0);

  adMgr.showBanner();
  await step();
  const old = banner();
  sleep(31_000);
  // With 31 seconds gone, a single tick replaces even a banner that is on display.
  adMgr.onUpdateTick(0);
  expect(banner()).not.toBe(old);
});

test.each(["wx", "qq"] as const)(
  "a banner of %s lies in the picture, where that keeps a margin",
  async (host) => {
    const { hostObject } = await start(host);
    const style = () => {
      vq.adMgr.showBanner();
      const [options] = hostObject.asked("createBannerAd").at(-1)!;
      return (options as { style: { left: number; top: number } }).style;
    };
    const { left, top } = style();
    // Both starts share one host object, so the newest request in its record belongs to the second
    // game.
    await start(host, hostObject);
    // Moves the picture within the window before the banner is placed: a left of 100 would have to
    // become 130.
    engine.screen.corner = { x: 30, y: 50 };
    expect(style()).toMatchObject({ left: left + 30, top: top + 50 });
  },
);

test("placed advertisements come back after the player closed them, and hide before they load", async () => {
  const { hostObject: wx, step } = await start("wx");
  const { adMgr } = vq;
  const ad = () => wx.made("createCustomAd");
  adMgr.showCustomAd(0, 0, { x: 0, y: 100 });
  adMgr.hideCustomAd();
  ad().fire("load");
  await step();
  expect(ad().asked("show")).toHaveLength(0);

  adMgr.showCustomAd(0, 0, { x: 0, y: 100 });
  // Already loaded, it is shown without another load event.
  await step();
  expect(ad().asked("show")).toHaveLength(1);
  ad().fire("close");
  adMgr.showCustomAd(0, 0, { x: 0, y: 100 });
  // Closing by the player uses the advertisement up, so the next request creates a second one.
  expect(wx.asked("createCustomAd")).toHaveLength(2);
});

test.each<{ host: HostName; codes: number[] }>([
  { host: "wx", codes: [1002] },
  { host: "tt", codes: [1000] },
  { host: "qq", codes: [1002] },
])("$host answers each request once, also when it is too old for it", async ({ host, codes }) => {
  // This version is too low for the video, so the request is answered with a code within the call.
  const hostObject = fakeHost({ getSystemInfoSync: () => ({ SDKVersion: "0.1.0" }) });
  await start(host, hostObject);
  const { adMgr } = vq;
  const agent = adMgr.curAdAgent!;
  const [video, copied, left, retry, shown] = Array.from({ length: 5 }, () => vi.fn());
  adMgr.showRewardedVideo("getCoin", video);
  expect(video.mock.calls.map(([code]) => code)).toEqual(codes);
  agent.navigateToMiniProgram("id", "", {}, "release", left);
  adMgr.setClipboardData("text", copied);
  // These may stay without an answer, but none may come twice.
  for (const answer of [left, copied]) expect(answer.mock.calls.length).toBeLessThanOrEqual(1);
  adMgr.shareFailTips(retry);
  // Only a rejected promise calls this mock, so the count of 1 proves that the request failed.
  await agent.showInterstitialAd("shop")?.catch(shown);
  expect(shown).toHaveBeenCalledTimes(1);
});

test("a host that refuses to show a video is told of once, and asked again the next time", async () => {
  const { hostObject: tt, step } = await start("tt");
  const [first, second, third] = [vi.fn(), vi.fn(), vi.fn()];
  // Loading ahead makes the video object exist, so that its show function can be replaced before
  // the first request.
  vq.adMgr.preloadRewardedVideoAd();
  const ad = tt.made("createRewardedVideoAd");
  const { show } = ad;
  ad.show = () => Promise.reject({ errMsg: "no fill" });
  vq.adMgr.showRewardedVideo("getCoin", first);
  // Busy until the host has shown the video or failed to.
  vq.adMgr.showRewardedVideo("getCoin", second);
  expect(second.mock.calls).toEqual([[1002, "11001"]]);
  // Lets the rejection arrive, which also frees the manager for the next request.
  await step();
  expect(first.mock.calls).toEqual([[1000, "no fill"]]);
  ad.show = show;
  vq.adMgr.showRewardedVideo("getCoin", third);
  await step();
  // The third request is answered only when the video closes, and having been watched to its end
  // gives code 0.
  ad.fire("close", { isEnded: true });
  expect(third.mock.calls).toEqual([[0, "视频播放完成。"]]);
});
