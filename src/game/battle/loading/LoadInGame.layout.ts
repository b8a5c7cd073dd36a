import { definePrefab, node, part } from "@/engine";
import { fill, paragraph, picture, progressBar, text } from "@/ui";
import { AniType, NodeAni } from "@/vq/scripts/NodeAni";
import { LoadInGame } from "./LoadInGame";

definePrefab("res/prefab/view/loading", () =>
  node(
    "loading",
    {},
    [part(LoadInGame, { aniType: 1 }), fill()],
    [
      node(
        "view",
        {},
        [fill()],
        [
          picture("bg", "panel-navy", { size: [4000, 2400] }),
          picture("rays", "rays", {
            y: 60,
            scale: 2.6,
            opacity: 60,
            parts: [part(NodeAni, { curAniType: AniType.AutoRotation })],
          }),
          picture("logo", "", { y: 300, scale: 0.3 }),
          picture("img", "", { y: 60, size: [420, 320] }),
          paragraph("lbl", "", { y: -160, size: [900, 70], font: 30, edge: "blue" }),
          node(
            "progress",
            { y: -270 },
            [],
            [
              progressBar("loadProgressBar", { x: -52, size: [700, 30], hue: "green" }),
              text("loadValue", "0%", { x: -52, y: 1, size: [120, 30], font: 22, edge: "green" }),
              picture("img_airplane", "", { x: -402, y: 34, size: [80, 80] }),
            ],
          ),
        ],
      ),
    ],
  ),
);
