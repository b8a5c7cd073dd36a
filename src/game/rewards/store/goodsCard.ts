/*
 * Builds the node trees of cards for things on sale. goodsCard works out the places of tile,
 * picture, name and button from the card's size, so a caller gives just size, rarity, price nodes
 * and extras. shelfCard calls it with the fixed shelf size and adds a price, a sold text and a
 * shade.
 */
import { Button, node, type Part, part, type SceneNode } from "@/engine";
import { INK, picture, type Rarity, text } from "@/ui";

interface GoodsOptions {
  size: [width: number, height: number];
  rarity?: Rarity;
  /** The name of the text's node. */
  label: string;
}

/** A card for something that is sold: its name, its picture "img_icon" on a tile, and "buyBtn" with the price. */
export function goodsCard(
  name: string,
  view: Part,
  { size, rarity = "rare", label }: GoodsOptions,
  price: SceneNode[],
  more: SceneNode[] = [],
): SceneNode {
  const [width, height] = size;
  // The tile starts 44 below the card's top edge. For a card of 274 by 222 it is 250 by 106, and
  // its middle is 111 - 44 - 53 = 14. The shade in shelfCard repeats the 24, the 116 and the
  // resulting 14 as plain numbers, so change them together.
  const tile: [number, number] = [width - 24, height - 116];
  const middle = height / 2 - 44 - tile[1] / 2;
  return node(
    name,
    { size },
    [view],
    [
      picture("bg", "panel-light", { y: -3, size: [width + 14, height + 16] }),
      picture("tile", `tile-${rarity}`, { y: middle, size: tile }),
      picture("glow", "glow", { y: middle, size: [tile[1] * 1.5, tile[1] * 1.2], opacity: 150 }),
      picture("img_icon", "", { y: middle, box: [tile[1] * 1.2, tile[1] - 10] }),
      text(label, "", { y: height / 2 - 24, size: [width - 14, 36], font: 26, color: INK }),
      ...more,
      node(
        "buyBtn",
        { y: 36 - height / 2, size: [width - 50, 61] },
        [part(Button)],
        [picture("Background", "btn-yellow-s-normal", { size: [width - 50, 61] }, price)],
      ),
    ],
  );
}

/** A card of the shelves, where three lie side by side. */
export const SHELF_CARD: [width: number, height: number] = [274, 222];

/**
 * "priceShow" and "isSoldOut" share one spot on the button. The shade starts inactive and has the
 * tile's size and place.
 */
export const shelfCard = (name: string, view: Part, sold: string): SceneNode =>
  goodsCard(
    name,
    view,
    { size: SHELF_CARD, label: "lbl_propName" },
    [
      node(
        "priceShow",
        { y: 5 },
        [],
        [
          picture("img_type", "", { x: -78, box: [46, 46] }),
          text("lbl_price", "", { x: 12, size: [130, 46], font: 33, edge: "yellow" }),
        ],
      ),
      text("isSoldOut", sold, { y: 5, size: [190, 40], font: 27, edge: "grey" }),
    ],
    [
      picture("shade", "tile-common", {
        ...{ y: 14, size: [SHELF_CARD[0] - 24, SHELF_CARD[1] - 116], active: false },
        ...{ color: 0x2f6296, opacity: 165 },
      }),
    ],
  );
