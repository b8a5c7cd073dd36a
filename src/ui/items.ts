import { type NodeFields, node, type SceneNode } from "@/engine";
import { type PictureOptions, picture } from "./picture";
import { text } from "./text";

export type Rarity = "common" | "rare" | "epic" | "legend";

/** By an item's quality, 1 to 4. */
export const rarities: Rarity[] = ["common", "common", "rare", "epic", "legend"];

export interface CellOptions extends Omit<NodeFields, "size"> {
  side?: number;
  rarity?: Rarity;
  icon?: string;
  count?: string;
}

/** A square for one thing: "bg" with its rarity, "icon", "num" with the amount. */
export function itemCell(name: string, options: CellOptions = {}, children: SceneNode[] = []): SceneNode {
  const { side = 120, rarity = "common", icon = "", count = "", ...fields } = options;
  return node(
    name,
    { ...fields, size: [side, side] },
    [],
    [
      picture("bg", `card-${rarity}`, { size: [side + 12, side + 14], y: -1 }),
      picture("icon", icon, { y: side * 0.03, box: [side * 0.68, side * 0.68] }),
      text("num", count, {
        x: side * 0.4,
        y: -side * 0.33,
        anchor: [1, 0.5],
        align: "right",
        font: Math.max(17, side * 0.2),
        edge: "blue",
      }),
      ...children,
    ],
  );
}

/** The sign that something waits here; with a text it takes a number. */
export function redDot(name = "redPoint", fields: PictureOptions = {}, number?: string): SceneNode {
  return picture(
    name,
    "dot",
    fields,
    number === undefined ? [] : [text("num", number, { font: 18, edge: "red" })],
  );
}
