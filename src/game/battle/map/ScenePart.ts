/*
 * Fills one segment of the street with nodes from the map pools and gives them back when the
 * segment is cleared away. `init` lays the roads, places the decorations and, in stage mode only,
 * adds people and cars. Positions are `startX` plus an offset within the segment, so the segment's
 * own node isn't moved here. Three lists remember the borrowed nodes, and `onRecycle` empties them
 * again.
 */
import { register, type SceneNode, Sprite } from "@/engine";
import type { MapSegment, StageConf } from "@/game/battle/records";
import { Car } from "@/game/monsters/views/Car";
import { GameManager } from "@/game/services/GameManager";
import { SelectGameMode } from "@/game/services/gameData";
import { Component } from "@/vq/scripts/Component";
import { vq } from "@/vq/scripts/vq";
import { MapControl } from "./MapControl";

/** Only here are people and cars. */
const STREET = "road_tile";
/** Decorations stand this far above the lower edge of their pictures. */
const FOOT = 12;

/** One segment of the street with everything that stands on it. */
export class ScenePart extends Component {
  static {
    register(ScenePart, "ScenePart");
  }
  startX = 0;
  length = 0;
  private roads: SceneNode[] = [];
  private builds: SceneNode[] = [];
  private cars: SceneNode[] = [];

  init(segment: MapSegment, stage: StageConf, startX: number): void {
    this.startX = startX;
    this.length = segment.length;
    const folder = `texture/scene/${stage.skin}/`;
    this.layRoads(segment, folder);
    this.placeDecorations(segment, folder);
    if (GameManager.customManager.curSelectMode === SelectGameMode.STAGEMODE) this.fillStreets(segment);
  }

  private layRoads(segment: MapSegment, folder: string): void {
    const layer = this.node.get("roads");
    let x = this.startX;
    for (const { type, length } of segment.roads) {
      const road = pool("road").get();
      road.x = x;
      road.width = length;
      layer.addChild(road);
      // The width is set once more after loading, so the piece keeps the length from the table
      // whatever size the picture brings.
      this.LoadImage(road, folder + type, () => (road.width = length), null, "gameRes");
      this.roads.push(road);
      x += length;
    }
    // With `startX` 3000 and roads of 1000 and 500, x ends at 4500 and the width is 1500.
    this.node.width = x - this.startX;
  }

  private placeDecorations(segment: MapSegment, folder: string): void {
    const layer = this.node.get("builds");
    for (const { type, pos } of segment.builds) {
      const build = pool("build").get();
      build.setPosition(this.startX + pos.x, pos.y);
      layer.addChild(build);
      // Waits for the picture because it needs the height: 240 gives an anchor of 0.05, which is
      // 12 pixels. Heights below 12 count as 12, so the anchor never exceeds 1 and nothing is
      // divided by zero.
      const stand = () => (build.anchorY = FOOT / Math.max(build.height, FOOT));
      this.LoadImage(build, folder + type, stand, null, "gameRes");
      this.builds.push(build);
    }
  }

  private fillStreets(segment: MapSegment): void {
    // The segment must already hang in the tree here; `PartControl` adds the node before it calls
    // `init`.
    const map = this.node.parent!.parent!.need(MapControl);
    const streets = segment.roads.filter((road) => road.type === STREET);
    const somewhere = (length: number) => ({
      x: this.startX + vq.randomNum(0, length - 200),
      y: -vq.randomNum(175, 195),
    });
    for (const { length } of streets) {
      for (let people = vq.randomNum(2, 10); people > 0; people--) map.createPerson(somewhere(length));
    }
    for (const { length } of streets) {
      for (let cars = vq.randomNum(1, 2); cars > 0; cars--) {
        const car = pool("car").get();
        const { x, y } = somewhere(length);
        car.setPosition(x, y);
        this.node.get("builds").addChild(car);
        car.need(Car).init();
        this.cars.push(car);
      }
    }
  }

  /** People stay on the map: they may have run into the next segment. */
  onRecycle(): void {
    // `splice(0)` hands out a list and empties it in one step, so a second call can't put a node
    // into its pool twice.
    this.unscheduleAllCallbacks();
    for (const car of this.cars.splice(0)) {
      car.need(Car).onRecycle();
      pool("car").put(car);
    }
    for (const build of this.builds.splice(0)) clear(build, "build");
    for (const road of this.roads.splice(0)) clear(road, "road");
    this.ClearDynamicCache();
  }
}

const pool = (name: string) => GameManager.resManager.mapPools.getPool(name)!;

/**
 * The picture is dropped first, so the next user of the pooled node doesn't show the old one while
 * its own loads.
 */
function clear(node: SceneNode, poolName: string): void {
  node.need(Sprite).picture = "";
  pool(poolName).put(node);
}
