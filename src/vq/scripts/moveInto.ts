import { Align, type SceneNode } from "@/engine";

/** Edges, from the middle of a screen. */
export interface Box {
  left: number;
  right: number;
  bottom: number;
  top: number;
}

/** The number nearest to 0 within these limits. */
const nearest = (least: number, greatest: number) => Math.min(Math.max(0, least), greatest);

/**
 * Moves and, where it must, shrinks a screen's content until a box of it lies in a room. Answers how to undo that.
 */
export function moveInto(room: Box, view: SceneNode, box: Box): () => void {
  const scale = Math.min(
    1,
    (room.right - room.left) / (box.right - box.left),
    (room.top - room.bottom) / (box.top - box.bottom),
  );
  const x = nearest(room.left - scale * box.left, room.right - scale * box.right);
  const y = nearest(room.bottom - scale * box.bottom, room.top - scale * box.top);
  if (scale === 1 && !x && !y) return () => {};
  // What holds on to an edge of the screen stays there.
  const moved = view.children.filter((node) => !node.getComponent(Align));
  const usual = moved.map((node) => ({ x: node.x, y: node.y, scaleX: node.scaleX, scaleY: node.scaleY }));
  for (const node of moved) {
    node.setPosition(scale * node.x + x, scale * node.y + y);
    node.scaleX *= scale;
    node.scaleY *= scale;
  }
  return () => {
    for (const [i, node] of moved.entries()) Object.assign(node, usual[i]);
  };
}
