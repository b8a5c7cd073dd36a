import type { SceneNode } from "./SceneNode";

/** What changed on a node since it was last drawn. */
export const Change = { transform: 1, look: 2, children: 4, content: 8, active: 16, all: 31 } as const;

/** The nodes that the drawing has to look at again. */
export const changes = {
  nodes: [] as SceneNode[],

  mark(node: SceneNode, what: number): void {
    if (!node.changed) this.nodes.push(node);
    node.changed |= what;
  },

  /** Hands over every changed node and forgets it. */
  take(visit?: (node: SceneNode, what: number) => void): void {
    const nodes = this.nodes;
    this.nodes = [];
    for (const node of nodes) {
      const what = node.changed;
      node.changed = 0;
      visit?.(node, what);
    }
  },
};
