/*
 * Drives the home screen and the screens reached from it: stage maps, partner search, settings,
 * gifts and tips. Most tests open a game from a save with chosen progress, then touch buttons or
 * trigger the events that the game itself uses, and read labels, nodes and player records. The
 * progress in the save decides which modes, cities and stages are open, so the numbers given to it
 * explain the expected results. Several tests press or trigger twice to show that something is
 * paid or added once.
 */
import { expect, test, vi } from "vitest";
import { Button, Label, node, type SceneNode, Skeleton, Sprite } from "@/engine";
import { textMeasure } from "@/engine/draw/textMeasure";
import { allHomeButtons } from "@/game/lobby/home/homeButtons";
import { SelectGameMode } from "@/game/services/gameData";
import type { UserLevel } from "@/game/services/records/UserLevel";
import { showMainRecord } from "@/game/services/save/showMainRecord";
import { overlap } from "@/testing/boxes";
import { type HeadlessGame, startGame } from "@/testing/headless";
import { nodeNamed } from "@/testing/nodes";
import { realLetters } from "@/testing/realLetters";
import { savedGame } from "@/testing/savedGame";
import { shownLines } from "@/testing/shownLines";
import { startLobby } from "@/testing/startLobby";
import { hearToasts } from "@/testing/toasts";
import { LanguageManager } from "@/vq/scripts/LanguageManager";
import { LanguageType } from "@/vq/scripts/LanguageType";

/** A game with its pools, and one screen open. */
type Screen = "home" | "assemble" | "selectLevel" | "mulSelectLevel" | "userInfo";

/**
 * The level record is merged into the save before the start, so the first screen is already built
 * from it.
 */
async function open(view: Screen, level: Partial<UserLevel> = {}) {
  const game = await startLobby(savedGame({ UserLevel: level }));
  await show(game, view);
  return game;
}

async function show(game: HeadlessGame, view: Screen) {
  game.vq.ui.openUI(game.vq.ui.views[view]);
  await game.run(1);
}

const text = (node: SceneNode) => node.need(Label).string;

test("only gift packs that can be had stand on the home screen, each once and by its own name", async () => {
  const game = await open("home");
  await game.run(3);
  const { GameManager, vq } = game;
  const { giftMgr, shopManager, ws } = GameManager;
  const column = game.node("home/view/giftNode");
  // Triggers the event that has the column filled again, then reads the names of what is visible;
  // hidden buttons stay among the children.
  const gifts = () => {
    vq.event.trigger(vq.event.events.GET_WS_DATA_SUCCESS);
    return column.children.filter(({ active }) => active).map((button) => text(button.get("Background/txt")));
  };
  expect(gifts()).toEqual([]);
  // A pack whose price is 0 appears even while the paid ones are held back.
  giftMgr.giftConf.set(2003, { ...giftMgr.giftConf.get(2003)!, price: 0 });
  expect(gifts()).toEqual(["灵蛇"]);
  // These two together bring out the packs that cost money.
  vq.common.gmStatus = 2;
  shopManager.quickPay = true;
  // Asked twice in a row, so a second filling must not add the same buttons again.
  expect([gifts(), gifts()]).toEqual(Array(2).fill(["火龙", "霸王龙", "灵蛇"]));
  expect(column.children.slice(0, 3).map(({ name }) => name)).toEqual(["1003", "1001", "2003"]);
  expect(column.children).toHaveLength(6);
  // Two ways for a pack to vanish: its state is switched off, or it has been bought often enough.
  // Of the three, only the free one remains.
  Object.assign(ws.wsconf.giftState[0]!, { isShop: false, isShow: false });
  for (let i = 0; i < 3; i++) giftMgr.buyGift(1001);
  expect(gifts()).toEqual(["灵蛇"]);
});

test("the home screen settles by itself", async () => {
  const game = await open("home");
  await game.run(3);
  const shown = game
    .node("home/view/leftBtnNode")
    .children.filter(({ active }) => active)
    .map(({ name }) => name);
  expect(shown).toEqual(["btn_signIn", "btn_rotary"]);
  // Stands for the start of a battle, upon which the home screen has to close without being told.
  game.vq.event.trigger(game.vq.event.events.Game_InGame);
  await game.run(1);
  expect(game.vq.ui.isShowing(game.vq.ui.views.home)).toBe(false);
});

