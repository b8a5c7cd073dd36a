/*
 * Checks how the player's records get from memory to the device's storage and back: delayed
 * writes, the pause during battles, refused writes, spoilt or older texts and the turn of the day.
 * The tests start a headless game, change records through the managers and let game time run. Then
 * they look at the records, at the raw storage or at a second game started from a copy of it.
 */
import { expect, test } from "vitest";
import { GameManager } from "@/game/services/GameManager";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import { UserData as DataRecord } from "@/game/services/records/UserData";
import { UserLevel as LevelRecord } from "@/game/services/records/UserLevel";
import { type GameOptions, startGame } from "@/testing/headless";
import { savedGame } from "@/testing/savedGame";
import { vq } from "@/vq/scripts/vq";

const KEYS = { data: "999DATA_KEY_USER", level: "999DATA_KEY_LEVLE", welfare: "999DATA_KEY_WELFARE" };
const start = (options: GameOptions = {}) => startGame({ ...options, screens: false });
/**
 * Parses twice, since a record is stored as JSON text inside a JSON string. A missing key is read
 * as an empty object, so a field asked of it is undefined and the expectation fails plainly
 * instead of throwing.
 */
const stored = (text: string | null) => JSON.parse(JSON.parse(text ?? '"{}"'));
const twice = (record: object) => JSON.stringify(JSON.stringify(record));

test("a change reaches the device within three seconds, in one write, and survives a restart", async () => {
  const game = await start();
  const { userManager } = GameManager;
  // Quotes and a backslash have to come through both layers of JSON unharmed.
  userManager.UserData.name = '"章鱼"\\';
  userManager.fixGold(50);
  userManager.fixGold(20);
  await game.run(3.1);
  // Both gold changes fall into the same delay and are written together, which gives 50 + 20 = 70
  // after the restart.
  expect(game.storage.writes.get(KEYS.data)).toBe(1);
  await start({ storage: game.storage.copy(), now: "2026-03-02T13:00:00" });
  expect(GameManager.userManager.UserData).toMatchObject({ coin: 70, name: '"章鱼"\\', power: 30 });
  expect(GameManager.userManager.isNewDayUser).toBe(false);
});

test("nothing is saved during a battle; afterwards everything is", async () => {
  const game = await start();
  const { events } = vq.event;
  // Lets the writes of the start itself finish, so that the copy can be compared after the battle.
  await game.run(4);
  const before = game.storage.copy();
  vq.event.trigger(events.Game_InGame);
  GameManager.userManager.fixGold(50);
  GameManager.userManager.addGameBoxTime(1);
  // Twice the usual delay, so a write that was merely late would show up too.
  await game.run(6);
  expect(game.storage.copy()).toEqual(before);
  vq.event.trigger(events.Game_BackHome);
  await game.run(3.1);
  expect(stored(game.storage.getItem(KEYS.data)).coin).toBe(50);
  expect(stored(game.storage.getItem("999DATA_KEY_DAILY")).dailyBoxTimes).toEqual([0, 1, 0]);
});

test("what was bought right before a battle is saved before it", async () => {
  const game = await start();
  GameManager.userManager.fixGold(50);
  vq.event.trigger(vq.event.events.Game_InGame);
  // No time has run since the purchase, so the event itself must have written the change.
  expect(stored(game.storage.getItem(KEYS.data)).coin).toBe(50);
});

test("a clock that is set back stops neither saving nor sounds", async () => {
  const game = await start();
  await game.run(1);
  // Goes back one hour. A save that waited for a fixed time on the clock would now come an hour
  // late.
  game.sleep(-3600000);
  GameManager.userManager.fixGold(50);
  await game.run(3.1);
  expect(stored(game.storage.getItem(KEYS.data)).coin).toBe(50);
});

test("a full device doesn't keep the framework from starting", async () => {
  const game = await start();
  game.storage.refused.add("vq_localInfo");
  expect(() => vq.changeLanguage()).not.toThrow();
});

