/*
 * Follows invitations from sending them to claiming the rewards, with a fake account service
 * standing in for the friends. The test reads the progress from the pictures of the ten places on
 * the screen. It closes and reopens that screen whenever the service has changed, so the places
 * show the new state.
 */
import { beforeEach, expect, test } from "vitest";
import { Label, Sprite } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { INVITE_TYPE } from "@/platform/platformTypes";
import type { FakeAccounts } from "@/testing/fakeAccount";
import { savedGame } from "@/testing/savedGame";
import { type LobbyGame, startOnline } from "@/testing/startLobby";
import { hearToasts } from "@/testing/toasts";
import { vq } from "@/vq/scripts/vq";

let game: LobbyGame;
let service: FakeAccounts;
beforeEach(async () => {
  ({ game, service } = await startOnline(savedGame({ UserData: { coin: 0, debris: 0 } })));
});

const places = () => game.node("inviteView/view/List/content").children;
/**
 * Takes the state from the picture's name, so place-ready gives "ready". Any other name makes the
 * match fail and stops the test.
 */
const states = () => places().map((place) => /place-(\w+)/.exec(place.get("place").need(Sprite).picture)![1]);
test("an invitation is sent, friends come, and each reward is claimed once", async () => {
  const sent: string[] = [];
  // Keeps only the query of the link, which carries the number of the invitation.
  vq.adMgr.share = (_place, _done, _time, query = "") => sent.push(query);
  const toasts = hearToasts();
  await game.show(vq.ui.views.invite);
  expect(states()).toEqual(Array(10).fill("free"));
  await game.touch("inviteView/view/btn_invite");
  await game.run(0.2);
  const [shareId] = [...service.shares.keys()];
  expect(sent).toEqual([`shareID=${shareId}&shareType=${INVITE_TYPE.INVITE_GIFT}`]);

  // Each invitation has a number of its own, and friends may follow any of them.
  await game.touch("inviteView/view/btn_invite");
  await game.run(0.2);
  const second = [...service.shares.keys()][1];
  for (const friend of ["Bob", "Cleo"]) service.accept(shareId!, friend);
  // Bob follows both, and is still one friend.
  for (const friend of ["Bob", "Dan"]) service.accept(second!, friend);
  vq.ui.closeUI(vq.ui.views.invite);
  await game.show(vq.ui.views.invite);
  // Four follow-ups come from three people, so three places are ready and the fourth is still
  // free.
  expect(states().slice(0, 4)).toEqual(["ready", "ready", "ready", "free"]);
  expect(game.node("inviteView/view/joined/invite_num").need(Label).string).toBe("3");
  const { userManager } = GameManager;
  const button = places()[1]!.get("btn_invite").worldPosition;
  await game.touch(button);
  await game.run(0.5);
  // The pop-up with the reward has to go before the second touch can reach the button.
  vq.ui.closeUI(vq.ui.views.getReward);
  await game.touch(button);
  // Only 10 shards after two touches; the second merely brings the message that the reward is
  // taken.
  expect([userManager.UserData.debris, states()[1]]).toEqual([10, "claimed"]);
  expect(toasts).toEqual(["领取成功", "该奖励已领取"]);

  // They are no friends of whoever logs in next.
  vq.ui.closeUI(vq.ui.views.invite);
  // The game runs on while the login is under way, instead of standing still until it has ended.
  await Promise.all([service.enter("Eve"), game.run(1)]);
  await game.show(vq.ui.views.invite);
  expect(states()).toEqual(Array(10).fill("free"));
});
