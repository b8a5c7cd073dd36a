/*
 * Lays out the pet pages with their buttons on the left and the property sheet on the right, and
 * defines the two prefabs that `UpgradePetView` draws from its pools: one page and one property
 * row. `content` and `properties` start empty and grow through their layouts as they are filled.
 */
import { definePrefab, Layout, Mask, node, part } from "@/engine";
import { picture, ribbon, room, roundButton, screen, sheet, stick, text, turning, WHITE } from "@/ui";
import { Pageview } from "@/vq/scripts/Pageview";
import { PetProperty } from "./PetProperty";
import { UpgradePetView } from "./UpgradePetView";

/**
 * Shared by page, window and content, so that one page exactly fills the masked window. The
 * content's left edge sits at -460 / 2 = -230, which puts the middle of the first page at 0.
 */
const PAGE: [width: number, height: number] = [460, 460];

definePrefab("res/prefab/component/petShow", () =>
  node("petShow", { size: PAGE }, [], [picture("body", "", { box: [330, 300] })]),
);

definePrefab("res/prefab/component/petProperty", () =>
  node(
    "petProperty",
    { size: [480, 52] },
    [part(PetProperty)],
    [
      picture("bg", "well-dark", { size: [480, 48] }),
      text("lbl_des", "", {
        x: -222,
        anchor: [0, 0.5],
        size: [210, 36],
        font: 25,
        color: WHITE,
        align: "left",
      }),
      text("lbl_cur", "", { x: 38, size: [80, 36], font: 27, color: WHITE }),
      picture("arrow", "round-next", { x: 102, scale: 0.34 }),
      text("lbl_next", "", { x: 178, size: [110, 36], font: 27 }),
    ],
  ),
);

// The property list hangs from its top edge at y 208 and grows downwards. Seven rows of 52 with
// gaps of 10 take 424 and end at -216, just above the sheet's lower edge at -230.
definePrefab("res/prefab/view/upgradePet", () =>
  screen(
    "upgradePet",
    part(UpgradePetView, { aniType: "fadeIn" }),
    [
      picture("rays", "rays", {
        x: -290,
        scale: 1.2,
        parts: [turning],
      }),
      node(
        "pages",
        { x: -290, size: PAGE },
        [part(Pageview)],
        [
          node(
            "view",
            { size: PAGE },
            [part(Mask)],
            [
              node("content", { x: -PAGE[0] / 2, size: PAGE, anchor: [0, 0.5] }, [
                part(Layout, { type: "row", resize: true }),
              ]),
            ],
          ),
        ],
      ),
      ribbon("petName", "", { x: -290, y: -262, width: 400, hue: "gold", font: 44 }),
      roundButton("btn_last", "back", { x: -552, y: -262 }),
      roundButton("btn_next", "next", { x: -28, y: -262 }),
      sheet("sheet", "navy", { x: 330, size: [540, 460] }, [
        node("properties", { y: 208, size: [480, 10], anchor: [0.5, 1] }, [
          part(Layout, { type: "column", spacingY: 10, resize: true }),
        ]),
      ]),
      roundButton("btn_return", "back", { parts: [stick({ left: 24, top: 16 })] }),
    ],
    [room([], false)],
  ),
);
