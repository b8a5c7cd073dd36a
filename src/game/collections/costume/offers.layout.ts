import { definePrefab, Layout, node, part, Skeleton } from "@/engine";
import { dialogScreen, dim, panel, paragraph, picture, screen, sheet, text, textButton, turning } from "@/ui";
import { AgainGetSkinTip } from "./AgainGetSkinTip";
import { GetHeadSkin } from "./GetHeadSkin";

definePrefab("res/prefab/view/againGetSkinTip", () =>
  dialogScreen(
    "againGetSkinTip",
    part(AgainGetSkinTip, { aniType: "scale" }),
    { size: [760, 500], title: "时装", closed: true },
    [
      picture("rays", "rays", { x: -210, y: 70, scale: 0.42, parts: [turning] }),
      picture("glow", "glow", { x: -210, y: 70, scale: 0.8 }),
      picture("icon", "", { x: -210, y: 70, box: [160, 160] }),
      paragraph("content_lab", "您的狗子皮肤试用已经结束，是否观看视频获取永久皮肤", {
        x: 110,
        y: 116,
        size: [390, 90],
        font: 27,
        lineHeight: 38,
        align: "left",
      }),
      sheet("lblLayout", "well", { x: 110, y: 4, size: [400, 112] }, [
        paragraph("lbl_des", "", { size: [368, 96], font: 20, lineHeight: 27, align: "left" }),
      ]),
      node(
        "btnBox",
        { y: -146, size: [10, 101] },
        [part(Layout, { type: "row", spacingX: 40, resize: true })],
        [
          textButton("btn_close", "放弃", { hue: "grey", kind: "l", width: 240 }),
          textButton("btn_video", "领取", { hue: "purple", kind: "l", width: 280, icon: "video-badge" }),
        ],
      ),
    ],
  ),
);

definePrefab("res/prefab/view/getHeadSkin", () =>
  screen(
    "getHeadSkin",
    part(GetHeadSkin, { aniType: "scale" }),
    [
      panel("bgFrame", { size: [900, 580], title: "超级时装", hue: "gold" }, [
        node(
          "showSkillBg",
          { x: -230, y: 60 },
          [],
          [
            picture("rays", "rays", { scale: 0.56, parts: [turning] }),
            picture("glow", "glow", { scale: 1.1 }),
            node("headSkinAni", {}, [
              part(Skeleton, { data: "res/skeleton/explode/explosion_daddy/explosion_daddy" }),
            ]),
            node("headSkin", { scale: 1.3 }, [part(Skeleton)]),
          ],
        ),
        node(
          "skill_explain",
          { x: 190, y: 110 },
          [],
          [
            text("headSkinName", "", { y: 82, size: [400, 50], font: 38, edge: "yellow" }),
            paragraph("lbl_explain", "", {
              y: -20,
              size: [430, 146],
              font: 25,
              lineHeight: 34,
              align: "left",
            }),
          ],
        ),
        node(
          "getCondition",
          { x: 190, y: -40 },
          [],
          [
            text("txt", "观看视频", { x: -30, size: [200, 36], font: 26, align: "right" }),
            text("conditionCount", "", { x: 110, size: [60, 40], font: 32, color: 0xd8362f, align: "left" }),
          ],
        ),
        node("reward", { x: 190, y: -106, size: [10, 112], scale: 0.82 }, [
          part(Layout, { type: "row", spacingX: 10, resize: true }),
        ]),
        node(
          "btnLayout",
          { y: -206 },
          [],
          [
            textButton("btn_get", "领取", { hue: "purple", kind: "l", width: 380, icon: "video-badge" }, [
              text("lbl_curGetCount", "", { x: 138, y: 8, size: [84, 44], font: 30, edge: "purple" }),
            ]),
          ],
        ),
      ]),
    ],
    [dim()],
  ),
);
