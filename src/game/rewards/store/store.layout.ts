/*
 * Registers the store's prefabs when the module is loaded: two shelves, three kinds of card and
 * the store's whole view. The shelves and cards are built from shared helpers, which take the
 * component to attach, so the pages differ mainly in sizes, texts and parts. The sizes depend on
 * each other: cards give the width of a shelf, shelves that of their lists, and the lists have to
 * fit inside the frame. The nodes' names are the handles by which components can find them.
 */
import {
  BlockInput,
  definePrefab,
  Layout,
  node,
  type Part,
  part,
  type SceneNode,
  ToggleGroup,
} from "@/engine";
import { SkinShopItem } from "@/game/collections/costume/SkinShopItem";
import { SkinShopShow } from "@/game/collections/costume/SkinShopShow";
import { goldBar, shellBar } from "@/game/lobby/bars/bars";
import {
  paragraph,
  picture,
  redDot,
  room,
  roundButton,
  screen,
  scrollList,
  stick,
  tab,
  text,
  tutorBird,
} from "@/ui";
import { IconBesideText } from "@/ui/IconBesideText";
import type { ListOptions } from "@/ui/lists";
import { ScrollSort } from "@/vq/scripts/ScrollSort";
import { goodsCard, SHELF_CARD, shelfCard } from "./goodsCard";
import { LimitShopItem } from "./LimitShopItem";
import { LimitShopShow } from "./LimitShopShow";
import { PlayerBalance } from "./PlayerBalance";
import { StoreItem } from "./StoreItem";
import { StoreView } from "./StoreView";
import { sellerPlace } from "./sellerPlace";

const art = "res/screen/store/";
const limitArt = "res/screen/store-limit/";

/** The white inside of the frame. */
const ROOM = { width: 1188, height: 522, y: -53 };
/**
 * Four of these fill a row of "storeList": 4 * 276 + 3 * 15 for the gaps + 2 * 19 for the padding
 * = 1187, against a ROOM.width of 1188. A wider card would cost a column.
 */
const GOODS: [width: number, height: number] = [276, 242];
const GAP = 20;
/**
 * Three cards of 274 and two gaps of 20 make 862; the board below them is 894, so it stands out by
 * 16 at both ends.
 */
const SHELF = 3 * SHELF_CARD[0] + 2 * GAP;
const BOARD = SHELF + 32;

/**
 * Defines a shelf whose "content" row is still empty. The row is exactly as wide as three cards
 * with their gaps, so a fourth card would run over the board.
 */
const shelf = (name: string, view: Part) =>
  definePrefab(`res/prefab/component/${name}`, () =>
    node(
      name,
      { size: [BOARD, SHELF_CARD[1]] },
      [view],
      [
        picture("board", `${limitArt}shelf`, { y: -108 }),
        node("content", { size: [SHELF, SHELF_CARD[1]] }, [part(Layout, { type: "row", spacingX: GAP })]),
      ],
    ),
  );

// Both shelves have the same look and differ in their name and component. These calls work as side
// effects of importing the module; without the import the prefabs are not defined.
shelf("limitShopShow", part(LimitShopShow));
shelf("skinShopShow", part(SkinShopShow));
definePrefab("res/prefab/component/limitShopItem", () =>
  shelfCard("limitShopItem", part(LimitShopItem), "已售罄"),
);
definePrefab("res/prefab/component/skinShopItem", () =>
  shelfCard("skinShopItem", part(SkinShopItem), "已拥有"),
);

// The local room, 276 - 80 = 196, is the width for video icon and price together, and it hides the
// imported room inside this function. The button is 226 wide, which leaves 15 free at either side.
definePrefab("res/prefab/component/storeItem", () => {
  const room = GOODS[0] - 80;
  return goodsCard(
    "storeItem",
    part(StoreItem),
    { size: GOODS, label: "lbl_count" },
    [
      node(
        "info",
        { y: 5, size: [room, 46] },
        [part(IconBesideText, { textName: "lbl_price", iconName: "img_video", room })],
        [
          picture("img_video", "", { box: [42, 42] }),
          text("lbl_price", "", { size: [room, 44], font: 31, edge: "navy" }),
        ],
      ),
    ],
    [
      text("lbl_extra", "", { y: -32, size: [236, 28], font: 21, edge: "blue" }),
      picture("doubleFlag", "res/screen/store-shells/flag", { x: 76, y: 52, size: [146, 62] }, [
        text("txt", "首购双倍", { x: 8, y: 13, size: [118, 26], font: 20, edge: "red" }),
        text("lbl_double", "", { x: 8, y: -10, size: [118, 28], font: 24, edge: "red" }),
      ]),
    ],
  );
});

/**
 * The order here is the order of the tabs on the screen, and the first entry becomes the node's
 * name. Five tabs of 214 with gaps of 12 take 1118 of the frame's 1230; a sixth would make 1344
 * and stick out.
 */
