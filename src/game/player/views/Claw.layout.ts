/*
 * Registers the tentacle's prefab, with the skeleton `RIM` away from the turning node.
 */
import { definePrefab, node, part, Skeleton } from "@/engine";
import { Claw, RIM } from "./Claw";

definePrefab("res/prefab/player/claw", () =>
  node("claw", {}, [part(Claw)], [node("body", { y: RIM }, [part(Skeleton)])]),
);
