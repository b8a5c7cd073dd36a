/*
 * Covers two things the page has to cope with: a second window on the same storage, and a start
 * while the network is away. The first works on two `PageStorage` objects over one
 * `MemoryStorage`, the second drives `Main.start` by hand-passed time.
 */
import { afterEach, expect, test, vi } from "vitest";
import { endEngine } from "@/engine";
import { PageStorage } from "@/engine/platform/PageStorage";
import { Main } from "@/launcher/Main";
import { platformServices } from "@/platform/platformServices";
import { MemoryStorage } from "@/testing/MemoryStorage";
import { startEngine } from "../vq/startFramework";

afterEach(endEngine);

test("only the window opened last writes", () => {
  vi.stubGlobal("window", { localStorage: new MemoryStorage() });
  const first = new PageStorage();
  first.setItem("coin", "1");
  const second = new PageStorage();
  second.setItem("coin", "2");
  // Both writes come after `second` was made, so they are dropped and "2" stays.
  first.setItem("coin", "9");
  first.removeItem("coin");
  expect([first.isTakenOver, second.isTakenOver, second.getItem("coin")]).toEqual([true, false, "2"]);
});

test("a start without a network goes on by itself once it is back", async () => {
  const { engine, broken, pass } = startEngine();
  vi.spyOn(console, "warn").mockImplementation(() => {});
  const told: boolean[] = [];
  engine.events.on("start-stuck", (isStuck: boolean) => told.push(isStuck));
  // While "vq" is in this set the start fails; clearing it is all the test does to let it go on.
  broken.add("vq");
  Main.start(platformServices, () => {});
  await pass(1);
  expect(told).toEqual([true]);
  broken.clear();
  await pass(5);
  expect(told).toEqual([true, false]);
});
