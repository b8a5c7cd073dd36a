/*
 * Types codes into the redeem screen and checks what is paid and which message appears when a code
 * is refused. Each test starts from a save without coins, so the balance at the end is exactly
 * what the codes have paid. The tests of limits put their own table in place and go through the
 * keypad, while the last one opens the reward screen directly and decides itself when the videos
 * end.
 */
import { beforeEach, expect, test } from "vitest";
import { Label } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import { savedGame } from "@/testing/savedGame";
import { type LobbyGame, startLobby } from "@/testing/startLobby";
import { hearToasts } from "@/testing/toasts";
import type { RedeemCodeEntry } from "@/vq/scripts/remoteRecords";
import { vq } from "@/vq/scripts/vq";

let game: LobbyGame;
let toasts: string[];

beforeEach(async () => {
  game = await startLobby(savedGame({ UserData: { coin: 0 } }));
  toasts = hearToasts();
});

const reward = [{ type: PROPTYPE.GOLD, id: 2, count: 70 }];
const enter = async (digits: string) => {
  await game.show(vq.ui.views.redeemCode);
  for (const digit of digits) await game.touch(`redeemCode/view/btnLayout/btn${digit}`);
  await game.touch("redeemCode/view/btn_confirm");
  // The second tap on confirm is deliberate: a hasty player must not redeem the code twice.
  await game.touch("redeemCode/view/btn_confirm");
  await game.run(2);
};

test("18 digits fit, and the hint returns when they are gone", async () => {
  await game.show(vq.ui.views.redeemCode);
  const display = game.node("redeemCode/view/display");
  // One press more than fits: the 19th digit is dropped and 18 sevens remain.
  for (let i = 0; i < 19; i++) await game.touch("redeemCode/view/btnLayout/btn7");
  expect(display.get("lbl_str").need(Label).string).toBe("7".repeat(18));
  await game.touch("redeemCode/view/btnLayout/btn11");
  await game.touch("redeemCode/view/btnLayout/btn3");
  // The hint stays hidden while there is text, and comes back once btn10 has left the display
  // empty.
  expect(display.get("lbl_tips").active).toBe(false);
  await game.touch("redeemCode/view/btnLayout/btn10");
  expect(display.get("lbl_tips").active).toBe(true);
  await game.touch("redeemCode/view/btn_confirm");
  expect(toasts).toEqual(["无效的兑换码"]);
});

test.each<[string, Partial<RedeemCodeEntry>, number, string]>([
  ["for good", { triggerType: 1, tirggerTimes: 1 }, 1, "您已领取过该奖励"],
  ["for the day", { triggerType: 2, tirggerTimes: 2 }, 2, "该兑换码今日已达到上限"],
  ["for ever", { triggerType: 1, tirggerTimes: -1 }, 3, ""],
  ["expired", { isOverDue: "0" }, 0, "该兑换码已经失效"],
])("a code can be used as often as its table says: %s", async (_name, limits, uses, refusal) => {
  // The limits are spread last, so a row of the table can add to or override the fields of the
  // entry.
  vq.common.setRedeemCodeData({ reward: [{ id: 5, str: "123", reward, ...limits }] });
  for (let i = 0; i < uses; i++) {
    await enter("123");
    await game.touch("receiveReward/view/panel/btn_confirm");
    await game.run(0.5);
  }
  // Each use pays 70, so the code with two uses a day gives 140 and the expired one gives 0.
  expect(GameManager.userManager.UserData.coin).toBe(70 * uses);
  if (!refusal) return;
  // Emptied in place, because toasts has to stay the same array that the listener fills.
  toasts.length = 0;
  await enter("123");
  expect(toasts[0]).toBe(refusal);
  expect(vq.ui.isShowing(vq.ui.views.receiveReward)).toBe(false);
});

test("a code for one use isn't paid again when a late video ends behind a second one", async () => {
  const videos: (() => void)[] = [];
  // Keeps the callbacks instead of calling them, so both videos are still running when the second
  // tap comes.
  vq.channelKit.showRewardedVideo = (_placement, earned) => void videos.push(earned);
  const code = { id: 5, triggerType: 1, tirggerTimes: 1, lookVideo: 1 };
  await game.show(vq.ui.views.receiveReward, reward, code);
  for (let taps = 0; taps < 2; taps++) await game.touch("receiveReward/view/panel/btn_confirm");
  for (const earned of videos) earned();
  // Both videos were started, but only the first to end pays its 70; by the second the single use
  // is gone.
  expect([videos.length, GameManager.userManager.UserData.coin]).toEqual([2, 70]);
});
