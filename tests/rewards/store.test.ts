/*
 * Buys things in every way the store knows, for shells, for a video and for money, and checks what
 * the player has afterwards. A test starts a lobby from a saved game, then either fills single
 * cells taken from the UI pool or opens the real window and touches it. Results are read from the
 * managers behind GameManager. To prove that a purchase lasts, a test copies the storage and
 * starts a second lobby from the copy.
 */
import { expect, test } from "vitest";
import { Button, Label } from "@/engine";
import type { ListedOffer } from "@/game/collections/managers/ShopManager";
import type { OrderFormItem } from "@/game/rewards/orders/OrderFormItem";
import type { LimitShopItem } from "@/game/rewards/store/LimitShopItem";
import { StoreItem } from "@/game/rewards/store/StoreItem";
import { GameManager } from "@/game/services/GameManager";
import { savedGame } from "@/testing/savedGame";
import { type LobbyGame, startLobby } from "@/testing/startLobby";
import { hearToasts } from "@/testing/toasts";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import { vq } from "@/vq/scripts/vq";

const HEART = 100001;
const LIFE = 200001;
const SLOT = 20000001;
const UNLOCK_SNAKE = 30000021;
/**
 * The shop entry that buying UNLOCK_SNAKE makes visible; the offer and the thing it unlocks have
 * different ids.
 */
const SNAKE = 1021;

/**
 * Works on a copy, so that setting isBought doesn't alter the shared table. The propId has to be
 * in list 1: for an unknown one the spread adds nothing, and an entry with isBought alone comes
 * back without an error.
 */
const offer = (propId: number): ListedOffer => {
  const offers = GameManager.shopManager.limitShopConf.get(1)!.shopData;
  return { ...offers.find((row) => row.propId === propId)!, isBought: false };
};

/** A cell of a list, filled as the store fills it. */
function cell(game: LobbyGame, name: string, component: string, entry: unknown, index = 0) {
  const node = GameManager.resManager.uiPool.getPool(name)!.get();
  game.scene.addChild(node);
  // The two kinds of cell take entries of different shapes, hence the casts. Which component is
  // filled depends on the name given, so name and component have to belong together.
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
  // The first heart costs 50, taken once in spite of two taps: 1250 - 50 = 1200. The next one is
  // offered at 200, as the new card below shows.
  expect([before.UserData.shell, before.UserData.hp, before.UserData.LifeCount]).toEqual([1200, 3, lives]);
  const card = cell(game, "limitShopItem", "LimitShopItem", offer(HEART));
  expect(card.get("buyBtn/Background/priceShow/lbl_price").need(Label).string).toBe("200");
  shopManager.initShop();
  for (const id of [LIFE, SLOT, UNLOCK_SNAKE]) buyLimited(game, id);
  expect(before.UserWelfare.weaponShop).toHaveLength(slots + 1);
  // The life, the slot and the unlocking cost 660 together: 1200 - 660 = 540.
  expect(before.UserData.shell).toBe(540);
  // The second game knows nothing but what has been written to the storage by the time it is
  // copied, so the first one runs on for a while before that.
  await game.run(4);

  game = await startLobby(game.storage.copy());
  // The managers have to be taken from GameManager again, because those in "before" belong to the
  // first game.
  const { userManager } = GameManager;
  const { UserData, UserLevel } = userManager;
  expect([userManager.curMaxHP, userManager.curMaxLife]).toEqual([hearts + 1, lives + 1]);
  expect([UserData.hp, UserData.LifeCount, UserLevel.shopGridCount]).toEqual([3, lives + 1, slots + 1]);
  expect(GameManager.shopManager.getAllShowShop().some((entry) => entry.propId === SNAKE)).toBe(true);
});

test("without enough shells nothing is bought, and the way to more opens", async () => {
  // One shell less than the first heart costs.
  const game = await startLobby(savedGame({ UserData: { shell: 49 } }));
  buyLimited(game, HEART);
  await game.run(0.5);
  expect([GameManager.userManager.UserData.shell, GameManager.userManager.UserLevel.buyLimit]).toEqual([
    49,
    [],
  ]);
  expect(vq.ui.isShowing(vq.ui.views.freeShell)).toBe(true);
});

