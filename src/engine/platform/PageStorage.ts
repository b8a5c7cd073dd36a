import type { KeyValueStore } from "../core/services";

const PREFIX = "kelvask.";
/** Says which window was opened last. */
const OWNER = `${PREFIX}window`;

/**
 * The browser's storage. A failed write throws, as that of a full disk does, and leaves the old text.
 * Each window of the game writes whole records from its memory, so only the one opened last may write.
 */
export class PageStorage implements KeyValueStore {
  /** Browsers may forbid storage; then the texts last as long as the page. */
  private readonly store: Storage | null = openStorage();
  private readonly spare = new Map<string, string>();
  private readonly owner = takeOver(this.store);

  /** Another window was opened after this one. */
  get isTakenOver(): boolean {
    const owner = this.store?.getItem(OWNER) ?? null;
    return owner !== null && owner !== this.owner;
  }

  getItem(key: string): string | null {
    return this.store ? this.store.getItem(PREFIX + key) : (this.spare.get(key) ?? null);
  }

  setItem(key: string, value: string): void {
    if (this.isTakenOver) return;
    if (this.store) this.store.setItem(PREFIX + key, value);
    else this.spare.set(key, value);
  }

  removeItem(key: string): void {
    if (this.isTakenOver) return;
    this.store?.removeItem(PREFIX + key);
    this.spare.delete(key);
  }

  clear(): void {
    if (this.isTakenOver) return;
    this.spare.clear();
    for (const key of Object.keys(this.store ?? {})) if (key.startsWith(PREFIX)) this.store!.removeItem(key);
  }
}

/** Without room for a new name the old one is shared. */
function takeOver(store: Storage | null): string | null {
  try {
    store?.setItem(OWNER, crypto.randomUUID());
  } catch {
    // The game runs without it.
  }
  return store?.getItem(OWNER) ?? null;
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
