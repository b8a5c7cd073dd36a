/*
 * Builds the dialog in which ReceiveReward shows what a code brings: rays and stars around an
 * empty row that the view fills with cards, and one button for taking them.
 */
import { definePrefab, Layout, node, part } from "@/engine";
import { dialogScreen, picture, stars, textButton } from "@/ui";
import { ReceiveReward } from "./ReceiveReward";

definePrefab("res/prefab/view/receiveReward", () =>
  dialogScreen(
    "receiveReward",
    part(ReceiveReward, { aniType: "scale" }),
    { size: [900, 510], title: "发现新彩蛋" },
    [
      picture("rays", "rays", { y: 34, scale: 0.6 }),
      node("row", { y: 28, size: [10, 100] }, [part(Layout, { type: "row", spacingX: 54, resize: true })]),
      stars("stars", { y: 34 }),
      textButton("btn_confirm", "领取", { y: -176, width: 260, icon: "video-badge" }),
    ],
  ),
);
