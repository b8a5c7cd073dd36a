/*
 * Follows the rank window from the order of its entries to a single row. The window tests start a
 * whole lobby, switch boards by clicking toggles and read labels by node path. Requests are either
 * counted in a fake account service or held back by a replaced getRankData, so that a test can
 * choose when an answer arrives.
 */
import { expect, test } from "vitest";
import { Label, type SceneNode, Toggle } from "@/engine";
import { RankItem } from "@/game/rewards/ranks/RankItem";
import { sortByStage } from "@/game/rewards/ranks/rankEntry";
import { GameManager } from "@/game/services/GameManager";
import { FakeAccounts } from "@/testing/fakeAccount";
import { fakeHost } from "@/testing/fakeHost";
import { savedGame } from "@/testing/savedGame";
import { startLobby } from "@/testing/startLobby";
import { vq } from "@/vq/scripts/vq";

const textOf = (node: SceneNode, path: string) => node.get(path).need(Label).string;
const stage = (level: number, data: string) => ({ level, data });

test("of players with the same best stage the faster stand first, and nobody else moves", () => {
  const list = [
    stage(1, "1001/9/4/0/70000"),
    stage(2, "1001/9/3/2/41000"),
    stage(3, "1001/9/3/1/5000"),
    stage(4, "1001/9/3/2/38000"),
    stage(5, "1001/9/3/2"),
  ];
  // The reversed input shows that places go by level first. Levels 2, 4 and 5 share the stage
  // 9/3/2, so they swap among places two, four and five: 38000 before 41000, and the entry without
  // a time last.
  expect(sortByStage(list.toReversed()).map(({ level }) => level)).toEqual([1, 4, 3, 2, 5]);
});

test("a board is asked for once in ten minutes, and the player has a row of his own", async () => {
  const game = await startLobby(savedGame({ UserData: { clawsID: [1001, 1002] } }));
  const service = new FakeAccounts();
  const asked = () => service.requests.filter(({ path }) => path === "getRankData").length;
  const { views } = vq.ui;
  const part = (path: string) => game.node(`rankView/view/${path}`);
  const open = async () => {
    vq.ui.closeUI(views.rankView);
    await game.show(views.rankView);
  };
  await open();
  expect(part("notRank").active).toBe(true);

  await service.enter("Anna");
  service.rank("Bert", 4, 900, { clawsID: "1001,1002,1003", fight: 900 });
  service.rank("Bert", 5, 14, { clawsID: "1001", curCustomLevel: 2, curLittleLevel: 4, passTime: 65000 });
  service.failing.set("getRankData", 5);
  game.sleep(600_000);
  await open();
  await open();
  // A failed answer starts the pause as well: the second of the two openings sends no further
  // request, and no row of the player's own appears.
  expect([asked(), part("notRank").active, part("myRank").children.length]).toEqual([1, true, 0]);

  service.failing.clear();
  game.sleep(600_000);
  await open();
  await open();
  expect([asked(), part("notRank").active]).toEqual([2, false]);
  const [first] = part("rankList/view/content").children;
  expect([textOf(first!, "infoNode/lbl_nickName"), textOf(first!, "infoNode/lbl_fight")]).toEqual([
    "Bert",
    "战力:900",
  ]);
  const [own] = part("myRank").children;
  expect(own!.get("infoNode/notIn").active).toBe(true);
  expect(textOf(own!, "infoNode/lbl_fight")).toBe(`战力:${GameManager.shopManager.getAllFight()}`);

  part("ToggleContainer/toggle_stage").need(Toggle).click();
  await game.run(0.5);
  const [stageRow] = part("rankList/view/content").children;
  // curLittleLevel counts from 0, so 4 is shown as stage 5. The passTime of 65000 milliseconds
  // becomes 1 minute 5 seconds below.
  expect(textOf(stageRow!, "infoNode/lbl_fight")).toBe("最高记录:袋鼠市第5关");
  expect(textOf(stageRow!, "infoNode/lbl_time")).toBe("最快时间:1分5秒");
  // The stage board has a pause of its own: it is asked for at once, though the power board was
  // fetched a moment before.
  expect([asked(), part("myRank").children.length]).toEqual([3, 0]);
});

test("a slow board is awaited, whichever is looked at meanwhile and however often the window opens", async () => {
  const game = await startLobby();
  const answers: (() => void)[] = [];
  // push returns the new length, so the comparison makes the function return true while the answer
  // itself waits in the list.
  vq.vorrelSDK.getRankData = (_type, _count, done) =>
    answers.push(() => done?.(0, "", { rankList: [{ data: "1001/9" }] })) > 0;
  const part = (path: string) => game.node(`rankView/view/${path}`);
  const open = (tab: string) => part(`ToggleContainer/${tab}`).need(Toggle).click();
  const isEmpty = () => part("notRank").active;
  await game.show(vq.ui.views.rankView);
  open("toggle_stage");
  open("toggle_power");
  expect([answers.length, isEmpty()]).toEqual([2, false]);
  vq.ui.closeUI(vq.ui.views.rankView);
  await game.show(vq.ui.views.rankView);
  answers[1]!();
  // The stage answer arrives first and leaves the power board, which is on show, still waiting.
  // The other answer then fills it, although the window was closed and reopened after the request.
  expect(isEmpty()).toBe(false);
  answers[0]!();
  const rows = part("rankList/view/content").children.filter(({ active }) => active);
  expect([answers.length, rows.length]).toEqual([2, 1]);
});

test.each([
  [true, { canvas: { width: 900 } }],
  [false, undefined],
])("the friends have a tab (%s) where the host can draw them", async (isShown, context) => {
  const hostObject = fakeHost({ getOpenDataContext: () => context });
  const game = await startLobby(savedGame(), { host: "qq", hostObject });
  // The setting is on in both cases, so the host's context alone decides whether the tab appears.
  game.GameManager.ws.wsconf.isOpenFriendRank = true;
  game.vq.ui.openUI(game.vq.ui.views.rankView);
  await game.run(1);
  expect(game.node("rankView/view/ToggleContainer/toggle_friend").active).toBe(isShown);
});

test("entries come as texts too, or without a score", async () => {
  await startLobby();
  const row = GameManager.resManager.uiPool.getPool("rankItem")!.get();
  const show = (data: string | undefined, index: number) =>
    row.need(RankItem).init({ data: { data }, rankType: 1, index, isMy: false });
  show("1001,1002,1003/540/2/4", 2);
  const hands = row.get("infoNode/octopusNode/octopusHand").children;
  // Three hands stand 120 degrees apart, beginning at 180: 180, 300 and 420, which is 60 once the
  // whole turn is taken off.
  expect(hands.map(({ angle }) => angle % 360)).toEqual([180, 300, 60]);
  expect([row.get("infoNode/lbl_time").active, row.get("infoNode/lbl_fight").y]).toEqual([false, 0]);
  expect(row.get("infoNode/lbl_index").active).toBe(false);
  show(undefined, 4);
  expect([row.get("infoNode").active, row.get("lbl_notInfo").active]).toEqual([false, true]);
});
