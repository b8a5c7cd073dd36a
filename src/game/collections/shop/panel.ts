/*
 * Builds the node tree of the shop panel, with the Shop component at its root. The measures follow
 * from CELL, so that the empty wells, the grid of cells and the arrows keep together. The wells
 * come before the cells and therefore lie beneath them. Node names are a contract with Shop, which
 * finds its parts by them. The banner, new-grid and battle buttons get no place here, since Shop
 * sets it.
 */
import { BlockInput, Layout, node, part, type SceneNode, ToggleGroup } from "@/engine";
import { adButton } from "@/platform/nativeAds/adCard";
import { bobbing, picture, redDot, roundButton, sheet, tab, text, textButton } from "@/ui";
import { Shop } from "./Shop";
import { CELL } from "./ShopItem.layout";

/**
 * Used between the wells and in the grid's Layout alike; with two values the cells would slip off
 * their wells.
 */
const GAP = 12;
/**
 * Two cells and one gap: 2 * 268 + 12 = 548 wide and 2 * 166 + 12 = 344 high.
 */
const WIDTH = 2 * CELL.width + GAP;
const HEIGHT = 2 * CELL.height + GAP;
/** The cells' middle, from the panel's. */
const CELLS_Y = -24;

/**
 * Signs for the four wells, row by row from the top left. Shop decides by index which wells show a
 * lock, so the order must follow that of the cells. The first well's middle is at x = -280 / 2 =
 * -140, y = 178 / 2 = 89.
 */
const corners = [
  [-1, 1],
  [1, 1],
  [-1, -1],
  [1, -1],
];

/** More cells can be had in the store. */
const spare = ([x, y]: number[]) =>
  sheet(
    "well",
    "well-dark",
    { x: (x * (CELL.width + GAP)) / 2, y: (y * (CELL.height + GAP)) / 2, size: [CELL.width, CELL.height] },
    [picture("lock", "slot-locked", { scale: 1.2, opacity: 170 })],
  );

/**
 * Stands 49 above the upper edge of the cells: -24 + 172 + 49 = 197.
 */
const tabs = () =>
  node(
    "toggle_Tag",
    { y: CELLS_Y + HEIGHT / 2 + 49 },
    [part(ToggleGroup)],
    [
      tab("toggle_weapon", "武器商店", { x: -132, width: 236 }),
      tab("toggle_bag", "背包", { x: 112, width: 190 }, [redDot("bagRedPoint", { x: 84, y: 26 })]),
    ],
  );

/**
 * One node holds the arrows and the number, so Shop hides them together. The next arrow is the
 * back picture mirrored by a negative scaleX.
 */
const pages = () =>
  node(
    "pageBtn",
    { y: CELLS_Y },
    [],
    [
      roundButton("btn_previous", "back", { x: -WIDTH / 2 - 26, scale: 0.72 }),
      roundButton("btn_next", "back", { x: WIDTH / 2 + 26, scaleX: -0.72, scaleY: 0.72 }),
      picture("page", "pill", { x: 252, y: HEIGHT / 2 + 42, size: [86, 36] }),
      text("lbl_page", "1/1", { x: 252, y: HEIGHT / 2 + 43, size: [70, 30], font: 22, edge: "blue" }),
    ],
  );

/**
 * Shop shows payType for gold and shells and shrinks the tip to 0.9 beside it; otherwise the video
 * sign inside the tip is shown.
 */
const refresh = () =>
  textButton("btn_refreshShop", "", { hue: "purple", kind: "l", width: 346, scale: 0.8 }, [
    node(
      "tip",
      { x: 34, y: 8 },
      [],
      [
        picture("buyType", "res/texture/assembleUI/icon_video", { x: -62, box: [46, 46] }),
        text("txt", "刷新", { x: 24, size: [116, 56], font: 38, edge: "purple" }),
      ],
    ),
    node(
      "payType",
      { x: 118, y: 8 },
      [],
      [
        picture("icon_type", "", { x: -26, box: [34, 34] }),
        text("lbl_payMoney", "", { x: 16, size: [54, 34], font: 24, edge: "purple" }),
      ],
    ),
    picture("mustGetClaw", "card-legend", { x: -118, y: 10, size: [76, 78] }, [
      picture("img", "", { y: 2, box: [58, 58] }),
    ]),
  ]);

/** The shop beside the octopus. */
export const shopPanel = (): SceneNode =>
  node(
    "shop",
    { x: 290, y: 50, size: [WIDTH + 48, 620] },
    [part(Shop)],
    [
      tabs(),
      picture("frame", "panel-navy", {
        y: CELLS_Y - 2,
        size: [WIDTH + 46, HEIGHT + 42],
        parts: [part(BlockInput)],
      }),
      node("spare", { y: CELLS_Y }, [], corners.map(spare)),
      node("shopContent", { y: CELLS_Y, size: [WIDTH, HEIGHT] }, [
        part(Layout, { type: "grid", spacingX: GAP, spacingY: GAP }),
      ]),
      node(
        "empty",
        { y: CELLS_Y, active: false },
        [],
        [
          picture("sleeper", "res/screen/mail-empty/sleeper", { y: 20, parts: [bobbing(5, 1.6)] }),
          text("txt", "背包是空的", { y: -92, size: [480, 60], font: 36, edge: "blue" }),
        ],
      ),
      pages(),
      refresh(),
      adButton("btn_native", { scale: 0.8 }),
      textButton("btn_fight", "出战", { kind: "l", width: 346, font: 50, scale: 0.8 }),
      node("getPet", { active: false }),
      node("giftNode"),
    ],
  );
