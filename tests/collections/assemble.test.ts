/*
 * Drives the workshop screen without a browser: tentacles on a ring, helmets, pets, the shop and
 * the bag. Most tests open it from a save through open, which fills the shared game and user, then
 * touch or drag and compare the save's own records with what was expected. Touch points are
 * computed from the ring's angles or from the shop's cells, so they follow the layout of the
 * moment. Two tests start a game of their own, one with an account and one with the lesson
 * running.
 */
import { expect, test } from "vitest";
import { Label, type Point } from "@/engine";
import { AssPet } from "@/game/collections/preview/AssPet";
import { PROPTYPE } from "@/game/services/gameData";
import type { UserData } from "@/game/services/records/UserData";
import { FakeAccounts } from "@/testing/fakeAccount";
import { startGame } from "@/testing/headless";
import { middleOf } from "@/testing/nodes";
import { savedGame } from "@/testing/savedGame";
import { type LobbyGame, startLobby } from "@/testing/startLobby";
import { hearToasts } from "@/testing/toasts";

const CRAB = 1003;
const SNAKE = 1005;
const CONCH = 110001;
/**
 * Each offer can be bought once, which the tests for "sold out" rely on.
 */
const shelf = [
  { type: PROPTYPE.CLAWS, id: SNAKE, buyCount: 1 },
  { type: PROPTYPE.HELMET, id: CONCH, buyCount: 1 },
];
const top = "assemble/view/culturn_room/trenchBg/selects/trenchSelect1";
const addButton = "assemble/view/culturn_room/btn_AddTentacle";

let game: LobbyGame;
let user: UserData;

async function open(save: Partial<UserData>): Promise<void> {
  // Every game gets its own copy of the shelf, so that a purchase in one test can't use up the
  // offers of the next.
  game = await startLobby(savedGame({ UserData: save, UserWelfare: { weaponShop: structuredClone(shelf) } }));
  user = game.GameManager.userManager.UserData;
  await game.show(game.vq.ui.views.assemble);
}

/**
 * Looks the cell up at each call, since the shop may have been filled anew in between.
 */
const item = (index: number): Point => middleOf(game.node("assemble/view/shop/shopContent").children[index]);

/** A point on the ring; 0 is up, 90 left. */
const onRing = (angle: number): Point => {
  // Turns counterclockwise at a radius of 200: 0 gives (0, 200), 90 gives (-200, 0) and 270 gives
  // (200, 0), each in the room's own coordinates.
  const way = (angle * Math.PI) / 180;
  return game.node("assemble/view/culturn_room").toWorld({ x: -200 * Math.sin(way), y: 200 * Math.cos(way) });
};

async function drag(from: Point, to: Point): Promise<void> {
  const { input } = game.engine;
  input.touchStart(0, from.x, from.y);
  // The finger stops at 30%, 70% and the end of the way, and the game runs a little after each
  // move, so it sees a drag and not one jump.
  for (const share of [0.3, 0.7, 1]) {
    input.touchMove(0, from.x + (to.x - from.x) * share, from.y + (to.y - from.y) * share);
    await game.run(0.05);
  }
  input.touchEnd(0, to.x, to.y);
  await game.run(0.1);
}

test("plain tentacles are bought by taps on free places and by dragging", async () => {
  await open({ coin: 1000 });
  await game.touch(addButton);
  await game.touch(onRing(90));
  // With two tentacles one stands at 90, so the tap there buys nothing.
  expect([user.clawsID.length, user.coin], "a taken place takes no tap").toEqual([2, 1000]);
  await game.touch(top);
  expect([user.clawsID, user.coin]).toEqual([[1001, 1001, 1001], 950]);
  // Marks the first tentacle, so that the next check can tell where the new one went in.
  user.clawsID[0] = SNAKE;
  await drag(game.node(addButton).worldPosition, onRing(60));
  // Three stand at 0, 120 and 240, so 60 lies between the first and the second. This one costs
  // 200, where the tap before cost 50.
  expect([user.clawsID, user.coin], "between the first two").toEqual([[SNAKE, 1001, 1001, 1001], 750]);
  await drag(game.node(addButton).worldPosition, onRing(200));
  // The fifth costs 500, which leaves 250 for a sixth.
  expect([user.clawsID.length, user.coin], "later ones cost more").toEqual([5, 250]);
  await drag(game.node(addButton).worldPosition, onRing(200));
  expect([user.clawsID.length, user.coin], "not enough gold for the sixth").toEqual([5, 250]);
});