/**
 * Of the rows used here, 1 is paid for with a video, 2 with shells and 8 with money.
 */
const row = (id: number) => GameManager.storeMgr.storeConf.get(id)!;
const textOf = (game: LobbyGame, path: string) => game.node(path).need(Label).string;

test("gold is bought for shells, and a video pays once a day", async () => {
  const game = await startLobby(savedGame({ UserData: { shell: 199, coin: 0 } }));
  const { userManager } = GameManager;
  const shells = cell(game, "storeItem", "StoreItem", row(2));
  const tap = async (node = shells) => {
    for (let taps = 0; taps < 2; taps++) node.get("buyBtn").need(Button).click();
    await game.run(1);
  };
  await tap();
  // The row costs 100 shells and brings 10000 gold. The 99 left are too few for another purchase,
  // so the taps that follow change nothing.
  expect([userManager.UserData.shell, userManager.UserData.coin]).toEqual([99, 10000]);
  await tap();
  expect([userManager.UserData.shell, userManager.UserData.coin]).toEqual([99, 10000]);
  const video = cell(game, "storeItem", "StoreItem", row(1));
  await tap(video);
  // Filling the cell anew must not make the row available again: four taps in all bring 1000 gold
  // once, and the button stays off.
  video.need(StoreItem).init(row(1), 0);
  await tap(video);
  expect([userManager.UserData.coin, video.get("buyBtn").need(Button).interactable]).toEqual([11000, false]);
});

test("in a browser money buys nothing, but gets an answer; what is free is given", async () => {
  const game = await startLobby();
  const toasts = hearToasts();
  await game.show(vq.ui.views.giftView, 1003);
  await game.touch("giftView/view/bgFrame/btn_buy");
  cell(game, "storeItem", "StoreItem", row(8)).get("buyBtn").need(Button).click();
  expect(toasts).toEqual(Array(2).fill("这个版本不能用现金购买"));
  const { giftMgr, shopManager, storeMgr } = GameManager;
  expect([shopManager.canBuy, storeMgr.isBuy()]).toEqual([false, false]);
  // The row is replaced by a copy with price 0, which turns the pack into a free one. It is then
  // given without a third toast, and the purchase is counted.
  giftMgr.giftConf.set(1001, { ...giftMgr.giftConf.get(1001)!, price: 0 });
  vq.ui.closeUI(vq.ui.views.giftView);
  await game.show(vq.ui.views.giftView, 1001);
  await game.touch("giftView/view/bgFrame/btn_buy");
  expect([toasts.length, giftMgr.getGiftData(1001).buyCount]).toEqual([2, 1]);
});

test("a gift pack that has gone off sale closes its screen, and the next one works", async () => {
  const game = await startLobby();
  Object.assign(GameManager.ws.wsconf.giftState[0]!, { isShop: false, isShow: false });
  const { ui } = vq;
  await game.show(ui.views.giftView, 1003);
  await game.run(3);
  // The window was asked for a pack that isn't on sale and has closed by itself. The lines below
  // make sure that this leaves the window usable for another pack.
  expect(ui.isShowing(ui.views.giftView)).toBe(false);
  await game.show(ui.views.giftView, 1001);
  await game.touch("giftView/view/bgFrame/btn_close");
  await game.run(1);
  expect(ui.isShowing(ui.views.giftView)).toBe(false);
});

test("without payments the store offers what can be had, and every way leads to it", async () => {
  const game = await startLobby(savedGame({ UserData: { shell: 100 } }));
  const tabs = () =>
    game.node("storeView/view/ToggleContainer").children.filter(({ active }) => active).length;
  const cards = () =>
    game.node("storeView/view/freeList/view/content").children.filter(({ active }) => active);
  await game.show(vq.ui.views.storeView);
  vq.event.trigger(vq.event.events.OPENSHELLSHOP);
  const prices = cards().map((card) => card.get("buyBtn/Background/info/lbl_price").need(Label).string);
  // The event leads to the list of what can be had without money: nine cards, of which the first
  // two are free and the third costs 100 shells. Once payments work, the same window has five
  // tabs, and this list shows no cards.
  expect([tabs(), prices.slice(0, 3), prices.length]).toEqual([3, ["免费领取", "免费领取", "100"], 9]);
  vq.ui.closeUI(vq.ui.views.storeView);
  vq.common.gmStatus = 2;
  GameManager.shopManager.quickPay = true;
  await game.show(vq.ui.views.storeView);
  expect([tabs(), cards().length]).toEqual([5, 0]);
});