const tabs: [name: string, text: string, icon: string][] = [
  ["toggle_goldShop", "金币", "res/texture/commonUI/gold"],
  ["toggle_shellShop", "贝壳", "res/texture/assembleUI/icon_shell"],
  ["toggle_giftShop", "礼包", `${art}gift`],
  ["toggle_limitShop", "限时", `${art}limit`],
  ["toggle_skinShop", "皮肤", `${art}skin`],
];

/** One page's list of cells in the frame. */
const list = (
  name: string,
  [itemWidth, itemHeight]: [number, number],
  options: Partial<ListOptions>,
): SceneNode =>
  scrollList(name, {
    ...{ y: ROOM.y, size: [ROOM.width, ROOM.height], active: false },
    ...options,
    parts: [part(ScrollSort, { itemWidth, itemHeight })],
  });

/**
 * A list for whole shelves: each cell is as large as a shelf prefab, so the size given to
 * ScrollSort has to follow BOARD and SHELF_CARD. Moved to x 124, the list reaches from -323 to
 * 571, which leaves the left side to the seller at -467. Note that list sets its parts after the
 * options, so parts passed in the options would be dropped.
 */
const shelves = (name: string) =>
  list(name, [BOARD, SHELF_CARD[1]], { x: 124, size: [BOARD, ROOM.height], spacing: 26, padding: 16 });

/** He stands in a niche of the wall, so the shelves can run past him. */
const seller = () =>
  node(
    "seller",
    { x: -467, y: ROOM.y },
    [],
    [
      picture("niche", `${limitArt}seller`),
      tutorBird("tutor", { ...sellerPlace, scale: 1.22 }),
      picture("bubble", `${limitArt}bubble`, { y: 112 }, [
        paragraph("txt", "买了永久有效！", { y: 12, size: [188, 62], font: 25, lineHeight: 29 }),
      ]),
    ],
  );

/**
 * The nodes here are pinned to the screen's edges by stick and not placed relative to the frame.
 * From the right edge the distances are 22 for closing, 124 for shells, 334 for gold and 540 for
 * the orders, so a wider bar needs the ones further in moved too. "showBalance" starts inactive.
 */
const head = () => [
  node(
    "title",
    { size: [280, 80] },
    [stick({ left: 24, top: 8 })],
    [
      picture("sign", `${art}sign`, { x: -102 }),
      text("txt", "商店", { x: 44, size: [180, 64], font: 50, edge: "navy", align: "left" }),
    ],
  ),
  node(
    "PlayerBalance",
    { size: [250, 40] },
    [part(PlayerBalance), stick({ left: 300, top: 28 })],
    [
      node(
        "showBalance",
        { active: false },
        [],
        [
          text("txt", "账户余额", { x: -60, size: [120, 36], font: 24, edge: "navy" }),
          text("lbl_Balance", "0", { x: 62, size: [110, 36], font: 26, edge: "navy", align: "left" }),
        ],
      ),
    ],
  ),
  goldBar("goldNode", { parts: [stick({ right: 334, top: 20 })] }),
  shellBar("shellNode", { parts: [stick({ right: 124, top: 20 })] }),
  roundButton("btn_orderForm", "menu", { scale: 0.8, parts: [stick({ right: 540, top: 4 })] }),
  roundButton("btn_close", "close", { parts: [stick({ right: 22, top: 14 })] }),
];

// The five lists start inactive, since list sets that, and lie over one another in the same frame.
// "giftList" fills the room exactly with two columns: 2 * 570 + 16 + 2 * 16 = 1188. "freeList"
// holds three columns: 3 * 276 + 2 * 10 + 2 * 8 = 864, and moves to x 124 like the shelves to keep
// clear of the seller.
definePrefab("res/prefab/view/storeView", () =>
  screen(
    "storeView",
    part(StoreView, { aniType: "fadeIn" }),
    [
      node(
        "ToggleContainer",
        { y: 255 },
        [part(ToggleGroup), part(Layout, { type: "row", spacingX: 12, resize: true })],
        tabs.map(([name, caption, icon]) =>
          tab(name, caption, { width: 214, icon }, [redDot("redPoint", { x: 90, y: 26, active: false })]),
        ),
      ),
      picture("frame", "dialog", { y: -62, size: [1230, 576], parts: [part(BlockInput)] }),
      list("storeList", GOODS, { type: "grid", spacing: 15, padding: 19 }),
      list("giftList", [570, 212], { type: "grid", spacing: 16, padding: 16 }),
      // The next row looks in at the lower edge.
      list("freeList", GOODS, {
        ...{ x: 124, size: [3 * GOODS[0] + 36, ROOM.height], type: "grid" },
        ...{ spacing: 10, padding: 8 },
      }),
      seller(),
      shelves("limitList"),
      shelves("skinList"),
      ...head(),
    ],
    [room()],
  ),
);
