/*
 * Checks that nothing is sold or given when the purse has no room for it, and that a purchase
 * still goes through when at least part of it fits. The table lists the ways to get gold, shells
 * or stamina, each as a function that starts one of them, and a single test body runs them all
 * against a purse filled to its limits. Spies on payments and videos show that the refusal comes
 * before the player pays or watches anything.
 */
import { expect, test, vi } from "vitest";
import { Button } from "@/engine";
import { buyPack, storeCounter } from "@/game/rewards/gifts/buyPack";
import { claimOrder, OrderStatus } from "@/game/rewards/orders/claimOrder";
import { StoreItem } from "@/game/rewards/store/StoreItem";
import { GameManager } from "@/game/services/GameManager";
import { savedGame } from "@/testing/savedGame";
import { type LobbyGame, startLobby } from "@/testing/startLobby";
import { hearToasts } from "@/testing/toasts";
import { vq } from "@/vq/scripts/vq";
import { wsconf } from "@/vq/scripts/wsconf";

const FULL = "已经装满了，先用掉一些吧";
/**
 * The first three ids are rows of storeConf, while the last two are packs of giftConf.
 */
const GOLD_FOR_SHELLS = 2;
const GOLD_FOR_VIDEO = 1;
const SHELLS_FOR_MONEY = 8;
const STAMINA_PACK = 1009;
const FIRE_DRAGON = 1003;

/** Taps a row of the store. */
async function buyRow(game: LobbyGame, id: number): Promise<void> {
  // Takes a row from the pool and clicks its button directly, so the store screen need not be
  // open.
  const row = GameManager.resManager.uiPool.getPool("storeItem")!.get();
  game.scene.addChild(row);
  row.need(StoreItem).init(GameManager.storeMgr.storeConf.get(id)!, 0);
  row.get("buyBtn").need(Button).click();
}

/** Opens a screen and taps its button. */
const press = (view: string, button: string) => async (game: LobbyGame) => {
  await game.show(view);
  await game.run(1);
  // The root node bears the last part of the path, so prefab/view/freeCoin is found as freeCoin.
  await game.touch(`${view.split("/").at(-1)}/view/${button}`);
};

test.each<[string, (game: LobbyGame) => unknown]>([
  ["gold for shells", (game) => buyRow(game, GOLD_FOR_SHELLS)],
  ["gold for a video", (game) => buyRow(game, GOLD_FOR_VIDEO)],
  ["shells for money", (game) => buyRow(game, SHELLS_FOR_MONEY)],
  [
    "a pack of stamina",
    () => buyPack(GameManager.giftMgr.giftConf.get(STAMINA_PACK)!, storeCounter, () => {}),
  ],
  [
    "a paid order",
    () =>
      claimOrder({ orderId: 1, itemName: "400贝壳&800贝壳", price: 99, status: OrderStatus.PAID }, () => {}),
  ],
  ["free gold", press("prefab/view/freeCoin", "bgFrame/btn/btn_get")],
  ["free stamina", press("prefab/view/freePower", "bgFrame/btn/btn_get")],
  ["stamina for shells", press("prefab/view/freePower", "bgFrame/btn/btn_buy")],
  ["the piggy bank", press("prefab/view/piggyBank", "btnNode/btn_exchange")],
  ["the sign-in's video", press("prefab/view/signInView", "panel/btn_layout/btn_double")],
  ["the piggy bank's video", press("prefab/view/piggyBank", "btnNode/btn_fiveTimes")],
])("with a full purse %s costs nothing and says why", async (_name, buy) => {
  const game = await startLobby();
  const { userManager } = GameManager;
  // Read from the configuration once the game is running, so the test follows the limits if they
  // change.
  const { maximumGold: coin, maximumShell: shell, maximumPower: power } = wsconf();
  Object.assign(userManager.UserData, { coin, shell, power });
  // Gives the piggy bank something to exchange. The last check then makes sure that a refused
  // exchange has not used it up.
  userManager.UserDaily.usePower = 30;
  // The spies are set after the start, so they count only what the purchase itself sets off.
  const pay = vi.spyOn(GameManager.shopManager, "pay");
  const video = vi.spyOn(vq.adMgr, "playRewardVideo");
  const toasts = hearToasts();
  await buy(game);
  // Exactly one message: a purchase that is refused in two places would show it twice.
  expect(toasts).toEqual([FULL]);
  expect(pay).not.toHaveBeenCalled();
  expect(video).not.toHaveBeenCalled();
  expect(userManager.UserData).toMatchObject({ coin, shell, power });
  expect(userManager.UserDaily).toMatchObject({ usePower: 30, exchangeGold: 0 });
});

test("what fits in at least in part can be bought", async () => {
  const game = await startLobby(savedGame({ UserData: { coin: 999_998, shell: 99_999 } }));
  const pay = vi.spyOn(GameManager.shopManager, "pay");
  await buyRow(game, GOLD_FOR_SHELLS);
  // There is room for a single coin. The gold stops at 999,999, yet the full price of 100 shells
  // is taken.
  expect(GameManager.userManager.UserData).toMatchObject({ coin: 999_999, shell: 99_899 });
  // A tentacle always fits in.
  buyPack(GameManager.giftMgr.giftConf.get(FIRE_DRAGON)!, storeCounter, () => {});
  // Gold is bought with shells and needs no payment, so the one call comes from the pack.
  expect(pay).toHaveBeenCalledTimes(1);
});
