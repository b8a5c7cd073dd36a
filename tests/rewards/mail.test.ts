/*
 * Plays through the mailbox as a player does: reading, claiming, confirming and deleting, with the
 * fake service holding the mails. Each test sends its mails before the list is opened, then
 * compares coins, list rows and collected toasts. Claiming several mails is a chain in which
 * confirming one reward view leads to the next mail. Every test starts with 0 coins, so the
 * balance is the sum of what was paid.
 */
import { beforeEach, expect, test } from "vitest";
import { Button, Label } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import type { FakeAccounts } from "@/testing/fakeAccount";
import { savedGame } from "@/testing/savedGame";
import { type LobbyGame, startOnline } from "@/testing/startLobby";
import { hearToasts } from "@/testing/toasts";
import { vq } from "@/vq/scripts/vq";

const gold = (count: number) => ({ type: PROPTYPE.GOLD, count });
const claw = { type: PROPTYPE.CLAWS, id: 1002, count: 1 };

let game: LobbyGame;
let service: FakeAccounts;
let toasts: string[];

beforeEach(async () => {
  ({ game, service } = await startOnline(savedGame({ UserData: { coin: 0 } })));
  toasts = hearToasts();
});

const openList = () => game.show(vq.ui.views.emailView);
const rows = () => game.node("emailView/view/panel/list/view/content").children;
const isOpen = (name: "readEmail" | "rewardView") => vq.ui.isShowing(vq.ui.views[name]);
const coins = () => GameManager.userManager.UserData.coin;
/**
 * The row is looked up at the time of the call, so the number refers to the list as it is shown
 * then.
 */
const openMail = async (row: number) => {
  const { x, y } = rows()[row]!.worldPosition;
  await game.touch({ x, y });
  await game.run(1);
};
/**
 * The extra 0.8 seconds give the next mail of a chain time to be claimed and to show its own
 * reward view.
 */
const confirmRewards = async () => {
  await game.touch("rewardView/view/btnLayout/btn_confirm");
  await game.run(0.8);
};

// The third reward has a count that is no number. It must neither change the 200 coins nor keep
// the claw from arriving.
test("a mail is read, its things are claimed once for two quick taps, and it can be deleted", async () => {
  service.sendMail("Anna", {
    title: "Supplies",
    sender: "船长",
    createDate: "2021-07-06 10:20:30",
    rewards: [gold(200), claw, { type: PROPTYPE.GOLD, count: "many" }],
  });
  await openList();
  expect(rows()[0]!.get("lbl_date").need(Label).string).toBe("2021/07/06");
  await openMail(0);
  expect(rows()[0]!.get("read").active).toBe(true);
  expect(game.node("readEmail/view/inside/letter/lbl_sender").need(Label).string).toBe("船长");

  // The failure is set for this one touch. It must end in a toast and leave the mail claimable, as
  // the next taps show.
  service.failing.set("getMailRewards", 5);
  await game.touch("readEmail/view/btn_get");
  service.failing.clear();
  await game.run(0.1);
  expect([toasts, coins()]).toEqual([["网络异常，领取失败"], 0]);
  // Clicking the button directly leaves no time between the taps, so the second comes before the
  // first has been answered. Paying twice would give 400.
  for (let taps = 0; taps < 2; taps++) game.node("readEmail/view/btn_get").need(Button).click();
  await game.run(1.5);
  expect(coins()).toBe(200);
  expect(GameManager.bagMgr.getBagPropDataById(claw.id, claw.type)).toBeTruthy();
  expect(game.node("rewardView/view/lbl_tip").active).toBe(true);
  await confirmRewards();

  await game.touch("readEmail/view/btn_delete");
  await game.touch("Canvas/Root/UImodel/modal/view/btnBox/succeed");
  await game.run(1);
  // The mail has to disappear in three places: its open letter, the list, and the service's own
  // records.
  expect([isOpen("readEmail"), rows().length, service.mails.get(1001)]).toEqual([false, 0, []]);
  expect(game.node("emailView/view/panel/empty").active).toBe(true);
});

test("all mails are claimed one after the other, up to one that needs a newer game", async () => {
  service.sendMail("Anna", { title: "Empty" });
  // A lone brace can't be parsed as JSON. This mail comes before those with gold, so it would stop
  // the chain if it weren't passed over.
  service.sendMail("Anna", { title: "Spoilt" }).attachment = "{";
  for (const count of [10, 20]) service.sendMail("Anna", { title: "Gold", rewards: [gold(count)] });
  service.sendMail("Anna", { title: "Later", rewards: [gold(500)], version: 20990101 });
  await openList();
  await game.touch("emailView/view/btn_getAll");
  await game.run(1);
  // The first gold mail has paid 10 while its reward view waits. The second follows on
  // confirmation and makes it 30, and the next confirmation reaches the mail for a newer game,
  // which brings a toast instead of 500.
  expect(coins()).toBe(10);
  await confirmRewards();
  expect(coins()).toBe(30);
  await confirmRewards();
  expect([coins(), isOpen("rewardView"), toasts]).toEqual([30, false, ["请更新游戏到最新版本后再领取"]]);

  await game.touch("emailView/view/btn_deleteAll");
  await game.touch("Canvas/Root/UImodel/modal/view/btnBox/succeed");
  await game.run(0.5);
  // Deleting all spares the mail whose gold hasn't been claimed.
  expect(rows().map((row) => row.get("lbl_title").need(Label).string)).toEqual(["Later"]);
});
