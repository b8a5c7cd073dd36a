import { Button, definePrefab, node, part } from "@/engine";
import { paragraph, picture, text } from "@/ui";
import { ShopItem } from "./ShopItem";

export const CELL = { width: 268, height: 166 };

const head = () =>
  node(
    "head",
    {},
    [],
    [
      picture("frame", "card-rare", { x: -92, y: 43, size: [70, 72] }),
      picture("img", "", { x: -92, y: 45, box: [56, 56] }),
      picture("bar", "btn-yellow-s-normal", { y: -55, size: [248, 50] }),
      picture("buyType", "", { x: -88, y: -50, box: [34, 34] }),
      text("lbl_money", "", { x: 6, y: -51, size: [150, 36], font: 27, edge: "yellow" }),
      text("lbl_isOwn", "已拥有", { y: -51, size: [210, 36], font: 24, edge: "blue" }),
      picture("lock", "panel-navy", { size: [CELL.width + 4, CELL.height + 4], opacity: 205 }, [
        picture("sign", "round-lock", { scale: 0.8 }),
      ]),
    ],
  );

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
        y: -9,
        size: [250, 46],
        font: 20,
        lineHeight: 22,
        align: "left",
        color: 0x4a6a8c,
      }),
    ],
  );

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
