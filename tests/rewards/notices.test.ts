/*
 * Checks the notice board, its tabs, pictures and the way onward, and the plane that carries
 * running news. The tests put page data into `vq.common.noticeData` before the board is shown,
 * because it is drawn from there, and then read the nodes or the screens that open. Pictures come
 * from a stub of fixed size, so nothing is loaded from a network.
 */
import { beforeEach, expect, test } from "vitest";
import { Button, RichText } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { type LobbyGame, startLobby } from "@/testing/startLobby";
import type { NoticePage } from "@/vq/scripts/remoteRecords";
import { vq } from "@/vq/scripts/vq";

let game: LobbyGame;
beforeEach(async () => {
  game = await startLobby();
  game.engine.services.fetcher.openPicture = async () => ({ width: 800, height: 400 });
});

const icons = (count: number) =>
  Array.from({ length: count }, (_, i) => ({
    icon: `https://a.invalid/${i}.png`,
    posX: 190 * i,
    posY: 0,
    desc: `${i}`,
  }));
const page = (path: string) => game.node(`notice/view/frame/page/${path}`);

test("each tab shows its own page, and its pictures are previewed once", async () => {
  const previews: string[][] = [];
  // The preview is replaced by a record of its calls, so that a click that fires twice shows up as
  // two entries.
  vq.adMgr.previewImage = (addresses) => previews.push(addresses);
  vq.common.noticeData = {
    1: { title: "A", iconList: icons(3) },
    2: { content: "<b>B</b>", iconList: icons(1) },
  };
  await game.show(vq.ui.views.notice);
  await game.touch("notice/view/toggles/toggle2");
  await game.run(0.3);
  const area = page("list/view/content/iconList");
  // The second page has one picture, but the three nodes of the first are kept and the surplus
  // ones hidden. Clicking the reused node must open one preview; a handler left over from the
  // first page would add another.
  expect(area.children.map(({ active }) => active)).toEqual([true, false, false]);
  area.children[0]!.need(Button).click();
  expect(previews).toEqual([["https://a.invalid/0.png"]]);
  // There is no data under 4, so the page gives way to the note for an empty board.
  await game.touch("notice/view/toggles/toggle4");
  expect([page("").active, game.node("notice/view/frame/empty").active]).toEqual([false, true]);
});

// Every object inherits "constructor", so a plain lookup among the views would find something
// under that name. It must not be taken for a screen.
test.each<[string, string | undefined, boolean]>([
  ["a screen", "storeView", true],
  ["no screen of the game", "constructor", false],
  ["nothing", undefined, false],
])("the large picture leads to %s", async (_name, sceneName, opens) => {
  const bigIcon: NoticePage["bigIcon"] = { icon: "https://a.invalid/big.png", sceneName };
  vq.common.noticeData = { 1: { bigIcon } };
  await game.show(vq.ui.views.notice);
  expect(page("bigIcon/window").width).toBe(548);
  // Any name shows the button, even an unknown one. The click below is sent directly to the
  // component, so it is tried even where the button is hidden.
  expect(page("bigIcon/btnForward").active).toBe(Boolean(sceneName));
  page("bigIcon/btnForward").need(Button).click();
  await game.run(0.5);
  expect(vq.ui.isShowing(vq.ui.views.storeView)).toBe(opens);
});

test("the board leads on to what the player should see next", async () => {
  const opened: string[] = [];
  vq.event.add(vq.event.events.UpdateSkinTip, game, () => opened.push("skin tip"));
  const { userManager } = GameManager;
  // With state 0 the board leads to the sign-in, with 2 to the skin tip. The sign-in is closed
  // after each round so that it can't be counted again in the next.
  for (const state of [0, 2]) {
    userManager.todayStatusState = state;
    await game.show(vq.ui.views.notice);
    await game.touch("notice/view/btn_close");
    await game.run(0.5);
    if (vq.ui.isShowing(vq.ui.views.signInView)) opened.push("sign-in");
    vq.ui.closeUI(vq.ui.views.signInView);
  }
  expect(opened).toEqual(["sign-in", "skin tip"]);
});

test("running news pass one after the other, then the plane leaves", async () => {
  const { noticeManager } = GameManager;
  noticeManager.pushContent("One");
  noticeManager.pushContent("Two");
  await game.run(0.2);
  const text = game.node("noticeTips/view/line/plane/hover/window/content");
  // Both news use the same text node, so its string tells which one is passing.
  const shown = () => text.need(RichText).string;
  expect([shown(), text.x <= 200]).toEqual(["One", true]);
  await game.until(() => shown() === "Two", 5);
  await game.until(() => !vq.ui.isShowing(vq.ui.views.noticeTips), 6);
});
