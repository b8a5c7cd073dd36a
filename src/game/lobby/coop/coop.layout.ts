/*
 * Builds the screens for the co-operation map and for the search for a partner. The map's stages
 * come from a computed list of places, with a path between neighbours, and each stage carries the
 * number it reports when touched. The view classes find their nodes by name and path, so a renamed
 * or moved node has to be changed there too.
 */
import { Button, definePrefab, node, part, type SceneNode, ScrollView, Skeleton } from "@/engine";
import { OctopusHeadSp } from "@/game/collections/preview/OctopusHeadSp";
import { SelectGameMode } from "@/game/services/gameData";
import {
  dialogScreen,
  fill,
  picture,
  progressBar,
  pulsing,
  roundButton,
  screen,
  stick,
  text,
  textButton,
  turning,
} from "@/ui";
import { goldBar, staminaBar } from "../bars/bars";
import { squareButton } from "../buttons/lobbyButtons";
import { FitMap } from "../select/FitMap";
import { cityHeader, octopusFigure, path, rewardStrip, stageLooks } from "../select/mapPieces";
import { startButton } from "../select/SelectLevelView.layout";
import { LBL_Scroll } from "./LBL_Scroll";
import { MapInfoTip } from "./MapInfoTip";
import { MapLevelSelect } from "./MapLevelSelect";
import { MatchingView } from "./MatchingView";
import { MulSelectLevelView } from "./MulSelectLevelView";

/**
 * The window shows 1334 of this width at a time; the last place lies at 190 + 228 * 10 = 2470,
 * still on the map.
 */
const MAP_WIDTH = 2600;
const STAGES = 10;

/** The last place is for what is still to come. */
const PLACES = Array.from({ length: STAGES + 1 }, (_, i): [number, number] => [
  190 + 228 * i,
  i % 2 ? -5 : -95,
]);

/**
 * Places 0 to 9 get the numbers 1 to 10. Place 10 gets 0, shows the "敬请期待" text instead of a
 * number, and the map view answers its touch with a notice.
 */
const stage = ([x, y]: [number, number], i: number) => {
  const minLevelIndex = i < STAGES ? i + 1 : 0;
  return node(
    `map_level${i + 1}`,
    { x, y, size: [130, 96] },
    [part(Button), part(MapLevelSelect, { gameMode: SelectGameMode.COOPERATION, minLevelIndex })],
    [stageLooks(minLevelIndex ? String(minLevelIndex) : "敬请期待")],
  );
};

/** Stages and the paths between them by turns. */
const road = (): SceneNode[] =>
  PLACES.flatMap((place, i) => [
    stage(place, i),
    ...(i < STAGES ? [path(`line${i + 1}`, place, PLACES[i + 1])] : []),
  ]);

/**
 * The content is anchored at its left edge and set at -667, half the window's width, so x within
 * it counts from the left edge of the map. That is why the picture, placed by its centre, stands
 * at half the map's width, and why scrolling can work with plain stage positions.
 */
const map = () =>
  node(
    "mapScrollView",
    { size: [1334, 750] },
    [fill(), part(ScrollView, { horizontal: true, vertical: false, elastic: false })],
    [
      node(
        "view",
        { size: [1334, 750] },
        [fill()],
        [
          node(
            "content",
            { size: [MAP_WIDTH, 750], anchor: [0, 0.5], x: -667 },
            [part(FitMap, { scrolls: true })],
            [
              picture("map", "res/texture/selectLevel/levelMap2", { x: MAP_WIDTH / 2 }),
              node("mapLevelPos", {}, [], road()),
            ],
          ),
        ],
      ),
    ],
  );

/**
 * The progress text is only a placeholder until MapInfoTip.updateInfo writes the real one.
 */
const header = () =>
  cityHeader(
    "mapInfo",
    [part(MapInfoTip)],
    [
      picture("pill", "pill", { y: -60, size: [130, 42] }),
      text("lbl_maxLevel", "1/10", { y: -59, size: [100, 34], font: 27, edge: "yellow" }),
      // There is one city so far, and nothing beside it.
      roundButton("btn_previous", "back", { x: -200, active: false }),
      roundButton("btn_next", "next", { x: 200, active: false }),
    ],
  );

// The octopus is a sibling of the map and not part of its content, so scrolling doesn't carry it
// along; MulSelectLevelView.lateUpdate moves it.
definePrefab("res/prefab/view/mulSelectLevel", () =>
  screen("mulSelectLevel", part(MulSelectLevelView, { aniType: "fadeIn" }), [
    map(),
    octopusFigure(false),
    header(),
    rewardStrip([2]),
    startButton([stick({ right: 36, bottom: 24 })]),
    squareButton("btn_role", "res/texture/icon/role", "组装", "blue", {
      parts: [stick({ right: 410, bottom: 22 })],
    }),
    roundButton("btn_return", "back", { parts: [stick({ left: 24, top: 16 })] }),
    goldBar("goldNode", { parts: [stick({ right: 250, top: 20 })] }),
    staminaBar("powerNode", { parts: [stick({ right: 36, top: 20 })] }),
  ]),
);

/**
 * Only the figure bears the plain name. MatchingView dims, tints and swells that node, while the
 * plate behind it stays as it is.
 */
const player = (name: string, x: number) => [
  picture(`${name}Plate`, "plate-blue", { x, y: 74, scale: 1.9 }),
  node(name, { x, y: 82, scale: 0.72 }, [part(Skeleton), part(OctopusHeadSp)]),
];

// The question mark stands over the partner's figure and is hidden once the partner is found. The
// four texts of the tip, at half a second each, repeat every 2 seconds until LBL_Scroll is given a
// fixed text. The predicted time stays empty until the view is shown.
definePrefab("res/prefab/view/matching", () =>
  dialogScreen(
    "matching",
    part(MatchingView, { aniType: "scale" }),
    { size: [700, 500], title: "寻找队友", hue: "blue", closed: true },
    [
      ...player("me", -160),
      ...player("partner", 160),
      text("question", "?", {
        x: 160,
        y: 80,
        font: 76,
        edge: "blue",
        parts: [pulsing],
      }),
      picture("link", "star-on", { y: 78, parts: [turning] }),
      text("lbl_tip", "正在搜索队友", {
        y: -28,
        size: [560, 44],
        font: 32,
        parts: [
          part(LBL_Scroll, {
            strArr: ["", ".", "..", "..."].map((dots) => ({ str: `正在搜索队友${dots}` })),
          }),
        ],
      }),
      progressBar("progressBar", { y: -74, size: [470, 30], hue: "green" }),
      text("lbl_waitTime", "0S", { y: -73, size: [100, 28], font: 22, edge: "green" }),
      text("lbl_predictTime", "", { y: -112, size: [500, 32], font: 23 }),
      textButton("btn_cancel", "取消匹配", { hue: "grey", y: -178, width: 230 }),
    ],
  ),
);
