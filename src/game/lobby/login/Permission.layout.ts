import { definePrefab, node, part } from "@/engine";
import { dim, panel, paragraph, sheet, text, textButton, toggle } from "@/ui";
import { Permission } from "./Permission";

const LINK = 0x00ff00;
const line = { size: [640, 40] as [number, number], font: 24, color: 0xffffff };

definePrefab("res/prefab/view/permission", () =>
  node(
    "permission",
    { size: [1334, 750] },
    [part(Permission, { aniType: "scale" })],
    [
      dim(),
      node(
        "view",
        {},
        [],
        [
          panel("bgFrame", { size: [780, 520], title: "温馨提示", closed: true }),
          sheet("bg_text", "well-dark", { size: [690, 270], y: 40 }),
          paragraph("lbl_before", "尊敬的玩家，我们非常重视您的个人信息保护，在进入游戏前，请你阅读我们的", {
            ...line,
            y: 125,
            size: [640, 70],
          }),
          text("RichText", "隐私协议,", {
            x: -6,
            y: 58,
            size: [310, 40],
            anchor: [1, 0.5],
            align: "right",
            font: 26,
            color: LINK,
          }),
          text("RichText2", "用户协议", {
            x: 6,
            y: 58,
            size: [310, 40],
            anchor: [0, 0.5],
            align: "left",
            font: 26,
            color: LINK,
          }),
          paragraph(
            "lbl_after",
            "如您拒绝，将无法进入游戏。 点击同意即表示您已阅读完毕并同意上述政策和协议中的全部内容。",
            { ...line, y: -16, size: [640, 110] },
          ),
          toggle("toggle_btn", "check", { x: -250, y: -190 }),
          node(
            "btnLayout",
            { y: -180 },
            [],
            [
              textButton("btn_refust", "不同意", { x: -130, hue: "grey" }),
              textButton("btn_agree", "同意", { x: 130 }),
            ],
          ),
        ],
      ),
    ],
  ),
);
