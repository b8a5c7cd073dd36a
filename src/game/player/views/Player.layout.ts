import { definePrefab, Graphics, node, part, Skeleton } from "@/engine";
import { Player } from "./Player";

const DARK = { color: 0x20304a, alpha: 0.07 };

definePrefab("res/prefab/player/player", () => {
  const shadow = node("shadow", { scaleY: 0.2 }, [part(Graphics)]);
  for (const radius of [110, 98, 84]) shadow.need(Graphics).circle(0, 0, radius, DARK);
  return node(
    "player",
    {},
    [part(Player)],
    [shadow, node("body", {}, [], [node("octohead", {}, [part(Skeleton)])])],
  );
});
