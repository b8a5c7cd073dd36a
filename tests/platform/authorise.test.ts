/*
 * Checks when a button that needs to know the player lets a tap go on. A helper starts the game on
 * a chosen host, waits for the home screen, puts the authorising component on one of its nodes and
 * collects the answers: true to go on, false for a refusal. The host's functions answer within the
 * call, so the tests differ mainly in which answers they put in and in how often the host's own
 * button is made.
 */
import { expect, test, vi } from "vitest";
import type { HostName } from "@/platform/agents/hostNames";
import { VorrelAuthorizeButton } from "@/platform/VorrelAuthorizeButton";
import { FakeAccounts } from "@/testing/fakeAccount";
import { type FakeHost, fakeHost } from "@/testing/fakeHost";
import { type HeadlessGame, startGame } from "@/testing/headless";
import { savedGame } from "@/testing/savedGame";
import { vq } from "@/vq/scripts/vq";

interface Answers {
  success(answer?: unknown): void;
  fail(error: unknown): void;
}
const succeeds = (answer?: unknown) => (options: Answers) => options.success(answer);
const fails = (options: Answers) => options.fail("no");

/** The home screen on a host, with a button that wants to know the player. */
async function home(host: HostName | undefined, own: object = {}, isColorSign = false) {
  // The test's own functions come last and so can replace the login that succeeds by default.
  const hostObject = fakeHost({ login: succeeds({ code: "Anna" }), ...own });
  const { http } = new FakeAccounts();
  // With the permission already saved, the start leads on to the home screen.
  const storage = savedGame({ UserData: { permission: true } });
  const game = await startGame({ host, hostObject, http, storage });
  await game.until(() => vq.ui.isShowing(vq.ui.views.home), 15);
  const heard = vi.fn();
  const button = game.node("home/view/userInfo").addComponent(VorrelAuthorizeButton);
  button.init(heard, vq.ui.views.home, null, false, isColorSign);
  // Taking the recorded calls out with splice leaves the mock empty, so each tap returns only the
  // answers since the last one.
  const tap = async () => {
    button.node.emit("touch-end");
    await game.run(0.1);
    return heard.mock.calls.splice(0).map(([answer]) => answer);
  };
  return { game, hostObject, tap, heard, button };
}

const covers = (host: FakeHost) => host.asked("createUserInfoButton").length;
/**
 * Long enough for the host's button to be made anew after a move, which a run of 0.1 isn't.
 */
const settle = (game: HeadlessGame) => game.run(0.6);

test.each([undefined, "google", "oppo"] as const)(
  "where nobody tells who plays (%s) a tap goes on at once, unless the button is closed",
  async (host) => {
    const { button, heard } = await home(host);
    button.node.emit("touch-end");
    expect(heard.mock.calls).toEqual([[true]]);
    // Setting up the same button again with a condition that returns false closes it, so the count
    // stays at 1.
    button.init(heard, "", () => false);
    button.node.emit("touch-end");
    expect(heard).toHaveBeenCalledTimes(1);
  },
);

// Opening the settings succeeds in the second case but grants nothing, which still counts as a
// refusal.
test.each([
  { name: "lets the game know", own: { getUserInfo: succeeds({ userInfo: {} }), authorize: succeeds() } },
  { name: "refuses", own: { authorize: fails, openSetting: succeeds({ authSetting: {} }) }, answer: false },
  { name: "isn't logged in", own: { login: fails }, answer: false },
])("a player who $name", async ({ own, answer = true }) => {
  const { tap } = await home("tt", own);
  expect(await tap()).toEqual([answer]);
});

test("the host's own button lies over the game's while its screen is on top", async () => {
  const { game, hostObject, heard, button } = await home("wx");
  await settle(game);
  // Held on to, because asking again later returns the newest button and this one must be seen to
  // be destroyed.
  const cover = hostObject.made("createUserInfoButton");
  const before = covers(hostObject);
  // While the button keeps moving no new cover is made. Once it rests, three moves lead to a
  // single new one.
  for (let i = 0; i < 3; i++) {
    button.node.x += 10;
    await game.run(0.1);
  }
  expect(covers(hostObject)).toBe(before);
  await settle(game);
  expect(covers(hostObject)).toBe(before + 1);
  expect(cover.calls.at(-1)).toEqual(["destroy"]);

  // A tap that brings no user information is a refusal, and a fresh cover is made for another try.
  // One that brings it is the last, so the count stays at two more than before.
  hostObject.made("createUserInfoButton").fire("tap", {});
  expect(heard.mock.calls).toEqual([[false]]);
  await settle(game);
  expect(covers(hostObject)).toBe(before + 2);
  hostObject.made("createUserInfoButton").fire("tap", { userInfo: { nickName: "Anna" } });
  await settle(game);
  expect(heard.mock.calls).toEqual([[false], [true]]);
  expect(covers(hostObject)).toBe(before + 2);
});

test("a missing permission is asked for by one tap, and the next one goes on", async () => {
  // Shared by both host functions: what is granted through one is found by the other at the next
  // tap.
  const authSetting: Record<string, boolean> = {};
  const authorize = ({ scope, success }: Answers & { scope: string }) => {
    authSetting[scope] = true;
    success();
  };
  const { tap } = await home("qq", { getSetting: succeeds({ authSetting }), authorize }, true);
  // Makes the player known beforehand, so that only the permission is missing.
  vq.vorrelSDK.setLoginUserInfo({ nickName: "Anna" });
  expect(await tap()).toEqual([]);
  expect(await tap()).toEqual([true]);
});