test("with everything on, each button of the home screen has a place of its own", async () => {
  const game = await open("home");
  await game.run(4);
  const buttons = allHomeButtons.map(([name]) => nodeNamed(game.node("home/view"), name));
  const others = ["btn_welfare", "modes", "userInfo", "topNode/goldNode", "btn_startGame"];
  const fixed = others.map((path) => game.node(`home/view/${path}`));
  // Switched on by hand, whatever the conditions of each button say, to get the fullest screen
  // there can be.
  for (const button of buttons) button.active = true;
  // The height stays the same while the shape goes from 4:3 to more than 2:1.
  for (const frame of [
    [1000, 750],
    [1334, 750],
    [1750, 750],
  ] as const) {
    game.engine.screen.resize(frame[0], frame[1]);
    await game.run(0.1);
    const { safeRect } = game.engine.screen;
    // Buttons inside a closed parent remain out of sight and are not compared. The count below
    // keeps the test from passing with hardly anything to check.
    const shown = buttons.filter(({ activeInHierarchy }) => activeInHierarchy);
    expect(shown.length).toBeGreaterThan(20);
    for (const [i, button] of shown.entries()) {
      const own = button.worldBounds();
      // Each button meets those after it, so every pair is compared once, and the fixed parts are
      // added for all.
      const touched = [...shown.slice(i + 1), ...fixed].filter((other) => overlap(own, other.worldBounds()));
      // Frame and name stand on both sides so that a failure tells where it happened.
      expect([frame, button.name, touched.map(({ name }) => name)]).toEqual([frame, button.name, []]);
      // It is enough that a part of the button reaches into the safe area.
      expect(overlap(own, safeRect), button.name).toBe(true);
    }
  }
});

/** Windows of a tablet, a laptop, a phone and a phone with a camera in its screen. */
const WINDOWS: [width: number, height: number, notch: number][] = [
  [1024, 768, 0],
  [1334, 750, 0],
  [800, 360, 0],
  [852, 393, 59],
];

test("with everything on, no text of the home screen touches another or is too small, in any language", async () => {
  // Widths are measured with realLetters, since the overlaps found below depend on how wide each
  // line is.
  vi.spyOn(textMeasure, "line").mockImplementation(realLetters());
  const game = await open("home");
  await game.run(4);
  const home = game.node("home/view");
  for (const language of Object.values(LanguageType)) {
    LanguageManager.instance.setLanguage(language);
    // Repeated for every language, in case the switch has hidden some of them again.
    for (const [name] of allHomeButtons) nodeNamed(home, name).active = true;
    for (const window of WINDOWS) {
      game.engine.screen.resize(...window);
      await game.run(0.1);
      const lines = shownLines(home);
      // Gathers both kinds of fault in one list: letters under 18, with 0.1 allowed for rounding,
      // and boxes of two lines that overlap. A line is compared with those after it, so a pair is
      // reported once.
      const faults = lines.flatMap(({ text, fontSize, box }, i) => [
        ...(fontSize < 17.9 ? [`${text}: ${fontSize}`] : []),
        ...lines
          .slice(i + 1)
          .flatMap((other) => (overlap(box, other.box) ? [`${text} / ${other.text}`] : [])),
      ]);
      expect([language, window, faults]).toEqual([language, window, []]);
    }
  }
});

test("a camera in the screen covers no button, on either side, nor in the open drawer", async () => {
  const game = await open("home");
  await game.run(4);
  // Takes the last entry of WINDOWS, which must remain the phone with the camera: 852 by 393 with
  // a notch of 59.
  const [width, height, notch] = WINDOWS.at(-1)!;
  game.engine.screen.resize(width, height, notch);
  const home = game.node("home/view");
  for (const [name] of allHomeButtons) nodeNamed(home, name).active = true;
  // Opens the drawer, as its buttons don't count as active in the hierarchy before that.
  await game.touch("home/view/btn_welfare/welfareBg/face");
  await game.run(0.5);
  // The browser keeps some more free than the camera takes.
  const camera = (0.8 * notch * 750) / height;
  // For this phone the camera takes 0.8 × 59 × 750 / 393, about 90 units. Positions are counted
  // from the middle of the screen, so one edge serves for both sides.
  const edge = game.engine.screen.width / 2 - camera;
  const buttons = home.getComponentsInChildren(Button).filter(({ node }) => node.activeInHierarchy);
  // Proves that the drawer is open; otherwise its buttons would be missing from the check
  // unnoticed.
  expect(buttons.map(({ node }) => node.name)).toContain("btn_notice");
  const covered = buttons.filter(({ node }) => {
    const { x, width } = node.worldBounds();
    return x < -edge || x + width > edge;
  });
  expect(covered.map(({ node }) => node.name)).toEqual([]);
});

