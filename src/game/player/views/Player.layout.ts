/*
 * Defines the octopus prefab. Player finds `shadow`, `body` and `octohead` by these names and adds
 * the tentacles to `body` beside the head.
 */
import { definePrefab, node, part, Skeleton } from "@/engine";
import { picture } from "@/ui/picture";
import { Player } from "./Player";

definePrefab("res/prefab/player/player", () => {
  const shadow = picture("shadow", "ground-shadow", { size: [250, 50], opacity: 160 });
  return node(
    "player",
    {},
    [part(Player)],
    [shadow, node("body", {}, [], [node("octohead", {}, [part(Skeleton)])])],
  );
});
