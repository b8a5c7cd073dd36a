/*
 * Lays out the store's cell for one gift pack, which ShopGiftItem fills by node name. `btn_buy`
 * and `soldOut` share one place, and one of them is shown at a time. The rewards are anchored at
 * their left edge, so a long row shrinks towards x -101 instead of its middle.
 */
import { definePrefab, Layout, node, part } from "@/engine";
import { INK, picture, SOFT_INK, text, textButton } from "@/ui";
import { ShopGiftItem } from "./ShopGiftItem";

/**
 * The background is drawn larger, 584 by 228, and reaches past this size on all sides.
 */
const CELL: [width: number, height: number] = [570, 212];

definePrefab("res/prefab/component/shopGiftItem", () =>
  node(
    "shopGiftItem",
    { size: CELL },
    [part(ShopGiftItem)],
    [
      picture("bg", "panel-light", { y: -3, size: [CELL[0] + 14, CELL[1] + 16] }),
      picture("tile", "tile-rare", { x: -194, y: 3, size: [158, 181] }),
      picture("glow", "glow", { x: -194, y: 3, size: [190, 190], opacity: 150 }),
      picture("img_icon", "", { x: -194, y: 5, box: [142, 150] }),
      text("lbl_name", "", { x: 82, y: 78, size: [350, 38], font: 30, color: INK, align: "left" }),
      node("rewards", { x: -101, y: 12, size: [10, 86], anchor: [0, 0.5] }, [
        part(Layout, { type: "row", spacingX: 8, resize: true }),
      ]),
      text("lbl_left", "", { x: -4, y: -66, size: [180, 30], font: 20, color: SOFT_INK, align: "left" }),
      textButton("btn_buy", "", { x: 186, y: -66, hue: "yellow", kind: "s", width: 182, font: 31 }),
      picture("soldOut", "btn-grey-s-normal", { x: 186, y: -66, size: [182, 61] }, [
        text("txt", "已售罄", { y: 5, size: [150, 40], font: 27, edge: "grey" }),
      ]),
    ],
  ),
);
