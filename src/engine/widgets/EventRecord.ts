import type { SceneNode } from "../core/SceneNode";

/** A method to be called, as layouts write it down. */
export interface EventRecord {
  /** The path of the node that has the component; null for the widget's own node or the nearest one above. */
  node: string | null;
  component: string;
  handler: string;
  data?: string;
}

type Handler = (...args: unknown[]) => unknown;

/** Calls the methods with the arguments given and, last, the record's own data. */
export function callRecords(owner: SceneNode, records: EventRecord[], ...args: unknown[]): void {
  for (const record of records) {
    const component = findComponent(owner, record);
    const handler = component && (component as unknown as Record<string, Handler>)[record.handler];
    handler?.call(component, ...args, record.data);
  }
}

function findComponent(owner: SceneNode, { node: path, component }: EventRecord) {
  for (let node: SceneNode | null = owner; node; node = node.parent) {
    const found = (path ? node.find(path) : node)?.getComponent(component);
    if (found) return found;
  }
  return null;
}
