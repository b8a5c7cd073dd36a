import { vi } from "vitest";
import { createEngine, definePrefab, type Engine, engine, node, part } from "@/engine";
import { MemoryStorage } from "@/testing/MemoryStorage";
import { nowhere } from "@/testing/nowhere";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import "@/ui/Root.layout";

/** Ads and accounts that do nothing. */
const nothing = new Proxy({}, { get: () => () => false });

export interface Run {
  engine: Engine;
  storage: MemoryStorage;
  /** Bundles that can't be opened for now. */
  broken: Set<string>;
  /** One step at once, without waiting for late answers. */
  tick(): void;
  /** Lets seconds pass, at sixty steps each. */
  pass(seconds: number): Promise<void>;
}

/** An engine without a page, and the framework's root in it. */
export function startEngine(stored: Record<string, string> = {}): Run {
  let now = Date.UTC(2026, 0, 1);
  const storage = new MemoryStorage(stored);
  const broken = new Set<string>();
  const services = nowhere(() => now);
  services.fetcher.openBundle = async (name) => {
    if (broken.has(name)) throw new Error(name);
  };
  createEngine({ ...services, storage, isOnline: () => true });
  // The framework tells the console of everything, failures on purpose included.
  for (const level of ["log", "error"] as const) vi.spyOn(console, level).mockImplementation(() => {});
  const tick = () => {
    now += 1000 / 60;
    engine.step(1 / 60);
  };
  const pass = async (seconds: number) => {
    for (let i = 0; i < Math.max(1, Math.round(seconds * 60)); i++) {
      tick();
      await new Promise((resolve) => setImmediate(resolve));
    }
  };
  return { engine, storage, broken, tick, pass };
}

export async function startFramework(stored?: Record<string, string>, broken: string[] = []): Promise<Run> {
  const run = startEngine(stored);
  for (const name of broken) run.broken.add(name);
  const canvas = node("Canvas");
  engine.scene.addChild(canvas);
  vq.usePlatform({
    vorrelSDK: () => nothing as never,
    aldSdk: () => nothing as never,
    ttRecorder: () => nothing as never,
    channelKit: () => nothing as never,
    adMgr: () => new Proxy({}, { get: (_, name) => (/^is/.test(String(name)) ? false : () => {}) }) as never,
  });
  engine.assets.loadBundle("vq", () =>
    engine.assets.load("vq", "prefab/Root", "prefab", (_, prefab) => canvas.addChild(prefab!.data())),
  );
  await run.pass(0.2);
  return run;
}

/** Registers a screen under one of the known paths. */
export function defineScreen(
  name: string,
  type: new () => UIView = UIView,
  aniType: UIView["aniType"] = 0,
): void {
  definePrefab(`res/prefab/view/${name}`, () =>
    node(name, {}, [part(type, { aniType })], [node("view", { size: [100, 100] })]),
  );
}
