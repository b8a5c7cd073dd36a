/*
 * Lays out a skill card with a name and icon on top and rich text below, in a column that sets the
 * card's height; the 120 is only a start.
 */
import { definePrefab, Layout, node, part, RichText } from "@/engine";
import { picture, text } from "@/ui";
import { SkillDes } from "./SkillDes";

const WIDTH = 396;
const PADDING = 20;
const ROOM = WIDTH - 2 * PADDING;
/**
 * The name gets 356 - 52 - 8 = 296 and shifts left by half an icon, which leaves 4 between it and
 * the icon.
 */
const ICON = 52;

/** A card as high as its text. */
definePrefab("res/prefab/component/skillDes", () =>
  picture(
    "skillDes",
    "panel-light",
    {
      size: [WIDTH, 120],
      parts: [
        part(SkillDes),
        part(Layout, { type: "column", spacingY: 4, paddingTop: 10, paddingBottom: 20, resize: true }),
      ],
    },
    [
      node(
        "title",
        { size: [ROOM, ICON] },
        [],
        [
          text("lbl_skillName", "", {
            x: -ICON / 2,
            size: [ROOM - ICON - 8, ICON],
            font: 26,
            lineHeight: 25,
            align: "left",
          }),
          picture("skill_icon", "", { x: (ROOM - ICON) / 2, box: [ICON, ICON] }),
        ],
      ),
      node("lbl_skillDes", { size: [ROOM, 60] }, [part(RichText, { fontSize: 19, maxWidth: ROOM })]),
    ],
  ),
);
