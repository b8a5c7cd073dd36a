/*
 * Defines the two prefabs of the costume grid: a row that spaces its content evenly, and the cell
 * for one skin. ModelCommodity finds the cell's children by the names given here and fills the
 * pictures and texts that start empty.
 */
import { Button, definePrefab, Layout, node, part } from "@/engine";
import { paragraph, picture, redDot, words } from "@/ui";
import { GRID_CELL, GRID_GAP } from "./gridSizes";
import { ModelCommodity } from "./ModelCommodity";

const { width, height } = GRID_CELL;

// The spacing lies on the inner content node, with the gap taken from the shared grid sizes.
definePrefab("res/prefab/component/modelRow", () =>
  node(
    "modelRow",
    { size: [width, height] },
    [],
    [node("content", { size: [width, height] }, [part(Layout, { type: "row", spacingX: GRID_GAP })])],
  ),
);

/** Only for some skins does a touch on it do more than one on the cell. */
const status = () =>
  node(
    "statusNode",
    { y: -56, size: [width - 16, 36] },
    [part(Button, { transition: "none" })],
    [
      picture("bar", "bar-trough", { size: [width - 22, 30] }),
      paragraph("getStatus", "", { y: 1, size: [144, 27], font: 20, lineHeight: 20, edge: "blue" }),
      picture("icon", "", { x: -50, box: [36, 36] }),
      words("tiyanFlag", "res/texture/boxReward/tiyan", {
        x: -42,
        box: [56, 26],
      }),
    ],
  );

// The card is 8 larger than the cell and the selection frame 12, so the frame shows as a rim of 2
// around the card.
definePrefab("res/prefab/component/modelCommodity", () =>
  node(
    "modelCommodity",
    { size: [width, height] },
    [part(ModelCommodity), part(Button)],
    [
      picture("bg", "card-common", { size: [width + 8, height + 8] }),
      picture("propImg", "", { y: 39, box: [82, 72] }),
      paragraph("propName", "", { y: -18, size: [156, 40], font: 22, lineHeight: 20 }),
      status(),
      picture("img_quality", "", { x: -62, y: 54, box: [36, 36] }),
      redDot("redPoint", { x: 70, y: 62 }),
      picture("select", "frame-selected", { size: [width + 12, height + 12], active: false }),
    ],
  ),
);
