/*
 * Defines the battle pet prefab: Pets on the root, the Skeleton on `body`.
 */
import { definePrefab, node, part, Skeleton } from "@/engine";
import { Pets } from "./Pets";

definePrefab("gameRes/prefab/map/pets", () =>
  node("pets", {}, [part(Pets)], [node("body", {}, [part(Skeleton)])]),
);
