import { openCatalogue } from "@/catalogue";
import {
  createEngine,
  type Engine,
  type HttpAnswer,
  type HttpRequest,
  type Point,
  type SceneNode,
} from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { Main } from "@/launcher/Main";
import type { HostName } from "@/platform/agents/hostNames";
import { platformServices } from "@/platform/platformServices";
import type { VorrelSDK } from "@/platform/VorrelSDK";
import { vq } from "@/vq/scripts/vq";
import { type FakeHost, playOn, removeHost } from "./fakeHost";
import { MemoryStorage } from "./MemoryStorage";
import { middleOf } from "./nodes";
import { nowhere } from "./nowhere";
import { seededRandom } from "./seededRandom";

const FRAME = 1 / 60;

export interface GameOptions {
  /** The clock at the start, in milliseconds or as a date. */
  now?: number | string;
  seed?: number;
  /** The texts on the device. */
  storage?: Record<string, string>;
  /** The window's size. */
  frame?: [width: number, height: number];
  /** Plays a rewarded video. By default it is watched to the end at once, on a host it is the host's. */
  video?: (placement: string, earned: () => void, closed?: () => void) => void;
  http?: (request: HttpRequest) => Promise<HttpAnswer>;
  account?: VorrelSDK;
  /** Plays one host's edition, on a fake of that host. */
  host?: HostName;
  /** The fake, where the usual one won't do. */
  hostObject?: FakeHost;
  /** False to have the managers and tables, but no screen. */
  screens?: boolean;
}

export interface HeadlessGame {
  vq: typeof vq;
  GameManager: typeof GameManager;
  engine: Engine;
  scene: SceneNode;
  storage: MemoryStorage;
  /** One frame of that many seconds. */
  step(seconds?: number): Promise<void>;
  /** Lets seconds pass, at sixty steps each. */
  run(seconds: number): Promise<void>;
  /** Lets time pass until something is true; fails when it takes longer than that many seconds. */
  until(isTrue: () => unknown, seconds?: number): Promise<void>;
  /** Taps a node (its path from the scene or from the open views) or a point of the screen. */
  touch(at: string | Point): Promise<void>;
  /** The node at a path, from the scene or from the open views; fails when there is none. */
  node(path: string): SceneNode;
  /** Turns the clock, as if the game had slept. */
  sleep(ms: number): void;
}

let catalogue: Promise<void> | undefined;

/** Starts the whole game without a page. The one that ran before in this process ends. */
export async function startGame(options: GameOptions = {}): Promise<HeadlessGame> {
  removeHost();
  catalogue ??= openCatalogue();
  await catalogue;
  let now = new Date(options.now ?? "2026-03-02T12:00:00").getTime();
  const storage = new MemoryStorage(options.storage);
  const engine: Engine = createEngine({
    ...nowhere(() => now),
    storage,
    random: seededRandom(options.seed ?? 1),
    ...(options.http && { http: options.http }),
    sound: {
      play: (sound, loop, volume, ended) => {
        const end = loop ? -1 : engine.clock.after(sound.duration * 1000, ended);
        return { volume, pitch: 1, pause() {}, resume() {}, stop: () => engine.clock.cancel(end) };
      },
    },
  });
  if (options.frame) engine.screen.resize(...options.frame);

  const step = async (seconds = FRAME) => {
    now += seconds * 1000;
    engine.step(seconds);
    // Promises settle before the next frame, as they do on a page.
    await new Promise((next) => setImmediate(next));
  };
  const run = async (seconds: number) => {
    for (let left = Math.round(seconds / FRAME); left > 0; left--) await step();
  };
  const until = async (isTrue: () => unknown, seconds = 10) => {
    for (let left = seconds / FRAME; !isTrue(); left--) {
      if (left <= 0) throw new Error(`Still not so after ${seconds} s: ${isTrue}`);
      await step();
    }
  };
  const find = (path: string) => engine.scene.find(path) ?? engine.scene.get(`Canvas/Root/UIRoot/${path}`);
  const touch = async (at: string | Point) => {
    const { x, y } = typeof at === "string" ? middleOf(find(at)) : at;
    engine.input.touchStart(0, x, y);
    await step();
    engine.input.touchEnd(0, x, y);
    await step();
  };

  const { account, host } = options;
  vq.common.DynamicData.enableDebug = false;
  const services = { ...platformServices, ...(account && { vorrelSDK: () => account }) };
  const platform = host ? await playOn(host, services, options.hostObject) : services;
  if (options.video || !host) {
    const watched: typeof options.video = (_placement, earned) => engine.clock.later(earned);
    const showRewardedVideo = options.video ?? watched;
    platform.channelKit = () => ({ showTemplateAd() {}, showLuckyBox() {}, showRewardedVideo });
  }
  if (options.screens === false) {
    await startServices(platform, until);
  } else {
    Main.start(platform);
    await until(() => vq.isStart);
  }
  return {
    vq,
    GameManager,
    engine,
    scene: engine.scene,
    storage,
    step,
    run,
    until,
    touch,
    node: find,
    sleep: (ms) => {
      now += ms;
    },
  };
}

/** The framework and the managers, with an empty stage. */
async function startServices(
  platform: typeof platformServices,
  until: (isTrue: () => unknown) => Promise<void>,
): Promise<void> {
  let isReady = false;
  Main.start(platform, async () => {
    await vq.init();
    vq.loadBundle("res", () =>
      vq.loadBundle("otherRes", async () => {
        GameManager.init();
        await GameManager.dataManager.loadConf();
        isReady = true;
      }),
    );
  });
  await until(() => isReady);
}
