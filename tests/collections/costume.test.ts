/*
 * Plays costume scenarios against a headless lobby: a save is built, screens are opened and
 * touched, game time is run by hand, and the outcome is read from the managers and the labels.
 * Skins enter a test through the save's headSkinsArr, through a manager's field or by being bought
 * or won on the way. Touches are often followed by a run, because pop-ups and buttons settle in
 * game time. The last test goes the whole way from a battle's end to a worn costume.
 */
import { expect, test } from "vitest";
import { Button, Label } from "@/engine";
import type { BattleView } from "@/game/battle/BattleView";
import { GameControlSystem } from "@/game/battle/systems/GameControlSystem";
import { SkinShopShow } from "@/game/collections/costume/SkinShopShow";
import type { UserData } from "@/game/services/records/UserData";
import type { UserLevel } from "@/game/services/records/UserLevel";
import { savedGame } from "@/testing/savedGame";
import { type LobbyGame, startLobby } from "@/testing/startLobby";
import { followHand } from "../lobby/followHand";

const view = "modelClothes/view";
const DOG = 10002;
const MONKEY = 10003;
const MECHA = 10004;

async function open(UserData: Partial<UserData>, UserLevel: Partial<UserLevel> = {}): Promise<LobbyGame> {
  const game = await startLobby(savedGame({ UserData, UserLevel }));
  await game.show(game.vq.ui.views.modelClothes, { pageName: game.vq.ui.views.home });
  return game;
}

/**
 * The cells sit in rows, so the rows are flattened and the index counts across them. It is a place
 * in the list, not an offset from DOG: 10002 is at 0, but 10003 is at 4.
 */
const cell = (game: LobbyGame, index: number) =>
  game
    .node(`${view}/modelShop/modelShopScrollView/view/content`)
    .children.flatMap((row) => row.get("content").children)[index];
const statusOf = (game: LobbyGame, index: number) =>
  cell(game, index).get("statusNode/getStatus").need(Label).string;
const shown = (game: LobbyGame) =>
  game
    .node(`${view}/btnBox`)
    .children.filter((button) => button.active)
    .map((button) => button.name);

/**
 * Chooses through the event instead of touching a cell, so the cell's place in the scroll view
 * doesn't matter. The 0.4 seconds let the buttons follow the choice before they are read or
 * touched.
 */
async function choose(game: LobbyGame, id: number): Promise<void> {
  game.vq.event.trigger(game.vq.event.events.modelClothShopInfo, id);
  await game.run(0.4);
}

test("a skin is composed with universal fragments only when the player allows it, and then raised", async () => {
  const game = await open(
    { coin: 3000, shell: 200, debris: 200 },
    { headSkinsArr: [[MONKEY, 0, false, false, 0, 40, 0]] },
  );
  const { userManager, skinManager } = game.GameManager;
  const { UserData } = userManager;
  expect(statusOf(game, 4)).toBe("40/150");
  await choose(game, MONKEY);
  expect(shown(game)).toEqual(["btn_compound"]);
  // With the toggle still off, this touch opens the pop-up about universal fragments and spends
  // nothing.
  await game.touch(`${view}/btnBox/btn_compound`);
  await game.run(1);
  expect(game.vq.ui.isShowing(game.vq.ui.views.freePowerfulDebris)).toBe(true);
  expect([UserData.debris, UserData.shell]).toEqual([200, 200]);
  game.vq.ui.closeUI(game.vq.ui.views.freePowerfulDebris);
  await game.run(0.5);
  await game.touch(`${view}/skinInfo/powerful/toggle`);
  await game.touch(`${view}/btnBox/btn_compound`);
  // The skin lacks 150 - 40 = 110 fragments, which come out of the universal ones: 200 - 110 = 90.
  // Shells fall by 50.
  expect([UserData.debris, UserData.shell, statusOf(game, 4)]).toEqual([90, 150, "已获得"]);
  await game.run(0.5);
  expect(shown(game)).toEqual(["btn_wear", "btn_upSkin"]);
  await game.touch(`${view}/btnBox/btn_upSkin`);
  // Raising takes 18 universal fragments, 100 shells and 1690 coins. The skin can add none of its
  // own, since composing used up its 40.
  expect([UserData.debris, UserData.shell, UserData.coin]).toEqual([72, 50, 1310]);
  expect(skinManager.getHeadSkinData(MONKEY)).toMatchObject({ level: 2, debrisCount: 0 });
});

test("a video pays for the skin it was started for, whatever is chosen meanwhile", async () => {
  // This entry differs from the one called worn in a later test only in its fifth place, 0 instead
  // of 1. That alone makes getCurWearHeadSkin give -1.
  const game = await open({}, { headSkinsArr: [[DOG, 0, false, true, 0, 0, 0]] });
  const { skinManager } = game.GameManager;
  expect([skinManager.getCurWearHeadSkin(), statusOf(game, 0)], "its trial is over").toEqual([
    -1,
    "永久获得",
  ]);
  await choose(game, DOG);
  let pay = () => {};
  // Keeps the callback instead of calling it, so that the test decides when the video ends.
  game.vq.adMgr.playRewardVideo = (_placement, _suffix, earned) => {
    pay = () => earned(true);
  };
  await game.touch(`${view}/btnBox/btn_seeVideo`);
  await choose(game, MECHA);
  // By now MECHA is the chosen skin. A reward that looked up the choice at this moment, not at the
  // start of the video, would go to the wrong one.
  pay();
  expect([skinManager.getIsOwnHeadSkin(DOG), skinManager.getIsOwnHeadSkin(MECHA)]).toEqual([true, false]);
  expect(statusOf(game, 0)).toBe("已获得");
});

