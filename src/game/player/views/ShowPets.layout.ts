/*
 * Defines the display pet's prefab: ShowPets on the root, the Skeleton on `body`.
 */
import { definePrefab, node, part, Skeleton } from "@/engine";
import { ShowPets } from "./ShowPets";

definePrefab("res/prefab/component/ShowPets", () =>
  node("ShowPets", {}, [part(ShowPets)], [node("body", {}, [part(Skeleton)])]),
);
