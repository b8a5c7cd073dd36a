/*
 * Registers the prefab of the dialog that offers a tentacle on loan, with TempClawView attached to
 * it. The picture stands on the left, the name, damage and description on the right, and the two
 * buttons in a row below. Name, damage count, description and claw image are left blank here and
 * filled each time the view finds a row to show.
 */
import { definePrefab, node, part } from "@/engine";
import { dialogScreen, paragraph, picture, text, textButton, turning } from "@/ui";
import { TempClawView } from "./TempClawView";

// TempClawView finds its nodes by these names: btnBox with its two buttons when it is set up, the
// labels and img_claw when it is shown. A renamed node has to be renamed there too.
definePrefab("res/prefab/view/tempClawView", () =>
  dialogScreen("tempClawView", part(TempClawView, { aniType: "scale" }), { size: [760, 500], closed: true }, [
    picture("rays", "rays", { x: -206, y: 56, size: [380, 380], parts: [turning] }),
    picture("card", "card-legend", { x: -206, y: 52, size: [236, 240] }),
    picture("img_claw", "", { x: -206, y: 56, box: [186, 186] }),
    text("lbl_name", "", { x: 126, y: 142, size: [370, 52], font: 42, align: "left" }),
    picture("sign", "damage", { x: -38, y: 84 }),
    text("lbl_damage", "伤害：", { x: 44, y: 84, size: [116, 42], font: 30, align: "left" }),
    text("lbl_damageCount", "", {
      x: 206,
      y: 84,
      size: [200, 46],
      font: 36,
      align: "left",
      color: 0xd8362f,
    }),
    paragraph("lbl_des", "", {
      x: 126,
      y: -8,
      size: [370, 112],
      font: 27,
      lineHeight: 36,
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
          icon: "video-badge",
        }),
      ],
    ),
    picture("ribbon", "ribbon", { y: 242, size: [790, 92] }),
    text("lbl_tip", "额外获取一个临时触手", { y: 254, size: [600, 58], font: 38, edge: "coral" }),
  ]),
);
