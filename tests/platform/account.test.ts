import { expect, test, vi } from "vitest";
import { engine, type HttpAnswer, type HttpRequest } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import type { Answer } from "@/platform/AccountClient";
import { VorrelSDK } from "@/platform/VorrelSDK";
import { FakeAccounts } from "@/testing/fakeAccount";
import { type HeadlessGame, startGame } from "@/testing/headless";
import { vq } from "@/vq/scripts/vq";

/** A game whose network is played by the test, with a client that has logged in. */
async function online(
  http: (request: HttpRequest) => HttpAnswer,
  storage?: Record<string, string>,
): Promise<{ game: HeadlessGame; sent: { path: string; body: unknown }[] }> {
  const sent: { path: string; body: unknown }[] = [];
  const game = await startGame({
    screens: false,
    storage,
    http: async (request) => {
      // The request is noted before it is answered, so failed attempts are recorded too. One
      // without a body is kept as null.
      sent.push({ path: request.url.split("/v1/")[1], body: JSON.parse(request.body ?? "null") });
      return http(request);
    },
  });
  // Setting both ids by hand stands for a log-in. A test that is about logging in has to reckon
  // with the 7 being there already.
  vq.vorrelSDK.AppID = "999";
  vq.vorrelSDK.UserID = 7;
  return { game, sent };
}
/**
 * JSON.stringify leaves out undefined values, so `reply(undefined)` is an answer without any
 * `data` key.
 */
const reply = (data: unknown, err = 0): HttpAnswer => ({
  status: 200,
  text: JSON.stringify({ err, msg: "m", data }),
});
const failure = (status: number): HttpAnswer => ({ status, text: "" });

// Each case serves its replies in turn. Data that comes as a JSON string is handed on parsed, a
// 500 or an answer without data leads to another attempt, a 403 ends the request at once, and the
// fourth 500 ends it as a timeout with -1.
test.each([
  { served: [reply({ a: 1 })], answer: [0, "m", { a: 1 }] },
  { served: [reply('{"a":1}', 5)], answer: [5, "m", { a: 1 }] },
  { served: [failure(500), reply(undefined), reply([2])], answer: [0, "m", [2]] },
  { served: [failure(403)], answer: [403, "request error: 403", {}] },
  { served: [1, 2, 3, 4].map(() => failure(500)), answer: [-1, "request timeout", {}] },
])("$served.length attempts end in $answer", async ({ served, answer }) => {
  const replies = [...served];
  const { game } = await online(() => replies.shift()!);
  const done = vi.fn();
  vq.vorrelSDK.getMailList(done);
  await game.run(3.2);
  expect(done.mock.calls).toEqual([answer]);
  // Nothing left over means that there were as many requests as replies, so no attempt was saved.
  expect(replies).toEqual([]);
});

test("operations send what the service expects", async () => {
  const { game, sent } = await online(() => reply({}));
  const account = vq.vorrelSDK;
  account.OpenID = "o";
  account.loginCode = "c";
  account.createPayOrder(99, "3", 1, "shells");
  account.shareRemove("gift");
  account.subscribe("s");
  account.getTimestamp();
  // The last argument takes the place of the logged-in player: the body carries 8 and not 7.
  account.shareBind("9", 60, null, undefined, 8);
  const player = { appid: "999", userId: 7 };
  expect(sent).toEqual([
    {
      path: "createOrder",
      body: { ...player, openid: "o", price: 99, itemId: "3", itemCount: 1, itemName: "shells", code: "c" },
    },
    { path: "shareRemove", body: { ...player, shareName: "gift" } },
    { path: "subscribe", body: { ...player, openId: "o", subscribeId: "s" } },
    { path: "timestamp", body: {} },
    { path: "shareBind", body: { appid: "999", shareId: "9", data: null, userId: 8, timestamp: 60 } },
  ]);
  // Emptied in place, because the recording function holds this same array.
  sent.length = 0;
  for (let i = 0; i < 5; i++) account.triggerEvent("jump");
  await game.run(3.1);
  account.triggerEvent("jump");
  // The first event leaves at once with a count of 1. The other four of the burst wait, and the
  // one made after 3.1 s takes them along: 4 + 1 = 5, so all six are reported in two requests.
  expect(sent.map(({ body }) => (body as { triggerCount: number }).triggerCount)).toEqual([1, 5]);
});

