/*
 * Builds the consent dialog: a dimmed backdrop, a framed view, a rich text, a toggle and two
 * buttons. Permission finds these nodes by path, such as "btnLayout/btn_refust", so names here and
 * lookups there must change together.
 */
import { definePrefab, node, part, RichText } from "@/engine";
import { dim, panel, sheet, text, textButton, toggle } from "@/ui";
import { Permission } from "./Permission";

// The rich text starts without words; Permission fills it while setting up, and decides there
// whether the toggle is seen.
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
          sheet("bg_text", "well-dark", { size: [700, 266], y: 58 }),
          node("RichText", { y: 58, color: 0xffffff }, [
            part(RichText, { fontSize: 25, lineHeight: 36, maxWidth: 650 }),
          ]),
          toggle("toggle_btn", "check", { x: -322, y: -108, scale: 0.8 }, [
            text("label", "不再提示", { x: 48, size: [360, 44], anchor: [0, 0.5], font: 28, align: "left" }),
          ]),
          node(
            "btnLayout",
            { y: -188 },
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
