/*
 * Cuts or delays the answer to a claim request and checks that goods still arrive exactly once. A
 * test puts a wrapper around the service's HTTP function, then visits the order form or the
 * mailbox several times through the real screens. The service has booked the claim by the time the
 * answer is lost, so a later visit must deliver the goods without the first answer's help. The
 * wrapper has to be installed after startOnline has filled `service` and before the visit it
 * should disturb.
 */
import { beforeEach, expect, test } from "vitest";
import { engine, type Services } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import type { FakeAccounts } from "@/testing/fakeAccount";
import { savedGame } from "@/testing/savedGame";
import { type LobbyGame, startOnline } from "@/testing/startLobby";
import { vq } from "@/vq/scripts/vq";

let game: LobbyGame;
let service: FakeAccounts;
const user = () => GameManager.userManager.UserData;

beforeEach(async () => {
  ({ game, service } = await startOnline(savedGame({ UserData: { coin: 0, shell: 0 } })));
});

/** The service acts on the next request of this kind, but something happens to its answer. */
function hinderAnswer(path: string, happens: () => Promise<void>): void {
  // The service's own function is wrapped, not the one the engine uses now, so a second call
  // replaces an earlier wrapper instead of nesting in it.
  const { http } = service;
  let isOver = false;
  const hindered: Services["http"] = async (request) => {
    // The request goes through first: the service has already changed its records when the answer
    // is lost or held up.
    const answer = await http(request);
    if (isOver || !request.url.endsWith(path)) return answer;
    // Set before waiting, so that a repeated request during a delay is answered at once.
    isOver = true;
    await happens();
    return answer;
  };
  engine.services.http = hindered;
}
const loseAnswer = (path: string) => hinderAnswer(path, () => Promise.reject(new Error("The line broke")));
/**
 * 8000 ms outlast the 5 seconds that a visit runs after its touch, so the answer arrives while a
 * later visit is under way.
 */
const delayAnswer = (path: string) =>
  hinderAnswer(path, () => new Promise((arrive) => engine.clock.after(8000, arrive)));

/**
 * Closing the form first makes each call a fresh visit. The button is touched only while it is
 * active, so calling this again after a successful claim does no harm.
 */
async function claimOrder(): Promise<void> {
  vq.ui.closeUI(vq.ui.views.orderForm);
  await game.show(vq.ui.views.orderForm);
  const button = game.node("orderForm/view/bgFrame/orderList/view/content").children[0]!.get("btn_receive");
  if (button.active) await game.touch(button.worldPosition);
  await game.run(5);
  vq.ui.closeUI(vq.ui.views.rewardView);
}

async function claimMails(): Promise<void> {
  await game.show(vq.ui.views.emailView);
  await game.touch("emailView/view/btn_getAll");
  await game.run(5);
  for (const view of [vq.ui.views.rewardView, vq.ui.views.emailView]) vq.ui.closeUI(view);
}

const payOrder = () =>
  new Promise((done) => vq.vorrelSDK.createPayOrder(99, "8", 1, "400贝壳&800贝壳", done));

test("an order whose answer was lost brings its goods at the next try, once", async () => {
  await Promise.all([payOrder(), game.run(0.2)]);
  loseAnswer("getOrderReward");
  await claimOrder();
  expect(user().shell).toBe(0);
  for (let visits = 0; visits < 2; visits++) await claimOrder();
  expect(user().shell).toBe(800);
});

test("an order that another device has claimed meanwhile brings nothing here", async () => {
  await Promise.all([payOrder(), game.run(0.2)]);
  await game.show(vq.ui.views.orderForm);
  const [order] = service.orders.get(service.account("Anna").userId)!;
  const shown = game.node("orderForm/view/bgFrame/orderList/view/content").children[0]!;
  // Changed behind the open form, whose button still offers the claim. The touch therefore sends a
  // request that the service has to turn down.
  order!.status = 2;
  await game.touch(shown.get("btn_receive").worldPosition);
  await game.run(1);
  for (let visits = 0; visits < 2; visits++) await claimOrder();
  expect(user().shell).toBe(0);
});

test("a mail whose answer was lost brings its things at the next try, once", async () => {
  service.sendMail("Anna", { title: "Gold", rewards: [{ type: PROPTYPE.GOLD, count: 50 }] });
  loseAnswer("getMailRewards");
  const counts: number[] = [];
  for (let visits = 0; visits < 3; visits++) {
    await claimMails();
    counts.push(user().coin);
  }
  // The first visit loses the answer, the second brings the 50, and the third must not add another
  // 50.
  expect(counts).toEqual([0, 50, 50]);
  // Its note would travel with the save for good.
  const { LocalData, UserWelfare } = GameManager.userManager;
  expect([LocalData.openClaims.length, UserWelfare.claimed.length]).toEqual([1, 1]);
  // With the claimed mail gone from the service, the next visit to the mailbox has to drop both
  // notes about it.
  service.mails.clear();
  service.sendMail("Anna", { title: "Hello" });
  await claimMails();
  expect([LocalData.openClaims, UserWelfare.claimed]).toEqual([[], []]);
});

test("an answer that comes after the player has asked anew pays nothing a second time", async () => {
  await Promise.all([payOrder(), game.run(0.2)]);
  delayAnswer("getOrderReward");
  // The first visit's answer is held back, the second asks anew and is answered at once, and the
  // late answer then finds the order settled: 800, not 1600.
  for (let visits = 0; visits < 3; visits++) await claimOrder();
  expect(user().shell).toBe(800);

  service.sendMail("Anna", { title: "Gold", rewards: [{ type: PROPTYPE.GOLD, count: 50 }] });
  delayAnswer("getMailRewards");
  for (let visits = 0; visits < 3; visits++) await claimMails();
  expect(user().coin).toBe(50);
});
