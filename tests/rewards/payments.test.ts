/*
 * Tests purchases in the app's edition when the store answers late, twice, after a restart or
 * during a battle. The fake host only notes what it is asked to sell; a test sends the result
 * itself through the global `nativePay`. A result carries no product, so the game has to remember
 * open payments and match results to them, also across restarts. Goods must arrive once, and only
 * where they can be paid out.
 */
import { beforeEach, expect, test } from "vitest";
import { GameManager } from "@/game/services/GameManager";
import { fakeHost } from "@/testing/fakeHost";
import { type HeadlessGame, startGame } from "@/testing/headless";
import { savedGame } from "@/testing/savedGame";
import { hearToasts } from "@/testing/toasts";
import { vq } from "@/vq/scripts/vq";

const NO_ADS = 2002;
const ROW = 8;
const SHELLS = 800;

let game: HeadlessGame;
let toasts: string[];
/** What the store was asked to sell. */
let asked: number[];

/** Reaches the home screen of the app's edition; its store says nothing by itself. */
async function start(storage: Record<string, string>): Promise<void> {
  asked = [];
  // Asking doesn't answer: a payment stays open until a test calls `answer`.
  const hostObject = fakeHost({ pay: (product: string) => void asked.push(Number(product)) });
  game = await startGame({ host: "google", hostObject, storage });
  toasts = hearToasts();
}
const goHome = () => game.until(() => vq.ui.isShowing(vq.ui.views.home), 20);
/**
 * Code 0 confirms a payment and 1 refuses it. The other values are the same for every product, so
 * they don't tell which one is meant.
 */
const answer = (code = 0) => {
  const { nativePay } = globalThis as unknown as { nativePay: { onResult(...values: unknown[]): void } };
  nativePay.onResult(3, code, "USD");
};
const shells = () => GameManager.userManager.UserData.shell;
/** Buys shells as a row of the store does. */
const buyRow = () =>
  GameManager.shopManager.pay({ id: ROW, price: 0.99, name: "400贝壳" }, () =>
    GameManager.userManager.fixShell(SHELLS),
  );
const buyNoAds = () => GameManager.shopManager.pay({ id: NO_ADS, price: 5, name: "" }, () => {});

beforeEach(async () => {
  await start(savedGame({ UserData: { shell: 0 } }));
  await goHome();
});

test("a store that doesn't answer is named, blocks others for a minute only, and may answer late", async () => {
  buyRow();
  // Turned away while the first payment is open: the store isn't asked, and a toast says why.
  buyNoAds();
  expect([asked, toasts]).toEqual([[ROW], ["上一笔付款还没有结果，请稍候"]]);
  await game.run(61);
  await game.touch({ x: 0, y: 0 });
  expect(toasts.at(-1)).toBe("商店没有回应。如果已付款，确认后会自动到账");
  buyNoAds();
  // This one is refused, so the next result can only be about the first.
  answer(1);
  answer();
  await game.run(0.5);
  expect([asked, shells(), vq.common.isBuyRemoveAd]).toEqual([[ROW, NO_ADS], SHELLS, false]);
  // No payment is open any more, so a repeated confirmation must not bring 1600 or count a second
  // purchase.
  answer();
  await game.run(0.5);
  expect([shells(), GameManager.storeMgr.buyTimes(2, ROW)]).toEqual([SHELLS, 1]);
});

test("a second try that the store refuses takes nothing from the first, which is confirmed later", async () => {
  buyRow();
  await game.run(61);
  await game.touch({ x: 0, y: 0 });
  // Both tries are for the same product. The refusal closes the newer one, and the confirmation
  // after it still pays for the older, once.
  buyRow();
  answer(1);
  answer();
  await game.run(0.5);
  expect([asked, shells()]).toEqual([[ROW, ROW], SHELLS]);
});

test("what was paid for arrives after a restart, once, however early the result comes", async () => {
  buyNoAds();
  // The callback given to the purchase is lost with the old game, so the goods have to follow from
  // the product that was saved. Both results come before the home screen is reached.
  await start(game.storage.copy());
  answer();
  answer();
  await goHome();
  await game.run(1);
  const { UserData, UserWelfare } = GameManager.userManager;
  // This purchase brings 1000 shells besides removing the ads. Two results must not make it 2000.
  expect([UserData.isBuyRemoveAd, UserData.shell]).toEqual([true, 1000]);
  expect(UserWelfare.giftBuyList).toMatchObject([{ id: NO_ADS, buyCount: 1 }]);

  // The page ends at once, before the next regular save.
  await start(game.storage.copy());
  await goHome();
  answer();
  await game.run(1);
  expect(shells()).toBe(1000);
});

test("a result that comes in a battle is paid out behind it, also when the page was closed there", async () => {
  buyRow();
  vq.event.trigger(vq.event.events.Game_InGame);
  await game.run(0.5);
  answer();
  // The confirmation has arrived, but nothing is paid during the battle. It has to be saved at
  // once, since the page ends here and the shells come on the next home screen.
  expect(shells()).toBe(0);
  await start(game.storage.copy());
  await goHome();
  await game.run(1);
  expect(shells()).toBe(SHELLS);
});
