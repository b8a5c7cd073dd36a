/*
 * Plays one account, Anna's, on several simulated devices against a fake service, and checks which
 * copy of the save survives. A test starts a device, changes the save, lets the game run so that
 * it is stored and uploaded, then starts the next device with a copy of that storage or with none.
 * GameManager stands for the game started last, so managers have to be read again after a start.
 * Two tests skip the lobby and call the synchronisation directly. The last one covers remote
 * parameters.
 */
import { expect, test, vi } from "vitest";
import { buyPlainClaw } from "@/game/collections/assemble/clawTrade";
import { GameManager } from "@/game/services/GameManager";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import { FakeAccounts } from "@/testing/fakeAccount";
import { type GameOptions, startGame } from "@/testing/headless";
import { savedGame } from "@/testing/savedGame";
import { vq } from "@/vq/scripts/vq";

const HOUR = 3600000;
/**
 * Without a zone the text is read as local time, so it is noon wherever the tests run, far from a
 * change of day.
 */
const NOON = new Date("2026-03-02T12:00:00").getTime();

/** A device on which Anna plays, with the lobby open and everything synchronised. */
async function play(service: FakeAccounts, options: GameOptions) {
  // The options come last, so a storage or an account given by a test replaces the player's own.
  const game = await startGame({ ...service.player("Anna"), ...options });
  await game.until(() => vq.ui.isShowing(vq.ui.views.home) && GameManager.userManager.dataSyncStatus, 30);
  return game;
}

test("a player goes on with the same save on a second device, and again on the first", async () => {
  const service = new FakeAccounts();
  const storage = savedGame({
    UserData: { coin: 700, clawsID: [1001, 1002, 1003] },
    UserLevel: { passMaxCustomLv: 2, passMaxLv: 3, curSectionData: [2, 4], passMaxSection: [2, 4] },
    UserWelfare: { signCount: 3 },
  });
  const phone = await play(service, { storage, now: NOON });
  GameManager.userManager.fixGold(50);
  await phone.run(16);

  const tablet = await play(service, { now: NOON + HOUR });
  const { userManager, customManager } = GameManager;
  expect(userManager).toMatchObject({
    UserData: { coin: 750, clawsID: [1001, 1002, 1003] },
    UserLevel: { curSectionData: [2, 4], passMaxSection: [2, 4] },
    UserWelfare: { signCount: 3 },
  });
  expect([customManager.curCustomLevel, customManager.curLittleLevel]).toEqual([2, 4]);
  userManager.fixGold(-100);
  await tablet.run(16);

  // The phone's storage still dates from before the tablet spent 100, so 650 can only come from
  // the cloud: 700 + 50 - 100.
  await play(service, { storage: phone.storage.copy(), now: NOON + 2 * HOUR });
  expect(GameManager.userManager.UserData.coin).toBe(650);
});

test("a tentacle is still there at the next start, like the gold that it cost", async () => {
  const service = new FakeAccounts();
  const phone = await play(service, { storage: savedGame({ UserData: { coin: 700 } }), now: NOON });
  expect(buyPlainClaw([0, 180], 90)).toBe(true);
  await phone.run(16);
  // Read after the purchase, so the test holds whatever the tentacle costs.
  const { coin } = GameManager.userManager.UserData;
  await play(service, { storage: phone.storage.copy(), now: NOON + HOUR });
  expect(GameManager.userManager.UserData).toMatchObject({ coin, clawsID: [1001, 1001, 1001] });
});

test("what was played without a network outlives the older copy", async () => {
  const service = new FakeAccounts();
  const phone = await play(service, { storage: savedGame(), now: NOON });
  await phone.run(16);
  // Started without the service's player, so this device has no account and can only store what it
  // plays.
  const offline = await startGame({ storage: phone.storage.copy(), now: NOON + HOUR, screens: false });
  GameManager.userManager.fixGold(300);
  GameManager.userManager.passMaxLv = 2;
  await offline.run(3.1);
  const again = await play(service, { storage: offline.storage.copy(), now: NOON + 2 * HOUR });
  expect(GameManager.userManager).toMatchObject({ UserData: { coin: 300 }, passMaxLv: 2 });
  await again.run(16);
  const id = service.account("Anna").userId;
  expect(JSON.parse(service.saves.get(`${id} userInfo`)!.data)).toMatchObject({ coin: 300, verson: 100 });
});

