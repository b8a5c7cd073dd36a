import { definePrefab, node, part } from "@/engine";
import { dim, panel, paragraph, picture, roundButton } from "@/ui";
import { CheckUpdate } from "./CheckUpdate";

const step = (name: string, x: number) =>
  picture(name, "res/texture/checkUpdate/1", { x, y: 20, size: [300, 220] });

definePrefab("res/prefab/view/checkUpdate", () =>
  node(
    "checkUpdate",
    { size: [1334, 750] },
    [part(CheckUpdate, { aniType: "scale" })],
    [
      dim("bg"),
      node(
        "view",
        {},
        [],
        [
          panel("bgFrame", { size: [780, 480], title: "提示", closed: true }),
          step("icon_left", -175),
          step("icon_right", 175),
          paragraph("lbl_content", "检测到新的APP版本，请前往下载", { y: -160, size: [620, 60], font: 28 }),
          roundButton("btn_close", "close", { x: 372, y: 228 }),
        ],
      ),
    ],
  ),
);
