import { definePrefab, node, part, Skeleton } from "@/engine";

// The view comes with each monster: it depends on its kind.
definePrefab("gameRes/prefab/monster/monsterSp", () =>
  node("monsterSp", {}, [], [node("body", {}, [part(Skeleton)])]),
);
