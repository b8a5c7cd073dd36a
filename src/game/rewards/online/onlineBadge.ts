import { Button, type NodeFields, node, type Part, part, type SceneNode } from "@/engine";
import { paragraph, picture, redDot } from "@/ui";
import { OnLineComp } from "./OnLineComp";

/** The time played today, for the tops of the lobby's screens. */
export const onlineBadge = ({ parts = [], ...fields }: NodeFields & { parts?: Part[] } = {}): SceneNode =>
  node(
    "onLineComp",
    { size: [222, 70], ...fields },
    [part(OnLineComp), ...parts],
    [
      node(
        "btn_online",
        { size: [222, 70], active: false, x: fields.anchor ? 98 : 0 },
        [part(Button)],
        [
          node(
            "Background",
            {},
            [],
            [
              picture("plate", "res/screen/online-badge/plate", { size: [222, 69] }),
              picture("icon", "res/texture/store/icon4", { x: -78, y: 2, box: [50, 50] }),
              paragraph("lbl_onlineTime", "", {
                x: 28,
                y: 3,
                size: [134, 46],
                font: 29,
                lineHeight: 26,
                edge: "navy",
              }),
              redDot("red_point", { x: 100, y: 26, active: false }),
            ],
          ),
        ],
      ),
    ],
  );
