/*
 * Defines the store's shelf and the skin card that fills it. The shelf is a row whose content node
 * SkinShopShow fills with cards from the skinShopItem pool, so both prefabs share the card size.
 */
import { Button, definePrefab, Layout, node, part } from "@/engine";
import { picture, text } from "@/ui";
import { SkinShopItem } from "./SkinShopItem";
import { SkinShopShow } from "./SkinShopShow";

const CARD = { width: 250, height: 280 };
const GAP = 24;
/**
 * Room for three cards and the two gaps between them: 3 * 250 + 2 * 24 = 798.
 */
const SHELF = 3 * CARD.width + 2 * GAP;

definePrefab("res/prefab/component/skinShopShow", () =>
  node(
    "skinShopShow",
    { size: [SHELF, CARD.height] },
    [part(SkinShopShow)],
    [node("content", { size: [SHELF, CARD.height] }, [part(Layout, { type: "row", spacingX: GAP })])],
  ),
);

// The background is 8 wider than the card, so 16 of the gap of 24 remains between neighbours. The
// price and the sold-out text share one place on the button.
definePrefab("res/prefab/component/skinShopItem", () =>
  node(
    "skinShopItem",
    { size: [CARD.width, CARD.height] },
    [part(SkinShopItem)],
    [
      picture("bg", "card-legend", { size: [CARD.width + 8, CARD.height + 10] }),
      picture("glow", "glow", { y: 26, size: [220, 220] }),
      picture("img_icon", "", { y: 26, box: [132, 132] }),
      text("lbl_propName", "", { y: 112, size: [220, 36], font: 26, edge: "yellow" }),
      node(
        "buyBtn",
        { y: -92, size: [200, 79] },
        [part(Button)],
        [
          picture("Background", "btn-green-m-normal", { size: [200, 79] }, [
            node(
              "priceShow",
              { y: 6 },
              [],
              [
                picture("img_type", "", { x: -46, box: [44, 44] }),
                text("lbl_price", "", { x: 24, size: [90, 44], font: 32, edge: "green" }),
              ],
            ),
            text("isSoldOut", "已拥有", { y: 6, size: [160, 44], font: 28, edge: "green" }),
          ]),
        ],
      ),
    ],
  ),
);
