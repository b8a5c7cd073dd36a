import type { SceneNode } from "@/engine";
import type { NodePool } from "./NodePool";

/** Gives a list one node for each entry: those it has, more from the pool, and the surplus goes back there. */
export function fillList<T>(
  list: SceneNode,
  pool: NodePool,
  entries: readonly T[],
  show: (node: SceneNode, entry: T, index: number) => void,
): void {
  while (list.children.length > entries.length) pool.put(list.children.at(-1));
  for (const [i, entry] of entries.entries()) {
    let node = list.children[i];
    if (!node) {
      node = pool.get();
      list.addChild(node);
    }
    node.active = true;
    show(node, entry, i);
  }
}
