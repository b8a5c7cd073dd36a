import { definePrefab, node, part } from "@/engine";
import { picture, text } from "@/ui";
import { PetReward } from "./PetReward";

const SIDE = 92;

definePrefab("res/prefab/component/petReward", () =>
  node(
    "petReward",
    { size: [SIDE, SIDE] },
    [part(PetReward)],
    [
      picture("bg", "card-epic", { size: [SIDE + 8, SIDE + 10] }),
      picture("propImg", "", { y: 8, box: [58, 58] }),
      text("propCount", "", { y: -30, size: [80, 26], font: 20, edge: "purple" }),
      picture("isGet", "badge-check", { scale: 0.9 }),
    ],
  ),
);
