/*
 * Defines the prefabs of the map: a street segment with its `roads` and `builds` layers, the tiled
 * road and the decoration placed in them, and the background strip that `ScorllBG` scrolls.
 */
import { definePrefab, node, part, Sprite } from "@/engine";
import { ScenePart } from "./ScenePart";
import { ScorllBG } from "./ScorllBG";

const folder = "gameRes/prefab/map/";
const BOTTOM = -375;

definePrefab(`${folder}scenePart`, () =>
  node("scenePart", {}, [part(ScenePart)], [node("roads"), node("builds")]),
);

definePrefab(`${folder}road`, () =>
  node("road", { anchor: [0, 0], y: BOTTOM }, [part(Sprite, { type: "tiled" })]),
);

definePrefab(`${folder}build`, () => node("build", {}, [part(Sprite)]));

definePrefab(`${folder}bg`, () =>
  node("bg", { anchor: [0.5, 0] }, [part(Sprite, { type: "tiled" }), part(ScorllBG)]),
);
