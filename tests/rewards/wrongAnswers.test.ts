/*
 * Gives the game malformed, failing or unknown answers and checks that windows and rewards cope
 * with them. An answer or an error code is set in the fake service first, then the window that
 * asks for it is opened or touched. What the player gets to know is read from the rows on show and
 * from the collected toasts.
 */
import { beforeEach, expect, test } from "vitest";
import { Label } from "@/engine";
import { grantRewardList } from "@/game/rewards/items/grantRewardList";
import { readRewards } from "@/game/rewards/items/readRewards";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import { INVITE_TYPE } from "@/platform/platformTypes";
import type { FakeAccounts } from "@/testing/fakeAccount";
import { savedGame } from "@/testing/savedGame";
import { type LobbyGame, startOnline } from "@/testing/startLobby";
import { hearToasts } from "@/testing/toasts";
import { vq } from "@/vq/scripts/vq";

let game: LobbyGame;
let service: FakeAccounts;
let toasts: string[];

beforeEach(async () => {
  ({ game, service } = await startOnline(savedGame({ UserData: { coin: 0 } })));
  // Listening begins after the start, so a test sees just the toasts that it causes itself.
  toasts = hearToasts();
});

/**
 * Covers wrong kinds of value for the whole answer as well as expected keys with wrong contents,
 * such as a rankList that is a text.
 */
const junk = [
  null,
  "",
  "x",
  0,
  {},
  [],
  [null, 1, "x", {}],
  { rankList: null },
  { rankList: "x" },
  { users: 5 },
];

// An error in an answer's callback is reported by the runner.
test.each([
  ["getMailList", "emailView", [{ id: 1, title: "Hello" }], "panel/list"],
  ["getOrderList", "orderForm", [null, { orderId: 1, itemName: "400贝壳", price: 99 }], "bgFrame/orderList"],
  ["getRankData", "rankView", { rankList: [{ nickName: "Bert", data: "1001/900" }] }, "rankList"],
  ["getShareInfo", "inviteView", { users: [null, { userId: 5 }] }, ""],
])("%s may answer anything, and works again with the next good answer", async (path, name, good, list) => {
  const view = vq.ui.views.viewPath + name;
  GameManager.userManager.setShareInfo(INVITE_TYPE.INVITE_GIFT, "7", 86_400);
  // The good answer comes last, in the same game, so it also proves that the ten bad ones left
  // nothing behind that blocks the window.
  for (const answer of [...junk, good]) {
    service.answers.set(path, answer);
    // Lifts the pause between two requests for a board; otherwise the window would not ask for the
    // next answer.
    GameManager.rankMgr.lastGetTime = 0;
    vq.ui.closeUI(view);
    await game.show(view);
  }
  if (list) {
    const rows = game.node(`${name}/view/${list}/view/content`).children;
    // The null entry beside the good order is dropped, so one row remains. The invitations have no
    // list and show a number instead, which leaves out null in the same way.
    expect(rows.filter(({ active }) => active)).toHaveLength(1);
  } else expect(game.node(`${name}/view/joined/invite_num`).need(Label).string).toBe("1");
});

test("a mail that can't be marked as read stays closed, and the player hears why", async () => {
  service.sendMail("Anna", { title: "Supplies" });
  service.failing.set("readMail", 5);
  await game.show(vq.ui.views.emailView);
  await game.run(1);
  await game.touch(game.node("emailView/view/panel/list/view/content").children[0]!.worldPosition);
  await game.run(1);
  expect([vq.ui.isShowing(vq.ui.views.readEmail), toasts]).toEqual([false, ["操作失败，请重试"]]);
});

test("no code is a valid code, and neither is one that brings nothing", async () => {
  Object.assign(vq.common.redeemCodeData, {
    reward: [null, { id: 1, str: "", reward: [{ type: 2, count: 5 }] }, { id: 2, str: "4", reward: null }],
  });
  await game.show(vq.ui.views.redeemCode);
  await game.touch("redeemCode/view/btn_confirm");
  await game.run(0.5);
  await game.touch("redeemCode/view/btnLayout/btn4");
  await game.touch("redeemCode/view/btn_confirm");
  await game.run(2);
  // The first refusal is for confirming with nothing typed, the second for the 4, whose entry
  // exists but has no reward. The null entry in the list must not disturb the search.
  expect(toasts).toEqual(["无效的兑换码", "无效的兑换码"]);
  expect(vq.ui.isShowing(vq.ui.views.receiveReward)).toBe(false);
});

test("numbers may come as text, and paid goods that this game doesn't know yet stay paid", async () => {
  const paid = { price: "99", status: "1" };
  service.answers.set("getOrderList", [
    { ...paid, orderId: 1, itemName: "400贝壳&800贝壳" },
    { ...paid, orderId: 2, itemName: "A castle" },
  ]);
  await game.show(vq.ui.views.orderForm);
  const rows = game.node("orderForm/view/bgFrame/orderList/view/content").children;
  service.answers.set("getOrderReward", {});
  for (const row of rows.slice(0, 2)) {
    await game.touch(row.get("btn_receive").worldPosition);
    await game.run(0.5);
    // The next touch goes to a place on the screen, where an open reward window could be in the
    // way.
    vq.ui.closeUI(vq.ui.views.rewardView);
  }
  expect(GameManager.userManager.UserData.shell).toBe(800);
  expect([rows.map((row) => row.get("btn_receive").active).slice(0, 2), toasts]).toEqual([
    [false, true],
    ["请更新游戏到最新版本后再领取"],
  ]);
});

test("rewards are what the catalogue says, whatever the service takes them for", () => {
  const { GOLD, CLAWS, PET, HEAD_SKIN } = PROPTYPE;
  const read = readRewards([
    { type: GOLD, count: "20" },
    { type: PET, id: 1002 },
    { type: CLAWS, id: 99_999 },
    { type: PET, id: 99_999 },
    { type: HEAD_SKIN, id: 10_002, lv: 999 },
  ]);
  // Gold gets its id from the catalogue, and 1002 comes back as claws although the service called
  // it a pet. Both entries with the id 99999 are dropped, because the catalogue doesn't have it.
  expect(read.map(({ type, id }) => [type, id])).toEqual([
    [GOLD, 2],
    [CLAWS, 1002],
    [HEAD_SKIN, 10_002],
  ]);
  // Beyond its last level a costume would have no skills.
  grantRewardList(read, { reason: "email" });
  expect(GameManager.skinManager.getHeadSkinData(10_002).level).toBe(6);
});