// The device knows the cloud as of date 500. A record dated 500 brings nothing new and is left
// alone; one dated 501 makes the whole save be taken, even if the main record says 400. Without an
// earlier upload the known date doesn't count, so even 400 is taken.
test.each([
  { name: "as it was last seen", cloud: 500, taken: false },
  { name: "newer", cloud: 501, taken: true },
  { name: "newer in one record only", cloud: 501, main: 400, taken: true },
  { name: "older, and the device has never exchanged anything", cloud: 400, uploaded: false, taken: true },
])("a save in the cloud that is $name: taken as a whole is $taken", async (row) => {
  const { cloud, main = cloud, uploaded = true, taken } = row;
  const service = new FakeAccounts();
  const game = await startGame({ screens: false });
  service.enter("Anna");
  await game.run(0.1);
  const { userManager } = GameManager;
  // The same object is read again at the end, so taking a save has to fill these dates in place
  // instead of replacing the object.
  const { dataUploadDate } = userManager.UserData;
  const save = (key: string, updateDate: number) => {
    // No record of the device has a mark, so finding one shows that the record came from the
    // cloud.
    const data = JSON.stringify({ updateDate, mark: 1 });
    service.saves.set(`${vq.vorrelSDK.UserID} ${key}`, { data, timestamp: 1 });
  };
  save("userInfo", main);
  save("userLevel", cloud);
  // The device's own dates, 900, are later than all those in the cloud. If they decided, no row
  // would be taken.
  Object.assign(dataUploadDate, { userInfoDate: 900, userLevelDate: 900, knownDate: 500, uploaded });
  userManager.UserData.unpaidStage = { id: 10101, isWon: true, gold: 9, shells: 0, chests: 0, drawn: [] };
  const answer = vi.fn();
  // Only the level record is asked for, yet both records must change together or not at all.
  userManager.synUserGameData(UPLOAD_INDEX.UPLOAD_INDEX_USERLEVEL, answer);
  await game.run(0.1);
  expect(answer.mock.calls).toEqual([[true]]);
  expect(["mark" in userManager.UserData, "mark" in userManager.UserLevel]).toEqual([taken, taken]);
  expect([dataUploadDate.userInfoDate, dataUploadDate.userLevelDate]).toEqual(
    taken ? [main, cloud] : [900, 900],
  );
  // What only the device's save was owed goes with it.
  expect(userManager.UserData.unpaidStage === null).toBe(taken);
});

test("a copy that can't be had is asked for four times, and nothing is sent over it", async () => {
  const service = new FakeAccounts();
  service.failing.set("getUserData", 9);
  const game = await startGame({ screens: false });
  service.enter("Anna");
  await game.run(0.1);
  const answers: boolean[] = [];
  const { userManager } = GameManager;
  userManager.synUserGameData(UPLOAD_INDEX.UPLOAD_INDEX_USERINFO, (answer) => answers.push(answer));
  // This upload would add true to the answers. It must stay silent, because sending before the
  // cloud's copy is known could overwrite a newer save.
  userManager.synUserData(UPLOAD_INDEX.UPLOAD_INDEX_USERLEVEL, () => answers.push(true));
  userManager.UserData.guides.guideStartGame = true;
  userManager.fixGold(5);
  await game.run(8);
  expect(answers).toEqual([false]);
  expect(service.requests.map(({ path }) => path)).toEqual([
    "loginWithUserInfo",
    ...Array(4).fill("getUserData"),
  ]);
});

// Stages count from 0 within a chapter. Before [3, 0] comes the last stage of chapter 2, [2, 5];
// before the very first stage there is none, which is kept as -1.
test.each([
  { position: [3, 0], best: [2, 5] },
  { position: [3, 2], best: [3, 1] },
  { position: [1, 0], best: [1, -1] },
] as const)("a save without a best stage takes the one before $position", async ({ position, best }) => {
  const storage = savedGame({ UserLevel: { curSectionData: [...position] } });
  await play(new FakeAccounts(), { storage });
  const { passMaxCustomLv, passMaxLv } = GameManager.userManager;
  expect([passMaxCustomLv, passMaxLv]).toEqual(best);
});

test("remote parameters are laid over the built-in ones; events are fetched once they are open", async () => {
  const service = new FakeAccounts();
  Object.assign(service.parameters, {
    activitySwitch_1112: { openDragonBoat: 1 },
    dragonboat: { mark: 5 },
    wsconf_1112: { signDayDate: "new", maxPower: 40 },
    rotary_1112: "spoilt",
  });
  // Kept as text, since a later change to the object itself would also change a mere reference to
  // it.
  const rotary = JSON.stringify(vq.common.rotaryData);
  const fetched: string[] = [];
  const { account, http } = service.player("Anna");
  // Bound, because the wrapper below calls it without its object.
  const fetch = account.getOnlineParam.bind(account);
  account.getOnlineParam = (appId, key, done) => {
    fetched.push(key);
    return fetch(appId, key, done);
  };
  await play(service, {
    storage: savedGame({ UserWelfare: { signInDate: "old", signCount: 4 } }),
    account,
    http,
  });
  const { ws, userManager, confMgr } = GameManager;
  // maxHp isn't among the remote values, so its 7 shows that the built-in settings stay beneath
  // them.
  expect(ws.wsconf).toMatchObject({ signDayDate: "new", maxPower: 40, maxHp: 7 });
  // The new sign-in date differs from the saved one, so the count of 4 starts again at 0.
  expect(userManager.UserWelfare).toMatchObject({ signInDate: "new", signCount: 0 });
  expect(confMgr.isloadDragonConf).toBe(true);
  // Asking again after the configuration is there must not fetch it a second time.
  confMgr.loadActivityConf();
  expect(fetched.filter((key) => key === "dragonboat")).toHaveLength(1);
  expect(JSON.stringify(vq.common.rotaryData)).toBe(rotary);
});
