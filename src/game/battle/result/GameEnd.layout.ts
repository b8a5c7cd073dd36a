/*
 * Lays out the banner that `GameEnd` fills and animates; the frame's y of -40 is the resting place
 * it drops to, and the text is replaced on every show.
 */
import { definePrefab, node, part, Skeleton } from "@/engine";
import { fill, text } from "@/ui";
import { GameEnd } from "./GameEnd";

definePrefab("res/prefab/view/gameEnd", () =>
  node(
    "gameEnd",
    {},
    [part(GameEnd, { aniType: "fadeIn" }), fill()],
    [
      node(
        "view",
        {},
        [fill()],
        [
          node(
            "bgFrame",
            { y: -40 },
            [],
            [
              node("Title", {}, [part(Skeleton, { data: "res/skeleton/Title/Title" })]),
              text("lbl_tip", "成功", { y: 18, size: [460, 110], font: 78, edge: "coral" }),
            ],
          ),
        ],
      ),
    ],
  ),
);
