/*
 * Starts the whole game headless with a saved player and an account that keeps the platform's
 * log-in callback. In one test the callback is left unanswered, and the game must still reach the
 * home screen and count the start once. The other test calls it with different error codes and
 * reads what is tracked.
 */
import { expect, test } from "vitest";
import { GameManager } from "@/game/services/GameManager";
import { type Answer, VorrelSDK } from "@/platform/VorrelSDK";
import { startGame } from "@/testing/headless";
import { savedGame } from "@/testing/savedGame";
import { vq } from "@/vq/scripts/vq";

class Account extends VorrelSDK {
  answer?: Answer;
  /**
   * Stores the callback without calling it, so log-in stays open until a test answers.
   */
  override init(_appId: string, done: Answer): boolean {
    this.answer = done;
    return true;
  }
}

test("a returning player comes home, and the start counts once", async () => {
  const account = new Account();
  const storage = savedGame({ UserData: { totalLoginCount: 4 } });
  const game = await startGame({ storage, account });
  const events: string[] = [];
  vq.adMgr.trackApp = (name) => events.push(name);
  vq.adMgr.isCloseSplash = false;
  await game.run(3);
  expect(vq.ui.isShowing(vq.ui.views.home)).toBe(false);
  // An advertisement at the start never holds the game for longer.
  await game.until(() => vq.ui.isShowing(vq.ui.views.home), 15);
  // Both events come after home is already showing. A second start would raise the count from 5 to
  // 6.
  vq.event.trigger(vq.event.events.CLOSE_SPLASH);
  vq.event.trigger(vq.event.events.ON_LINE);
  await game.run(0.5);
  expect(vq.ui.isShowing(vq.ui.views.login)).toBe(false);
  expect(GameManager.userManager.UserData.totalLoginCount).toBe(5);
  expect(events.filter((name) => name.startsWith("opentime"))).toEqual(["opentime5"]);
});

test.each([
  { error: 0, reported: { success: "success" } },
  { error: -1, reported: { fail: "" } },
  { error: 7, reported: undefined },
])("log-in with error $error", async ({ error, reported }) => {
  const account = new Account();
  const game = await startGame({ storage: savedGame(), account });
  await game.until(() => account.answer);
  const reports: unknown[] = [];
  vq.adMgr.trackApp = (name, parameters) => name === "login" && reports.push(parameters);
  account.answer?.(error, "", {});
  // An undefined report means that nothing may be tracked under "login".
  expect(reports).toEqual(reported ? [reported] : []);
});
