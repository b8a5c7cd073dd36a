import type { SceneNode } from "./SceneNode";

/** An event that travels from a node up to its ancestors. */
export class NodeEvent {
  stopped = false;
  target: SceneNode | null = null;
  current: SceneNode | null = null;
  constructor(readonly type: string) {}

  stopPropagation(): void {
    this.stopped = true;
  }
}
