/*
 * Checks the services besides advertisements that a host offers: shortcuts, payments, launch data,
 * subscriptions and the choice between video and sharing. Each test builds a fake host with the
 * answers it needs, starts the game on it and compares what the game's callbacks or the player's
 * data hold afterwards. The host's functions answer within the call, and a step or a short run
 * lets the game take the answer in.
 */
import { expect, test, vi } from "vitest";
import type { HostName } from "@/platform/agents/hostNames";
import { fakeHost } from "@/testing/fakeHost";
import { startGame } from "@/testing/headless";
import { middleOf, nodeNamed } from "@/testing/nodes";
import { savedGame } from "@/testing/savedGame";
import { vq } from "@/vq/scripts/vq";

/** A host's function that succeeds at once. */
const succeeds = (answer?: unknown) => (options: { success(answer?: unknown): void }) =>
  options.success(answer);
const fails = (error?: unknown) => (options: { fail(error?: unknown): void }) => options.fail(error);

test.each<{ host: HostName; call: string }>([
  { host: "tt", call: "addShortcut" },
  { host: "qq", call: "saveAppToDesktop" },
])("a touch on its button saves a shortcut on $host, and is paid once", async ({ host, call }) => {
  const hostObject = fakeHost({ [call]: succeeds() });
  const game = await startGame({ host, hostObject, storage: savedGame({ UserData: { permission: true } }) });
  await game.until(() => vq.ui.isShowing(vq.ui.views.home), 15);
  await game.run(1);
  // Read before the touches, so that the pay can be measured as a difference.
  const { coin } = game.GameManager.userManager.UserData;
  const button = nodeNamed(game.node("home/view"), "btn_addShortcut");
  button.active = true;
  const middle = middleOf(button);
  // The host reports touches in the window's coordinates, so the button's middle has to be
  // converted.
  const { x, y } = game.engine.screen.toFrame(middle.x, middle.y);
  // One touch on the button, one 300 pixels beside it and one on it again. Only the first saves a
  // shortcut and pays 1000 coins.
  for (const clientX of [x, x + 300, x]) {
    if (clientX === x) button.emit("touch-start");
    hostObject.fire("touchEnd", { changedTouches: [{ clientX, clientY: y }] });
    // The third touch comes about six seconds after the first, and still isn't paid.
    game.sleep(3000);
    await game.step();
  }
  await game.run(1);
  expect(hostObject.asked(call)).toHaveLength(1);
  expect(game.GameManager.userManager.UserData.coin).toBe(coin + 1000);
});

// A valid session leads straight to the payment. An expired one needs a login first, and a login
// without a code fails with undefined. Where the host has no payment at all, the failure comes
// without an argument.
test.each([
  { session: succeeds(), login: undefined, pay: succeeds(), paid: [[0]], failed: [] },
  { session: fails(), login: succeeds({ code: "c" }), pay: fails("poor"), paid: [], failed: [["poor"]] },
  { session: fails(), login: succeeds({}), pay: succeeds(), paid: [], failed: [[undefined]] },
  { session: succeeds(), login: undefined, pay: undefined, paid: [], failed: [[]] },
])("a payment is answered once: $paid $failed", async ({ session, login, pay, ...expected }) => {
  const hostObject = fakeHost({ checkSession: session, login, requestGamePayment: pay });
  const game = await startGame({ host: "tt", hostObject, screens: false });
  const [paid, failed] = [vi.fn(), vi.fn()];
  vq.adMgr.requestMidasPayment(6, paid, failed, { customId: 3 });
  await game.step();
  expect([paid.mock.calls, failed.mock.calls]).toEqual([expected.paid, expected.failed]);
});

test("a launch tells who shared the game, however its link was written", async () => {
  // The first value is decoded to "a b". The second is no valid encoding, since a percent sign
  // needs two digits after it, and is kept as it was written.
  const launch = { query: { shareID: "a%20b", broken: "100%" }, scene: 1089 };
  const hostObject = fakeHost({ getLaunchOptionsSync: () => launch });
  await startGame({ host: "wx", hostObject, screens: false });
  expect(vq.adMgr.getQueryParams()).toEqual({ shareID: "a b", broken: "100%" });
  // The scene's number is kept as text.
  expect(vq.adMgr.enterScene).toBe("1089");
});

test.each([
  { answer: "accept", heard: [[true]], subscribed: true },
  { answer: "reject", heard: [[false]], subscribed: false },
])("the host's $answer of a subscription is told once", async ({ answer, heard, subscribed }) => {
  // The answer is keyed by the template that was asked for, so it must be built from the request.
  const subscribeAppMsg = ({ tmplIds: [id], success }: { tmplIds: string[]; success(to: object): void }) =>
    success({ [id]: answer });
  const game = await startGame({ host: "qq", hostObject: fakeHost({ subscribeAppMsg }), screens: false });
  const done = vi.fn();
  vq.adMgr.requestSubscribeSystemMessage(done);
  await game.step();
  expect(done.mock.calls).toEqual(heard);
  expect(vq.common.isSubscribe).toBe(subscribed);
});

// Without the flag, the first reward on wx bears the sign of a video and the next that of sharing.
// With the flag, qq shows sharing up to the ninth share and video from the tenth, while tt stays
// with video.
test.each<{ host: HostName; videos: number; shares: number; always?: boolean; sign: string }>([
  { host: "wx", videos: 0, shares: 0, sign: "video" },
  { host: "wx", videos: 1, shares: 0, sign: "share" },
  { host: "qq", videos: 0, shares: 9, always: true, sign: "share" },
  { host: "qq", videos: 1, shares: 10, always: true, sign: "video" },
  { host: "tt", videos: 1, shares: 0, always: true, sign: "video" },
])("after $videos videos and $shares shares a reward on $host bears the sign of a $sign", async (row) => {
  await startGame({ host: row.host, hostObject: fakeHost({}), screens: false });
  vq.common.setDynamicData({ allVideoChangeToShare: row.always ?? false });
  // Set after the start and just before the question, so the choice rests on exactly these counts.
  Object.assign(vq.common, { todayVideoNum: row.videos, todayShareNum: row.shares });
  expect(vq.adMgr.getVideoPath()).toBe(`texture/commonUI/img_${row.sign}`);
});
