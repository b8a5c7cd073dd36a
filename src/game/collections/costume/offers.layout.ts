/*
 * Defines two dialogs that offer a skin for watching a video: one for a skin whose trial has
 * ended, one that presents a head skin with its skills and reward. Both put the picture on the
 * left, the words on the right and the buttons at the bottom. Many texts and pictures are empty
 * here and are to be filled at run time, so the node names are what code can find them by.
 */
import { definePrefab, Layout, node, part, Skeleton } from "@/engine";
import { dialogScreen, dim, panel, paragraph, picture, screen, sheet, text, textButton, turning } from "@/ui";
import { AgainGetSkinTip } from "./AgainGetSkinTip";
import { GetHeadSkin } from "./GetHeadSkin";

/**
 * A row that takes its width from its children, which is why the nodes using it start with a width
 * of only 10. The two buttons of the first dialog, for instance, need 240 + 40 + 280 = 560.
 */
const row = (spacingX: number) => part(Layout, { type: "row", spacingX, resize: true });

// Rays, card and icon stand around x -246 and are listed from back to front, so their order
// matters. The description has a line height of 31, which lets six lines (186) fit its 188.
definePrefab("res/prefab/view/againGetSkinTip", () =>
  dialogScreen(
    "againGetSkinTip",
    part(AgainGetSkinTip, { aniType: "scale" }),
    { size: [760, 540], title: "时装", closed: true },
    [
      picture("rays", "rays", { x: -246, y: 60, scale: 0.4, parts: [turning] }),
      picture("card", "card-legend", { x: -246, y: 56, size: [186, 190] }),
      picture("icon", "", { x: -246, y: 60, box: [144, 144] }),
      paragraph("content_lab", "您的狗子皮肤试用已经结束，是否观看视频获取永久皮肤", {
        x: 102,
        y: 150,
        size: [474, 84],
        font: 28,
        lineHeight: 38,
        align: "left",
      }),
      sheet("lblLayout", "well", { x: 102, y: 8, size: [490, 178] }, [
        // The text ends with an empty line.
        paragraph("lbl_des", "", { y: -14, size: [456, 188], font: 24, lineHeight: 31, align: "left" }),
      ]),
      node(
        "btnBox",
        { y: -168, size: [10, 101] },
        [row(40)],
        [
          textButton("btn_close", "放弃", { hue: "grey", kind: "l", width: 240 }),
          textButton("btn_video", "领取", { hue: "purple", kind: "l", width: 280, icon: "video-badge" }),
        ],
      ),
    ],
  ),
);

// The headSkin skeleton has no data yet, unlike the explosion beside it, because the skin differs
// from one showing to the next. The skills well starts 10 high and grows with its content through
// a column Layout, the component that showSkillCards requires of its column. The reward row starts
// empty. The count on the button ends at 138 + 42 = 180, just inside the half width of 190.
definePrefab("res/prefab/view/getHeadSkin", () =>
  screen(
    "getHeadSkin",
    part(GetHeadSkin, { aniType: "scale" }),
    [
      panel("bgFrame", { y: -14, size: [920, 610], title: "超级时装", hue: "purple" }, [
        node(
          "showSkillBg",
          { x: -242, y: 62 },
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
          "getCondition",
          { x: -242, y: -156, size: [10, 44] },
          [row(12)],
          [
            picture("icon", "video-badge", { size: [44, 37] }),
            text("txt", "观看视频", { font: 28 }),
            text("times", "×", { font: 32, color: 0x8149d8 }),
            text("conditionCount", "", { font: 36, color: 0x8149d8 }),
          ],
        ),
        node(
          "skill_explain",
          { x: 208, y: 36, size: [440, 10] },
          [part(Layout, { type: "column", spacingY: 8, resize: true })],
          [
            text("headSkinName", "", { size: [420, 50], font: 38, edge: "yellow" }),
            picture("skills", "well", {
              size: [428, 10],
              parts: [
                part(Layout, {
                  type: "column",
                  spacingY: 6,
                  paddingTop: 14,
                  paddingBottom: 12,
                  resize: true,
                }),
              ],
            }),
            paragraph("lbl_explain", "", { size: [420, 176], font: 25, lineHeight: 34 }),
          ],
        ),
        node("reward", { x: 208, y: -140, size: [10, 112], scale: 0.82 }, [row(10)]),
        node(
          "btnLayout",
          { y: -232 },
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
