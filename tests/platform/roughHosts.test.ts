import { expect, test, vi } from "vitest";
import { hostNames } from "@/platform/agents/hostNames";
import { hostRect } from "@/platform/agents/hostRect";
import { fakeAd, fakeHost } from "@/testing/fakeHost";
import { startGame } from "@/testing/headless";
import { savedGame } from "@/testing/savedGame";
import { vq } from "@/vq/scripts/vq";

const breaks = () => {
  throw new Error("broken host");
};
const asked = (host: { calls: unknown[][] }, name: string) => host.calls.filter(([call]) => call === name);
const storage = () => savedGame({ UserData: { permission: true } });

test.each(hostNames)("a %s whose analytics and start-up calls fail lets the player in", async (host) => {
  const broken = Object.fromEntries(
    ["readyGo", "onUpdateReady", "getLaunchOptionsSync", "getUpdateManager", "onShow"].map((name) => [
      name,
      breaks,
    ]),
  );
  const hostObject = fakeHost({ ...broken, uma: { trackEvent: breaks } });
  const game = await startGame({ host, hostObject, storage: storage() });
  await game.until(() => vq.ui.isShowing(vq.ui.views.home), 15);
});

test("a share that the host refuses is paid neither then nor after the next absence", async () => {
  const hostObject = fakeHost({
    shareAppMessage: breaks,
    showModal: ({ success }: { success: (answer: object) => void }) => success({}),
  });
  const game = await startGame({ host: "wx", hostObject, screens: false });
  const answer = vi.fn();
  vq.adMgr.share("invite", answer);
  vq.adMgr.onEnterBackground();
  game.sleep(60_000);
  vq.adMgr.onEnterForeground();
  expect(answer.mock.calls).toEqual([[false]]);
});

test.each([
  { away: 60_000, isShared: true },
  { away: 1000, isShared: false },
])(
  "a share is told by an absence, here of $away ms, even one that begins within the call",
  async ({ away, isShared }) => {
    const showModal = ({ success }: { success: (answer: object) => void }) => success({});
    const hostObject = fakeHost({ shareAppMessage: () => vq.adMgr.onEnterBackground(), showModal });
    const game = await startGame({ host: "wx", hostObject, screens: false });
    const answer = vi.fn();
    vq.adMgr.share("invite", answer);
    game.sleep(away);
    vq.adMgr.onEnterForeground();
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
    let loaded = () => {};
    const load = () =>
      new Promise<void>((done) => {
        loaded = done;
      });
    Object.assign(ad, { load, show: () => Promise.reject({ errMsg: "no fill" }) });
    const answer = vi.fn();
    vq.adMgr.showRewardedVideo("getCoin", answer);
    await game.step();
    ad.fire("error", "no fill");
    const show = vi.fn(async () => {});
    ad.show = show;
    loaded();
    ad.fire("load");
    await game.step();
    expect(answer.mock.calls.map(([code]) => code)).toEqual([1000]);
    expect(show).not.toHaveBeenCalled();
  },
);

test.each(["wx", "qq", "tt", "oppo", "vivo", "huawei"] as const)(
  "a video that never loads on %s is given up, and the next one is paid",
  async (host) => {
    const ad = fakeAd();
    const { load } = ad;
    const hostObject = fakeHost({ createRewardedVideoAd: () => ad });
    const game = await startGame({ host, hostObject, screens: false });
    vq.adMgr.preloadRewardedVideoAd();
    Object.assign(ad, { load: () => new Promise(() => {}), show: () => Promise.reject("not loaded") });
    const answers = [vi.fn(), vi.fn()];
    vq.adMgr.showRewardedVideo("getCoin", answers[0]!);
    await game.run(16);
    Object.assign(ad, { load, show: async () => {} });
    vq.adMgr.showRewardedVideo("getCoin", answers[1]!);
    await game.run(20);
    ad.fire("close", { isEnded: true });
    expect(answers.map(({ mock }) => mock.calls.map(([code]) => code))).toEqual([[1000], [0]]);
  },
);

test("who has paid for no advertisements sees no banner", async () => {
  const hostObject = fakeHost();
  const game = await startGame({ host: "google", hostObject, storage: storage() });
  await game.until(() => vq.ui.isShowing(vq.ui.views.home), 15);
  for (const [isPaid, banners] of [
    [false, 1],
    [true, 1],
  ] as const) {
    vq.common.isBuyRemoveAd = isPaid;
    vq.ui.openUI(vq.ui.views.freeCoin);
    await game.run(2);
    expect(asked(hostObject, "createBannerAd")).toHaveLength(banners);
    vq.ui.closeUI(vq.ui.views.freeCoin);
    await game.run(1);
  }
});

test("the host's own buttons lie over those of the home screen", async () => {
  const hostObject = fakeHost();
  const game = await startGame({ host: "wx", hostObject, storage: storage(), frame: [667, 375] });
  await game.until(() => vq.ui.isShowing(vq.ui.views.home), 15);
  await game.run(3);
  const [[, { style }]] = asked(hostObject, "createFeedbackButton") as [[string, { style: object }]];
  let button = game.node("home");
  button.walk((node) => {
    if (node.name === "feedbackBtn") button = node;
  });
  const { left, top, width, height } = hostRect(button);
  expect(style).toMatchObject({
    left: expect.closeTo(left, 0),
    top: expect.closeTo(top, 0),
    width: expect.closeTo(width, 0),
    height: expect.closeTo(height, 0),
  });
});
