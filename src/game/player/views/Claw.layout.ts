import { definePrefab, node, part, Skeleton } from "@/engine";
import { Claw } from "./Claw";

/** The node turns about the middle of the head; the tentacle grows from its rim. */
export const RIM = 50;

definePrefab("res/prefab/player/claw", () =>
  node("claw", {}, [part(Claw)], [node("body", { y: RIM }, [part(Skeleton)])]),
);
