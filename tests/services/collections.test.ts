/*
 * Checks the collections of a player (bag, skins, pets, tentacles) and what fills them: rewards,
 * crafting, shops, chests and gift packs. Each test gets a fresh game without screens and calls
 * the managers directly. They all work on the same user data, so a test often sets balances there
 * by hand, calls one manager and reads the effect from the data or from another manager. Within a
 * test the steps build on each other and can't be reordered freely.
 */
import { beforeEach, expect, test } from "vitest";
import { library } from "@/engine";
import { ShopPage } from "@/game/collections/managers/ShopManager";
import { grantRewardList } from "@/game/rewards/items/grantRewardList";
import { itemLook } from "@/game/rewards/items/itemLook";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import { type HeadlessGame, startGame } from "@/testing/headless";

let game: HeadlessGame;
beforeEach(async () => {
  game = await startGame({ screens: false });
});

const give = (propId: number, propType: PROPTYPE, count: number, level?: number) =>
  GameManager.bagMgr.savePropInBag({ propId, propType, count }, level);

// A bag entry is id, type, count and, for the pet, its level. Equal items share one entry, so two
// single tentacles give [1003, 5, 2]. The heart leaves no entry at all.
test("items go where they belong", () => {
  const { userManager, skinManager, bagMgr } = GameManager;
  give(1003, PROPTYPE.CLAWS, 1);
  give(1003, PROPTYPE.CLAWS, 1);
  give(110002, PROPTYPE.HELMET, 1);
  give(100001, PROPTYPE.BLOOD, 1);
  expect(userManager.UserData.bagData).toEqual([
    [1003, 5, 2],
    [110002, 6, 1],
  ]);
  // Items and skins have ids of their own: item 10012 is one trial of tentacle skin 10005, and
  // fragments with id 10010 belong to head skin 10003.
  give(10012, PROPTYPE.CLAW_SKIN, 1);
  give(10010, PROPTYPE.HEAD_SKIN_FRAGMENT, 5);
  expect(skinManager.getClawSkinData(10005)).toMatchObject({ times: 1, isOwn: false });
  expect(skinManager.getHeadSkinDebris(10003)).toBe(5);
  give(10000003, PROPTYPE.PET, 1, 3);
  expect(userManager.UserData.bagData[2]).toEqual([10000003, 7, 1, 3]);
  // The first pet is equipped as soon as it arrives.
  expect(userManager.UserLevel.curEquipPet[0]).toBe(10000003);
  // Taking one of two lowers the count to 1; taking the only helmet removes its entry, so the pet
  // moves up from third to second place.
  bagMgr.removeProp(1003, PROPTYPE.CLAWS, 1);
  bagMgr.removeProp(110002, PROPTYPE.HELMET, 1);
  expect(userManager.UserData.bagData.map((entry) => entry.slice(0, 3))).toEqual([
    [1003, 5, 1],
    [10000003, 7, 1],
  ]);
});

test("rewards: owned skins become fragments, hearts keep to their room", () => {
  const { userManager, skinManager } = GameManager;
  const settings = { reason: "receive", source: "exchange", ownedToFragments: true, extras: true };
  const skins = [
    { type: PROPTYPE.HEAD_SKIN, id: 10002, count: 1, lv: 2 },
    { type: PROPTYPE.CLAW_SKIN, id: 10005, count: 3 },
  ];
  // The empty entry is skipped and doesn't appear among what was granted.
  expect(grantRewardList([null, ...skins], settings)).toEqual(skins);
  expect(skinManager.getHeadSkinData(10002)).toMatchObject({ isOwn: true, level: 2, debrisCount: 0 });
  // The head skin is owned by now, so the same gift turns into 20 fragments.
  grantRewardList(skins, settings);
  expect(skinManager.getHeadSkinDebris(10002)).toBe(20);
  expect(skinManager.getClawSkinDebris(10005)).toBe(3);
  skinManager.upHeadSkinToLv(10002, 4);
  grantRewardList(skins, settings);
  expect(skinManager.getHeadSkinData(10002).level, "a gift lowers no level").toBe(4);
  // Five hearts are offered, but LifeCount only rises from 0 to 1, and the list of what was
  // granted stays empty.
  Object.assign(userManager.UserData, { LifeCount: 0, tempLife: 1, maxHp: 3 });
  expect(grantRewardList([{ type: PROPTYPE.BLOOD, id: 100001, count: 5 }], settings)).toEqual([]);
  expect(userManager.UserData.LifeCount).toBe(1);
});

