export type Listener = (...args: never[]) => unknown;

interface Entry {
  listener: Listener;
  target: unknown;
  once: boolean;
}

/** Delivers events by name, in the order of registration; listeners may come and go during delivery. */
export class Emitter {
  private entries = new Map<string, Entry[]>();

  on(event: string, listener: Listener, target?: unknown, once = false): void {
    const known = this.entries.get(event) ?? [];
    if (known.some((entry) => entry.listener === listener && entry.target === target)) return;
    // A new array each time: a running delivery keeps walking the old one.
    this.entries.set(event, [...known, { listener, target, once }]);
  }

  once(event: string, listener: Listener, target?: unknown): void {
    this.on(event, listener, target, true);
  }

  off(event: string, listener?: Listener, target?: unknown): void {
    const known = this.entries.get(event);
    if (!known) return;
    const left = listener ? known.filter((e) => e.listener !== listener || e.target !== target) : [];
    if (left.length) this.entries.set(event, left);
    else this.entries.delete(event);
  }

  /** Drops everything that was registered for a target. */
  offTarget(target: unknown): void {
    for (const [event, known] of this.entries) {
      const left = known.filter((entry) => entry.target !== target);
      if (left.length) this.entries.set(event, left);
      else this.entries.delete(event);
    }
  }

  has(event: string): boolean {
    return this.entries.has(event);
  }

  emit(event: string, ...args: unknown[]): void {
    for (const entry of this.entries.get(event) ?? []) {
      if (!this.entries.get(event)?.includes(entry)) continue;
      if (entry.once) this.off(event, entry.listener, entry.target);
      (entry.listener as (...args: unknown[]) => unknown).apply(entry.target, args);
    }
  }
}