test("a full ring takes no more", async () => {
  await open({ coin: 999999, clawsID: Array(15).fill(1001) });
  await game.touch(addButton);
  await drag(game.node(addButton).worldPosition, onRing(100));
  await drag(game.node(addButton).worldPosition, onRing(100));
  // Only the first drag finds room: the sixteenth tentacle costs 100000, and the second drag takes
  // neither gold nor place.
  expect([user.clawsID.length, user.coin]).toEqual([16, 899999]);
  expect(game.node(`${addButton}/isFullTip`).active).toBe(true);
});

test("a tentacle of the shop replaces one, by two taps or by dragging, and is sold", async () => {
  await open({ coin: 1000 });
  await drag(item(0), onRing(0));
  // Two tentacles leave the top of the ring empty, and an offer of the shop needs one to replace.
  expect([user.clawsID, user.coin], "nothing stands there").toEqual([[1001, 1001], 1000]);
  await game.touch(item(0));
  // The first tap picks the offer, this one sets it on the tentacle near 270. The ring stays at
  // two and 50 gold is gone.
  await game.touch(onRing(280));
  expect([user.clawsID, user.coin]).toEqual([[1001, SNAKE], 950]);
  await drag(item(0), onRing(90));
  // A tentacle does stand at 90, so only the spent offer can be the reason that nothing changes.
  expect([user.clawsID, user.coin], "sold out").toEqual([[1001, SNAKE], 950]);
});

test("a picked tentacle is forgotten when the page turns", async () => {
  await open({ coin: 1000 });
  const { weaponShop } = game.GameManager.userManager.UserWelfare;
  // Makes five offers of the two. The open screen learns of them through the event that follows.
  weaponShop.push(...[CRAB, 1004, 1006].map((id) => ({ type: PROPTYPE.CLAWS, id, buyCount: 1 })));
  game.vq.event.trigger(game.vq.event.events.RefreshShopPage);
  await game.touch(item(0));
  // Its other half stands beside the shop, where any touch gives the pick up.
  const { x, y } = game.node("assemble/view/shop/pageBtn/btn_next").worldPosition;
  await game.touch({ x: x - 15, y });
  await game.touch(onRing(280));
  // The last touch would have bought the tentacle if the pick had outlived the page.
  expect([user.clawsID, user.coin]).toEqual([[1001, 1001], 1000]);
});

test("a tentacle of the bag replaces one and leaves the bag", async () => {
  // A bag row is id, type and count. With no gold at all, the exchange has to be free.
  await open({ coin: 0, bagData: [[CRAB, PROPTYPE.CLAWS, 1]], tempClaw: [1021, 1] });
  await game.touch("assemble/view/shop/toggle_Tag/toggle_bag");
  // The ring shows three: one on loan, which can't be replaced, stands at 240.
  await drag(item(0), onRing(240));
  expect(user.clawsID).toEqual([1001, 1001]);
  await drag(item(0), onRing(120));
  // The 1001 that was replaced doesn't go into the bag, which ends up empty.
  expect([user.clawsID, user.bagData, user.coin]).toEqual([[1001, CRAB], [], 0]);
});

test("the tentacle on loan is never replaced, and its neighbours are met exactly", async () => {
  // Sixteen of the player's own and one on loan make 17 places, about 21.2 degrees apart. The loan
  // takes the last, index 16.
  const claws = Array(16).fill(1001);
  await open({ coin: 1000, clawsID: [...claws], tempClaw: [1021, 1] });
  const place = (index: number) => onRing((index * 360) / 17);
  await game.touch(item(0));
  await game.touch(place(16));
  await drag(item(0), place(16));
  // Both ways of replacing, two taps and a drag, are turned down at the loan's place.
  expect([user.clawsID, user.coin]).toEqual([claws, 1000]);
  await drag(item(0), place(8));
  // Place 8 lies at about 169.4 degrees. A small error in the angle would hit 7 or 9 instead.
  expect([user.clawsID.indexOf(SNAKE), user.coin]).toEqual([8, 950]);
});

test("the workshop hands its tentacles back as battles need them", async () => {
  await open({ clawsID: [1001, CRAB, SNAKE] });
  const pool = game.GameManager.resManager.rolePools.getPool("claw")!;
  game.vq.ui.closeUI(game.vq.ui.views.assemble);
  // Gives the screen time to close, so that its tentacles are back in the pool before they are
  // counted.
  await game.run(0.6);
  // The length is read once, before the first get, so taking nodes out doesn't cut the loop short.
  const idle = Array.from({ length: pool.length }, () => pool.get());
  const forms = idle.map(({ children, scaleY, zIndex }) => {
    const [{ name, y, scaleX }] = children;
    return [children.length, name, y, scaleX, scaleY, zIndex].join();
  });
  // One entry in the set means that every idle tentacle has the same form. An empty pool would
  // fail too, as its set has no entry.
  expect([...new Set(forms)]).toEqual(["1,body,50,1,1,0"]);
});

