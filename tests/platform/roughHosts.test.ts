/*
 * Puts the game on hosts that throw, stay silent, repeat themselves or tell things in an odd
 * order, and checks that the player goes on and is paid once. The pattern is to replace a few
 * functions of a fake host or fake advertisement, start a game, ask through `vq.adMgr`, and then
 * move time or send notices by hand. Where a host may never answer, a test runs past the waiting
 * time and touches the screen, which is how the player gets free. Fake advertisements are often
 * changed between two requests, so the order of assignments and calls matters.
 */
import { expect, test, vi } from "vitest";
import { AdAgentGoogle } from "@/platform/agents/AdAgentGoogle";
import { hostNames } from "@/platform/agents/hostNames";
import { hostRect } from "@/platform/agents/hostRect";
import { MEDIATION_TYPE } from "@/platform/platformTypes";
import { hostIds } from "@/platform/settings";
import { fakeAd, fakeHost } from "@/testing/fakeHost";
import { startGame } from "@/testing/headless";
import { nodeNamed } from "@/testing/nodes";
import { savedGame } from "@/testing/savedGame";
import { vq } from "@/vq/scripts/vq";

const breaks = () => {
  throw new Error("broken host");
};
/**
 * For the tests that go as far as the home screen; those with `screens: false` start without a
 * saved game.
 */
const storage = () => savedGame({ UserData: { permission: true } });

test.each(hostNames)("a %s whose analytics and start-up calls fail lets the player in", async (host) => {
  const broken = Object.fromEntries(
    [
      "readyGo",
      "onUpdateReady",
      "getLaunchOptionsSync",
      "getSystemInfoSync",
      "getUpdateManager",
      "onShow",
    ].map((name) => [name, breaks]),
  );
  // The analytics object throws as well, so neither kind of call may stop the start.
  const hostObject = fakeHost({ ...broken, uma: { trackEvent: breaks } });
  const game = await startGame({ host, hostObject, storage: storage() });
  await game.until(() => vq.ui.isShowing(vq.ui.views.home), 15);
});

test("a share that the host ignores makes room for the next one after a while, and isn't paid with it", async () => {
  const hostObject = fakeHost({ shareAppMessage: () => {} });
  const game = await startGame({ host: "wx", hostObject, screens: false });
  const shared = [vi.fn(), vi.fn(), vi.fn()];
  vq.adMgr.share("gift", shared[0]!);
  // The first share is still open, so this one is dropped without an answer.
  vq.adMgr.share("gift", shared[1]!);
  // Long enough for the open share to be given up; without this wait the third would be dropped
  // like the second.
  await game.run(16);
  vq.adMgr.share("gift", shared[2]!);
  game.engine.events.emit("hide");
  game.sleep(6000);
  game.engine.events.emit("show");
  // The absence of six seconds pays the third share alone. The first must not be paid along with
  // it, though it was never answered.
  expect(shared.map(({ mock }) => mock.calls)).toEqual([[], [], [[true]]]);
});

test("a share that the host refuses is paid neither then nor after the next absence", async () => {
  const hostObject = fakeHost({
    shareAppMessage: breaks,
    // Answers at once, so a dialog can't hold up the result.
    showModal: ({ success }: { success: (answer: object) => void }) => success({}),
  });
  const game = await startGame({ host: "wx", hostObject, screens: false });
  const answer = vi.fn();
  vq.adMgr.share("invite", answer);
  vq.adMgr.onEnterBackground();
  // A minute away would count as a share had the host taken it. After the refusal it must not add
  // a second answer.
  game.sleep(60_000);
  vq.adMgr.onEnterForeground();
  await game.step();
  expect(answer.mock.calls).toEqual([[false]]);
});

