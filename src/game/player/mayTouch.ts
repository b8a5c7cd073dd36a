import type { Collide } from "@/game/battle/objects";

/** Far cheaper than the real test, and never false for boxes that touch a circle of that radius. */
export function mayTouch(x: number, y: number, radius: number, box: Collide): boolean {
  const { pos } = box.targetObj;
  const dx = pos.x + box.offx - x;
  const dy = pos.y + box.offy - y;
  const reach = radius + (box.width + box.height) / 2;
  return dx * dx + dy * dy <= reach * reach;
}

/** The first of the boxes that overlaps another one. */
export function touchedBox(boxes: readonly Collide[], other: Collide): Collide | undefined {
  const { pos } = other.targetObj;
  const radius = (other.width + other.height) / 2;
  for (const box of boxes) {
    if (mayTouch(pos.x + other.offx, pos.y + other.offy, radius, box) && box.isCollide(other)) return box;
  }
  return undefined;
}
