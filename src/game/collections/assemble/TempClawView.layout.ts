import { definePrefab, node, part } from "@/engine";
import { dialogScreen, paragraph, picture, text, textButton, turning } from "@/ui";
import { TempClawView } from "./TempClawView";

definePrefab("res/prefab/view/tempClawView", () =>
  dialogScreen(
    "tempClawView",
    part(TempClawView, { aniType: "scale" }),
    { size: [760, 500], closed: true, hue: "gold" },
    [
      text("lbl_tip", "额外获取一个临时触手", { y: 186, size: [640, 48], font: 34 }),
      picture("rays", "rays", {
        x: -200,
        y: 34,
        size: [330, 330],
        parts: [turning],
      }),
      picture("card", "card-legend", { x: -200, y: 30, size: [206, 210] }),
      picture("img_claw", "", { x: -200, y: 34, box: [160, 160] }),
      text("lbl_name", "", { x: 110, y: 108, size: [330, 48], font: 38, align: "left" }),
      picture("sign", "damage", { x: -32, y: 54 }),
      text("lbl_damage", "伤害：", { x: 44, y: 54, size: [112, 40], font: 27, align: "left" }),
      text("lbl_damageCount", "", {
        x: 186,
        y: 54,
        size: [170, 44],
        font: 34,
        align: "left",
        color: 0xd8362f,
      }),
      paragraph("lbl_des", "", {
        x: 110,
        y: -24,
        size: [330, 84],
        font: 24,
        lineHeight: 34,
        align: "left",
        valign: "top",
        color: 0x4a6a8c,
      }),
      node(
        "btnBox",
        { y: -160 },
        [],
        [
          textButton("btn_close", "放弃", { x: -160, hue: "grey", kind: "l", width: 250 }),
          textButton("btn_videoGet", "领取", {
            x: 160,
            hue: "purple",
            kind: "l",
            width: 270,
            icon: "res/texture/assembleUI/icon_video",
          }),
        ],
      ),
    ],
  ),
);
