/*
 * Builds the small square cell for one possible reward: a card of 72 by 74, its picture, and a
 * badge that stays hidden until the script has one to show.
 */
import { definePrefab, node, part } from "@/engine";
import { picture, words } from "@/ui";
import { BoxRewardItem } from "./BoxRewardItem";

const SIDE = 62;

definePrefab("res/prefab/component/boxRewardItem", () =>
  node(
    "boxRewardItem",
    { size: [SIDE, SIDE] },
    [part(BoxRewardItem)],
    [
      picture("bg", "card-common", { size: [SIDE + 10, SIDE + 12] }),
      picture("icon", "", { y: 2, box: [50, 50] }),
      words("badge", "", { y: -20, box: [48, 22], active: false }),
    ],
  ),
);