test.each([
  { away: 60_000, isShared: true },
  { away: 1000, isShared: false },
])(
  "a share is told by an absence, here of $away ms, even one that begins within the call",
  async ({ away, isShared }) => {
    const showModal = ({ success }: { success: (answer: object) => void }) => success({});
    // The game goes to the background before `shareAppMessage` has returned, so whatever `share`
    // needs to measure the absence must be ready before it calls the host.
    const hostObject = fakeHost({ shareAppMessage: () => vq.adMgr.onEnterBackground(), showModal });
    const game = await startGame({ host: "wx", hostObject, screens: false });
    const answer = vi.fn();
    vq.adMgr.share("invite", answer);
    game.sleep(away);
    vq.adMgr.onEnterForeground();
    await game.step();
    // 60000 ms away gives true and 1000 ms gives false, in both cases exactly once.
    expect(answer.mock.calls).toEqual([[isShared]]);
  },
);

test.each(["oppo", "vivo", "huawei"] as const)(
  "%s shows no video any more once it has told of a failure",
  async (host) => {
    const ad = fakeAd();
    const hostObject = fakeHost({ createRewardedVideoAd: () => ad });
    const game = await startGame({ host, hostObject, screens: false });
    vq.adMgr.preloadRewardedVideoAd();
    // A placeholder until `load` runs and puts the `resolve` of its promise here; the test then
    // decides when loading ends.
    let loaded = () => {};
    const load = () =>
      new Promise<void>((done) => {
        loaded = done;
      });
    // Showing fails and loading hangs, so the request is still undecided when the error arrives.
    Object.assign(ad, { load, show: () => Promise.reject({ errMsg: "no fill" }) });
    const answer = vi.fn();
    vq.adMgr.showRewardedVideo("getCoin", answer);
    await game.step();
    ad.fire("error", "no fill");
    const show = vi.fn(async () => {});
    // Replaced after the failure was told, so the spy counts late attempts and not the one that
    // was refused.
    ad.show = show;
    // The host now reports success in both ways, by the promise and by the notice. Neither may
    // open a video the player has already been told about.
    loaded();
    ad.fire("load");
    await game.step();
    expect(answer.mock.calls.map(([code]) => code)).toEqual([1000]);
    expect(show).not.toHaveBeenCalled();
  },
);

const SOMEWHERE = { x: 0, y: 0 };
/**
 * Neither resolves nor rejects, as with a host that forgot the call.
 */
const never = () => new Promise(() => {});

