/*
 * Drives the workshop's shop panel, which shows four cells to a page, through its page buttons,
 * its two tabs and its refresh button. Both tabs share shopPage, so a tab with fewer pages has to
 * pull the number back. Refreshing is checked from the payment down to the saved text.
 */
import { expect, test } from "vitest";
import { Label } from "@/engine";
import { PROPTYPE } from "@/game/services/gameData";
import { savedGame } from "@/testing/savedGame";
import { startLobby } from "@/testing/startLobby";

/**
 * Ids run on from 1002. The first claw has a buyCount of 0 and is shown as sold; the others can be
 * bought once.
 */
const claws = (count: number) =>
  Array.from({ length: count }, (_, i) => ({ type: PROPTYPE.CLAWS, id: 1002 + i, buyCount: i ? 1 : 0 }));
const shop = "assemble/view/shop";

test("pages turn, and a page that is empty gives way to the last one", async () => {
  const bagData = claws(9).map(({ id, type }) => [id, type, 2] as [number, PROPTYPE, number]);
  const game = await startLobby(savedGame({ UserData: { bagData }, UserWelfare: { weaponShop: claws(5) } }));
  const { shopManager } = game.GameManager;
  await game.show(game.vq.ui.views.assemble);
  const names = () =>
    game
      .node(`${shop}/shopContent`)
      .children.filter((cell) => cell.active)
      .map((cell) => cell.get("info/lbl_name").need(Label).string);
  expect(names()).toEqual(["龙虾钳", "螃蟹钳", "鸡", "蛇"]);
  expect(game.node(`${shop}/shopContent`).children[0].get("head/lock").active, "sold").toBe(true);
  await game.touch(`${shop}/pageBtn/btn_next`);
  // Five claws fill pages 0 and 1, so the second touch finds no further page and changes nothing.
  await game.touch(`${shop}/pageBtn/btn_next`);
  expect(names()).toEqual(["蜜蜂"]);
  await game.touch(`${shop}/toggle_Tag/toggle_bag`);
  await game.touch(`${shop}/pageBtn/btn_next`);
  await game.touch(`${shop}/pageBtn/btn_next`);
  // Nine claws at four to a page end on page 2 with one cell.
  expect([shopManager.shopPage, names()]).toEqual([2, ["刺猬"]]);
  await game.touch(`${shop}/toggle_Tag/toggle_weapon`);
  // Page 2 doesn't exist for five claws, so the tab falls back to page 1, its last.
  expect([shopManager.shopPage, names()]).toEqual([1, ["蜜蜂"]]);
});

test("new grids are paid by the list of prices, and saved", async () => {
  const game = await startLobby(savedGame({ UserData: { coin: 100, shell: 4 } }));
  const { ws, userManager } = game.GameManager;
  // The number of refreshes so far picks the price: 100 coins for the first, 5 shells for the
  // second. With 4 shells the second touch is refused and the count stays at 1.
  ws.wsconf.refreshShop = [
    { type: 1, count: 100 },
    { type: 2, count: 5 },
  ];
  await game.show(game.vq.ui.views.assemble);
  for (const _ of [1, 2]) await game.touch(`${shop}/btn_refreshShop`);
  expect([userManager.UserData.coin, userManager.UserData.shell]).toEqual([0, 4]);
  expect(userManager.UserDaily.curShopRefreshCount).toBe(1);
  await game.run(4);
  // The daily record is a JSON string inside another JSON text, hence the backslash before the
  // quote.
  expect(game.storage.texts.get("999DATA_KEY_DAILY")).toContain('curShopRefreshCount\\":1');
  ws.wsconf.refreshShop = [];
  // Takes the pop-up about shells off the screen before the button is touched again.
  game.vq.ui.closeUI(game.vq.ui.views.freeShell);
  await game.run(0.5);
  await game.touch(`${shop}/btn_refreshShop`);
  await game.run(0.5);
  expect(userManager.UserDaily.curShopRefreshCount, "without a list a video pays").toBe(2);
});
