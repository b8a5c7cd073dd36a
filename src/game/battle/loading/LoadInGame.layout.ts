/*
 * Registers the tree of the loading screen, whose root carries LoadInGame; that class fills in the
 * pictures and moves bar, percentage and rolling head, all found by the names given here.
 */
import { definePrefab, node, part } from "@/engine";
import { dim, fill, picture, progressBar, text, words } from "@/ui";
import { LoadInGame } from "./LoadInGame";

// The head's x of -402 equals track.start in LoadInGame, so both must change together. The bar's
// -52 cancels the 52 of its parent and keeps it in the middle.
definePrefab("res/prefab/view/loading", () =>
  node(
    "loading",
    {},
    [part(LoadInGame, { aniType: "fadeIn" }), fill()],
    [
      dim("mask", 1),
      node(
        "view",
        {},
        [fill()],
        [
          picture("backdrop", "res/screen/room/backdrop"),
          picture("logo", "", { y: 270, scale: 0.28 }),
          picture("img", "", { y: 20 }),
          words("lbl", "", { y: -190 }),
          node(
            "progress",
            { x: 52, y: -280 },
            [],
            [
              progressBar("loadProgressBar", { x: -52, size: [720, 34], hue: "green" }),
              text("loadValue", "0%", { x: 372, y: 1, size: [110, 40], font: 32, edge: "green" }),
              picture("img_airplane", "res/texture/gameUI/head", { x: -402, y: 6, size: [72, 72] }),
            ],
          ),
        ],
      ),
    ],
  ),
);