test("helmets go on at once, but ask before one that still protects is lost", async () => {
  await open({ coin: 2500 });
  await game.touch(item(1));
  // The helmet costs all 2500 gold and is worn at once with its full 5 points.
  expect([user.coin, user.helmetID, user.helmetHp]).toEqual([0, CONCH, 5]);
  const armour = game.node("assemble/view/armorCount/lbl_armor").need(Label);
  expect(armour.string).toBe("5");

  await open({ coin: 5000, helmetID: CONCH, helmetHp: 5 });
  const toasts = hearToasts();
  await game.touch(item(1));
  // The same helmet at full strength is refused with a message, and no gold is taken.
  expect([toasts, user.coin], "the same one would bring nothing").toEqual([["穿戴中"], 5000]);

  await open({ coin: 5000, helmetID: 110005, helmetHp: 1 });
  await game.touch(item(1));
  // Another helmet with a single point left still counts as protection, so the tap alone must not
  // swap it.
  expect(user.helmetID).toBe(110005);
});

test("a pet that was bought can be put on again after another one", async () => {
  const [urchin, puffer, eel] = [10000001, 10000002, 10000003];
  game = await startLobby(
    savedGame({
      UserLevel: { curEquipPet: [puffer] },
      UserWelfare: { weaponShop: [{ type: PROPTYPE.PET, id: urchin, buyCount: 1 }] },
    }),
  );
  await game.show(game.vq.ui.views.assemble);
  await game.touch(item(0));
  // Keeps hold of the array itself. The later checks read it again, so the game has to change it
  // in place.
  const { curEquipPet } = game.GameManager.userManager.UserLevel;
  expect(curEquipPet).toEqual([urchin]);
  // The new pet is presented on a screen of its own, which needs this time before its button is
  // touched.
  await game.run(3);
  await game.touch("getPet/view/contentNode/btn_rec");
  await game.run(0.5);
  await game.touch("assemble/view/shop/toggle_Tag/toggle_bag");
  await game.touch(item(0));
  expect(curEquipPet).toEqual([puffer]);

  // One that was just bought comes into the open bag.
  curEquipPet[0] = eel;
  // Writing the eel straight into the record stands for a purchase. This tap puts another pet on
  // in its place.
  await game.touch(item(0));
  // The eel has to be in the bag by now, as the second cell, for this tap to bring it back.
  await game.touch(item(1));
  expect(curEquipPet).toEqual([eel]);
});

test("what comes into the bag shows there when its screen has closed", async () => {
  await open({});
  const { vq, GameManager } = game;
  const bag = "assemble/view/shop/toggle_Tag/toggle_bag";
  await game.show(vq.ui.views.onlineReward);
  // The tentacle arrives while another screen lies over the workshop, which must catch up once
  // that one has closed.
  GameManager.bagMgr.savePropInBag({ propId: CRAB, propType: PROPTYPE.CLAWS, count: 1 });
  vq.ui.closeUI(vq.ui.views.onlineReward);
  await game.run(0.5);
  expect(game.node(`${bag}/bagRedPoint`).active).toBe(true);
  await game.touch(bag);
  // Finds the label at each call, because the cells may be filled again between the two checks.
  const held = () =>
    game.node("assemble/view/shop/shopContent").children[0].get("head/lbl_money").need(Label);
  await game.show(vq.ui.views.onlineReward);
  GameManager.bagMgr.savePropInBag({ propId: CRAB, propType: PROPTYPE.CLAWS, count: 1 });
  vq.ui.closeUI(vq.ui.views.onlineReward);
  await game.run(0.5);
  // Equal tentacles share one cell, which now counts both gifts.
  expect(held().string).toBe("x2");
});

// Needs an account behind the save, so it starts the whole game with a fake service instead of
// using open.
test("the shop and the pets follow the save that another device has sent", async () => {
  const service = new FakeAccounts();
  const storage = savedGame({ UserData: { coin: 1000 }, UserWelfare: { weaponShop: shelf } });
  const game = await startGame({ ...service.player("Anna"), storage });
  const { ui } = game.vq;
  await game.until(() => ui.isShowing(ui.views.home), 30);
  await game.run(1);
  // A small change to the gold gives the game something to save; the eight seconds after it let
  // the save reach the service.
  game.GameManager.userManager.fixGold(-1);
  await game.run(8);
  ui.openUI(ui.views.assemble);
  await game.run(1);
  const stored = service.saves.get(`${service.account("Anna").userId} userInfo`)!;
  const copy = JSON.parse(stored.data);
  const [level, welfare] = copy.others;
  level.curEquipPet = [10000003];
  welfare.weaponShop = [{ type: PROPTYPE.CLAWS, id: CRAB, buyCount: 1 }];
  // A minute ahead of the game's clock, so the service's copy is newer than the player's own. The
  // time stands both beside the data and inside it, and the two must agree.
  stored.timestamp = copy.updateDate = game.engine.now() + 60000;
  stored.data = JSON.stringify(copy);
  // An hour's sleep comes before the touch, after which the screen has to show the other device's
  // save.
  game.sleep(3600000);
  await game.touch(addButton.replace("btn_AddTentacle", "octopusPart"));
  await game.run(1);
  // Cells out of use stay in the list as inactive nodes and are left out.
  const cells = game.node("assemble/view/shop/shopContent").children.filter(({ active }) => active);
  expect(cells.map((cell) => cell.get("info/lbl_name").need(Label).string)).toEqual(["螃蟹钳"]);
  const [pet] = game.node("assemble/view/culturn_room/petPoolNode").children;
  expect(pet.need(AssPet).petId).toBe(10000003);
});