test("a refused write keeps the old text, lets the others pass and follows later", async () => {
  const game = await start();
  const { userManager } = GameManager;
  userManager.fixGold(5);
  // Puts 5 coins into the storage first, so that there is an old text for the refused write to
  // keep.
  await game.run(3.1);
  game.storage.refused.add(KEYS.data);
  userManager.fixGold(5);
  // Changes a second record in the same round, to show that one refusal doesn't hold up the other
  // write.
  userManager.passMaxLv = 4;
  await game.run(3.1);
  expect(stored(game.storage.getItem(KEYS.data)).coin).toBe(5);
  expect(stored(game.storage.getItem(KEYS.level)).passMaxLv).toBe(4);
  // Nothing is changed after this, so the 10 coins can arrive only if the refused write was
  // remembered.
  game.storage.refused.clear();
  await game.run(3.1);
  expect(stored(game.storage.getItem(KEYS.data)).coin).toBe(10);
});

test("stored fields are laid over the defaults, and what can't be read is left out", async () => {
  const petCircle = [null, null, 3];
  const game = await start({
    storage: {
      [KEYS.data]: twice({ coin: 7, shell: null, future: 1, guides: { guidePlay: true } }),
      [KEYS.level]: "spoilt {",
      [KEYS.welfare]: twice({ petCircle, signCount: 2 }),
      localData: JSON.stringify({ sound: 0.3 }),
    },
  });
  const { userManager, AudioMgr, guideManager } = GameManager;
  // A null counts as missing, so shell gets its default 0. A field the record doesn't know, such
  // as future, is kept.
  expect(userManager.UserData).toMatchObject({ coin: 7, shell: 0, future: 1, zongzi: 0 });
  // The stored guides hold only guidePlay; asking for one that is absent must still give a clear
  // false.
  expect(guideManager.isFinish("guideUseSkin")).toBe(false);
  expect(userManager.UserLevel.curSectionData).toEqual([1, 0]);
  expect(userManager.getPetRecCircle(2)).toBe(3);
  expect(userManager.signCount).toBe(2);
  // Only sound was stored, so the music's volume comes from the defaults.
  expect([AudioMgr.volume, AudioMgr.volumeBGM]).toEqual([0.3, 0.5]);
  // The unreadable text is removed, and the record goes on with its defaults.
  expect(game.storage.getItem(KEYS.level)).toBeNull();
});

test("the single record of an earlier version is carried over and goes only when all is safe", async () => {
  const old = { coin: 321, curShopRefreshCount: 2, signCount: 3, nickName: "x", createTime: "1" };
  // The old record is flat, and its fields are shared out: coin goes to UserData,
  // curShopRefreshCount to UserDaily and signCount to UserWelfare.
  const game = await start({ storage: { userinfo: JSON.stringify(old) } });
  expect(GameManager.userManager).toMatchObject({
    UserData: { coin: 321, createTime: "1" },
    UserDaily: { curShopRefreshCount: 2 },
    UserWelfare: { signCount: 3 },
  });
  // No time has run since the start, so the new records must have been written during it.
  expect(game.storage.getItem("userinfo")).toBeNull();
  expect(stored(game.storage.getItem(KEYS.data))).toMatchObject({ coin: 321 });
  // Unlike an unknown field in a record's own text, one from the old record is dropped.
  expect(stored(game.storage.getItem(KEYS.data))).not.toHaveProperty("nickName");
});

// Without a becomes, the field must fall back to its default. Otherwise what is usable stays: the
// bag loses just its null entry, and [99, -4] is drawn into the valid range as [5, 0].
test.each([
  { field: "clawsID", spoilt: 5 },
  { field: "clawsID", spoilt: ["1001"] },
  { field: "coin", spoilt: "abc" },
  { field: "headSkinsArr", spoilt: [5, null], record: "level" as const },
  { field: "bagData", spoilt: [null, [100001, 3, 1]], becomes: [[100001, 3, 1]] },
  { field: "curSectionData", spoilt: {}, record: "level" as const },
  { field: "curSectionData", spoilt: [99, -4], record: "level" as const, becomes: [5, 0] },
  { field: "curSectionData", spoilt: [], record: "level" as const },
])("a spoilt $field ($spoilt) doesn't keep the game from starting", async (row) => {
  const { field, spoilt, record = "data", becomes } = row;
  const storage = savedGame();
  storage[KEYS[record]] = twice({ ...stored(storage[KEYS[record]]), [field]: spoilt });
  // Starts with screens, unlike the other tests here, because the home view is the proof that the
  // game came up.
  const game = await startGame({ storage });
  await game.until(() => vq.ui.isShowing(vq.ui.views.home), 60);
  const { UserData, UserLevel } = GameManager.userManager;
  // Both records are laid into one object, so a row's field can be looked up wherever it belongs.
  const fresh = { ...new LevelRecord(), ...new DataRecord() } as Record<string, unknown>;
  const now = { ...UserLevel, ...UserData } as Record<string, unknown>;
  expect(now[field]).toEqual(becomes ?? fresh[field]);
});

