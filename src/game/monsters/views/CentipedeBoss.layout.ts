/*
 * Registers one tree for both bosses, a view on the root and a sprite on the body, and a lone
 * sprite as the segment that CentipedeBoss pools.
 */
import { definePrefab, node, part, Sprite } from "@/engine";
import { CentipedeBoss } from "./CentipedeBoss";
import { SandwormBoss } from "./SandwormBoss";

for (const [name, view] of [
  ["centipedeMonster", CentipedeBoss],
  ["sandwormMonster", SandwormBoss],
] as const) {
  definePrefab(`gameRes/prefab/monster/${name}`, () =>
    node(name, {}, [part(view)], [node("body", {}, [part(Sprite)])]),
  );
}

/** One segment. */
definePrefab("gameRes/prefab/monster/centipedeBody", () => node("centipedeBody", {}, [part(Sprite)]));
