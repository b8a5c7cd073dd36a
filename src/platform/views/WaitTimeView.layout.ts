/*
 * Stacks two rings of the same picture and size under a large number: a faint one as the track and
 * a radially filled one on top. The fill starts at 0, and WaitTimeView raises it to 1 in the
 * course of a second, then starts over.
 */
import { definePrefab, node, part, Sprite } from "@/engine";
import { dim, kit, text } from "@/ui";
import { WaitTimeView } from "./WaitTimeView";

definePrefab("res/prefab/view/waitTime", () =>
  node(
    "waitTime",
    { size: [1334, 750] },
    [part(WaitTimeView)],
    [
      dim("mask", 0.45),
      node(
        "view",
        {},
        [],
        [
          node("img_track", { size: [220, 220], opacity: 90 }, [part(Sprite, { picture: kit("tap-ring") })]),
          node("img_circle", { size: [220, 220] }, [
            part(Sprite, {
              picture: kit("tap-ring"),
              type: "filled",
              fillKind: "radial",
              fillStart: 0,
              fillRange: 0,
            }),
          ]),
          text("lbl_countDown", "3", { size: [180, 130], font: 110, edge: "yellow" }),
        ],
      ),
    ],
  ),
);
