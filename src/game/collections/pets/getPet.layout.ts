/*
 * Lays out the screen for a newly won pet: skeleton, picture, name and claim button share
 * `contentNode`, while headline, stars, hint and flash stand beside it. `petSp` and the ribbon
 * begin empty, and `dawn` and `flash` begin at opacity 0, so they show nothing until code fills
 * them or fades them in. The flash comes last in the list so that it can cover everything before
 * it.
 */
import { definePrefab, node, part, Skeleton } from "@/engine";
import { fireworks, headline } from "@/game/rewards/items/celebration";
import { cover, picture, ribbon, room, screen, stars, text, textButton, WHITE } from "@/ui";
import { GetPetView } from "./GetPetView";

definePrefab("res/prefab/view/getPet", () =>
  screen(
    "getPet",
    part(GetPetView, { aniType: "fadeIn" }),
    [
      node(
        "contentNode",
        {},
        [],
        [
          // The light that the closed shell can hardly hold.
          picture("dawn", "glow", { y: 60, scale: 2.8, opacity: 0 }),
          node("getPetSp", { y: -69, scale: 0.9 }, [
            part(Skeleton, { data: "res/skeleton/getPetSp/getPetSp" }),
          ]),
          picture("petSp", "", { y: 66, scale: 2.34 }),
          ribbon("lab_petName", "", { y: -168, width: 376, hue: "gold", font: 42 }),
          textButton("btn_rec", "领取", { y: -282, kind: "l", width: 300, font: 48 }),
        ],
      ),
      headline("恭喜获得奖励", { y: 272 }),
      stars("stars", { y: 40 }),
      text("lbl_clickReturn", "点击空白处也可以关闭", {
        y: -351,
        size: [700, 28],
        font: 20,
        color: 0xcfe9fa,
      }),
      cover("flash", WHITE, { opacity: 0 }),
    ],
    [room(), cover("veil", 0x061b40, {}, 0.55), fireworks(45)],
  ),
);
