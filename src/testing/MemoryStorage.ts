import type { KeyValueStore } from "@/engine";

/** Texts by key, as a device keeps them. It can be told to refuse writing. */
export class MemoryStorage implements KeyValueStore {
  readonly texts: Map<string, string>;
  /** Keys whose writes fail. */
  readonly refused = new Set<string>();
  /** How often each key was written. */
  readonly writes = new Map<string, number>();

  constructor(stored: Record<string, string> = {}) {
    this.texts = new Map(Object.entries(stored));
  }

  getItem(key: string): string | null {
    return this.texts.get(key) ?? null;
  }

  setItem(key: string, value: string): void {
    if (this.refused.has(key)) throw new Error("The disk is full");
    this.texts.set(key, value);
    this.writes.set(key, (this.writes.get(key) ?? 0) + 1);
  }

  removeItem(key: string): void {
    this.texts.delete(key);
  }

  clear(): void {
    this.texts.clear();
  }

  /** Everything stored, to begin another game with. */
  copy(): Record<string, string> {
    return Object.fromEntries(this.texts);
  }
}