test("whatever the tables and chests give can be granted and has a picture", () => {
  const { dataManager, propManager, skinManager } = GameManager;
  // Item 10008 leads to head skin 10003, and a count of 2 means two trials, not ownership.
  grantRewardList([{ type: PROPTYPE.HEAD_SKIN, id: 10008, count: 2 }], { reason: "" });
  expect(skinManager.getHeadSkinData(10003)).toMatchObject({ times: 2, isOwn: false });
  // The chest groups name only ids, so the type of every entry is looked up in the item table. An
  // id missing there becomes NONE.
  const given = [
    ...[...dataManager.getConf("giftsConfig").values()].flatMap(({ rewards = [] }) => rewards),
    ...[...dataManager.getConf("BossRewardsConfig").values()].flatMap(({ type }) =>
      type.flatMap(({ groups }) => groups.map(({ id }) => ({ id, type: 0, count: 1 }))),
    ),
  ].map((entry) => ({ ...entry, type: propManager.getPropCfgById(entry.id)?.type ?? PROPTYPE.NONE }));
  // An equal list means that no entry was left out on the way.
  expect(grantRewardList(given, { reason: "" })).toEqual(given);
  const pictures = given.map((entry) => `res/${itemLook(entry).icon}`);
  // Comparing with an empty list makes a failure name the pictures that are missing.
  expect(pictures.filter((path) => !library.find("picture", path))).toEqual([]);
});

test("skins: one head, one for each tentacle, trials run out", () => {
  const { skinManager, variableManager, userManager } = GameManager;
  for (const id of [10005, 10029, 10016]) {
    skinManager.setClawSkin(id, 0, 0, true);
    skinManager.wearClawSkinById(id, true);
  }
  // 10016 has pushed out 10005, while 10029 is still worn beside it.
  expect(skinManager.getAllWearSkins()).toEqual([10016, 10029]);
  skinManager.setHeadSkin(10002, 1);
  skinManager.wearHeadSkinById(10002, true);
  // This uses up the only trial and notes the skin for the offer to try it again, but the skin
  // stays on until the wear status is checked.
  skinManager.reduceSkinTry();
  expect(variableManager.againSkinTipId).toBe(10002);
  expect(skinManager.getCurWearHeadSkin()).toBe(10002);
  skinManager.checkSkinsWearStatus();
  expect(skinManager.getCurWearHeadSkin()).toBe(-1);
  expect(userManager.UserLevel.headSkinsArr).toEqual([]);
});

test("a worn head skin brings the skills of its level", () => {
  const { skinManager } = GameManager;
  skinManager.setHeadSkin(10003, 0, 0, true);
  // Owning the skin isn't enough; the skills come only once it is worn.
  expect(skinManager.getHeadSkinIdArr(10003)).toEqual([]);
  skinManager.wearHeadSkinById(10003, true);
  skinManager.upHeadSkinToLv(10003, 3);
  expect(skinManager.getHeadSkinIdArr(10003)).toEqual([
    { lv: 3, skillIds: [109, 110] },
    { lv: 3, skillIds: [105] },
  ]);
  // Seven steps lead from level 3 to level 10, each answered with 1. At 10 the next attempt is
  // refused with -3.
  for (let level = 3; level < 10; level++) expect(skinManager.upHeadSkinById(10003)).toBe(1);
  expect(skinManager.upHeadSkinById(10003)).toBe(-3);
});

test("crafting takes own fragments first and universal ones only when allowed", () => {
  const { craftGuideMgr, skinManager, userManager } = GameManager;
  skinManager.setHeadSkin(10003, 0, 100);
  Object.assign(userManager.UserData, { debris: 60, shell: 50 });
  expect(craftGuideMgr.isCanCraftGuide(10003)).toBe(-3);
  // The 100 own fragments go first, then 50 of the 60 universal ones, which leaves 10. All 50
  // shells are spent as well.
  craftGuideMgr.CraftGuideProp(10003, true);
  expect(skinManager.getHeadSkinData(10003)).toMatchObject({ isOwn: true, debrisCount: 0 });
  expect(userManager.UserData).toMatchObject({ debris: 10, shell: 0 });
});

