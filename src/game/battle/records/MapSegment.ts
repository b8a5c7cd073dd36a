import type { Point } from "@/engine";

/** The scenery of one stage part; positions count from its start. */
export interface MapSegment {
  length: number;
  roads: { type: string; length: number }[];
  builds: { type: string; pos: Point }[];
  monster: { id: number; pos: Point }[];
}

/** A row of the table `sceneData`. */
export interface SceneConf {
  id: number;
  partConf: MapSegment[];
}