test("the tentacle on loan is offered again until it was taken", async () => {
  await open({ coin: 0 });
  const { vq, GameManager } = game;
  // Changes the stage under the open screen, and the event makes the screen look again whether it
  // has a loan to offer.
  GameManager.customManager.curLittleLevel = 2;
  vq.event.trigger(vq.event.events.RefreshShopPage);
  await game.touch("assemble/view/btn_getTempClaw");
  await game.run(0.5);
  await game.touch("tempClawView/view/panel/btnBox/btn_videoGet");
  await game.run(0.5);
  expect(user.tempClaw).toEqual([1021, 1]);
  expect(vq.ui.isShowing(vq.ui.views.tempClawView)).toBe(false);
  // Once the loan is taken, the button that offered it has to be gone.
  expect(game.node("assemble/view/btn_getTempClaw").active).toBe(false);
  // Two tentacles of the player's own and the one on loan.
  expect(game.node("assemble/view/culturn_room/curTrench").children).toHaveLength(3);
});

test("an offer of a tentacle that doesn't exist goes away by itself", async () => {
  await open({});
  const { vq, GameManager } = game;
  // No tentacle has the id 99, so the offer can't be shown and its screen has to close without a
  // touch.
  GameManager.ws.wsconf.tempClaws = [{ level: 10102, open: true, clawId: 99, count: 1 }];
  await game.show(vq.ui.views.tempClawView, 10102, true);
  expect(vq.ui.isShowing(vq.ui.views.tempClawView)).toBe(false);
});

test("a touch on the hearts tells where more come from", async () => {
  await open({ hp: 1 });
  const toasts = hearToasts();
  await game.touch("assemble/view/heartNode");
  expect(toasts).toEqual(["战斗中会掉落爱心，商店也有出售"]);
});

test("gold that was won flies to the bar, which ends at what the player has", async () => {
  await open({ coin: 1000 });
  const { event } = game.vq;
  // Three times 101 makes 303. The save already holds the 1000, so the bar steps back to 1000 -
  // 303 = 697 and climbs from there.
  event.trigger(event.events.addGoldAni, 101, 3);
  const shown = () => Number(game.node("assemble/view/topNode/goldNode/coin").need(Label).string);
  await game.run(0.8);
  // After 0.8 seconds the gold is still on its way, and the bar shows the amount without it.
  expect(shown()).toBe(697);
  expect(game.node("assemble/view/goldAni/lbl_goldAniCount").need(Label).string).toBe("+303");
  await game.run(1.5);
  expect(shown()).toBe(1000);
});

test("the lesson buys a tentacle, replaces one and ends at the map", async () => {
  const game = await startLobby(savedGame({ UserData: { coin: 100, guides: { guidePlay: true } } }));
  const { vq, GameManager, engine } = game;
  const { guideManager, userManager, dataManager } = GameManager;
  await game.show(vq.ui.views.assemble);
  // Follows the guide's own steps, so the test doesn't fix how many there are. It ends when the
  // guide's name changes.
  while (guideManager.guidName === "guideAssemble") {
    // The index is already one past the step that waits for a touch.
    const step = guideManager.curGuide[guideManager.guidIndex - 1];
    const target = engine.scene.find(dataManager.getConf("btns").get(step.btnId!)!.url)!;
    // The button takes the touch only after the step has had time to settle.
    await game.run(1.1);
    await game.touch(middleOf(target));
    await game.run(0.2);
  }
  // The 100 gold is just enough: 50 for a third plain tentacle and 50 for the one that replaces
  // the first.
  expect(userManager.UserData.clawsID).toEqual([SNAKE, 1001, 1001]);
  expect(userManager.UserData.coin).toBe(0);
  await game.run(0.5);
  expect(vq.ui.isShowing(vq.ui.views.assemble)).toBe(false);
});
