/*
 * Builds the reward cell whose children PetReward looks up by name, so the names must agree in
 * both.
 */
import { definePrefab, node, part } from "@/engine";
import { picture, text } from "@/ui";
import { PetReward } from "./PetReward";

/**
 * The background is 120 by 122 and so reaches a little beyond this square.
 */
const SIDE = 112;

definePrefab("res/prefab/component/petReward", () =>
  node(
    "petReward",
    { size: [SIDE, SIDE] },
    [part(PetReward)],
    [
      picture("bg", "card-epic", { size: [SIDE + 8, SIDE + 10] }),
      picture("propImg", "", { y: 13, box: [64, 64] }),
      text("propCount", "", { y: -29, size: [96, 36], font: 29, edge: "purple" }),
      picture("isGet", "badge-check", { y: 11 }),
    ],
  ),
);
