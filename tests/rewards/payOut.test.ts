/*
 * Checks what the home screen's bars show while won money is celebrated. The save gets the money
 * at once, but the bar holds it back until the flying pieces land, so most tests compare the bar
 * in between and at the end. `win` does both steps in the game's order, first booking, then
 * showing. However a flight ends, the bar must agree with the save and no piece may be left.
 */
import { beforeEach, expect, test } from "vitest";
import { Label } from "@/engine";
import { type RewardData, showMoney } from "@/game/rewards/items/rewards";
import { GameManager } from "@/game/services/GameManager";
import { savedGame } from "@/testing/savedGame";
import { type LobbyGame, startLobby } from "@/testing/startLobby";
import { vq } from "@/vq/scripts/vq";

let game: LobbyGame;

beforeEach(async () => {
  game = await startLobby(savedGame({ UserData: { coin: 1000, shell: 50, power: 40 } }));
  await game.show(vq.ui.views.home);
});

/**
 * Reads the text of the label, not the save, because the two differ during a flight.
 */
const count = (bar: string) => Number(game.node(`home/view/topNode/${bar}`).need(Label).string);
const gold = () => count("goldNode/coin");
const flying = () => vq.ui.topRoot.children.length;
const again = "getReward/view/btnLayout/btn_again";

/**
 * The money is booked before the celebration; showMoney alone adds nothing to the save.
 */
async function win(goldCount: number, more: Partial<RewardData> = {}): Promise<void> {
  GameManager.userManager.fixGold(goldCount, "other", "test");
  showMoney({ goldCount, ...more });
  await game.run(0.6);
}

test("the bar waits for the gold, which lands once for two quick taps", async () => {
  await win(300);
  expect(gold()).toBe(1000);
  await game.touch({ x: 0, y: -330 });
  await game.touch({ x: 0, y: -330 });
  await game.run(0.3);
  // Eight pieces fly for the first tap. A second flight would make it 16, and the gold must not
  // count before it lands.
  expect([gold(), flying()]).toEqual([1000, 8]);
  // What flies is in nobody's way.
  await game.touch("home/view/topNode/goldNode");
  await game.until(() => vq.ui.isShowing(vq.ui.views.freeCoin), 1);
  await game.run(1.5);
  expect([gold(), flying()]).toEqual([1300, 0]);
});

test("the bar of a full purse never shows less than before", async () => {
  // 1000 and 998990 make 999990, just below the 999999 at which the bar ends. Holding 8000 back
  // from that end would show 991999, less than before the win, so here the bar goes straight to
  // its end.
  GameManager.userManager.fixGold(998_990);
  await game.run(1);
  await win(8000);
  expect(gold()).toBe(999_999);
  await game.touch({ x: 0, y: -330 });
  await game.run(1.5);
  expect([gold(), flying()]).toEqual([999_999, 0]);
});

test("the bar also waits for what a screen above pays out before it is celebrated", async () => {
  await game.show(vq.ui.views.signInView);
  GameManager.userManager.fixGold(300);
  await game.run(0.6);
  expect(gold()).toBe(1000);
  // Spending ends the wait: 1000 + 300 - 400 = 900. If the 300 stayed held back, the bar would
  // show 600.
  GameManager.userManager.fixGold(-400);
  await game.run(0.6);
  expect(gold()).toBe(900);
  GameManager.userManager.fixGold(50);
  // Closing the screen without a celebration must release the 50 as well.
  vq.ui.closeUI(vq.ui.views.signInView);
  await game.run(0.6);
  expect(gold()).toBe(950);
});

test("gold that is won again while the first still flies adds up", async () => {
  // Each win offers another, so 300, 50 and 7 are booked in turn while earlier gold is in the air:
  // 1357 in the end.
  const once = () => win(50, { showAgain: true, againFunc: () => win(7) });
  await win(300, { showAgain: true, againFunc: once });
  await game.touch(again);
  await game.run(0.6);
  await game.touch(again);
  await game.run(0.6);
  expect(gold()).toBeLessThan(1357);
  await game.touch("getReward/view/bgFrame/btn_close");
  await game.run(2);
  expect([gold(), flying()]).toEqual([1357, 0]);
});

test("a screen that closes before or during the flight takes nothing along", async () => {
  await win(300);
  // The view is closed without a tap, so no flight starts. What was held back for it has to appear
  // all the same.
  vq.ui.closeUI(vq.ui.views.getReward);
  await game.run(0.5);
  expect(gold()).toBe(1300);
  await win(20);
  await game.touch({ x: 0, y: -330 });
  // Here the bar goes away in mid-flight. The reopened screen must show the full 1320, with
  // nothing left flying.
  vq.ui.closeUI(vq.ui.views.home);
  await game.run(2);
  await game.show(vq.ui.views.home);
  expect([gold(), flying()]).toEqual([1320, 0]);
});

test("where no bar is in sight, everything is counted at once", async () => {
  await game.show(vq.ui.views.storeView);
  GameManager.userManager.fixPower(5);
  showMoney({ powerCount: 5 });
  await game.run(0.6);
  await game.touch({ x: 0, y: -330 });
  await game.run(0.5);
  // The store covers the home screen, so there is no target to fly to and the label already has 40
  // + 5.
  expect([count("powerNode/lbl_power"), flying()]).toEqual([45, 0]);
});
