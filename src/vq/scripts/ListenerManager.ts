import { Component, perGame, runAll } from "@/engine";
import { EventConfig } from "./EventConfig";
import { vq } from "./vq";

// biome-ignore lint/suspicious/noExplicitAny: every event has arguments of its own
export type BusListener = (...args: any[]) => unknown;

interface Entry {
  listener: BusListener;
  argArray: unknown[];
  isOnce: boolean;
}

const isGone = (target: unknown) => target instanceof Component && !target.isValid;
const isAsleep = (target: unknown) => target instanceof Component && !target.enabledInHierarchy;

/** The application's bus: parts tell each other what happened without knowing who listens. */
export class ListenerManager {
  static getInstance = perGame(() => new ListenerManager());

  readonly events = new EventConfig();
  /** By event, then by target in the order in which they came; both orders decide the delivery. */
  private mListenerMap = new Map<string, Map<unknown, Entry[]>>();

  add(event: string, target: unknown, listener: BusListener, ...argArray: unknown[]): void {
    this.register(event, target, { listener, argArray, isOnce: false });
  }

  /** The listener goes with the next delivery, even if its target is asleep then. */
  addOnce(event: string, target: unknown, listener: BusListener, ...argArray: unknown[]): void {
    this.register(event, target, { listener, argArray, isOnce: true });
  }

  private register(event: string, target: unknown, entry: Entry): void {
    const targets = this.mListenerMap.get(event) ?? new Map<unknown, Entry[]>();
    this.mListenerMap.set(event, targets);
    const known = targets.get(target);
    if (known) known.push(entry);
    else targets.set(target, [entry]);
  }

  removeAll(target: unknown): void {
    for (const [event, targets] of this.mListenerMap) {
      if (targets.delete(target) && targets.size === 0) this.mListenerMap.delete(event);
    }
  }

  has(event: string, target: unknown, listener: BusListener): boolean {
    return Boolean(
      this.mListenerMap
        .get(event)
        ?.get(target)
        ?.some((entry) => entry.listener === listener),
    );
  }

  /** Calls every listener before it returns; answers whether anybody had registered. */
  trigger(event: string, ...args: unknown[]): boolean {
    if (!event) {
      vq.error("Listener type is null!");
      return false;
    }
    const delivery = this.collect(event);
    runAll(delivery, ({ target, entry }) => {
      if (!isAsleep(target)) entry.listener.apply(target, [...entry.argArray, ...args]);
    });
    return delivery.length > 0;
  }

  /** Everyone registered now. Those for one delivery, and those of destroyed components, are forgotten here. */
  private collect(event: string): { target: unknown; entry: Entry }[] {
    const targets = this.mListenerMap.get(event);
    if (!targets) return [];
    const delivery: { target: unknown; entry: Entry }[] = [];
    for (const [target, entries] of targets) {
      for (const entry of entries) delivery.push({ target, entry });
      const left = isGone(target) ? [] : entries.filter((entry) => !entry.isOnce);
      if (left.length === 0) targets.delete(target);
      else if (left.length < entries.length) targets.set(target, left);
    }
    if (targets.size === 0) this.mListenerMap.delete(event);
    return delivery;
  }
}
