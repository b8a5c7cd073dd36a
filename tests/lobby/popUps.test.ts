/*
 * Opens lobby dialogs in a headless game and checks what they show, what they pay and how often
 * they answer. A fresh lobby is started before each test from a save with 1000 shell and 0 coin.
 * The videos it asks for are collected in a shared list, so the test decides whether one is
 * watched or closed early. Views are opened by key, given half a second, and then driven by
 * touches.
 */
import { beforeEach, expect, test } from "vitest";
import { Label } from "@/engine";
import type { TipContent } from "@/game/lobby/dialogs/TipContent";
import type { RewardEntry } from "@/game/rewards/items/rewards";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import type { HeadlessGame } from "@/testing/headless";
import { middleOf } from "@/testing/nodes";
import { savedGame } from "@/testing/savedGame";
import { startLobby } from "@/testing/startLobby";
import { vq } from "@/vq/scripts/vq";

let game: HeadlessGame;
/** Rewarded videos that run, to be ended by the test. */
let videos: { earned: () => void; closed?: () => void }[];

beforeEach(async () => {
  // Emptied for each test, so that videos[0] is the first video this test asked for.
  videos = [];
  const storage = savedGame({ UserData: { shell: 1000, coin: 0 }, UserDaily: { tempLeftCount: 2 } });
  game = await startLobby(storage, { video: (_name, earned, closed) => videos.push({ earned, closed }) });
});

type View = "getReward" | "rewardView" | "commonTipView" | "useTipView" | "TempLifeTip" | "receiveReward";

async function open(view: View, ...data: unknown[]): Promise<void> {
  const path: string = vq.ui.views[view];
  vq.ui.openUI(path, null, null, ...data);
  await game.run(0.5);
}

const isShowing = (view: View) => vq.ui.isShowing(vq.ui.views[view]);
/**
 * Amounts of zero, to be spread into a reward so that a test names only the one it is about.
 */
const nothing = { goldCount: 0, shellCount: 0, powerCount: 0, debrisCount: 0 };

test("a touch anywhere closes the money pop-up once, and what follows may open it again", async () => {
  const log: string[] = [];
  vq.event.add(vq.event.events.CLOSE_GETREWARD, log, () => log.push("closed"));
  // Opens the same view again from inside its own confirm callback, while the first pop-up is
  // still being closed.
  const next = () => {
    log.push("confirmed");
    vq.ui.openUI(vq.ui.views.getReward, null, null, { ...nothing, hp: 1 });
  };
  await open("getReward", { ...nothing, goldCount: 300, confirm: next });
  const shown = () =>
    game
      .node("getReward/view/bgFrame/slots")
      .children.filter(({ active }) => active)
      .map((slot) => slot.get("num").need(Label).string);
  expect(shown()).toEqual(["300"]);
  await game.touch({ x: 0, y: -300 });
  // Follows the first touch without a pause. It must neither confirm a second time nor close the
  // pop-up that next has just opened.
  await game.touch({ x: 0, y: -300 });
  await game.run(0.5);
  expect(log).toEqual(["confirmed", "closed"]);
  // Only the new content is left: the slot with 300 is gone and hp has taken its place.
  expect(shown()).toEqual(["hp + ∞"]);
});

const { CLAWS, HEAD_SKIN, PET, GOLD } = PROPTYPE;
const reward = (type: PROPTYPE, id: number, count = 1): RewardEntry => ({ type, id, count });

// Two rewards or one fill the row with as many cells, while eight leave it empty and go to the
// list instead. The equip button appears for the head skin with claws, but not for gold, nor for
// the pet, where hide is set.
test.each([
  { rewards: [reward(HEAD_SKIN, 10002), reward(CLAWS, 1005, 3)], equip: true, row: 2 },
  { rewards: [reward(PET, 10000002)], hide: true, equip: false, row: 1 },
  { rewards: Array.from({ length: 8 }, () => reward(GOLD, 2, 5)), equip: false, row: 0 },
])("the list shows $row cells in its row; equip button: $equip", async ({ rewards, hide, equip, row }) => {
  await open("rewardView", rewards, true, hide);
  expect(game.node("rewardView/view/bgFrame/row").children).toHaveLength(row);
  expect(game.node("rewardView/view/bgFrame/list").active).toBe(row === 0);
  expect(game.node("rewardView/view/btnLayout/btn_equip").active).toBe(equip);
});

