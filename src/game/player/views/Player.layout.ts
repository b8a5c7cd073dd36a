import { definePrefab, node, part, Skeleton } from "@/engine";
import { Player } from "./Player";

definePrefab("res/prefab/player/player", () =>
  node("player", {}, [part(Player)], [node("body", {}, [], [node("octohead", {}, [part(Skeleton)])])]),
);
