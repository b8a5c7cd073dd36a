/*
 * The outer node walks; only the inner `body` is mirrored.
 */
import { definePrefab, node, part, Skeleton } from "@/engine";
import { AssPet } from "./AssPet";

definePrefab("res/prefab/component/pets", () =>
  node("pets", {}, [part(AssPet)], [node("body", {}, [part(Skeleton)])]),
);