test("the workshop offers the skin whose trial ran out, once, for a video", async () => {
  const game = await startLobby();
  const { views } = game.vq.ui;
  const { variableManager, skinManager } = game.GameManager;
  // Set before the screen opens, because opening it is what brings up the tip for this skin.
  variableManager.againSkinTipId = DOG;
  await game.show(views.assemble);
  await game.run(1);
  await game.touch("againGetSkinTip/view/panel/btnBox/btn_video");
  await game.run(1);
  expect([skinManager.getIsOwnHeadSkin(DOG), game.vq.ui.isShowing(views.againGetSkinTip)]).toEqual([
    true,
    false,
  ]);
  // At 0 there is no skin left to offer, which is what keeps the tip from coming twice.
  expect(variableManager.againSkinTipId).toBe(0);
});

test("the store sells a skin once", async () => {
  const game = await startLobby(savedGame({ UserData: { shell: 700 } }));
  const { resManager, shopManager, userManager, skinManager } = game.GameManager;
  const shelf = resManager.uiPool.getPool("skinShopShow")!.get();
  game.scene.addChild(shelf);
  const shelves = shopManager.getCurSkinShop();
  expect(shelves.map((items) => items.length)).toEqual([3, 3, 3, 3, 3, 3, 3, 1]);
  shelf.need(SkinShopShow).init(shelves[0]);
  const button = shelf.get("content").children[0].get("buyBtn").need(Button);
  button.click();
  // One skin costs 300, so the 400 shells left would pay for another. The second click must
  // therefore be refused because the skin is owned, not for want of shells.
  button.click();
  expect([userManager.UserData.shell, skinManager.getIsOwnHeadSkin(shelves[0][0].id)]).toEqual([400, true]);
  // The same shelf is filled again, now with the group of one. Cells of the earlier group of three
  // must not stay behind.
  shelf.need(SkinShopShow).init(shelves[7]);
  expect(shelf.get("content").children).toHaveLength(1);
});

test("an interrupted lesson does not wait for a skin that is worn already", async () => {
  // guideUseSkin is not among the finished lessons given here. It must come out finished because
  // the saved skin is worn already; otherwise the guide would wait for a step the player can't
  // take.
  const guides = { guideOpenSkinBox: true, guideOpenSkin: true, guideAssemble: true, guidePlay: true };
  const worn: UserLevel["headSkinsArr"] = [[DOG, 0, false, true, 1, 0, 0]];
  const game = await open({ guides }, { curSectionData: [1, 3], headSkinsArr: worn });
  expect(game.GameManager.guideManager.isFinish("guideUseSkin")).toBe(true);
  expect(game.vq.ui.isShowing(game.vq.ui.views.guide)).toBe(false);
});

test("after the first boss the hand leads through the chests to the first costume", async () => {
  const storage = savedGame({ UserLevel: { curSectionData: [1, 2], passMaxSection: [1, 2] } });
  const game = await startLobby(storage);
  const { vq, GameManager } = game;
  const { guideManager, userManager, skinManager, customManager } = GameManager;
  const { views } = vq.ui;
  const lessons = ["guideOpenSkinBox", "guideOpenSkin", "guideUseSkin"];
  // Without their flags the lessons count as not taken. This is done on the live data, before the
  // battle whose end starts them.
  for (const name of lessons) delete userManager.UserData.guides[name];
  customManager.checkLevel();
  vq.ui.openUI(views.loading, null, null, 10103);
  vq.event.trigger(vq.event.events.Game_InGame);
  await game.until(() => vq.ui.isShowing(views.battle), 10);
  await game.run(3);
  const battle = vq.ui.uiList[views.battle] as BattleView;
  // Ends the battle directly instead of playing it out.
  battle.ecs.systems.get(GameControlSystem).gameOver(1);
  await followHand(game, () => guideManager.isFinish("guideOpenSkinBox"), 60);
  expect(skinManager.getHeadSkinTryCount(DOG)).toBe(1);
  await game.until(() => vq.ui.isShowing(views.boxRewardTip), 10);
  await game.run(1);
  // The hand doesn't lead through this pop-up, so the test closes it to get back to the workshop.
  await game.touch("boxRewardTip/view/panel/btnLayout/btn_close");
  await game.until(() => vq.ui.isShowing(views.assemble), 10);
  await followHand(game, () => vq.ui.isShowing(views.modelClothes), 30);
  await followHand(game, () => guideManager.isFinish("guideUseSkin"), 30);
  // Comparing names instead of a single boolean makes a failure tell which lesson is unfinished.
  expect(lessons.filter((name) => !guideManager.isFinish(name))).toEqual([]);
  expect(skinManager.getCurWearHeadSkin()).toBe(DOG);
  await game.run(2);
  expect([vq.ui.isShowing(views.assemble), vq.ui.isShowing(views.modelClothes)]).toEqual([true, false]);
  expect(vq.ui.isShowing(views.guide)).toBe(false);
});
