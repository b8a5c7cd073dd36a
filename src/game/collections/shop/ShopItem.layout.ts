/*
 * Lays out the prefab of one cell, used for both the shop and the bag. Texts and most pictures
 * start empty, and ShopItem fills them by looking the nodes up by name.
 */
import { Button, definePrefab, node, part } from "@/engine";
import { paragraph, picture, text } from "@/ui";
import { ShopItem } from "./ShopItem";

/**
 * panel.ts measures its grid and wells with this too, so a change here resizes the whole panel.
 */
export const CELL = { width: 268, height: 166 };

/**
 * The lock comes last, so that it covers the picture and the price bar.
 */
const head = () =>
  node(
    "head",
    {},
    [],
    [
      picture("frame", "card-rare", { x: -92, y: 47, size: [64, 66] }),
      picture("img", "", { x: -92, y: 49, box: [52, 52] }),
      picture("bar", "btn-yellow-s-normal", { y: -57, size: [248, 46] }),
      picture("buyType", "", { x: -88, y: -53, box: [32, 32] }),
      text("lbl_money", "", { x: 6, y: -54, size: [150, 36], font: 27, edge: "yellow" }),
      text("lbl_isOwn", "已拥有", { y: -54, size: [210, 36], font: 24, edge: "blue" }),
      picture("lock", "panel-navy", { size: [CELL.width + 4, CELL.height + 4], opacity: 205 }, [
        picture("sign", "round-lock", { scale: 0.8 }),
      ]),
    ],
  );

/**
 * The sign and the number share the node "hurt", so hiding it removes both. The description holds
 * two lines: 2 * 21 = 42 of its 44.
 */
const info = () =>
  node(
    "info",
    {},
    [],
    [
      text("lbl_name", "", { x: 36, y: 60, size: [174, 32], font: 25, align: "left" }),
      text("lbl_Lv", "", { x: 96, y: 60, size: [50, 26], font: 18, active: false }),
      node(
        "hurt",
        { x: 36, y: 30 },
        [],
        [
          picture("sign", "damage", { x: -74, scale: 0.8 }),
          text("lbl_hit", "", { x: 14, size: [130, 30], font: 25, align: "left", color: 0xd8362f }),
        ],
      ),
      paragraph("lbl_desInfo", "", {
        y: -6,
        size: [242, 44],
        font: 20,
        lineHeight: 21,
        align: "left",
        color: 0x4a6a8c,
      }),
    ],
  );

// The selection frame is the last child and thus lies over the rest.
definePrefab("res/prefab/component/shopItem", () =>
  node(
    "shopItem",
    { size: [CELL.width, CELL.height] },
    [part(ShopItem), part(Button)],
    [
      picture("bg", "panel-light", { size: [CELL.width + 6, CELL.height + 8], y: -2 }),
      info(),
      head(),
      picture("select", "frame-selected", { size: [CELL.width + 12, CELL.height + 12], active: false }),
    ],
  ),
);