test("the wheel shows the city that the player is up to, in either mode", async () => {
  const game = await open("home", {
    curSectionData: [3, 1],
    passMaxSection: [3, 1],
    minCoopeartionLevel: [4],
  });
  const { customManager } = game.GameManager;
  const state = () => {
    const map = game.node("home/view/map");
    const wheel = map.get("cityPage");
    // The cards become a string with 1 for each visible one, so "00100" means that the third alone
    // is seen.
    return {
      cards: wheel.children.map(({ opacity }) => (opacity ? 1 : 0)).join(""),
      angle: wheel.angle,
      city: text(map.get("pageInfo/levelLayout/lbl_mapLevel")),
      stage: text(map.get("pageInfo/curLvLayout/lbl_curLevel")),
      chapter: customManager.curCustomLevel,
    };
  };
  // Sections count from 0 and labels from 1: the save's [3, 1] is chapter 3, stage 2.
  const tokyo = { cards: "00100", angle: 20, city: "3", stage: "2", chapter: 3 };
  expect(state()).toEqual(tokyo);
  await game.touch("home/view/modes/btn_cooperation");
  await game.run(0.5);
  // Co-operation has a single card and takes its stage from a record of its own, here 4. It also
  // changes the chapter, which has to be back at 3 after the return to stage mode.
  expect(state()).toEqual({ cards: "1", angle: 0, city: "1", stage: "4", chapter: 1 });
  await game.touch("home/view/modes/btn_stage");
  await game.run(0.5);
  expect(state()).toEqual(tokyo);
});

test("a save that arrives while a map is open leaves its city chosen", async () => {
  const game = await open("home", { curSectionData: [3, 1], passMaxSection: [3, 1] });
  const { vq, GameManager } = game;
  // Differs on purpose from the player's progress, which is in chapter 3. If the arriving save set
  // the chapter anew, it would read 3.
  GameManager.customManager.curCustomLevel = 1;
  await show(game, "selectLevel");
  vq.event.trigger(vq.event.events.UPLOAD_DATA_FINIFH);
  expect(GameManager.customManager.curCustomLevel).toBe(1);
});

test("the octopus and its city follow a save that arrives", async () => {
  const game = await open("home");
  const { vq, GameManager } = game;
  const { UserLevel } = GameManager.userManager;
  // The records are changed first and announced afterwards, as whatever listens to the event reads
  // them at that moment.
  UserLevel.curSectionData = [3, 1];
  UserLevel.headSkinsArr = [[10003, 0, true, true, 0, 0, 1]];
  showMainRecord();
  vq.event.trigger(vq.event.events.UPLOAD_DATA_FINIFH);
  await game.run(1);
  const head = game.node("home/view/octopus/Head").need(Skeleton);
  // Chapter 3 lies two steps of 60 degrees from the first, so an angle of about 120 gives 2.
  const { angle } = game.node("home/view/globe/cities");
  expect([head.data, Math.round(angle / 60)]).toEqual([expect.stringMatching("wukong"), 2]);
});

test("a save that goes further than the game still opens its screens", async () => {
  // All three values are meant to lie beyond what the game offers; looking them up must not stop a
  // screen from opening.
  const game = await startLobby(
    savedGame({
      UserData: { clawsID: Array(20).fill(1001) },
      UserLevel: { curSectionData: [9, 9], passMaxSection: [9, 9], minCoopeartionLevel: [55] },
    }),
  );
  for (const view of ["assemble", "selectLevel", "mulSelectLevel"] as const) {
    await show(game, view);
    expect(game.vq.ui.isShowing(game.vq.ui.views[view])).toBe(true);
  }
});

