/*
 * Builds the node tree that the launcher starts in: a landscape "Canvas" carrying Main, with the
 * start picture and a hidden update notice under "bg".
 */
import { Align, node, part, type SceneNode } from "@/engine";
import { coast, gameName, panel, paragraph, textButton } from "@/ui";
import { Main } from "./Main";

/**
 * Main looks up "bg/tips" and its "button" by these names when it awakes.
 */
const updateTip = () =>
  panel("tips", { size: [620, 360], title: "提示", titleName: "lbl_title", closed: true, active: false }, [
    paragraph("lbl_content", "检测到新的APP版本，请前往下载", { y: 20, size: [500, 120], font: 28 }),
    textButton("button", "前往", { y: -110, width: 220 }),
  ]);

/** What stands on the stage before the framework: everything else hangs below "Canvas". */
export const startScene = (): SceneNode =>
  node(
    "Canvas",
    { size: [1334, 750] },
    [part(Main), part(Align, { left: 0, right: 0, top: 0, bottom: 0 })],
    [node("bg", { size: [1334, 750] }, [], [...coast(), gameName(), updateTip()])],
  );
