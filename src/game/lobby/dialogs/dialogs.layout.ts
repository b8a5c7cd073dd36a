/*
 * Defines the two common dialogs, the pooled pieces for mixed bodies and the older tip dialog. The
 * common ones share a frame and differ only in view class and body. Texts given here are mostly
 * placeholders which the views overwrite when shown.
 */
import { definePrefab, Layout, node, type Part, part, type SceneNode } from "@/engine";
import { adButton } from "@/platform/nativeAds/adCard";
import { dialogScreen, paragraph, picture, pictureButton, text, textButton } from "@/ui";
import { buttonLight } from "../buttons/buttonLight";
import { CommonTipView } from "./CommonTipView";
import { TipView } from "./TipView";
import { UseTipView } from "./UseTipView";

/**
 * The width of 10 is just a start; the row layout resizes the box to its buttons.
 */
const buttons = (...children: SceneNode[]) =>
  node(
    "btnBox",
    { y: -122, size: [10, 80] },
    [part(Layout, { type: "row", spacingX: 36, resize: true })],
    children,
  );

/**
 * TipDialog replaces this label and shows or hides the video sign to suit the content.
 */
const confirm = () =>
  textButton("btn_confirm", "立刻满血", { width: 250, icon: "video-badge" }, [buttonLight()]);

/** The frame that both common dialogs share. */
const question = (name: string, view: Part, body: SceneNode) =>
  dialogScreen(
    name,
    view,
    { size: [760, 440], title: "提示" },
    [
      body,
      buttons(textButton("btn_cancel", "残忍拒绝", { hue: "grey", width: 250 }), confirm()),
      pictureButton("btn_refuse", "", { y: -190, size: [260, 44] }, [
        text("txt", "", { font: 24, edge: "blue" }),
      ]),
    ],
    [adButton("adBtn", { y: -278 })],
  );

definePrefab("res/prefab/view/commonTipView", () =>
  question(
    "commonTipView",
    part(CommonTipView, { aniType: "scale" }),
    paragraph("lbl_tip", "", { size: [620, 190], font: 34, lineHeight: 48 }),
  ),
);

// The box's width is the limit for a line in centreRows: six pictures of 96 with gaps of 12 take
// 636 and fit, a seventh starts a new line.
definePrefab("res/prefab/view/useTipView", () =>
  question("useTipView", part(UseTipView, { aniType: "scale" }), node("box", { y: 44, size: [640, 200] })),
);

// UseTipView asks the pool for this and the next piece by these names.
definePrefab("res/prefab/component/lbl_tipContent", () => text("lbl_tipContent", "", { font: 34 }));
definePrefab("res/prefab/component/icon_tipContent", () =>
  picture("icon_tipContent", "", { size: [96, 96] }),
);

// Its buttons have names of their own, which TipView looks up in btnBox.
definePrefab("res/prefab/view/tipView", () =>
  dialogScreen(
    "tipView",
    part(TipView, { aniType: "scale" }),
    { size: [700, 420], title: "提示", closed: true },
    [
      paragraph("lbl_tip", "内容", { y: 40, size: [580, 180], font: 32, lineHeight: 46 }),
      buttons(
        textButton("btn_fail", "取消", { hue: "grey", width: 230 }),
        textButton("btn_success", "立即获得", { width: 250, icon: "video-badge" }),
      ),
    ],
  ),
);