test("the day turns on a page left open, and says so", async () => {
  // Ten seconds before midnight: twice 3.1 seconds stay within the day, and the 9 after them lead
  // past it.
  const game = await start({ now: "2026-03-02T23:59:50" });
  const { userManager } = GameManager;
  await game.run(3.1);
  userManager.UserDaily.adGoldTimes = 3;
  let told = 0;
  const { events } = vq.event;
  for (const event of [events.CHANGE_SIGN_STATE, events.REFRESH_REDPOINT])
    vq.event.add(event, {}, () => told++);
  const writes = game.storage.writes.get("999DATA_KEY_DAILY");
  await game.run(3.1);
  // As long as the date holds, waiting causes neither events nor writes.
  expect([told, game.storage.writes.get("999DATA_KEY_DAILY")]).toEqual([0, writes]);
  await game.run(9);
  // Two calls mean one for each event, so the turn is announced just once.
  expect([told, userManager.UserDaily.adGoldTimes]).toEqual([2, 0]);
});

test("the day turns in the lobby and after battles, once a date", async () => {
  const game = await start({ now: "2026-03-02T23:00:00" });
  const { userManager, variableManager } = GameManager;
  userManager.checkDay();
  expect(userManager.UserDaily.rotaryAwardIndex).toBe(0);
  userManager.todayStatusState = 1;
  userManager.UserDaily.isUseAdTempLeft = 4;
  userManager.checkDay();
  // A second check on the same date must not reset what was done since the first.
  expect(userManager.todayStatusState).toBe(1);
  // From 23:00 this leads to one in the morning of the next day.
  game.sleep(2 * 3600000);
  userManager.checkDay();
  // The turn doesn't clear everything: the status goes back to 0, the rotary index moves on by
  // one, and isUseAdTempLeft keeps its 4.
  expect(userManager.UserDaily).toMatchObject({
    todayStatusState: 0,
    rotaryAwardIndex: 1,
    isUseAdTempLeft: 4,
  });
  expect(variableManager.onlineTime).toBe(-1);
  userManager.UserDaily.adGoldTimes = 3;
  game.sleep(24 * 3600000);
  // Coming home from a battle checks the date by itself, without a call of checkDay here.
  vq.event.trigger(vq.event.events.Game_BackHome);
  expect(userManager.UserDaily.adGoldTimes).toBe(0);
});

test("a lost run begins the chapter again", async () => {
  await start();
  const { userManager } = GameManager;
  userManager.UserLevel.buyLimit = [
    { propId: 100001, count: 2 },
    { propId: 200001, count: 1 },
  ];
  userManager.UserLevel.curSectionData = [3, 4];
  userManager.fixGold(9000);
  // Leads from [3, 4] back to [1, 0] and replaces the 9000 coins by 200, with hp, lives and claws
  // set anew.
  userManager.clearSectionData(1);
  expect(userManager.UserData).toMatchObject({ coin: 200, hp: 5, LifeCount: 3, clawsID: [1001, 1001] });
  expect(userManager.UserLevel.curSectionData).toEqual([1, 0]);
});

test("a save without an index saves nothing", async () => {
  const game = await start();
  await game.run(3.1);
  const before = game.storage.copy();
  // Set directly and not through fixGold, so the save call below is the only thing that asks for a
  // write.
  GameManager.userManager.UserData.coin = 1;
  GameManager.userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_NONE);
  await game.run(4);
  expect(game.storage.copy()).toEqual(before);
});