test("a store left open over midnight has its free rows again, and stays where the player has scrolled", async () => {
  const game = await startLobby(savedGame({ UserData: { coin: 0 } }));
  GameManager.userManager.checkDay();
  await game.show(vq.ui.views.storeView);
  const list = game.node("storeView/view/freeList/view/content");
  const free = list.children[0]!.get("buyBtn").need(Button);
  free.click();
  await game.run(1);
  // Stands for the player's scrolling. Refreshing the rows must leave this offset alone.
  list.y += 100;
  const place = list.y;
  expect(free.interactable).toBe(false);
  // Thirteen hours carry the clock into the next day, and the 3.1 seconds of running after them
  // give the open window time to notice it.
  game.sleep(13 * 3_600_000);
  await game.run(3.1);
  expect([free.interactable, list.y]).toEqual([true, place]);
});

/** A player whose purchases succeed without being charged. */
async function startShopping(): Promise<LobbyGame> {
  const game = await startLobby(savedGame({ UserData: { shell: 0, coin: 0 } }));
  // With these two switches a purchase for money goes through at once. A lobby started without
  // them answers with a toast instead, as the browser test above shows.
  vq.common.gmStatus = 2;
  GameManager.shopManager.quickPay = true;
  return game;
}

test("the first purchase of a row for money counts double, later ones bring its bonus", async () => {
  const game = await startShopping();
  const item = cell(game, "storeItem", "StoreItem", row(8));
  const flag = () => item.get("doubleFlag").active;
  const before = [flag(), item.get("lbl_extra").need(Label).string];
  item.get("buyBtn").need(Button).click();
  // The cell is filled again because the flag and the bonus are read from it a second time, now
  // for a row that has been bought.
  item.need(StoreItem).init(row(8), 0);
  const after = [flag(), item.get("lbl_extra").need(Label).string];
  expect([before, after]).toEqual([
    [true, "额外赠送400贝壳"],
    [false, "额外赠送120贝壳"],
  ]);
  await game.run(1);
  item.get("buyBtn").need(Button).click();
  // Row 8 is worth 400 shells. The first purchase brings 400 + 400 = 800, the second 400 + 120 =
  // 520.
  expect(GameManager.userManager.UserData.shell).toBe(800 + 520);
});

test("a gift pack's levels are looked through, and what is bought is there after a restart", async () => {
  let game = await startShopping();
  await game.show(vq.ui.views.giftView, 1006);
  // The level buttons count from 0, so level1 leads to the pack with B in its title.
  await game.touch("giftView/view/bgFrame/groupBtns/level1");
  const frame = "giftView/view/bgFrame";
  expect([textOf(game, `${frame}/title/txt`), textOf(game, `${frame}/btn_buy/txt`)]).toEqual([
    "支援礼包B",
    "5元",
  ]);
  await game.show(vq.ui.views.giftView, 1002);
  vq.ui.closeUI(vq.ui.views.giftView);
  await game.show(vq.ui.views.giftView, 1002);
  await game.touch(`${frame}/btn_buy`);
  await game.run(4);
  expect(vq.ui.isShowing(vq.ui.views.giftView)).toBe(false);

  game = await startLobby(game.storage.copy());
  const { userManager, skinManager, bagMgr, giftMgr } = GameManager;
  expect([userManager.UserData.shell, userManager.UserData.coin]).toEqual([2500, 2000]);
  expect(skinManager.getHeadSkinData(10044)).toMatchObject({ isOwn: true, level: 3 });
  expect(bagMgr.getCurBagInfo().map(({ propId }) => propId)).toContain(1024);
  expect(giftMgr.isBuyLimitGift(1002)).toBe(true);
});

