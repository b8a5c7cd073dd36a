import { definePrefab, node, part } from "@/engine";
import { fill, picture, text } from "@/ui";
import { AniType, NodeAni } from "@/vq/scripts/NodeAni";
import { GameEnd } from "./GameEnd";

definePrefab("res/prefab/view/gameEnd", () =>
  node(
    "gameEnd",
    {},
    [part(GameEnd, { aniType: 1 }), fill()],
    [
      node(
        "view",
        {},
        [fill()],
        [
          node(
            "bgFrame",
            { y: 60 },
            [],
            [
              node(
                "Title",
                {},
                [],
                [
                  picture("light", "rays", {
                    scale: 2,
                    opacity: 190,
                    parts: [part(NodeAni, { curAniType: AniType.AutoRotation })],
                  }),
                  picture("ribbon", "ribbon-gold", { size: [440, 70], scale: 2 }),
                ],
              ),
              text("lbl_tip", "成功", { y: 18, size: [460, 110], font: 78, edge: "coral" }),
            ],
          ),
        ],
      ),
    ],
  ),
);
