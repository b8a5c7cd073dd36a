/*
 * Builds the dialog about a video left too early. Both buttons lie directly under view, beside
 * bgFrame and not inside it, and VideoTips looks them up there. The wording comes from here, as
 * the view sets no text.
 */
import { definePrefab, node, part } from "@/engine";
import { dim, panel, paragraph, textButton } from "@/ui";
import { VideoTips } from "./VideoTips";

definePrefab("res/prefab/view/videoTips", () =>
  node(
    "videoTips",
    { size: [1334, 750] },
    [part(VideoTips, { aniType: "scale" })],
    [
      dim(),
      node(
        "view",
        {},
        [],
        [
          panel("bgFrame", { size: [620, 380], title: "未观看完视频", closed: true }),
          paragraph("lbl_tips", "需要看完广告才有奖励哦", { y: 30, size: [500, 110], font: 30 }),
          textButton("btn_cancel", "取消", { x: -130, y: -105, hue: "grey" }),
          textButton("btn_confirm", "确定", { x: 130, y: -105 }),
        ],
      ),
    ],
  ),
);
