import type { SceneNode } from "@/engine";

export interface Area {
  /** Its middle. */
  x: number;
  y: number;
  width: number;
  height: number;
  angle: number;
}

/** Where a node's own area lies in the space of another one that is neither turned nor scaled. */
export function areaOf(node: SceneNode, space: SceneNode): Area {
  const { width, height, anchorX, anchorY } = node;
  const left = -anchorX * width;
  const low = -anchorY * height;
  const at = (x: number, y: number) => space.toLocal(node.toWorld({ x: left + x, y: low + y }));
  const corner = at(0, 0);
  const right = at(width, 0);
  const top = at(0, height);
  const middle = at(width / 2, height / 2);
  return {
    ...middle,
    width: Math.hypot(right.x - corner.x, right.y - corner.y),
    height: Math.hypot(top.x - corner.x, top.y - corner.y),
    angle: (Math.atan2(right.y - corner.y, right.x - corner.x) * 180) / Math.PI,
  };
}
