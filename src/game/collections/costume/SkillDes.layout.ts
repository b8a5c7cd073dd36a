import { definePrefab, Layout, node, part, RichText } from "@/engine";
import { picture, text } from "@/ui";
import { SkillDes } from "./SkillDes";

const WIDTH = 372;
const ICON = 46;

definePrefab("res/prefab/component/skillDes", () =>
  node(
    "skillDes",
    { size: [WIDTH, 120] },
    [part(SkillDes), part(Layout, { type: "column", spacingY: 2, resize: true })],
    [
      node(
        "title",
        { size: [WIDTH, ICON] },
        [],
        [
          text("lbl_skillName", "", {
            x: -ICON / 2,
            size: [WIDTH - ICON - 8, 36],
            font: 25,
            edge: "yellow",
            align: "left",
          }),
          picture("skill_icon", "", { x: (WIDTH - ICON) / 2, box: [ICON, ICON] }),
        ],
      ),
      node("lbl_skillDes", { size: [WIDTH, 60] }, [part(RichText, { fontSize: 20, maxWidth: WIDTH })]),
    ],
  ),
);
