/*
 * Drives the developer panel of a player whose open id is on the list of administrators, and
 * checks what each field and button does to the save. Every test begins with a fresh game and fake
 * account service from openPanel, holding 500 coins and 5 shells. The helpers build on one
 * another: part finds a node of the panel, press emits its click, and type fills a field before
 * pressing. Rights are changed in the middle of a test by calling allow, which the panel has to
 * notice on its next action.
 */
import { beforeEach, expect, test } from "vitest";
import { EditBox, Toggle } from "@/engine";
import { PROPTYPE } from "@/game/services/gameData";
import { FakeAccounts } from "@/testing/fakeAccount";
import { type HeadlessGame, startGame } from "@/testing/headless";
import { nodeNamed } from "@/testing/nodes";
import { savedGame } from "@/testing/savedGame";
import { vq } from "@/vq/scripts/vq";
import { wsconf } from "@/vq/scripts/wsconf";

let service: FakeAccounts;
let game: HeadlessGame;

/** The home screen of a player with the panel open; the whole one, unless told otherwise. */
async function openPanel(gmViewType = 1): Promise<void> {
  service = new FakeAccounts();
  allow(service.account("Anna").openId);
  const storage = savedGame({ UserData: { coin: 500, shell: 5 } });
  game = await startGame({ storage, ...service.player("Anna") });
  await game.until(() => vq.ui.isShowing(vq.ui.views.home), 15);
  // Has to be set before the view is opened below, since it decides which form of the panel is
  // shown.
  wsconf().gmViewType = gmViewType;
  vq.ui.openUI(vq.ui.views.GMView);
  await game.run(1);
}

/**
 * Replaces the whole list on each call, so allow() without arguments leaves no administrator at
 * all.
 */
const allow = (...userAdmin: string[]) => {
  service.parameters["getGMUserIDList"] = { userAdmin, freeAd: [] };
};

const part = (name: string) => nodeNamed(game.node("GMView"), name);

/**
 * Emits the click on the node itself rather than touching the screen, so the layout of the panel
 * doesn't matter. The short run gives the handler time to finish.
 */
async function press(name: string): Promise<void> {
  part(name).emit("click");
  await game.run(0.1);
}

const type = async (field: string, text: string, button: string) => {
  part(field).need(EditBox).string = text;
  await press(button);
};
const reset = (text: string) => type("initDataEditBox", text, "btn_addInitData");
const change = (text: string) => type("skinIdEditBox", text, "btn_addProp");
const user = () => game.GameManager.userManager;

beforeEach(() => openPanel());

test("only who is an administrator at that moment can change anything", async () => {
  allow();
  await change("2 100");
  part("toggle_invincible").need(Toggle).isChecked = true;
  part("toggle_invincible").emit("toggle");
  await game.run(0.1);
  expect(user().UserData.coin).toBe(500);
  expect(game.GameManager.gmManager.isOpenInvincible).toBe(false);
  // The switch must jump back as well, or it would show a state that the game doesn't have.
  expect(part("toggle_invincible").need(Toggle).isChecked).toBe(false);
  // A missing list must refuse just like an empty one.
  service.parameters["getGMUserIDList"] = undefined;
  await change("2 100");
  expect(user().UserData.coin).toBe(500);
  allow(vq.vorrelSDK.OpenID);
  await change("2 100");
  expect(user().UserData.coin).toBe(600);
  // Invincibility that was already on is switched off too, as soon as someone without rights tries
  // to change something.
  game.GameManager.gmManager.isOpenInvincible = true;
  allow();
  await change("2 100");
  expect(game.GameManager.gmManager.isOpenInvincible).toBe(false);
});

// The second number is entered counting from one and stored counting from zero, so 2-3 becomes [2,
// 2]. Numbers out of range and fractions end at [1, 0], which is also what a cleared save holds.
test.each([
  ["2-3", [2, 2]],
  ["2 3", [2, 2]],
  ["0-3", [1, 0]],
  ["6-1", [1, 0]],
  ["2-7", [1, 0]],
  ["2-1.5", [1, 0]],
])("a jump to %s leads to %j", async (text, section) => {
  await type("levelEditBox", text, "btn_jumpLevel");
  expect(user().UserLevel.curSectionData).toEqual(section);
});

test("items come and go, but never below nothing", async () => {
  // Item 1001 goes 5, 10, 7. The pet is added twice but kept once. Coins fall from 500 to 400, and
  // the two larger deductions stop at 0 instead of going negative.
  for (const text of ["1001 5", "1001-5", "1001 -3", "10000005 1", "10000005 1", "2 -100", "1 -99", "3 -999"])
    await change(text);
  const { bagData, coin, shell, power } = user().UserData;
  expect(bagData).toEqual([
    [1001, PROPTYPE.CLAWS, 7],
    [10000005, PROPTYPE.PET, 1],
  ]);
  expect([coin, shell, power]).toEqual([400, 0, 0]);
});

// Each row reads its value through a function, since the value must be looked up after the reset.
// The count may be left out, as in 2002 1005, which gives [1005, 1], and 601abc still works as
// 601.
test.each<[string, () => unknown, unknown]>([
  ["1601 3", () => user().UserData.LifeCount, 2],
  ["1601 x", () => user().UserData.LifeCount, 2],
  ["2002 1005 3", () => user().UserData.tempClaw, [1005, 3]],
  ["2002 1005", () => user().UserData.tempClaw, [1005, 1]],
  ["2002 3", () => user().UserData.tempClaw, []],
  ["601abc", () => user().UserData.coin, 0],
  ["502", () => Object.values(user().UserData.guides).some(Boolean), false],
  ["1701 1", () => vq.common.isBuyRemoveAd, true],
  ["1202", () => user().UserLevel.passCoopeartionLevel, [1, 0]],
])("the code %s resets its part of the save", async (text, read, value) => {
  await reset(text);
  expect(read()).toEqual(value);
});

test("a cleared save keeps what was paid for, and survives the next start", async () => {
  user().UserData.isBuyRemoveAd = true;
  user().UserLevel.curSectionData = [3, 2];
  await press("btn_clearData");
  expect([user().UserData.coin, user().UserLevel.curSectionData]).toEqual([0, [1, 0]]);
  // Leaves the game time to store the cleared save before the storage is copied for the second
  // start.
  await game.run(4);
  const again = await startGame({ storage: game.storage.copy() });
  expect(again.GameManager.userManager.UserData).toMatchObject({ coin: 0, isBuyRemoveAd: true });
});

test("a new beginning leads into the tutorial", async () => {
  await press("btn_resetGame");
  await game.until(() => vq.ui.isShowing(vq.ui.views.battle), 20);
  await game.run(1);
  expect(game.GameManager.customManager.isGuideLevel).toBe(true);
  expect([vq.ui.views.home, vq.ui.views.GMView].some((path) => vq.ui.isShowing(path))).toBe(false);
});

test("the reduced panel unlocks all stages and fills the purse", async () => {
  // The panel from beforeEach is open already; this replaces both the service and the game with
  // new ones, so nothing carries over.
  await openPanel(2);
  await press("btn_unlockLevel");
  expect(user().UserLevel.curSectionData).toEqual([5, 5]);
  await press("btn_addGold");
  expect(user().UserData.coin).toBeGreaterThan(100_000);
});
