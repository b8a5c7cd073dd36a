/*
 * Tests what is special to the hosts with native advertisements, late videos, payments and
 * shortcuts. `start` brings up a game without screens and hands back the fake host with it, so a
 * test can ask through `vq` on one side and send notices on the other. The card test starts its
 * game itself, since it needs the screens and a saved game.
 */
import { expect, test, vi } from "vitest";
import type { HostName } from "@/platform/agents/hostNames";
import { fakeHost } from "@/testing/fakeHost";
import { startGame } from "@/testing/headless";
import { savedGame } from "@/testing/savedGame";
import { vq } from "@/vq/scripts/vq";

/**
 * `own` replaces or adds functions of the fake host.
 */
const start = (host: HostName, own = {}) => {
  const hostObject = fakeHost(own);
  return startGame({ host, hostObject, screens: false }).then((game) => ({ ...game, hostObject }));
};

test("a native advertisement is loaded, and replaced only after somebody has seen it", async () => {
  const { hostObject, run, sleep } = await start("oppo");
  const tick = async () => {
    vq.adMgr.onUpdateTick(0);
    await run(4);
  };
  await tick();
  const [ad] = vq.common.nativeAdData.adData;
  expect(ad).toMatchObject({ adId: "1", isShow: false });
  // A minute passes, yet the advertisement must stay the same object because `isShow` is still
  // false. Once that flag is set, the next tick brings another.
  sleep(60_000);
  await tick();
  expect(vq.common.nativeAdData.adData[0]).toBe(ad);
  ad!.isShow = true;
  await tick();
  expect(vq.common.nativeAdData.adData[0]).not.toBe(ad);
  // Both advertisements came from one native object of the host.
  expect(hostObject.asked("createNativeAd")).toHaveLength(1);
});

test("a card shows the advertisement, reports a tap on it and can be closed", async () => {
  const hostObject = fakeHost();
  const storage = savedGame({ UserData: { permission: true } });
  const game = await startGame({ host: "vivo", hostObject, storage });
  await game.until(() => vq.ui.isShowing(vq.ui.views.home), 15);
  await game.until(() => vq.common.nativeAdData.adData[0], 15);
  // Takes away the delay, so the card can appear within the two seconds run below.
  vq.common.DynamicData.nativeDelayInGame = 0;
  vq.ui.openUI(vq.ui.views.freeCoin);
  const card = "freeCoin/view/adNode/card";
  await game.until(() => vq.ui.isShowing(vq.ui.views.freeCoin));
  await game.run(2);
  await game.touch(card);
  expect(hostObject.made("createNativeAd").asked("reportAdClick")).toEqual([[{ adId: "1" }]]);
  await game.touch(`${card}/btn_close`);
  expect(game.node(card).active).toBe(false);
});

test.each<HostName>(["oppo", "vivo"])(
  "%s loads a video again that it could not show at once",
  async (host) => {
    const { hostObject, run } = await start(host);
    const early = vi.fn();
    vq.adMgr.showRewardedVideo("getCoin", early);
    // The first request is answered before the call returns, as no video is ready yet.
    expect(early.mock.calls).toEqual([[1000, "RewardedVideo创建失败"]]);
    const ad = hostObject.made("createRewardedVideoAd");
    const { show } = ad;
    // Fails once and puts the real `show` back before it throws, so a second try gets through.
    ad.show = async () => {
      ad.show = show;
      throw { errMsg: "stale" };
    };
    const answer = vi.fn();
    vq.adMgr.showRewardedVideo("getCoin", answer);
    await run(0.1);
    ad.fire("close", { isEnded: true });
    expect(answer.mock.calls).toEqual([[0, "视频播放完成。"]]);
  },
);

test("the Google Play edition pays a purchase once, and one at a time", async () => {
  await start("google", { pay: () => {} });
  const { nativePay } = globalThis as unknown as { nativePay: { onResult(...values: unknown[]): void } };
  const [paid, refused] = [vi.fn(), vi.fn()];
  vq.adMgr.requestMidasPayment(7, paid, refused);
  // Comes while the first purchase is still open, so it is refused at once.
  vq.adMgr.requestMidasPayment(8, paid, refused);
  expect(refused).toHaveBeenCalledTimes(1);
  nativePay.onResult(3, 0, "USD");
  // A repeated result finds no open purchase and must not pay again.
  nativePay.onResult(3, 0, "USD");
  expect(paid.mock.calls).toEqual([[{ code: 0, msg: "", data: "USD" }]]);
});

test("Kuaishou tells how its shortcut ended, and looks again once after the player was away", async () => {
  // Read anew at each status call, so the test can change the answer midway.
  let installed = true;
  const { hostObject, step } = await start("kwai", {
    saveAPKShortcut: (done: (answer: object) => void) => done({ code: 0 }),
    getAPKShortcutInstallStatus: (done: (answer: object) => void) => done({ code: 1, installed }),
  });
  const heard = vi.fn();
  vq.event.add(vq.event.events.ADD_SHORTCUT_RESULT, heard, heard);
  vq.adMgr.createShortCut();
  await step();
  hostObject.fire("show");
  // Four triggers, three results: creating gives 2, the first `show` gives 3, this one adds
  // nothing, and the last check gives 2 as `installed` is false by then.
  hostObject.fire("show");
  await step();
  installed = false;
  vq.adMgr.checkShortCut();
  await step();
  expect(heard.mock.calls).toEqual([[2], [3], [2]]);
});