test("locked modes explain themselves and are not chosen", async () => {
  const game = await open("home");
  const toasts = hearToasts();
  await game.touch("home/view/modes/btn_endless");
  await game.touch("home/view/modes/btn_cooperation");
  await game.run(0.5);
  // A single toast, from the endless mode. Co-operation answers with a window instead, and the
  // chosen mode stays as it was.
  expect(toasts).toEqual(["功能暂未开放"]);
  expect(game.vq.ui.isShowing(game.vq.ui.views.commonTipView)).toBe(true);
  expect(game.GameManager.customManager.curSelectMode).toBe(SelectGameMode.STAGEMODE);
});

test("gifts of the host are paid once", async () => {
  const game = await open("home");
  const { vq, GameManager } = game;
  const toasts = hearToasts();
  const { events } = vq.event;
  const gold = () => GameManager.userManager.UserData.coin;
  // Result 2 is a failure: no coins, and a toast that says so.
  vq.event.trigger(events.ADD_SHORTCUT_RESULT, 2);
  expect([gold(), toasts.pop()]).toEqual([0, "快捷桌面添加失败"]);
  // Results 1 and 3 both count as success, yet the 1000 coins come once for the two.
  vq.event.trigger(events.ADD_SHORTCUT_RESULT, 1);
  vq.event.trigger(events.ADD_SHORTCUT_RESULT, 3);
  expect(gold()).toBe(1000);

  // Stands in for the host's profile page and reports 0 at once, so that just the time spent away
  // decides.
  vq.adMgr.openAwemeUserProfile = (answer: (code: number) => void) => answer(0);
  const button = game.node("home/view/rightNode/btn_followDouyin");
  button.active = true;
  // Presses the button, lets time pass as if the player were on the other page, and returns. Two
  // seconds are too short; four bring 888 coins, and a further visit brings a toast but no coins.
  const follow = (seconds: number) => {
    button.emit("touch-end");
    game.sleep(seconds * 1000);
    vq.event.trigger(events.onEnterForeground);
    return [gold(), toasts.pop()];
  };
  expect(follow(2)).toEqual([1000, "关注失败"]);
  expect(follow(4)).toEqual([1888, "领取成功"]);
  expect(follow(4)).toEqual([1888, "关注成功，奖励已领取"]);
});

test.each([
  { who: "a newcomer", passed: [1, 0], isTold: false },
  { who: "one who was ahead of the costumes", passed: [2, 1], isTold: true },
])("$who is told of the costumes: $isTold", async ({ passed, isTold }) => {
  const game = await open("home", { passMaxSection: passed as [number, number] });
  const { vq, GameManager } = game;
  // Marks the lesson on costumes as not yet done, which leaves the progress to decide who gets the
  // tip.
  GameManager.userManager.UserData.guides.guideOpenSkinBox = false;
  vq.event.trigger(vq.event.events.UpdateSkinTip);
  await game.run(0.5);
  expect(vq.ui.isShowing(vq.ui.views.commonTipView)).toBe(isTold);
  // The flag is cleared in both cases, also for the player who was shown nothing.
  expect(GameManager.userManager.UserData.isShowSkinTip).toBe(false);
});

test("the drawer's red dot speaks of what lies in the drawer only", async () => {
  const game = await startLobby(savedGame(), { host: "wx" });
  await show(game, "home");
  const { GameManager, vq } = game;
  const { UserDaily } = GameManager.userManager;
  // Triggers the change first so that the dots are worked out anew, then reads the one on the
  // sign-in button and the one on the drawer's handle.
  const dots = () => {
    vq.event.trigger(vq.event.events.CHANGE_SIGN_STATE);
    return ["leftBtnNode/btn_signIn/Background", "btn_welfare/welfareBg"].map(
      (path) => game.node(`home/view/${path}/red_point`).active,
    );
  };
  // The sign-in of the day is still open. Its button stands outside the drawer, so the handle
  // stays without a dot.
  expect([UserDaily.todayStatusState, ...dots()]).toEqual([0, true, false]);
  // Now something inside the drawer waits to be collected, and the handle shows it.
  GameManager.ws.wsconf.showCollectGift = true;
  expect(dots()).toEqual([true, true]);
  // With this award marked, the drawer has nothing left to announce, while the sign-in keeps its
  // dot.
  GameManager.userManager.FollowAward = 1;
  expect(dots()).toEqual([true, false]);
});

