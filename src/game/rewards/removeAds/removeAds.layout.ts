/*
 * Builds the scene tree of the dialog with two offers and registers it under its prefab path. Both
 * cards come from one builder and differ only in name, place, look and the nodes laid on top.
 * RemoveAdView finds its nodes by name, so "bgFrame", "adList", "btn_close" and the two card names
 * must stay the same in both places.
 */
import { BlockInput, definePrefab, node, part, type SceneNode, Skeleton } from "@/engine";
import { bobbing, dim, picture, ribbon, roundButton, screen, text, textButton, turning } from "@/ui";
import { RemoveAdGift } from "./RemoveAdGift";
import { RemoveAdView } from "./RemoveAdView";

const art = "res/screen/remove-ad/";
/**
 * With the cards centred at x -249 and 249, a width of 478 leaves a gap of 20 between them and 40
 * at each side of the frame, which is 1056 wide.
 */
const CARD: [width: number, height: number] = [478, 478];

/**
 * RemoveAdGift sits on the card's own node because RemoveAdView looks for it there and listens for
 * CLICK_BUY there. The nodes of `onTop` go in after the skeleton and before the reward.
 */
const card = (
  name: string,
  x: number,
  look: { rarity: "rare" | "legend"; ribbon: "blue" | "coral"; button: "yellow" | "green"; scale: number },
  onTop: SceneNode[] = [],
) =>
  node(
    name,
    { x, y: -10 },
    [part(RemoveAdGift)],
    [
      picture("contentBg", `card-${look.rarity}`, { size: CARD }),
      picture("rays", "rays", {
        y: 20,
        scale: 0.82,
        opacity: 150,
        parts: [turning],
      }),
      picture("shadow", "ground-shadow", { y: -116, scale: 1.7 }),
      node("img_ad", { y: -112, scale: look.scale }, [
        part(Skeleton, { data: "res/skeleton/props/adtv/adtv" }),
      ]),
      ...onTop,
      node(
        "reward",
        {},
        [],
        [
          picture("heaps", `${art}heaps`, { y: -92 }),
          picture("tag", `${art}tag`, { x: 142, y: -34 }, [
            picture("img_shell", "", { x: -54, y: 2, box: [46, 46] }),
            text("lbl_count", "", { x: 22, y: 3, size: [96, 42], font: 31, edge: "coral" }),
          ]),
        ],
      ),
      ribbon("lbl_tip", "", { y: 226, width: 360, hue: look.ribbon, font: 34, scale: 0.98 }),
      textButton("btn_buy", "", {
        y: -190,
        hue: look.button,
        kind: "l",
        width: 280,
        font: 48,
        textName: "lbl_price",
      }),
    ],
  );

definePrefab("res/prefab/view/removeAdView", () =>
  screen(
    "removeAdView",
    part(RemoveAdView, { aniType: "scale" }),
    [
      picture("bgFrame", "dialog", { y: -23, size: [1056, 596], parts: [part(BlockInput)] }, [
        node(
          "adList",
          {},
          [],
          [
            card("normalAd", -249, { rarity: "rare", ribbon: "blue", button: "yellow", scale: 0.98 }),
            card("upgradeAd", 249, { rarity: "legend", ribbon: "coral", button: "green", scale: 0.84 }, [
              picture("octopus", `${art}octopus`, { y: 92, parts: [bobbing(4, 1.1)] }),
            ]),
          ],
        ),
        roundButton("btn_close", "close", { x: 510, y: 282 }),
      ]),
    ],
    [dim()],
  ),
);
