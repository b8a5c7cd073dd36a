/*
 * Checks how the stamina bar makes up for time that passed while the player was away. Each row
 * sets points and a time stamp, builds the bar and reads both again.
 */
import { expect, test } from "vitest";
import { node } from "@/engine";
import { staminaBar } from "@/game/lobby/bars/bars";
import { startGame } from "@/testing/headless";
import { savedGame } from "@/testing/savedGame";

const now = Date.parse("2026-03-02T12:00:00Z");
const seconds = (count: number) => count * 1000;

// Times are in seconds, and stamp is relative to the start. A point takes 120 s: 1000 s give 8
// points, 10 becomes 18, and the remaining 40 s are dropped as the stamp moves to now.
test.each([
  { what: "a point needs more than its time", power: 25, ago: 119.5, after: 25, stamp: -119.5 },
  { what: "time away is made up, its rest is lost", power: 10, ago: 1000, after: 18, stamp: 0 },
  { what: "it never grows past the full bar", power: 27, ago: 3600, after: 30, stamp: 0 },
  { what: "more than full stays", power: 35, ago: 3600, after: 35, stamp: -3600 },
  { what: "a clock turned back counts as time", power: 20, ago: -3600, after: 30, stamp: 0 },
])("stamina: $what", async ({ power, ago, after, stamp }) => {
  const storage = savedGame({ UserData: { power, powerTime: now - seconds(ago) } });
  const game = await startGame({ screens: false, storage, now });
  const { UserData } = game.GameManager.userManager;
  // Set again because starting the game may have moved its clock.
  UserData.powerTime = game.engine.now() - seconds(ago);
  const start = game.engine.now();
  const bar = staminaBar("power");
  game.node("Canvas/Root/UIRoot").addChild(node("top", {}, [], [bar]));
  expect(UserData.power).toBe(after);
  expect((UserData.powerTime - start) / 1000).toBeCloseTo(stamp);
  await game.step();
  // The countdown shows only below the full 30.
  expect(bar.get("time_bg").active).toBe(after < 30);
});
