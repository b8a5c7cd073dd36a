/*
 * Base for street figures: begin finds the octopus layer and loads the skeleton, then update
 * reports distances to the subclass and lets it move. Without a layer, neither hook is called.
 */
import { register, type SceneNode, Skeleton } from "@/engine";
import { Component } from "@/vq/scripts/Component";

/** Something on the street that reacts to passing octopuses. */
export abstract class StreetThing extends Component {
  static {
    register(StreetThing, "StreetThing");
  }
  protected sp!: Skeleton;
  /** The map's layer of octopuses. */
  private players: SceneNode | null = null;

  protected override onAwake(): void {
    this.sp = this.node.need(Skeleton);
  }

  protected begin(path: string, loaded: () => void): void {
    this.players = null;
    // Climbs from the parent and stops at the first ancestor that has such a child.
    for (let { parent } = this.node; parent && !this.players; parent = parent.parent) {
      this.players = parent.child("players");
    }
    this.sp.data = "";
    this.LoadSpine(this.node, `skeleton/land/${path}`, loaded, "gameRes");
  }

  override update(dt: number): void {
    if (!this.players) return;
    for (const octopus of this.players.children) {
      // Horizontal distance only: x 320 against 500 gives 180, whatever the heights.
      this.onOctopus(Math.abs(this.node.x - octopus.x));
    }
    // Comes last, so a reaction to an octopus already counts in this frame's movement.
    this.move(dt);
  }

  /** Each frame for each octopus. */
  protected abstract onOctopus(distance: number): void;

  protected move(_dt: number): void {}

  onRecycle(): void {
    this.node.stopActions();
    this.sp.data = "";
    this.ClearDynamicCache();
  }
}
