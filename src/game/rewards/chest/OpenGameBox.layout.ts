/*
 * Lays out the box dialog: the box with its glow on the left, what it gives on a panel to the
 * right, and one button below. The script finds btn_open, img or rewards/rewardItem by name, so a
 * rename has to be made in both places.
 */
import { definePrefab, Layout, node, part } from "@/engine";
import { coins, dialogScreen, picture, sheet, text, textButton, turning } from "@/ui";
import { OpenGameBox } from "./OpenGameBox";

/**
 * One reward card. It stands in the row only as a pattern: onInit hands it to a pool, and onShow
 * fills the row with a card for each reward.
 */
const content = () =>
  picture("rewardItem", "card-rare", { size: [124, 130] }, [
    picture("img", "", { y: 12, box: [78, 78] }),
    text("rewardCount", "", { y: -36, size: [104, 32], font: 26, edge: "blue" }),
  ]);

definePrefab("res/prefab/view/openGameBox", () =>
  dialogScreen(
    "openGameBox",
    part(OpenGameBox, { aniType: "scale" }),
    { size: [780, 490], title: "木宝箱" },
    [
      picture("rays", "rays", {
        x: -210,
        y: 34,
        scale: 0.5,
        parts: [turning],
      }),
      picture("glow", "glow", { x: -210, y: 34 }),
      picture("img", "", { x: -210, y: 34, box: [210, 210] }),
      coins("coins", { x: -210, y: 40 }),
      sheet("well", "well", { x: 140, y: 34, size: [400, 236] }),
      text("lbl_tip", "打开获得以下奖励", { x: 140, y: 118, size: [360, 36], font: 26 }),
      node(
        "rewards",
        { x: 140, y: 12, size: [10, 130] },
        [part(Layout, { type: "row", spacingX: 22, resize: true })],
        [content()],
      ),
      textButton("btn_open", "打开", { y: -158, kind: "l", width: 290, icon: "video-badge" }),
    ],
  ),
);
