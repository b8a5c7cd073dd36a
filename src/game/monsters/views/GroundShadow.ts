import type { Point, SceneNode, Skeleton } from "@/engine";
import { footprint } from "./footprint";

/** Wider than the feet, and flat. */
const WIDTH = 1.35;
const FLATNESS = 0.2;
const MOST_HEIGHT = 60;
const OPACITY = 230;

/** The shadow of a figure on the street: it turns with the figure, and stays on the ground while that jumps. */
export class GroundShadow {
  private middle = 0;
  /** Of the feet, over the figure's place. */
  private height = 0;
  private ground = 0;

  constructor(
    private readonly node: SceneNode,
    private readonly figure: Skeleton,
  ) {}

  /** `place` is where the figure's node stands. */
  cast(place: Point): void {
    const { x, y, width } = footprint(this.figure);
    const { node } = this.figure;
    const size = width * Math.abs(node.scaleX) * WIDTH;
    this.node.setSize(size, Math.min(MOST_HEIGHT, size * FLATNESS));
    this.middle = x;
    this.height = node.y + y * node.scaleY;
    this.land(place.y);
    this.node.active = true;
  }

  /** Where a figure stands, or will once it has come down. */
  land(height: number): void {
    this.ground = height + this.height;
  }

  /** Whoever is in hiding is not betrayed by it. */
  follow(place: Point, isHidden: boolean): void {
    if (!this.node.active) return;
    const { node } = this.figure;
    this.node.setPosition(node.x + this.middle * node.scaleX, this.ground - place.y);
    this.node.opacity = isHidden ? 0 : OPACITY;
  }

  end(): void {
    this.node.active = false;
  }
}
