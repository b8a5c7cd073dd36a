import type { Point, SceneNode } from "@/engine";
import type { Collide } from "@/game/battle/objects";

/** Share of its opacity that a display keeps while a foe is behind it. */
const THIN = 0.55;
/** Share of the way that the opacity goes in a second, were it to go on as it begins. */
const PACE = 7;

/** Displays that thin out while a foe is behind them, so that nobody comes unseen. */
export class SeeThrough {
  private readonly displays: { node: SceneNode; opacity: number }[];

  constructor(nodes: SceneNode[]) {
    this.displays = nodes.map((node) => ({ node, opacity: node.opacity }));
  }

  update(dt: number, foes: readonly Collide[], toScreen: (position: Point) => Point): void {
    const boxes = foes.map(({ pos, width, height }) => ({ ...toScreen(pos), width, height }));
    for (const { node, opacity } of this.displays) {
      if (!node.active) continue;
      const isCovering = boxes.some(
        (box) =>
          2 * Math.abs(box.x - node.x) < box.width + node.width &&
          2 * Math.abs(box.y - node.y) < box.height + node.height,
      );
      const goal = isCovering ? opacity * THIN : opacity;
      const rest = goal - node.opacity;
      node.opacity = Math.abs(rest) < 1 ? goal : node.opacity + rest * Math.min(1, PACE * dt);
    }
  }
}
