import type { PageStorage } from "./PageStorage";

/** A window that a newer one has taken over tells so with `taken`, and begins anew once the player comes back to it. */
export function yieldToNewerWindow(storage: PageStorage, taken: () => void): void {
  const comeBack = () => {
    if (!document.hidden && storage.isTakenOver) location.reload();
  };
  window.addEventListener("focus", comeBack);
  window.addEventListener("pageshow", comeBack);
  document.addEventListener("visibilitychange", comeBack);
  window.addEventListener("storage", () => storage.isTakenOver && taken());
}