test("an empty drawer has no handle", async () => {
  const game = await startLobby(savedGame(), { host: "google" });
  await show(game, "home");
  const handle = game.node("home/view/btn_welfare");
  // On this host no button of the drawer is on at first, so the handle is hidden; switching one on
  // and announcing it brings the handle back.
  expect(handle.active).toBe(false);
  game.GameManager.ws.wsconf.showEmail = true;
  game.vq.event.trigger(game.vq.event.events.GET_WS_DATA_SUCCESS);
  expect(handle.active).toBe(true);
});

test("the stage map has its name and numbers before it has come in", async () => {
  const game = await open("home", { curSectionData: [3, 1], passMaxSection: [3, 1] });
  game.vq.ui.openUI(game.vq.ui.views.selectLevel);
  await game.until(() => game.vq.ui.isShowing(game.vq.ui.views.selectLevel));
  // Just a moment after the opening, while the map is still on its way in. Labels filled at the
  // end of that movement would fail here.
  await game.run(0.05);
  const header = game.node("selectLevel/view/header");
  expect([text(header.get("lbl_cityLevel")), text(header.get("lbl_maxLevel"))]).toEqual(["3", "2"]);
  expect(header.get("lbl_cityName").need(Sprite).picture).toContain("world1_3");
});

test("a stage is chosen only as far as the player has come, and paid once", async () => {
  const game = await open("selectLevel", { curSectionData: [1, 4], passMaxSection: [1, 4] });
  const { vq, GameManager } = game;
  const { customManager, userManager } = GameManager;
  const choose = (stage: number) => vq.event.trigger(vq.event.events.SelectLevel, stage);
  // White marks a stage that can be chosen. Progress [1, 4] opens the indexes 0 to 4, so the sixth
  // is dark.
  const looks = game.node("selectLevel/view/map/mapLevelPos").children.map(({ color }) => color === 0xffffff);
  expect(looks).toEqual([true, true, true, true, true, false]);
  // Index 5 has not been reached, and the choice remains at 4.
  choose(5);
  expect(customManager.curLittleLevel).toBe(4);
  choose(2);
  // Gives the octopus time to walk to the stage, where it stands 50 above the spot. Index 2 is
  // map_level3.
  await game.run(2);
  const octopus = game.node("selectLevel/view/map/octopusNode");
  const stage = game.node("selectLevel/view/map/mapLevelPos/map_level3");
  expect([octopus.x, octopus.y]).toEqual([stage.x, stage.y + 50]);

  // The third stage has a boss, of which the player is warned first.
  const start = "selectLevel/view/bottomBtn/btn_startGame";
  await game.touch(start);
  await game.run(0.5);
  expect(vq.ui.isShowing(vq.ui.views.bossLevelTip)).toBe(true);
  vq.ui.closeUI(vq.ui.views.bossLevelTip);

  // The first stage has no warning in between, so the button goes straight to the payment.
  choose(0);
  await game.run(1);
  userManager.UserData.power = 4;
  // Stamped with the present, so that no point grows back while the test runs. A stage costs 5,
  // and with 4 nothing is taken.
  userManager.UserData.powerTime = game.engine.now();
  const toasts = hearToasts();
  await game.touch(start);
  expect([toasts[0], userManager.UserData.power]).toEqual(["体力不足", 4]);
  await game.run(0.5);
  // The shortage has opened this window, which has to go before the button can be touched again.
  vq.ui.closeUI(vq.ui.views.freePower);
  // Enough for one start: two quick presses leave 6 - 5 = 1.
  userManager.UserData.power = 6;
  await game.touch(start);
  await game.touch(start);
  await game.run(0.5);
  expect(userManager.UserData.power).toBe(1);
  // All other screens are closed by then, the map included.
  expect(vq.ui.viewList.map(({ viewName }) => viewName)).toEqual([vq.ui.views.loading]);
});

test("the stage map returns to stage mode and keeps the chapter that its opener chose", async () => {
  const game = await open("home", { curSectionData: [3, 1], passMaxSection: [3, 1] });
  const { customManager } = game.GameManager;
  // Leaves stage mode, so that the map has something to restore.
  await game.touch("home/view/modes/btn_cooperation");
  customManager.curCustomLevel = 1;
  await show(game, "selectLevel");
  // Index 5 in chapter 1 is stage 10106. With the player's own chapter 3 the id would differ,
  // which shows that the opener's choice was kept.
  game.vq.event.trigger(game.vq.event.events.SelectLevel, 5);
  expect([customManager.curSelectMode, customManager.curLevelId]).toEqual([SelectGameMode.STAGEMODE, 10106]);
});