test("dialogs answer once, closing means cancelling", async () => {
  const answers: string[] = [];
  const content: TipContent = {
    isShowConfirm: true,
    isShowClose: true,
    isShowCancel: false,
    cancelTip: "取消",
    confirnTip: "确定",
    contents: [
      { type: 1, content: "是否获得" },
      { type: 2, content: "texture/commonUI/gold" },
      { type: 1, content: "金币" },
    ],
    // Each callback logs its own word, which shows that closing answers "cancel" and not "close".
    cancelFunc: () => answers.push("cancel"),
    confirmFunc: () => answers.push("confirm"),
    closeFunc: () => answers.push("close"),
  };
  await open("commonTipView", content);
  // The two texts are joined into one label; the picture between them adds no characters.
  expect(game.node("commonTipView/view/panel/lbl_tip").need(Label).string).toBe("是否获得金币");
  // A second finger rests on the other answer.
  const other = middleOf(game.node("commonTipView/view/panel/btnBox/btn_confirm"));
  // Finger 1 goes down on confirm before the dialog is closed. Neither lifting it afterwards nor
  // touching the same place again may add "confirm" to the "cancel" already given.
  game.engine.input.touchStart(1, other.x, other.y);
  await game.touch("commonTipView/view/panel/btn_close");
  game.engine.input.touchEnd(1, other.x, other.y);
  await game.touch(other);
  await open("useTipView", content);
  // This view makes one child for each of the three contents, the picture included.
  expect(game.node("useTipView/view/panel/box").children).toHaveLength(3);
  await game.touch("useTipView/view/panel/btnBox/btn_confirm");
  await game.touch("useTipView/view/panel/btnBox/btn_confirm");
  expect(answers).toEqual(["cancel", "confirm"]);
});

test("a life is bought once for two quick taps, and a refused purchase leaves the choice", async () => {
  const { UserData } = GameManager.userManager;
  const answers: boolean[] = [];
  const offer = () => open("TempLifeTip", 10101, (gotLife: boolean) => answers.push(gotLife));
  await offer();
  await game.touch("TempLifeTip/view/btn_confirm");
  await game.touch("TempLifeTip/view/btn_confirm");
  await game.run(0.5);
  // One life costs 200, so 1000 becomes 800. If the second tap counted too, 600 shell and two
  // lives would be left.
  expect(UserData).toMatchObject({ shell: 800, tempLife: 1 });
  // Too little for the price of 200, so the next purchase is refused.
  UserData.shell = 10;
  await offer();
  await game.touch("TempLifeTip/view/btn_confirm");
  expect(isShowing("TempLifeTip")).toBe(true);
  vq.ui.closeUI(vq.ui.views.freeShell);
  await game.run(0.5);
  vq.ui.closeUI(vq.ui.views.freeShell);
  await game.touch("TempLifeTip/view/btn_close");
  // The purchase answers true and closing answers false. The refused tap between them gives no
  // answer, since the choice is still open.
  expect(answers).toEqual([true, false]);
});

test("a code with a video pays once it is watched, and can be tried again", async () => {
  await open("receiveReward", [reward(GOLD, 2, 70)], { id: 5, triggerType: 1, lookVideo: true });
  const confirm = "receiveReward/view/panel/btn_confirm";
  await game.touch(confirm);
  // The first video ends without being earned. The dialog has to stay usable, because the next
  // touch must ask for a second video.
  videos[0].closed?.();
  await game.touch(confirm);
  videos[1].earned();
  await game.run(1);
  // Coin began at 0, so 70 is exactly one payment.
  expect(GameManager.userManager.UserData.coin).toBe(70);
  // The video that was broken off does not use up a try of the code.
  expect(GameManager.userManager.getRedeemCodeData(5, 1).times).toBe(1);
  expect(isShowing("receiveReward")).toBe(false);
});

test("the reward for the time away waits until the player is at home", async () => {
  const { home, assemble, offline } = vq.ui.views;
  GameManager.ws.wsconf.showOffline = true;
  vq.ui.open(home);
  // Laid over home, so that home is open but the player is elsewhere when the event comes.
  vq.ui.open(assemble);
  await game.run(1);
  vq.event.trigger(vq.event.events.UPLOAD_DATA_FINIFH);
  await game.run(1);
  expect(vq.ui.isShowing(offline)).toBe(false);
  // With this view gone the player is at home, and the waiting reward may appear without another
  // event.
  vq.ui.closeUI(assemble);
  await game.until(() => vq.ui.isShowing(offline));
});
