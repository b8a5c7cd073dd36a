import { expect, test } from "vitest";
import { Button, Label } from "@/engine";
import type { ListedOffer } from "@/game/collections/managers/ShopManager";
import type { LimitShopItem } from "@/game/rewards/store/LimitShopItem";
import type { StoreItem } from "@/game/rewards/store/StoreItem";
import { GameManager } from "@/game/services/GameManager";
import { savedGame } from "@/testing/savedGame";
import { vq } from "@/vq/scripts/vq";
import { type LobbyGame, startLobby } from "../collections/startLobby";

const HEART = 100001;
const LIFE = 200001;
const SLOT = 20000001;
const UNLOCK_SNAKE = 30000021;
const SNAKE = 1021;

const offer = (propId: number): ListedOffer => {
  const offers = GameManager.shopManager.limitShopConf.get(1)!.shopData;
  return { ...offers.find((row) => row.propId === propId)!, isBought: false };
};

/** A cell of a list, filled as the store fills it. */
function cell(game: LobbyGame, name: string, component: string, entry: unknown, index = 0) {
  const node = GameManager.resManager.uiPool.getPool(name)!.get();
  game.scene.addChild(node);
  node.need<LimitShopItem & StoreItem>(component).init(entry as never, index);
  return node;
}

const buyLimited = (game: LobbyGame, propId: number) => {
  const node = cell(game, "limitShopItem", "LimitShopItem", offer(propId));
  // An impatient finger.
  for (let taps = 0; taps < 2; taps++) node.get("buyBtn").need(Button).click();
  return node;
};

test("limited offers are paid once, get dearer, and what they bring outlasts a restart", async () => {
  let game = await startLobby(savedGame({ UserData: { shell: 1250, hp: 2, LifeCount: 0 } }));
  const { userManager: before, shopManager } = GameManager;
  const [hearts, lives, slots] = [before.curMaxHP, before.curMaxLife, before.UserLevel.shopGridCount];
  expect(shopManager.getAllShowShop().some((entry) => entry.propId === SNAKE)).toBe(false);
  buyLimited(game, HEART);
  expect([before.UserData.shell, before.UserData.hp, before.UserData.LifeCount]).toEqual([1200, 3, lives]);
  const card = cell(game, "limitShopItem", "LimitShopItem", offer(HEART));
  expect(card.get("buyBtn/Background/priceShow/lbl_price").need(Label).string).toBe("200");
  for (const id of [LIFE, SLOT, UNLOCK_SNAKE]) buyLimited(game, id);
  expect(before.UserData.shell).toBe(540);
  await game.run(4);

  game = await startLobby(game.storage.copy());
  const { userManager } = GameManager;
  const { UserData, UserLevel } = userManager;
  expect([userManager.curMaxHP, userManager.curMaxLife]).toEqual([hearts + 1, lives + 1]);
  expect([UserData.hp, UserData.LifeCount, UserLevel.shopGridCount]).toEqual([3, lives + 1, slots + 1]);
  expect(GameManager.shopManager.getAllShowShop().some((entry) => entry.propId === SNAKE)).toBe(true);
});

test("without enough shells nothing is bought, and the way to more opens", async () => {
  const game = await startLobby(savedGame({ UserData: { shell: 49 } }));
  buyLimited(game, HEART);
  await game.run(0.5);
  expect([GameManager.userManager.UserData.shell, GameManager.userManager.UserLevel.buyLimit]).toEqual([
    49,
    [],
  ]);
  expect(vq.ui.isShowing(vq.ui.views.freeShell)).toBe(true);
});