test.each([1, 10])(
  "the map of co-operation opens at stage %i when that was reached, on a tablet and when it is turned, too",
  async (number) => {
    const game = await startLobby(savedGame({ UserLevel: { minCoopeartionLevel: [number] } }), {
      frame: [1024, 768],
    });
    await show(game, "mulSelectLevel");
    const places = game.node("mulSelectLevel/view/mapScrollView/view/content/mapLevelPos").children;
    for (const [width, height] of [
      [1024, 768],
      [768, 1024],
    ]) {
      // The second size is the same tablet turned upright. The map must follow without being
      // opened again.
      game.engine.screen.resize(width, height);
      await game.run(0.5);
      const { x } = game.node("mulSelectLevel/view/octopusNode").worldPosition;
      // Every second child is the place of a stage: stage 10 is at index 18. Both positions are
      // read after the resize, as the map may have scrolled.
      expect(x).toBeCloseTo(places[2 * (number - 1)].worldPosition.x);
      // The octopus keeps at least 60 units from either side, so the stage reached is really in
      // view.
      expect(Math.abs(x)).toBeLessThan(game.engine.screen.width / 2 - 60);
    }
  },
);

test("a partner is found after a wait that can be ended, and only then the stage is paid", async () => {
  const game = await open("mulSelectLevel", { minCoopeartionLevel: [3], passMaxSection: [3, 0] });
  const { vq, GameManager } = game;
  const { customManager, userManager } = GameManager;
  const toasts = hearToasts();
  const choose = (stage: number) =>
    vq.event.trigger(vq.event.events.SELECT_MAPLEVEL, SelectGameMode.COOPERATION, stage);
  customManager.curSelectMode = SelectGameMode.COOPERATION;
  await show(game, "mulSelectLevel");
  // Stages count from 1 here. With 3 reached, 5 is refused because earlier ones are missing, and 0
  // is answered as something still to come.
  choose(5);
  choose(0);
  expect(toasts).toEqual(["需要通关前面的关卡", "敬请期待"]);
  choose(2);
  expect(customManager.curLittleLevel).toBe(2);

  await game.touch("mulSelectLevel/view/btn_startGame");
  await game.run(0.5);
  await game.touch("matching/view/panel/btn_cancel");
  // Long enough for a search to have ended by itself. After the cancel no partner may turn up, and
  // the 30 points stay whole.
  await game.run(15);
  expect([vq.ui.isShowing(vq.ui.views.matching), userManager.UserData.power]).toEqual([false, 30]);

  await game.touch("mulSelectLevel/view/btn_startGame");
  // The second search runs to its end. The 5 points are gone by the time the loading screen shows,
  // so the stage is paid when the partner is found.
  await game.until(() => vq.ui.isShowing(vq.ui.views.loading), 16);
  expect(userManager.UserData.power).toBe(25);
  expect(vq.ui.isShowing(vq.ui.views.mulSelectLevel)).toBe(false);
});

test("the volumes move in tenths and stop at their ends", async () => {
  const game = await open("userInfo");
  const { AudioMgr } = game.GameManager;
  const press = (button: string) => game.touch(`userInfo/view/bgFrame/infoLayout/settingBg/${button}`);
  // More presses than the music has tenths left, so it must stop at 0 rather than go below.
  for (let i = 0; i < 6; i++) await press("bgmNode/btn_bgmReduce");
  // Two down and one up end one tenth below the full volume.
  await press("soundNode/btn_soundReduce");
  await press("soundNode/btn_soundReduce");
  await press("soundNode/btn_soundAdd");
  expect([AudioMgr.volumeBGM, AudioMgr.volume]).toEqual([0, 0.9]);
});

test("the channel's advertising kit has room for buttons of its own", async () => {
  const game = await startGame({ storage: savedGame() });
  const { vq } = game;
  // Has to be set before the home screen is built, which is why this test starts the game itself
  // and waits for the screen instead of going through startLobby.
  vq.channelKit.addHomeButtons = (row) => row.addChild(node("offer", { size: [96, 104] }));
  await game.until(() => vq.ui.isShowing(vq.ui.views.home), 15);
  expect(game.node("home/view/channelNode/offer").activeInHierarchy).toBe(true);
});
