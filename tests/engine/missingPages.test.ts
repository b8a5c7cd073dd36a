/*
 * Simulates a network that fails and then returns, with fake timers standing in for the waiting
 * between attempts. Pages must ask again by itself.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { pictures } from "@/engine";
import { Pages } from "@/engine/render/Pages";

// It needs a browser; here nothing is drawn.
vi.mock("pixi.js", () => ({ ImageSource: class {}, Texture: class {} }));

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test("a picture that could not be fetched comes once the network is back", async () => {
  pictures.add("res/cloth", "cloth.webp", { width: 8, height: 8 });
  let isOnline = false;
  // The answer reads isOnline at each call, so flipping the variable is enough to bring the
  // network back.
  vi.stubGlobal("fetch", async () => ({ ok: isOnline, blob: async () => null }));
  vi.stubGlobal("createImageBitmap", async () => ({ width: 8, height: 8 }));
  // Names pages before it is declared, which works as long as draw isn't called during
  // construction.
  const draw = () => pages.get("res/cloth", 0);
  const pages = new Pages(
    "",
    draw,
    () => new Set(),
    () => {},
  );
  // The first request starts the fetch and has nothing to show yet.
  expect(draw()).toBeNull();
  await vi.advanceTimersByTimeAsync(20_000);
  isOnline = true;
  // The async form also lets promises settle between timers. A new attempt has to fall within
  // these ten seconds.
  await vi.advanceTimersByTimeAsync(10_000);
  expect(pages.get("res/cloth", 0)).not.toBeNull();
});
