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

/** Lets a node spring up out of nothing after some seconds. */
export function popIn(node: SceneNode, wait: number): void {
  const { scale } = node;
  node.scale = 0;
  tween(node).delay(wait).to(0.3, { scale }, "backOut").start();
}

/** Lets a note appear after a moment, in which what it says may turn out to be wrong. */
export function comeLate(note: SceneNode): void {
  note.stopActions();
  tween(note).set({ opacity: 0 }).delay(0.6).to(0.2, { opacity: 255 }).start();
}

/** Lets nodes jump one after the other, as rewards do that the player takes. */
export function leap(nodes: readonly SceneNode[], done: () => void): void {
  if (!nodes.length) done();
  for (const [i, node] of nodes.entries()) {
    const { y, scale } = node;
    const jump = tween(node)
      .delay(0.07 * i)
      .to(0.14, { y: y + 46, scale: 1.12 * scale }, "quadOut")
      .to(0.16, { y, scale }, "quadIn");
    if (i === nodes.length - 1) jump.call(done);
    jump.start();
  }
}

/** Brings a mark down on what has just been done. */
export function stamp(mark: SceneNode): void {
  const { scale } = mark;
  mark.scale = 2.4 * scale;
  tween(mark).to(0.24, { scale }, "backOut").start();
}