// The second list has one host more: `kwai` is tried with a silent `show` but not with a silent
// `load`.
test.each([
  ...(["wx", "qq", "tt", "oppo", "vivo", "huawei"] as const).map((host) => ({ host, silent: "load" })),
  ...(["wx", "qq", "tt", "kwai", "oppo", "vivo", "huawei"] as const).map((host) => ({
    host,
    silent: "show",
  })),
])(
  "when $host is silent about the $silent of a video, the player goes on and the next one is paid",
  async ({ host, silent }) => {
    const ad = fakeAd();
    // Kept so that the second half can give the advertisement its working `load` back.
    const { load } = ad;
    const hostObject = fakeHost({ createRewardedVideoAd: () => ad });
    const game = await startGame({ host, hostObject, screens: false });
    vq.adMgr.preloadRewardedVideoAd();
    // Here `show` has to fail as well, otherwise the video would open without `load` being needed.
    if (silent === "load") Object.assign(ad, { load: never, show: () => Promise.reject("not loaded") });
    else ad.show = never;
    const [earned, closed] = [vi.fn(), vi.fn()];
    vq.adMgr.playRewardVideo("getCoin", "", earned, closed);
    await game.run(16);
    // The wait alone isn't relied on to free the player; the touch comes after it.
    await game.touch(SOMEWHERE);
    // The player goes on unpaid: `closed` was called and `earned` wasn't.
    expect([earned, closed].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
    Object.assign(ad, { load, show: async () => {} });
    vq.adMgr.playRewardVideo("getCoin", "", earned, closed);
    await game.run(20);
    // Both notices are sent because hosts differ in which one carries the reward. The pair must
    // still pay once.
    ad.fire("reward");
    ad.fire("close", { isEnded: true });
    // The counts run over both videos: the one `closed` is from the first, the one `earned` from
    // the second.
    expect([earned, closed].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  },
);

test.each(["wx", "vivo"] as const)(
  "when %s forgets to tell that a video is over, the player goes on",
  async (host) => {
    // Returns nothing, not even a promise, and no `close` follows by itself.
    const ad = fakeAd({ show: () => {} });
    const game = await startGame({
      host,
      hostObject: fakeHost({ createRewardedVideoAd: () => ad }),
      screens: false,
    });
    vq.adMgr.preloadRewardedVideoAd();
    const [earned, closed] = [vi.fn(), vi.fn()];
    const [pause, resume] = [vi.spyOn(vq.audio, "pauseBGM"), vi.spyOn(vq.audio, "resumeBGM")];
    vq.adMgr.playRewardVideo("getCoin", "", earned, closed);
    await game.run(60);
    // A minute may be a long video, so time alone must not end it.
    expect(closed).not.toHaveBeenCalled();
    await game.touch(SOMEWHERE);
    // Compares the two counts instead of a fixed number: the music must come back as often as it
    // was stopped.
    expect(resume).toHaveBeenCalledTimes(pause.mock.calls.length);
    // The late notice still pays the reward, but `closed` stays at one call.
    ad.fire("close", { isEnded: true });
    expect([earned, closed].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  },
);

test("the advertisement of each minute doesn't keep a player who wants to go on", async () => {
  const game = await startGame({ host: "qq", screens: false });
  const goOn = vi.fn();
  vq.adMgr.showInterstitialAd("selectLevel", goOn);
  // A second request right behind the first, with no callback of its own; it must not make `goOn`
  // run again.
  vq.adMgr.showInterstitialAd("selectLevel");
  await game.run(1);
  expect(goOn).toHaveBeenCalledTimes(1);
});

test("a payment that ByteDance confirms twice is asked for and told once", async () => {
  // Serves both the session check and the payment. Unguarded, two confirmed sessions would ask for
  // two payments, and those would tell `paid` four times.
  const twice = ({ success }: { success: () => void }) => {
    success();
    success();
  };
  const requestGamePayment = vi.fn(twice);
  const hostObject = fakeHost({ checkSession: twice, requestGamePayment });
  const game = await startGame({ host: "tt", hostObject, screens: false });
  const paid = vi.fn();
  vq.adMgr.requestMidasPayment(6, paid);
  await game.step();
  expect([requestGamePayment, paid].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});

test.each([
  { isTouched: false, goesOn: 0 },
  { isTouched: true, goesOn: 1 },
])("the game waits behind a long video until it is touched, here $isTouched", async (row) => {
  // Does nothing, so the test itself sends the notices of the video.
  const hostObject = fakeHost({ showRewardedVideo: () => {} });
  const game = await startGame({ host: "google", hostObject, screens: false });
  const [earned, closed] = [vi.fn(), vi.fn()];
  vq.adMgr.playRewardVideo("wheel", "", earned, closed);
  // Forty seconds without a notice don't let the game go on. In the untouched row `closed` is
  // still at 0 at the end; with a touch it is at 1, and the reward is paid in both.
  await game.run(40);
  if (row.isTouched) await game.touch(SOMEWHERE);
  vq.adMgr.rewardAdEnd();
  vq.adMgr.rewardAdShowSuccess();
  expect([earned, closed].map(({ mock }) => mock.calls.length)).toEqual([1, row.goesOn]);
});

test("Google's other mediation may tell of the reward after the end of the video", async () => {
  const hostObject = fakeHost({ showRewardedVideo: () => {} });
  await startGame({ host: "google", hostObject, screens: false });
  const earned = vi.fn();
  vq.adMgr.playRewardVideo("wheel", "", earned);
  // The two notices come in the reverse order of the test before, and the reward must still be
  // told once.
  vq.adMgr.rewardAdShowSuccess();
  vq.adMgr.rewardAdEnd();
  expect(earned).toHaveBeenCalledTimes(1);
});

test.each(["google", "kwai"] as const)(
  "%s may tell of the reward after the end of the video",
  async (host) => {
    const ad = fakeAd();
    // Offers both ways to show a video, so one fake serves the two hosts.
    const hostObject = fakeHost({ createRewardedVideoAd: () => ad, showRewardedVideo: () => {} });
    const game = await startGame({ host, hostObject, screens: false });
    const earned = vi.fn();
    vq.adMgr.playRewardVideo("wheel", "", earned);
    await game.step();
    const { video } = hostIds.google[MEDIATION_TYPE.MAX];
    // The end comes first, then the reward twice. The reward must survive the close, and its
    // repetition must not count.
    for (const [message, notice] of [
      ["hiddenAd", "close"],
      ["rewardAdSuccess", "reward"],
      ["rewardAdSuccess", "reward"],
    ] as const) {
      if (host === "google") AdAgentGoogle.listenJavaEvent(`${message},${video}`);
      else ad.fire(notice);
    }
    expect(earned).toHaveBeenCalledTimes(1);
  },
);

test.each(["oppo", "huawei"] as const)(
  "%s shows a banner though it never told that it has loaded",
  async (host) => {
    // Swallows the listener, so the game never hears of a finished load and has to show the banner
    // without it.
    const banner = fakeAd({ onLoad: () => {} });
    const game = await startGame({
      host,
      hostObject: fakeHost({ createBannerAd: () => banner }),
      screens: false,
    });
    vq.adMgr.createBannerAd();
    vq.adMgr.showBanner();
    await game.step();
    expect(banner.asked("show")).toHaveLength(1);
    vq.adMgr.hideBanner();
    await game.step();
    expect(banner.asked("hide")).toHaveLength(1);
  },
);

test("while a video loads the player can't take the small prize or leave", async () => {
  // Loading never ends, which keeps the view in its waiting state until the game gives up.
  const ad = fakeAd({ load: () => new Promise(() => {}) });
  const hostObject = fakeHost({ createRewardedVideoAd: () => ad });
  const game = await startGame({ host: "wx", hostObject, storage: storage() });
  await game.until(() => vq.ui.isShowing(vq.ui.views.home), 15);
  const { freeCoin } = vq.ui.views;
  vq.ui.openUI(freeCoin);
  await game.run(1);
  // Tries the close button and tells whether the view is gone.
  const leave = async () => {
    await game.touch("freeCoin/view/bgFrame/btn_close");
    await game.run(1);
    return !vq.ui.isShowing(freeCoin);
  };
  await game.touch("freeCoin/view/bgFrame/btn/btn_get");
  expect(await leave()).toBe(false);
  // After these seconds the wait is over and the same button works again.
  await game.run(15);
  expect(await leave()).toBe(true);
});

test("who has paid for no advertisements sees no banner", async () => {
  const hostObject = fakeHost();
  const game = await startGame({ host: "google", hostObject, storage: storage() });
  await game.until(() => vq.ui.isShowing(vq.ui.views.home), 15);
  // The count is a running total: the first opening asks for one banner, and the second, once
  // paid, adds none.
  for (const [isPaid, banners] of [
    [false, 1],
    [true, 1],
  ] as const) {
    vq.common.isBuyRemoveAd = isPaid;
    vq.ui.openUI(vq.ui.views.freeCoin);
    await game.run(2);
    expect(hostObject.asked("createBannerAd")).toHaveLength(banners);
    vq.ui.closeUI(vq.ui.views.freeCoin);
    await game.run(1);
  }
});

test("the host's own buttons lie over those of the home screen", async () => {
  const hostObject = fakeHost();
  const game = await startGame({ host: "wx", hostObject, storage: storage(), frame: [667, 375] });
  await game.until(() => vq.ui.isShowing(vq.ui.views.home), 15);
  await game.run(3);
  // The first argument of the one call; its `style` is where the host was told to draw.
  const [[{ style }]] = hostObject.asked("createFeedbackButton") as [[{ style: object }]];
  const { left, top, width, height } = hostRect(nodeNamed(game.node("home"), "feedbackBtn"));
  // A precision of 0 digits allows a difference of less than half a unit, so rounding on either
  // side passes.
  expect(style).toMatchObject({
    left: expect.closeTo(left, 0),
    top: expect.closeTo(top, 0),
    width: expect.closeTo(width, 0),
    height: expect.closeTo(height, 0),
  });
});
