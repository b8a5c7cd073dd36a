import type { SceneNode } from "@/engine";

const GAP = 12;

/** Sets a node's children like words: side by side, in centred lines as wide as the node allows. */
export function centreRows(box: SceneNode): void {
  const lines: SceneNode[][] = [];
  let used = Number.POSITIVE_INFINITY;
  for (const child of box.children) {
    if (used + child.width > box.width) {
      lines.push([]);
      used = 0;
    }
    lines.at(-1)!.push(child);
    used += child.width + GAP;
  }
  const heights = lines.map((line) => Math.max(...line.map(({ height }) => height)));
  let top = heights.reduce((sum, height) => sum + height, GAP * (lines.length - 1)) / 2;
  for (const [i, line] of lines.entries()) {
    let left = -line.reduce((sum, { width }) => sum + width, GAP * (line.length - 1)) / 2;
    for (const child of line) {
      child.setPosition(left + child.width / 2, top - heights[i] / 2);
      left += child.width + GAP;
    }
    top -= heights[i] + GAP;
  }
}
