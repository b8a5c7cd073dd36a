/*
 * Stores the box of an obstacle and has a slot for the collider, which init leaves null.
 */
import type { Collide, CollideConf } from "@/game/battle/objects";
import { FreshComponent } from "./FreshComponent";

/** Blocks the rolling octopus and its bullets. */
export class ObstacleComponent extends FreshComponent {
  collideConf: CollideConf = { width: 0, height: 0, offx: 0, offy: 0 };
  obsCollide: Collide | null = null;

  /**
   * Call it after onload, whose reset would put the zero-sized box back.
   */
  init(box: CollideConf): void {
    this.collideConf = box;
  }
}
