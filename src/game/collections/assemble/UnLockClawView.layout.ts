/*
 * Registers the prefab of the screen that presents an unlocked tentacle, with image, name and
 * description left blank for UnLockClawView to fill. That view also looks up the three buttons by
 * name and switches them by host, which is why btn_continueTT can start inactive.
 */
import { definePrefab, part } from "@/engine";
import { dim, picture, ribbon, screen, text, textButton, turning } from "@/ui";
import { UnLockClawView } from "./UnLockClawView";

definePrefab("res/prefab/view/unLockClaw", () =>
  screen(
    "unLockClaw",
    part(UnLockClawView, { aniType: "scale" }),
    [
      picture("rays", "rays", { y: 110, parts: [turning] }),
      ribbon("title", "解锁成功", { y: 290 }),
      picture("clawImg", "", { y: 110, box: [220, 220] }),
      text("clawName", "", { y: -32, size: [500, 50], font: 40, edge: "blue" }),
      text("clawDes", "", { y: -72, size: [700, 36], font: 26, edge: "blue" }),
      textButton("btn_get", "领取", { x: 150, y: -200, kind: "l" }),
      textButton("btn_continue", "继续", { x: -150, y: -200, kind: "l", hue: "blue" }),
      textButton("btn_continueTT", "继续", { y: -320, kind: "l", active: false }),
    ],
    [dim()],
  ),
);
