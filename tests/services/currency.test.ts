/*
 * Checks how the user manager changes gold, shells, stamina and fragments: the bounds it keeps,
 * the events it raises and what it does with bad limits. Each test starts a fresh game without
 * screens, puts balances straight into the user data, then goes through the fix methods. Listeners
 * must be added before the change that they are to count.
 */
import { beforeEach, expect, test } from "vitest";
import { GameManager } from "@/game/services/GameManager";
import { startGame } from "@/testing/headless";
import { vq } from "@/vq/scripts/vq";

beforeEach(() => startGame({ screens: false }));

/** Counts how often events are raised from now on. */
function count(...events: string[]): Record<string, number> {
  const heard: Record<string, number> = {};
  for (const event of events) {
    // Starting at 0 lets a test see that an event was never raised.
    heard[event] = 0;
    vq.event.add(event, heard, () => heard[event]++);
  }
  return heard;
}

test("gold and shells keep within their bounds", () => {
  const { userManager } = GameManager;
  userManager.UserData.coin = 999500;
  userManager.UserData.shell = 30;
  const heard = count("UPDATE_GOLD", "UPDATE_SHELL");
  // 999500 + 1000 stops at 999999, and 30 - 50 stops at 0. The one change of gold raises its event
  // twice.
  userManager.fixGold(1000, "other", "10101_x");
  userManager.fixShell(-50);
  expect(userManager.UserData).toMatchObject({ coin: 999999, shell: 0 });
  expect(heard).toEqual({ UPDATE_GOLD: 2, UPDATE_SHELL: 1 });
});

test("spent stamina is counted for the piggy bank, and halves are dropped", () => {
  const { userManager } = GameManager;
  const heard = count("PIGGY_RANK_REDPOINT");
  userManager.fixPower(-5);
  userManager.fixPower(2.7);
  // From 30, minus 5, plus 2.7 cut down to 2, gives 27. Only the 5 spent are counted.
  expect([userManager.usePower, userManager.UserData.power]).toEqual([5, 27]);
  expect(heard).toEqual({ PIGGY_RANK_REDPOINT: 1 });
});

test("nothing changes nothing, but the cap still counts", () => {
  const { userManager } = GameManager;
  const heard = count("UPDATE_POWERFULLDEBRIS");
  userManager.fixDebris(0);
  expect(heard.UPDATE_POWERFULLDEBRIS).toBe(0);
  userManager.UserData.debris = 20000;
  // A change of 0 still brings a balance above the limit down to 9999.
  userManager.fixDebris(0);
  expect(userManager.UserData.debris).toBe(9999);
});

test("videos towards a pet add up", () => {
  const { userManager } = GameManager;
  expect([userManager.addPetVideoTime(10000002), userManager.addPetVideoTime(10000002)]).toEqual([1, 2]);
  expect(userManager.UserLevel.petVideoTime).toEqual([{ "10000002": 2 }]);
});

test("co-operation chapters begin at their first level", () => {
  const { userManager } = GameManager;
  userManager.UserLevel.maxCooperationLevel = 2;
  userManager.UserLevel.minCoopeartionLevel = [4];
  // Reading has a side effect: the second chapter has no entry yet, so level 1 is added and
  // stored.
  expect(userManager.minCooperationLevel).toBe(1);
  expect(userManager.UserLevel.minCoopeartionLevel).toEqual([4, 1]);
});

test("a slip in the operators' settings empties no purse", () => {
  const { ws, userManager } = GameManager;
  // Only the 7 is usable. The nulls and the limit given as text must leave the built-in values in
  // force.
  ws.Init({ maximumGold: null, maximumShell: "99999", giftState: [null], maximumDebris: 7 });
  userManager.fixGold(50);
  userManager.fixShell(5);
  // Added twice because a balance that had turned into text would show only now, as 55 instead of
  // 10.
  userManager.fixShell(5);
  userManager.fixDebris(9);
  expect(userManager.UserData).toMatchObject({ coin: 50, shell: 10, debris: 7 });
  expect(ws.wsconf.giftState).not.toContain(null);
});
