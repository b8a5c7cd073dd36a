import { definePrefab, node, part, Skeleton } from "@/engine";
import { picture } from "@/ui/picture";

// The view comes with each monster: it depends on its kind.
definePrefab("gameRes/prefab/monster/monsterSp", () =>
  node(
    "monsterSp",
    {},
    [],
    [picture("shadow", "ground-shadow", { active: false }), node("body", {}, [part(Skeleton)])],
  ),
);
