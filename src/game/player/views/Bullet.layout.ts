/*
 * Registers the shot's prefab: a picture node and a skeleton node, which `Bullet` looks up by
 * name.
 */
import { definePrefab, node, part, Skeleton, Sprite } from "@/engine";
import { Bullet } from "./Bullet";

definePrefab("gameRes/prefab/bullet/bullet", () =>
  node("bullet", {}, [part(Bullet)], [node("body", {}, [part(Sprite)]), node("sp", {}, [part(Skeleton)])]),
);