test("the weapon shop offers what the stage allows, and a refresh the dearest first", () => {
  const { shopManager, userManager } = GameManager;
  const ids = () => userManager.UserWelfare.weaponShop.map((cell) => cell.id);
  shopManager.initShop();
  expect(ids()[0]).toBe(1005);
  // Only the first place is certain, so the rest is compared in sorted order.
  expect([...ids()].sort()).toEqual([1003, 1004, 1005]);
  userManager.UserData.guides.guideAssemble = true;
  shopManager.videoRefreshWeapon();
  expect(ids()[0]).toBe(1004);
  expect([...ids()].sort()).toEqual([1003, 1004, 1005]);
  expect(shopManager.getCurLimitShop().map((page) => page.length)).toEqual([3, 3, 3]);
  // Each call draws new offers, and one draw may lack the heart. Forty draws of nine offers make a
  // miss very unlikely.
  const everOffered = Array.from({ length: 40 }, () => shopManager.getCurLimitShop().flat()).flat();
  const heart = 100001;
  expect(everOffered.map(({ propId }) => propId)).toContain(heart);
  shopManager.curPage = ShopPage.Bag;
  expect(shopManager.getCurPageInfo()).toEqual([]);
});

test("the score counts tentacles and bought slots", () => {
  const { shopManager, userManager } = GameManager;
  expect(shopManager.getAllFight()).toBe(0);
  userManager.UserData.clawsID = [1002, 1003, 1001];
  expect(shopManager.getAllFight()).toBe(625);
  userManager.UserData.clawsID = Array(14).fill(1002);
  expect(shopManager.getAllFight()).toBe(0);
});

test("a chest room never gives a group more often than it may", () => {
  const { boxRewardManager, userManager } = GameManager;
  boxRewardManager.levelId = 10103;
  const drawn = [1, 2, 3].map(() => boxRewardManager.randReward());
  // Three draws, three different results: a group that has been drawn doesn't come up again here.
  expect(new Set(drawn).size).toBe(3);
  userManager.UserDaily.bossBoxGoldTimes = 5;
  boxRewardManager.videoState = true;
  // Drawing alone pays nothing.
  expect(userManager.UserData.coin).toBe(0);
});

test("store purchases and gift packs are counted", async () => {
  const { storeMgr, giftMgr, RedPointMgr } = GameManager;
  expect(RedPointMgr.isShowByType(1)).toBe(true);
  storeMgr.changeBuyState(1, 1, 1);
  storeMgr.changeBuyState(2, 7, 1);
  expect([storeMgr.hasVideoTimes(), RedPointMgr.isShowByType(3), storeMgr.isBuy()]).toEqual([
    false,
    false,
    false,
  ]);
  // Five purchases reach the limit of pack 2003 without touching pack 1003, and they also make the
  // store count as bought from.
  for (let i = 0; i < 5; i++) giftMgr.buyGift(2003);
  expect([giftMgr.isBuyLimitGift(2003), giftMgr.isBuyLimitGift(1003), storeMgr.isBuy()]).toEqual([
    true,
    false,
    true,
  ]);
  // The reward is read from its name: the leading number is the count, the word after it means
  // shells.
  expect(storeMgr.getRewardByName("400贝壳")).toEqual([{ type: 1, id: 1, count: 400 }]);
  await game.run(3.1);
});

test("pets are bought, equipped and lent", () => {
  const { petManager, userManager } = GameManager;
  expect([petManager.petIsOwn(10000001), petManager.petIsOwn(10000002)]).toEqual([0, -1]);
  userManager.UserData.coin = 300;
  petManager.buyPet(10000002);
  expect(userManager.UserData.coin).toBe(0);
  // The 0 has moved from the first pet to the one just bought for all 300 gold.
  expect([petManager.petIsOwn(10000001), petManager.petIsOwn(10000002)]).toEqual([-1, 0]);
  expect(petManager.getTemporatyPet().id).not.toBe(10000002);
});
