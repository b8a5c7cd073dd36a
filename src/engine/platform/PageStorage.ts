import type { KeyValueStore } from "../core/services";

const PREFIX = "kelvask.";

/** The browser's storage. A failed write throws, as that of a full disk does, and leaves the old text. */
export class PageStorage implements KeyValueStore {
  /** Browsers may forbid storage; then the texts last as long as the page. */
  private readonly store: Storage | null = openStorage();
  private readonly spare = new Map<string, string>();

  getItem(key: string): string | null {
    return this.store ? this.store.getItem(PREFIX + key) : (this.spare.get(key) ?? null);
  }

  setItem(key: string, value: string): void {
    if (this.store) this.store.setItem(PREFIX + key, value);
    else this.spare.set(key, value);
  }

  removeItem(key: string): void {
    this.store?.removeItem(PREFIX + key);
    this.spare.delete(key);
  }

  clear(): void {
    this.spare.clear();
    for (const key of Object.keys(this.store ?? {})) if (key.startsWith(PREFIX)) this.store!.removeItem(key);
  }
}

function openStorage(): Storage | null {
  try {
    const { localStorage } = window;
    localStorage.getItem(PREFIX);
    return localStorage;
  } catch {
    return null;
  }
}
