/*
 * Builds the city map screen and the prefab for one tentacle of its octopus. The map holds six
 * stages joined by lines; header, rewards, start button and side buttons lie around it.
 * SelectLevelView reaches the nodes by path and fills in pictures, numbers and visibility when it
 * is shown, so a name changed here must be changed there too.
 */
import { BlockInput, Button, definePrefab, node, type Part, part } from "@/engine";
import { bobbing, cover, picture, pulsing, roundButton, screen, stick, text, words } from "@/ui";
import { staminaBar } from "../bars/bars";
import { BtnGM } from "../buttons/BtnGM";
import { sideButton } from "../buttons/lobbyButtons";
import { FitMap } from "./FitMap";
import { cityHeader, octopusFigure, path, rewardStrip, stageLooks } from "./mapPieces";
import { SelectLevelView } from "./SelectLevelView";

/** The same on every city's map. */
const PLACES: [number, number][] = [
  [-533, -103],
  [-345, 3],
  [-133, -99],
  [95, 3],
  [299, -101],
  [519, -1],
];

/**
 * Hidden and without a picture until SelectLevelView.showBosses finds a boss for the stage and
 * loads its image.
 */
const bossTip = () =>
  node(
    "bossTip",
    { y: 84, active: false },
    [bobbing(6, 0.8)],
    [
      picture("frame", "boss-frame"),
      picture("img", "", { y: 6, box: [80, 80] }),
      text("sign", "首领", { y: -30, size: [84, 34], font: 25, edge: "red" }),
    ],
  );

/**
 * Names count from 1 while indices count from 0: the first place becomes map_level1, which
 * SelectLevelView looks up as index + 1.
 */
const stage = ([x, y]: [number, number], i: number) =>
  node(`map_level${i + 1}`, { x, y }, [], [stageLooks(String(i + 1)), bossTip()]);

/**
 * Six places give five lines, and line1 joins the first place to the second. SelectLevelView
 * lights lines by that order. The octopus comes last, so that it stands before the stages.
 */
const map = () =>
  node(
    "map",
    { size: [1574, 750] },
    [part(FitMap)],
    [
      // Until the city's own picture is there.
      cover("sea", 0x8fd6ee),
      picture("map", "", { size: [1574, 750] }),
      node(
        "lines",
        {},
        [],
        PLACES.slice(1).map((place, i) => path(`line${i + 1}`, PLACES[i], place)),
      ),
      node("mapLevelPos", {}, [], PLACES.map(stage)),
      octopusFigure(true),
    ],
  );

/**
 * SelectLevelView.showHeader writes the player's current stage into lbl_maxLevel, counted from 1.
 */
const header = () =>
  cityHeader(
    "header",
    [],
    [
      picture("pill", "pill", { x: 0, y: -60, size: [190, 42] }),
      text("lbl_current", "当前关卡", { x: -24, y: -59, size: [120, 32], font: 23, edge: "blue" }),
      text("lbl_maxLevel", "1", { x: 58, y: -59, size: [40, 34], font: 27, edge: "yellow" }),
    ],
  );

/** Also used by the co-operation map. */
export const startButton = (parts: Part[] = []) =>
  picture(
    "btn_startGame",
    "btn-green-l-normal",
    { size: [316, 101], scale: 1.14, parts: [part(Button), ...parts] },
    [
      picture("tipFrame", "frame-selected", {
        size: [342, 124],
        active: false,
        parts: [pulsing],
      }),
      words("lbl_startGame", "res/texture/homeUI/lbl_startGame", {
        y: 20,
        scale: 0.92,
      }),
      picture("cost", "pill", { y: -20, size: [112, 36], opacity: 190 }),
      picture("bolt", "res/texture/icon/power", { x: -22, y: -19, box: [32, 32] }),
      text("lbl_needPower", "5", { x: 16, y: -19, size: [44, 32], font: 26, edge: "green" }),
    ],
  );

// The view's native advertisement names the path view/bottomBtn, so that node matters beyond the
// button in it. btn_moreGame starts hidden, and the view turns it on only for some hosts.
definePrefab("res/prefab/view/selectLevel", () =>
  screen(
    "selectLevel",
    part(SelectLevelView, { aniType: "fadeIn" }),
    [
      map(),
      header(),
      rewardStrip([1, 2]),
      node("bottomBtn", { size: [360, 116] }, [stick({ right: 32, bottom: 22 })], [startButton()]),
      roundButton("btn_return", "back", { parts: [stick({ left: 24, top: 16 })] }),
      sideButton("btn_moreGame", "res/texture/icon/moreGame", "更多游戏", {
        active: false,
        y: 160,
        parts: [stick({ left: 36 })],
      }),
      staminaBar("powerNode", { parts: [stick({ right: 36, top: 20 })] }),
      node(
        "GM",
        { size: [96, 104], y: 210 },
        [stick({ right: 36 }), part(BtnGM)],
        [sideButton("btn_GM", "res/texture/icon/GM", "GM")],
      ),
    ],
    [
      // The map itself may be smaller than the window.
      node("shield", { size: [4000, 2400] }, [part(BlockInput)]),
    ],
  ),
);

// OctopusFigure gives the first hand 180 degrees: that swings the picture from 52 below the centre
// to 52 above and turns it upright again. The second of two hands gets 360 and hangs below,
// pointing down.
definePrefab("res/prefab/component/octopHand", () =>
  // The pictures point up and a hand's angle is that of its far side.
  node("octopHand", {}, [], [picture("img", "", { y: -52, angle: 180, box: [62, 62] })]),
);
