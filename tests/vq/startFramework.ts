import { vi } from "vitest";
import { createEngine, definePrefab, type Engine, engine, node, part, type Services } from "@/engine";
import { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import "@/ui/Root.layout";

/** Ads and accounts that do nothing. */
const nothing = new Proxy({}, { get: () => () => false });

export interface Run {
  engine: Engine;
  storage: Map<string, string>;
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
  let seed = 1;
  const storage = new Map(Object.entries(stored));
  const broken = new Set<string>();
  const services: Services = {
    now: () => now,
    random: () => (seed = (seed * 16807) % 2147483647) / 2147483647,
    storage: {
      getItem: (key) => storage.get(key) ?? null,
      setItem: (key, value) => void storage.set(key, value),
      removeItem: (key) => void storage.delete(key),
      clear: () => storage.clear(),
    },
    http: () => Promise.reject(new Error("offline")),
    fetcher: {
      openBundle: async (name) => {
        if (broken.has(name)) throw new Error(name);
      },
      loadPictures: async () => {},
      dropPictures: () => {},
    },
    sound: { play: () => ({ volume: 1, pitch: 1, pause() {}, resume() {}, stop() {} }) },
    language: "en-GB",
    isOnline: () => true,
    vibrate: () => {},
    copyText: () => {},
    openPage: () => {},
    launch: { server: "", remoteBundles: [], bundleVersions: {} },
    restart: () => {},
  };
  createEngine(services);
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
