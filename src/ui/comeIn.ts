import { type Point, type SceneNode, tween } from "@/engine";

/** Brings one of several nodes to its place from aside, after those before it. */
export function comeIn(node: SceneNode, order: number, from: Partial<Point>): void {
  const { x, y } = node;
  node.stopActions();
  Object.assign(node, { x: x + (from.x ?? 0), y: y + (from.y ?? 0), opacity: 0 });
  tween(node)
    .delay(0.05 * order)
    .parallel(tween(node).to(0.36, { x, y }, "backOut"), tween(node).to(0.2, { opacity: 255 }))
    .start();
}
