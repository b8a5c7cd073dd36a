import { type Point, type SceneNode, tween } from "@/engine";

/**
 * Brings one of several nodes to its place from aside, after those before it. Only the axes of `from` move: a
 * list that is new has yet to give its items their places along the other.
 */
export function comeIn(node: SceneNode, order: number, from: Partial<Point>): void {
  const place: Partial<Point> = {};
  node.stopActions();
  node.opacity = 0;
  for (const axis of ["x", "y"] as const) {
    if (!from[axis]) continue;
    place[axis] = node[axis];
    node[axis] += from[axis];
  }
  tween(node)
    .delay(0.05 * order)
    .parallel(tween(node).to(0.36, place, "backOut"), tween(node).to(0.2, { opacity: 255 }))
    .start();
}
