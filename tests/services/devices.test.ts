/*
 * Checks that no progress is lost or doubled when devices, players, a slow or failing service and
 * battles get in each other's way. A test usually lets Anna play on a phone until her save is in
 * the cloud, then disturbs something: the service's answers, another device's copy, the clock or
 * the account. It lets the game run on and compares the gold on the device with that in the cloud.
 * The amounts are chosen so that the result tells which copy has won.
 */
import { expect, test, vi } from "vitest";
import { engine } from "@/engine";
import { deleteAccount } from "@/game/developer/clearSave";
import { claimMail, isWaiting, listMails } from "@/game/rewards/mail/mails";
import { GameManager } from "@/game/services/GameManager";
import { FakeAccounts } from "@/testing/fakeAccount";
import { type GameOptions, type HeadlessGame, startGame } from "@/testing/headless";
import { savedGame } from "@/testing/savedGame";
import type { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";

const MINUTE = 60000;
const HOUR = 60 * MINUTE;
const NOON = new Date("2026-03-02T12:00:00").getTime();
/**
 * A function, not a constant, because it has to give the user of the game that was started last.
 */
const user = () => GameManager.userManager;
const coins = () => user().UserData.coin;
const inLobby = () => vq.ui.isShowing(vq.ui.views.home);

/** What a player's copy in the cloud says. */
const cloud = (service: FakeAccounts, name: string, key = "userInfo") =>
  JSON.parse(service.saves.get(`${service.account(name).userId} ${key}`)?.data ?? "{}");

/** Opens the lobby of one device; it is synchronised if the service answers. */
async function open(service: FakeAccounts, options: GameOptions = {}, name = "Anna") {
  const game = await startGame({ ...service.player(name), storage: savedGame(), now: NOON, ...options });
  // Waits for the lobby only, not for the save, since many tests open a device whose service fails
  // or is slow.
  await game.until(inLobby, 30);
  await game.run(1);
  return game;
}

/** A service on which Anna has so much gold; she has played on a phone. */
async function played(gold: number): Promise<{ service: FakeAccounts; phone: HeadlessGame }> {
  const service = new FakeAccounts();
  const phone = await open(service);
  user().fixGold(gold);
  // Long enough for the gold to be uploaded; the tests below rely on finding it in the cloud.
  await phone.run(16);
  return { service, phone };
}

/** What another device has sent in the meantime. */
function playElsewhere(service: FakeAccounts, gold: number, date = NOON + HOUR): void {
  // Only gold and date differ from Anna's real copy, so it passes as a complete save.
  const copy = { ...cloud(service, "Anna"), coin: gold, updateDate: date };
  const key = `${service.account("Anna").userId} userInfo`;
  service.saves.set(key, { data: JSON.stringify(copy), timestamp: date });
}

const hide = () => engine.events.emit("hide");
const show = () => engine.events.emit("show");
/**
 * Raises just the event of entering or leaving a battle; no battle is played.
 */
const battle = (moment: "Game_InGame" | "Game_BackHome") => vq.event.trigger(vq.event.events[moment]);

test.each([
  { trouble: "refuses", begin: (service: FakeAccounts) => service.failing.set("getUserData", 9) },
  { trouble: "answers nothing", begin: (service: FakeAccounts) => service.answers.set("getUserData", null) },
  {
    trouble: "answers nonsense",
    // This is no valid JSON, while the next row's answer is valid but isn't a save.
    begin: (service: FakeAccounts) => service.answers.set("getUserData", { data: "[", timestamp: 5 }),
  },
  {
    trouble: "answers with something else",
    begin: (service: FakeAccounts) =>
      service.answers.set("getUserData", { data: '{"error":"busy"}', timestamp: NOON + HOUR }),
  },
  { trouble: "names nobody", begin: (service: FakeAccounts) => service.answers.set("loginWithUserInfo", {}) },
  {
    trouble: "forgets its answer",
    begin: (service: FakeAccounts) => service.answers.set("loginWithUserInfo", null),
  },
])("a service that $trouble loses nothing; once it is well the save is complete", async ({ begin }) => {
  const { service } = await played(300);
  begin(service);
  const tablet = await open(service);
  await tablet.run(10);
  // The fresh tablet has no gold. Had it sent its own save without knowing the cloud's, the 300
  // would be gone.
  expect([user().dataSyncStatus, cloud(service, "Anna").coin]).toEqual([false, 300]);
  service.failing.clear();
  service.answers.clear();
  // Where the log-in itself went wrong, the player has to log in again; in the other rows the game
  // asks again by itself.
  if (!vq.vorrelSDK.isLogin) service.enter("Anna");
  await tablet.run(61);
  expect([user().dataSyncStatus, coins()]).toEqual([true, 300]);
});

test("a failed upload is sent again, and a late one never replaces a newer one", async () => {
  const { service, phone } = await played(300);
  service.failing.set("setUserData", 9);
  user().fixGold(1);
  await phone.run(20);
  expect(cloud(service, "Anna").coin).toBe(300);
  service.failing.clear();
  // Nothing changes in the meantime, so the 301 arrives only if the failed upload is repeated.
  await phone.run(20);
  expect(cloud(service, "Anna").coin).toBe(301);
  // The upload with 302 is held up for nine seconds while the one with 303 goes through at once.
  // The last run is long enough for the late one to arrive, and it must not win.
  service.delays.set("setUserData", 9000);
  user().fixGold(1);
  await phone.run(3.1);
  service.delays.clear();
  user().fixGold(1);
  await phone.run(4);
  hide();
  await phone.run(20);
  expect(cloud(service, "Anna").coin).toBe(303);
});

test("a device whose uploads failed doesn't undo what was played elsewhere meanwhile", async () => {
  const { service, phone } = await played(300);
  service.failing.set("setUserData", 9);
  user().fixGold(1);
  await phone.run(70);
  playElsewhere(service, 90000);
  // The phone still has 301 to send, but the cloud has moved on since its last exchange. It has to
  // take the 90000 instead of sending.
  service.failing.clear();
  await phone.run(90);
  expect([coins(), cloud(service, "Anna").coin]).toEqual([90000, 90000]);
});

// With error 0 the last gold reaches the cloud before the sleep; with 9 it is still unsent. Both
// must end the same way.
test.each([0, 9])("a game that slept takes over the day played elsewhere (error %i)", async (error) => {
  const { service, phone } = await played(300);
  if (error) service.failing.set("setUserData", error);
  user().fixGold(1);
  await phone.run(5);
  hide();
  await phone.run(1);
  phone.sleep(6 * HOUR);
  service.failing.clear();
  playElsewhere(service, 90000);
  show();
  await phone.run(1);
  // 90010 shows that the phone first took the other save and then played on from it, since its own
  // would give 311.
  user().fixGold(10);
  await phone.run(16);
  expect(cloud(service, "Anna").coin).toBe(90010);
});

test.each([
  { name: "the game is closed", leave: () => hide() },
  { name: "a battle", leave: () => battle("Game_InGame") },
])("what is bought right before $name is complete in the cloud, and nothing else", async ({ leave }) => {
  const { service, phone } = await played(300);
  // The skin lies in the level record and the gold in the main one, so both records have to be
  // sent on leaving.
  GameManager.skinManager.setHeadSkin(10002, 0, 0, true);
  user().fixGold(-200);
  // The price has been saved without it.
  user().UserData.clawsID.push(1003);
  leave();
  // Added behind the game's back after leaving. A copy made too late would show 170 instead of 300
  // - 200 = 100.
  user().UserData.coin += 70;
  await phone.run(16);
  expect(cloud(service, "Anna")).toMatchObject({ coin: 100, clawsID: [1001, 1001, 1003] });
  expect(cloud(service, "Anna", "userLevel").headSkinsArr[0][0]).toBe(10002);
});

test("a save that comes slowly is announced once, though start, log-in and lobby all ask for it", async () => {
  const { service, phone } = await played(300);
  service.delays.set("getUserData", 3000);
  const game = await open(service, { storage: phone.storage.copy() });
  const complete = vi.fn();
  vq.event.add(vq.event.events.UPLOAD_DATA_FINIFH, {}, complete);
  // The answer is still on its way, so the listener was added in time to hear every announcement.
  expect(user().dataSyncStatus).toBe(false);
  await game.run(20);
  expect([user().dataSyncStatus, complete.mock.calls.length]).toEqual([true, 1]);
});

test("a log-in in the lobby brings the player's save; what the guest has played is set aside", async () => {
  const { service } = await played(300);
  // Not opened through the helper, which would log Anna in from the start; here a guest plays
  // first.
  const tablet = await startGame({ storage: savedGame({ UserData: { coin: 70 } }) });
  await tablet.until(inLobby, 30);
  user().fixGold(5);
  service.enter("Anna");
  await tablet.run(1);
  expect([coins(), user().dataSyncStatus]).toEqual([300, true]);
  // The guest's 70 + 5 is kept under a key of its own. The backslashes are there because the
  // record is JSON stored as text inside other JSON.
  expect(tablet.storage.getItem("999DATA_KEY_USER_guest")).toContain('\\"coin\\":75');
});

test.each([
  { elsewhere: 0, gold: 300, isOpened: true },
  { elsewhere: 90000, gold: 90000, isOpened: false },
])("a forgotten tablet asks for nothing until it is tapped: $elsewhere elsewhere", async (row) => {
  const { service, phone: tablet } = await played(300);
  // Leaves room for stamina to grow back during the sleep.
  user().fixPower(-9);
  await tablet.run(8);
  // Emptied in place, because the service goes on adding to this same list.
  service.requests.length = 0;
  service.delays.set("getUserData", 500);
  // Its stamina grows, and a new day begins.
  for (let hours = 0; hours < 13; hours++) {
    tablet.sleep(HOUR);
    await tablet.run(1);
  }
  // Dated now, so that it is later than anything the tablet has saved by itself overnight.
  if (row.elsewhere) playElsewhere(service, row.elsewhere, engine.now());
  expect(service.requests).toEqual([]);
  await tablet.touch("home/view/btn_role");
  // The tap is held back until the service has answered. If nothing is new the screen then opens;
  // if another save comes in, the tap is dropped, as it was meant for the old state.
  expect(vq.ui.isShowing(vq.ui.views.assemble)).toBe(false);
  await tablet.run(1);
  expect([coins(), vq.ui.isShowing(vq.ui.views.assemble)]).toEqual([row.gold, row.isOpened]);
  expect(service.requests.map(({ path }) => path)).toEqual(["getUserData"]);
});

test("a tap that waits for a slow service outlives the mouse's way on, and the last of two counts", async () => {
  const { service, phone } = await played(300);
  // The test needs a tap that has to ask for the save again, so some time passes since the last
  // exchange.
  await phone.run(61);
  service.delays.set("getUserData", 1500);
  await phone.touch("home/view/userInfo");
  await phone.touch("home/view/btn_role");
  // The pointer moving on after the click must not cancel the tap that is waiting.
  engine.input.touchMove(0, 0, 0);
  // 1.2 seconds is less than the service's 1.5, so the notice is up and the answer still open.
  await phone.run(1.2);
  const notice = phone.node("Canvas/Root/UImodel/loadUI");
  expect([notice.active, notice.opacity]).toEqual([true, 255]);
  // This tap meets the notice and doesn't count, so the role button remains the last valid one.
  await phone.touch("home/view/userInfo");
  await phone.run(1);
  const { assemble, userInfo } = vq.ui.views;
  expect([assemble, userInfo].map((view) => vq.ui.isShowing(view))).toEqual([true, false]);
  expect(notice.active).toBe(false);
});

test("a screen that breaks over another device's save doesn't leave the taps held back", async () => {
  const { service, phone } = await played(300);
  playElsewhere(service, 90000);
  // Taking over the other save announces new gold, so this listener breaks in the middle of it.
  // The notice has to go all the same, or the lobby would stay blocked.
  vq.event.add(vq.event.events.UPDATE_GOLD, {}, () => {
    throw new Error("broken");
  });
  show();
  await phone.run(3);
  expect(phone.node("Canvas/Root/UImodel/loadUI").active).toBe(false);
  await phone.touch("home/view/btn_role");
  await phone.run(1);
  expect(vq.ui.isShowing(vq.ui.views.assemble)).toBe(true);
});

test("an answer for the last player brings the next one nothing, and can be had later", async () => {
  const { service, phone } = await played(300);
  service.sendMail("Anna", { title: "Gold", rewards: [{ type: 2, id: 2, count: 1000 }] });
  service.delays.set("getMailRewards", 2000);
  // The helper is declared further down, which works because tests run only after the whole module
  // has been read.
  claim(service);
  await phone.run(1);
  service.enter("Bob");
  await phone.run(5);
  // The answer to Anna's claim arrives while Bob is playing and must not pay him.
  expect(coins()).toBe(0);
  service.enter("Anna");
  await phone.run(1);
  claim(service);
  await phone.run(5);
  // 300 + 1000: the claim that came to nothing hasn't used up the mail.
  expect(coins()).toBe(1300);
});

/** Claims a mail with 1000 gold as its screen does. */
const claim = (service: FakeAccounts) => {
  // A copy, so that a claim can't leave its mark on the service's own mail.
  const [mail] = service.mails.get(service.account("Anna").userId)!;
  claimMail({ ...mail! }, { isValid: true } as UIView, () => {});
};

test("a mail claimed before the save is there comes on top of it", async () => {
  const { service, phone } = await played(300);
  service.sendMail("Anna", { title: "Gold", rewards: [{ type: 2, id: 2, count: 1000 }] });
  playElsewhere(service, 90000);
  service.delays.set("getUserData", 3000);
  const game = await open(service, { storage: phone.storage.copy(), now: NOON + 2 * HOUR });
  // The save is still three seconds away, so the reward first lands on the phone's old state. It
  // must be added again on top of the 90000 or it would be lost.
  claim(service);
  await game.run(30);
  expect([coins(), cloud(service, "Anna").coin]).toEqual([91000, 91000]);
});

test("a mail that is still on the phone's screen brings nothing more once the tablet has deleted it", async () => {
  const { service, phone } = await played(300);
  const mail = service.sendMail("Anna", { title: "Gold", rewards: [{ type: 2, id: 2, count: 1000 }] });
  const screen = { isValid: true } as UIView;
  claimMail(mail, screen, () => {});
  await phone.run(16);
  const tablet = await open(service, { now: NOON + HOUR });
  service.mails.clear();
  service.sendMail("Anna", { title: "Hello" });
  // The tablet now sees a list without the old mail, and its save is uploaded after that.
  listMails(() => {});
  await tablet.run(16);
  const again = await open(service, { storage: phone.storage.copy(), now: NOON + 2 * HOUR });
  // The phone has taken over the tablet's save but still holds the old mail object. A second
  // payment would make 2300.
  claimMail(mail, screen, () => {});
  await again.run(1);
  expect([coins(), isWaiting(mail)]).toEqual([1300, false]);
});

test("a mail that arrives in a battle can be claimed again when the game is closed there", async () => {
  const { service, phone } = await played(300);
  service.sendMail("Anna", { title: "Gold", rewards: [{ type: 2, id: 2, count: 1000 }] });
  service.delays.set("getMailRewards", 2000);
  claim(service);
  await phone.run(1);
  battle("Game_InGame");
  await phone.run(5);
  expect(coins()).toBe(1300);
  hide();
  const again = await open(service, { storage: phone.storage.copy(), now: NOON + HOUR });
  // The first claim must bring the gold to 1300 if the battle's closing lost it; the second must
  // not make it 2300.
  for (let taps = 0; taps < 2; taps++) {
    claim(service);
    await again.run(5);
    expect(coins()).toBe(1300);
  }
});

test.each([
  { elsewhere: 0, gold: 370 },
  { elsewhere: 90000, gold: 90000 },
])("an answer in mid-battle waits for the way home: $elsewhere elsewhere", async ({ elsewhere, gold }) => {
  const { service, phone } = await played(300);
  if (elsewhere) playElsewhere(service, elsewhere);
  service.delays.set("getUserData", 3000);
  const storage = phone.storage.copy();
  const game = await open(service, { storage, now: NOON + 2 * HOUR });
  battle("Game_InGame");
  user().fixGold(70);
  // The answer arrives during this run, but the save must not change under a running battle.
  await game.run(10);
  expect(coins()).toBe(370);
  battle("Game_BackHome");
  await game.run(30);
  // With nothing new elsewhere the 70 from the battle stays, 300 + 70. Otherwise the other
  // device's save replaces it.
  expect([coins(), cloud(service, "Anna").coin]).toEqual([gold, gold]);
});

test.each(["this", "an earlier"])(
  "a new device of %s version keeps what it then plays offline",
  async (version) => {
    const { service } = await played(300);
    const tablet = await open(service, { now: NOON + HOUR });
    await tablet.run(4);
    // No player is given, so this start has no account and the 50 gold stays on the device.
    const offline = await startGame({ storage: tablet.storage.copy(), now: NOON + 2 * HOUR });
    await offline.until(inLobby, 30);
    user().fixGold(50);
    await offline.run(4);
    const storage = offline.storage.copy();
    // A save from an earlier version has no knownDate, so it is cut out of the stored text. The 50
    // gold played offline must still win over the cloud's 300.
    if (version !== "this")
      storage["999DATA_KEY_USER"] = storage["999DATA_KEY_USER"]!.replace(/,\\"knownDate\\":[\d.]+/, "");
    await open(service, { storage, now: NOON + 3 * HOUR });
    expect(coins()).toBe(350);
  },
);

test("hours of play count more than an older copy when the log-in comes late", async () => {
  const { service, phone } = await played(300);
  // Copied before the tablet plays, so this device knows nothing of the 305 in the cloud.
  const offline = phone.storage.copy();
  const tablet = await open(service, { now: NOON + HOUR });
  user().fixGold(5);
  await tablet.run(16);
  const again = await startGame({ storage: offline, now: NOON + 2 * HOUR });
  await again.until(inLobby, 30);
  // Unlike the unsent gold in the tests above, this was earned through a battle, and that lets it
  // stand against the cloud's copy. The tablet's 5 gold gives way: 300 + 7000.
  battle("Game_InGame");
  user().fixGold(7000);
  battle("Game_BackHome");
  service.enter("Anna");
  await again.run(20);
  expect([coins(), cloud(service, "Anna").coin]).toEqual([7300, 7300]);
});

test("a device that is merely opened doesn't undo what was played offline on another", async () => {
  const { service, phone } = await played(300);
  const offline = await startGame({ storage: phone.storage.copy(), now: NOON + HOUR });
  await offline.until(inLobby, 30);
  battle("Game_InGame");
  user().fixGold(7000);
  battle("Game_BackHome");
  await offline.run(4);
  // The tablet only opens the game, yet its save may carry a later date than the offline one. The
  // date alone must not decide.
  const tablet = await open(service, { now: NOON + 2 * HOUR });
  await tablet.run(16);
  expect(coins()).toBe(300);
  await open(service, { storage: offline.storage.copy(), now: NOON + 3 * HOUR });
  expect(coins()).toBe(7300);
});

test("each player of a device has his own save, and nothing of the other's is lost", async () => {
  const { service, phone } = await played(5000);
  await open(service, {}, "Bob");
  user().fixGold(301);
  // Closing sends Bob's 301 at once, before the shared device starts.
  hide();
  const shared = await open(service, { storage: phone.storage.copy() });
  user().fixGold(1);
  // Anna's last gold hasn't been sent yet when Bob takes over. It still has to reach her account
  // and not his.
  service.enter("Bob");
  await shared.run(16);
  expect([coins(), cloud(service, "Bob").coin, cloud(service, "Anna").coin]).toEqual([301, 301, 5001]);
  // Nobody hears of this, but the device keeps it.
  service.failing.set("setUserData", 9);
  user().fixGold(1);
  service.enter("Anna");
  await shared.run(1);
  expect(coins()).toBe(5001);
  service.failing.clear();
  service.enter("Bob");
  // Bob's 302 existed only on this device while Anna played; it must come back and be sent.
  await shared.run(16);
  expect([coins(), cloud(service, "Bob").coin]).toEqual([302, 302]);
});

test("a device whose date is set ahead and back keeps what is played after it", async () => {
  const { service, phone } = await played(300);
  // The upload from this start is dated a day ahead, so by date alone it would beat everything
  // played in the next hours.
  const ahead = await open(service, { storage: phone.storage.copy(), now: NOON + 24 * HOUR });
  user().fixGold(1);
  await ahead.run(16);
  const offline = await startGame({ storage: ahead.storage.copy(), now: NOON + HOUR });
  await offline.until(inLobby, 30);
  user().fixGold(3000);
  await offline.run(4);
  await open(service, { storage: offline.storage.copy(), now: NOON + 2 * HOUR });
  // 300 + 1 + 3000.
  expect(coins()).toBe(3301);
});

test("a full device still has its save in the cloud", async () => {
  const { service, phone } = await played(300);
  phone.storage.refused.add("999DATA_KEY_USER");
  // Two rounds show that a refused write doesn't stop later uploads either: 300 + 700 + 5.
  for (const gold of [700, 5]) {
    user().fixGold(gold);
    await phone.run(16);
  }
  expect(cloud(service, "Anna").coin).toBe(1005);
});

test("a deleted account doesn't come back, however soon the game is closed", async () => {
  const { service, phone } = await played(300);
  // The deletion can't reach the cloud for now, so the old 300 remain there and could return at
  // the next start.
  service.failing.set("setUserData", 9);
  deleteAccount();
  await phone.run(3.1);
  user().fixGold(10);
  await phone.run(3.1);
  service.failing.clear();
  // The service may keep the account or make a new one; the tutorial begins either way.
  for (const accounts of [1, 0]) {
    service.requests.length = 0;
    // Shortening the list to 0 removes the account, so the log-in meets a service that doesn't
    // know Anna.
    service.players.length = accounts;
    const storage = phone.storage.copy();
    const again = await startGame({ ...service.player("Anna"), storage, now: NOON + HOUR });
    // Waits until the save has been asked for; the run after it leaves time for the answer, which
    // must not bring the old gold back.
    await again.until(() => service.requests.filter(({ path }) => path === "getUserData").length);
    await again.run(2);
    expect(coins()).toBe(10);
  }
});
