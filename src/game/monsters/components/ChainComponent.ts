/*
 * Keeps the segment list of a chain body together with the layout values handed to init, which
 * must run after onload because the reset empties nodeConf.
 */
import type { ChainNode } from "./ChainNode";
import { FreshComponent } from "./FreshComponent";

/** A body of segments, head first. */
export class ChainComponent extends FreshComponent {
  nodeConf: readonly number[] = [];
  interval = 40;
  nodes: ChainNode[] = [];
  isInit = false;
  speed = 1;

  init(nodeConf: readonly number[], interval: number): void {
    this.nodeConf = nodeConf;
    this.interval = interval;
  }

  /**
   * Without the index check, an unknown node would give -1 and splice would cut off the last
   * segment.
   */
  deleteNode(node: ChainNode): void {
    const index = this.nodes.indexOf(node);
    if (index >= 0) this.nodes.splice(index, 1);
  }
}