test("cloud saves leave one by one, each with its latest value", async () => {
  const { game, sent } = await online(() => reply({}));
  const account = vq.vorrelSDK;
  account.setUserData("userInfo", { coin: 1 });
  account.setUserData("userLevel", { coin: 2 });
  await game.run(1);
  account.setUserData("userInfo", { coin: 3 });
  await game.run(2.1);
  const player = { appid: "999", userId: 7 };
  // After 3.1 s only one save has left. It carries the coin 3 set at 1 s, not the 1 it was queued
  // with, and `userLevel` has to wait for its own turn.
  expect(sent.map(({ body }) => body)).toEqual([{ ...player, key: "userInfo", data: { coin: 3 } }]);
  await game.run(6);
  expect(sent.map(({ body }) => body)).toMatchObject([{}, { key: "userLevel", data: { coin: 2 } }]);
});

/**
 * Makes an object with one platform function that answers straight away, inside the call: through
 * `fail` if a reason is given, otherwise through `success`.
 */
const host = (name: string, answer: object, reason?: object) => ({
  [name]: (options: { success(value: object): void; fail(value: object): void }) =>
    reason ? options.fail(reason) : options.success(answer),
});

// Each case pairs a platform's global with the part of the log-in body that depends on it. The
// `hbs` profile replaces the caller's "me" as user info. When `KSGameGlobal` fails with -20016,
// the log-in still goes out, with the stored user id 12 as its code.
test.each([
  {
    globals: {
      hbs: {
        getSystemInfoSync: () => ({ platformVersionCode: 1070 }),
        ...host("gameLoginWithReal", { playerId: "h", displayName: "Ann", imageUri: "p" }),
      },
    },
    body: { code: "h", userInfo: { nickName: "Ann", avatarUrl: "p" } },
  },
  { globals: { KSGameGlobal: host("login", { gameUserId: "k" }) }, body: { code: "k", userInfo: "me" } },
  { globals: { KSGameGlobal: host("login", {}, { code: -20016 }) }, body: { code: 12, userInfo: "me" } },
  { globals: { qg: host("login", { data: { token: "q" } }) }, body: { code: "q", userInfo: "me" } },
  {
    globals: { wx: host("login", { code: "w", anonymousCode: "a" }) },
    body: { code: "w", anonymousCode: "a", userInfo: "me" },
  },
])("a player enters through $globals", async ({ globals, body }) => {
  const user = { userId: 12, openId: "open", nickName: "Ann" };
  // The service's clock is set 5000 ahead of the engine's at the moment of the answer, and the
  // last check expects just that difference.
  const answer = () => reply({ ...user, timestamp: engine.now() + 5000 });
  const { sent, game } = await online(answer, { vorrelsdkUserId: "12" });
  for (const [name, value] of Object.entries(globals)) vi.stubGlobal(name, value);
  const events: string[] = [];
  vq.event.add(vq.event.events.VORREL_LOGIN, events, () => events.push("event"));
  vq.vorrelSDK.loginWithUserInfo("me", () => events.push("answer"));
  await game.run(0.1);
  expect(sent).toEqual([
    { path: "loginWithUserInfo", body: { appid: "999", userId: 12, version: "1.1.12", ...body } },
  ]);
  // Listeners of the log-in event hear of it before the caller's own callback does.
  expect(events).toEqual(["event", "answer"]);
  expect(vq.vorrelSDK).toMatchObject({ UserID: 12, OpenID: "open", isLogin: true, isAuthorized: true });
  expect(game.storage.getItem("vorrelsdkUserId")).toBe("12");
  expect(GameManager.userManager.getTimecutDifference()).toBe(5000);
});

// Three ways to fail before any request is sent: a platform version one below the 1070 that was
// accepted above, a refusal by the host, which is reported as 1000, and a global that has no
// `login` at all.
test.each([
  { globals: { hbs: { getSystemInfoSync: () => ({ platformVersionCode: 1069 }) } }, answer: -1 },
  { globals: { wx: host("login", {}, { errMsg: "no" }) }, answer: 1000 },
  { globals: { qg: {} }, answer: -1 },
])("a host that refuses is heard: $answer", async ({ globals, answer }) => {
  const { sent, game } = await online(() => reply({}));
  for (const [name, value] of Object.entries(globals)) vi.stubGlobal(name, value);
  const done = vi.fn();
  vq.vorrelSDK.loginWithUserInfo("me", done);
  await game.run(0.1);
  expect(done.mock.calls).toEqual([[answer, expect.any(String), {}]]);
  expect(sent).toEqual([]);
});

test.each([null, {}, { userId: "x" }])("a log-in that names no player (%j) has failed", async (answer) => {
  const { game } = await online(() => reply(answer));
  vi.stubGlobal("qg", host("login", { data: { token: "q" } }));
  const done = vi.fn();
  // Clears the 7 that `online` has set, so that an earlier player can't stand in for the one the
  // answer fails to name.
  vq.vorrelSDK.UserID = 0;
  vq.vorrelSDK.loginWithUserInfo("me", done);
  await game.run(0.1);
  expect(done.mock.calls).toEqual([[-1, expect.any(String), {}]]);
  expect(vq.vorrelSDK.isLogin).toBe(false);
});

