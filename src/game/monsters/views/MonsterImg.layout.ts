/*
 * Registers the tree MonsterImg needs: a body child carrying the sprite.
 */
import { definePrefab, node, part, Sprite } from "@/engine";
import { MonsterImg } from "./MonsterImg";

definePrefab("gameRes/prefab/monster/monsterImg", () =>
  node("monsterImg", {}, [part(MonsterImg)], [node("body", {}, [part(Sprite)])]),
);
