import type { SceneNode } from "@/engine";

/**
 * Which picture or skeleton each node waits for. Only the last one asked for may appear, and none after
 * the node went back to its pool.
 */
const waiting = new WeakMap<SceneNode, object>();

export const requests = {
  /** Answers a test to be run on arrival: does the node still wait for this one? */
  begin(node: SceneNode): () => boolean {
    const request = {};
    waiting.set(node, request);
    return () => node.isValid && waiting.get(node) === request;
  },

  /** Late arrivals for this node and everything below are no longer wanted. */
  drop(root: SceneNode): void {
    root.walk((node) => waiting.delete(node));
  },
};
