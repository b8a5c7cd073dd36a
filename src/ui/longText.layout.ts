import { definePrefab } from "@/engine";
import { text } from "./text";

// A paragraph of a long text. It hangs from its upper edge and is as high as its lines.
definePrefab("res/prefab/component/lbl_label", () =>
  text("lbl_label", "", {
    size: [900, 32],
    anchor: [0.5, 1],
    font: 22,
    lineHeight: 32,
    align: "left",
    overflow: "grow",
    wrap: true,
  }),
);
