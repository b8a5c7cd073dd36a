/*
 * Buys one thing on each of three store pages and checks that the purchases outlive a reload. The
 * purse is compared after every purchase, each time against what the one before left over.
 */
import { afterAll, expect, test } from "vitest";
import { savedGame } from "@/testing/savedGame";
import { closeBrowser, openPage } from "./openPage";
import { Visitor } from "./Visitor";

afterAll(closeBrowser);

const tabs = "storeView/view/ToggleContainer";
const shelf = (list: string, show: string, item: string) =>
  `storeView/view/${list}/view/content/${show}/content/${item}/buyBtn`;

test("a player buys on each page of the store, and still has it after a reload", async () => {
  const storage = savedGame({ UserData: { shell: 1000, coin: 0 } });
  const { page, errors } = await openPage({ hasTouch: true }, storage);
  // Replaced after the reload, because a visitor's hold on the page's modules ends with the page.
  let visitor = await Visitor.sitDown(page);
  const enter = async () => {
    await visitor.waitFor("home");
    await visitor.run(2);
    await visitor.tap("home/view/shop/btn_shop");
    await visitor.waitFor("storeView");
    await visitor.run(1);
  };
  const purse = () =>
    page.evaluate<number[]>(
      "[GameManager.userManager.UserData.coin, GameManager.userManager.UserData.shell]",
    );
  await enter();
  // The third card, behind what is free: gold for shells.
  const { x, y } = await visitor.game.evaluate((game) => game.placeOf("storeView/view/freeList"));
  await visitor.tap({ x: x + 286, y: y - 40 });
  await visitor.waitFor("getReward");
  await visitor.run(1);
  await visitor.tap({ x: 40, y: 700 });
  await visitor.waitFor("getReward", false);
  // The card gives 10000 gold for 100 of the 1000 shells.
  expect(await purse()).toEqual([10000, 900]);

  await visitor.tap(`${tabs}/toggle_limitShop`);
  await visitor.run(1);
  await visitor.tap(shelf("limitList", "limitShopShow", "limitShopItem"));
  // The price of this item isn't fixed here. What is left becomes the base for the next sum.
  const [, left] = await purse();
  expect(left).toBeLessThan(900);
  await visitor.tap(`${tabs}/toggle_skinShop`);
  await visitor.run(1);
  await visitor.tap(shelf("skinList", "skinShopShow", "skinShopItem"));
  expect(await purse()).toEqual([10000, left! - 300]);

  // The script that plants the save runs again on a reload, but it leaves a storage that isn't
  // empty alone, so what the game wrote stays.
  await page.reload();
  await page.waitForSelector("body.ready", { state: "attached" });
  visitor = await Visitor.sitDown(page);
  await enter();
  expect(await purse()).toEqual([10000, left! - 300]);
  // The reload must bring back the goods as well as the purse: the limited purchase and the skin.
  expect(await page.evaluate("GameManager.userManager.UserLevel.buyLimit.length")).toBe(1);
  expect(await page.evaluate("GameManager.skinManager.getIsOwnHeadSkin(10044)")).toBe(true);
  expect(errors).toEqual([]);
});