test("without a log-in everything is refused at once and nothing is sent", async () => {
  const http = vi.fn();
  await startGame({ screens: false, http });
  const account = new VorrelSDK();
  const answers: number[] = [];
  const done: Answer = (err) => answers.push(err);
  expect(account.init("", done)).toBe(false);
  expect(account.init("999", done)).toBe(true);
  expect([account.getMailList(done), account.getUserData(done, "userInfo")]).toEqual([false, false]);
  expect([account.setUserData("userInfo", {}), account.resetData(done)]).toEqual([false, false]);
  // The four answers fit the refused `init` and the three refused calls that were given `done`;
  // `setUserData` gets no callback here. No frame has run, so they came within the calls.
  expect(answers).toEqual([-1, -1, -1, -1]);
  expect(http).not.toHaveBeenCalled();
});

test("the service in memory keeps mails, boards, orders and invitations", async () => {
  const service = new FakeAccounts();
  const game = await startGame({ screens: false });
  const ask = async (request: (done: Answer) => void) => {
    const answers: unknown[] = [];
    // Gives the error code if there is one and the data otherwise, so a test can compare either
    // with a single value.
    request((err, _msg, data) => answers.push(err || data));
    await game.run(0.1);
    return answers[0];
  };
  const entered = service.enter("Ann");
  // The promise is awaited only after the game has run. Waiting for it first would leave the
  // game's clock standing.
  await game.run(0.1);
  await entered;
  const account = vq.vorrelSDK;
  const { id } = service.sendMail("Ann", { title: "Hello", rewards: [{ type: 2, id: 0, count: 5 }] });
  expect(await ask((done) => account.getMailRewards([id], done))).toHaveLength(1);
  // The same mail pays only once: a second claim succeeds but brings nothing.
  expect(await ask((done) => account.getMailRewards([id], done))).toEqual([]);
  service.rank("Bob", 4, 50, { fight: 50 });
  account.setRankData(4, 20, { fight: 20 });
  // Only one row is asked for, and Bob's 50 fills it. Ann's 20 puts her second, and her own rank
  // comes back although she isn't in the list.
  expect(await ask((done) => account.getRankData(4, 1, done))).toMatchObject({
    rankList: [{ nickName: "Bob", level: 1 }],
    myRankData: { userID: account.UserID, level: 2 },
  });
  const order = (await ask((done) => account.createPayOrder(99, "3", 1, "x", done))) as { orderId: string };
  expect(await ask((done) => account.getOrderReward(order.orderId, done))).toEqual({});
  // An order is handed out once, and asking again gives error 1.
  expect(await ask((done) => account.getOrderReward(order.orderId, done))).toBe(1);
  const card = (await ask((done) => account.share("gift", 10, 0, 60, {}, done))) as { shareId: string };
  service.accept(card.shareId, "Bob");
  expect(await ask((done) => account.getShareInfo(card.shareId, done))).toMatchObject({
    users: [{ nickName: "Bob" }],
  });
});

test("the account is deleted with a fresh code of the host", async () => {
  const { sent, game } = await online(() => reply({}));
  expect(vq.vorrelSDK.resetData()).toBe(false);
  vi.stubGlobal("qg", host("login", { data: { token: "q" } }));
  expect(vq.vorrelSDK.resetData()).toBe(true);
  // `qg` is still stubbed here, so the code "w" in the second request also shows that `wx` goes
  // first when both are there.
  vi.stubGlobal("wx", host("login", { code: "w" }));
  expect(vq.vorrelSDK.resetData()).toBe(true);
  await game.run(0.1);
  expect(sent.map(({ body }) => body)).toEqual([
    { appid: "999", code: "q" },
    { appid: "999", code: "w" },
  ]);
});

test("a player who opens the host's settings is asked again for name and picture", async () => {
  await online(() => reply({}));
  let isAllowed = false;
  vi.stubGlobal("wx", {
    ...host("login", {}),
    ...host("getUserInfo", { userInfo: { nickName: "Ann" } }),
    // The answer is chosen at the time of the call, so the player is refused until `openSetting`
    // has run and allowed from then on.
    authorize: (options: { success(): void; fail(): void }) => options[isAllowed ? "success" : "fail"](),
    openSetting: (options: { success(value: object): void }) => {
      isAllowed = true;
      options.success({ authSetting: { "scope.userInfo": true } });
    },
  });
  // A promise resolves with one value, so the callback's arguments are gathered in an array.
  const answer = await new Promise((done) => vq.vorrelSDK.ttLogin((...all) => done(all)));
  expect(answer).toEqual([true, { nickName: "Ann" }]);
});
