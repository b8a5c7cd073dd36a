// Drawing without a graphics card takes several cores: a few browsers at a time end sooner than all at once.
import fs from "node:fs";
import os from "node:os";
import path from "node:path";

const places = [0, 1, 2, 3].map((i) => path.join(os.tmpdir(), `kelvask-browser-${i}`));
const STALE = 180_000;

/** Waits until one of the places is free, and keeps it until this process ends. */
export async function waitForTurn() {
  for (;;) {
    for (const place of places) {
      try {
        fs.mkdirSync(place);
        process.once("exit", () => fs.rmSync(place, { recursive: true, force: true }));
        return;
      } catch {
        const since = fs.statSync(place, { throwIfNoEntry: false })?.mtimeMs ?? 0;
        if (Date.now() - since > STALE) fs.rmSync(place, { recursive: true, force: true });
      }
    }
    await new Promise((resolve) => setTimeout(resolve, 300));
  }
}