test("of all packs that can be had, the chosen one is shown and bought", async () => {
  const game = await startShopping();
  const { giftMgr, userManager } = GameManager;
  // Marks the pack as bought without handing out its shells: the player ends this test with 1800,
  // while buying 1002 in its window brings 2500.
  giftMgr.buyGift(1002);
  await game.show(vq.ui.views.giftView, 1013);
  const frame = "giftView/view/bgFrame";
  const cells = game.node(`${frame}/selector/packs/view/content`).children;
  const chosen = () => cells.map((cell) => cell.get("face/checkmark").active).indexOf(true);
  // Neither the one that is sold out nor those against the advertisements; the festival's stands first.
  expect([cells.length, chosen()]).toEqual([15, 12]);
  await game.touch(`${frame}/groupBtns/level2`);
  // The levels of a pack are neighbours in the list, so level2 moves the mark from 12 to 12 + 2 =
  // 14.
  expect([chosen(), textOf(game, `${frame}/title/txt`)]).toEqual([14, "万能碎片礼包C"]);
  cells[0]!.need(Button).click();
  expect([chosen(), textOf(game, `${frame}/lbl_zhongQiuTitle/txt`)]).toEqual([0, "中秋送礼"]);
  await game.touch(`${frame}/btn_buy`);
  expect([giftMgr.isBuyLimitGift(1010), userManager.UserData.shell]).toEqual([true, 1800]);
});

test("buying the advertisements away brings the pack's shells too", async () => {
  const game = await startShopping();
  await game.show(vq.ui.views.removeAdView);
  await game.touch("removeAdView/view/bgFrame/adList/upgradeAd/btn_buy");
  await game.run(1);
  const { UserData } = GameManager.userManager;
  expect([UserData.isBuyRemoveAd, vq.common.isBuyRemoveAd, UserData.shell]).toEqual([true, true, 1000]);
  expect(vq.ui.isShowing(vq.ui.views.removeAdView)).toBe(false);
});

test("a paid order is claimed once, with the bonus that its purchase earns", async () => {
  const game = await startLobby(savedGame({ UserData: { shell: 0 } }));
  const answers: (() => void)[] = [];
  const orders = ["400贝壳&800贝壳", "400贝壳", "去广告"].map((itemName, i) => ({
    ...{ itemName, orderId: 7 + i, price: 99, status: 1 },
  }));
  vq.vorrelSDK.getOrderList = (done) => !done?.(0, "", orders);
  // Answers are kept back until claim releases them, so the second tap on a button falls into the
  // time when the first is still unanswered.
  vq.vorrelSDK.getOrderReward = (_id, done) => answers.push(() => done?.(0, "", {})) > 0;
  await game.show(vq.ui.views.orderForm);
  const rows = game.node("orderForm/view/bgFrame/orderList/view/content").children;
  const shown = (name: string) => rows[0]!.get(name).need(Label).string;
  // The name holds the plain and the doubled amount. As row 8 hasn't been bought yet, the doubled
  // one is shown. Prices come in hundredths: 99 is 0.99.
  expect([shown("lbl_name"), shown("lbl_price")]).toEqual(["800贝壳", "0.99"]);
  const claim = (i: number) => {
    for (let taps = 0; taps < 2; taps++) rows[i]!.get("btn_receive").need(Button).click();
    // splice empties the list while handing it over, so an answer isn't given again at the next
    // claim.
    for (const answer of answers.splice(0)) answer();
  };
  claim(0);
  expect([GameManager.userManager.UserData.shell, shown("lbl_status")]).toEqual([800, "已领取"]);
  LanguageManager.instance.setLanguage("English");
  rows[0]!.need<OrderFormItem>("OrderFormItem").init(orders[0]!);
  expect(shown("lbl_name")).toBe("800 Shells");
  claim(1);
  claim(2);
  expect(GameManager.userManager.UserData.isBuyRemoveAd).toBe(true);
  // The first order brought 800, the second 400 + 120 = 520, and both count as purchases of row 8.
  // The order for the advertisements adds no shells here.
  expect([GameManager.userManager.UserData.shell, GameManager.storeMgr.buyTimes(2, 8)]).toEqual([1320, 2]);
});
