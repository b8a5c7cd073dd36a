import { actions } from "./actions/actions";
import { Assets } from "./assets/Assets";
import { changes } from "./core/changes";
import { Emitter } from "./core/Emitter";
import { forgetGame } from "./core/perGame";
import { runAll } from "./core/runAll";
import { SceneNode } from "./core/SceneNode";
import { Screen } from "./core/Screen";
import { scheduler } from "./core/scheduler";
import type { KeyValueStore, Services } from "./core/services";
import { Input } from "./input/Input";
import { Audio } from "./sound/Audio";
import { Clock } from "./time/Clock";

/** The running engine: the scene and everything that the game takes from outside. */
export class Engine {
  /** The top of the tree; its origin is the middle of the screen. */
  readonly scene = new SceneNode("");
  readonly screen = new Screen();
  readonly clock: Clock;
  readonly assets: Assets;
  readonly input: Input;
  readonly audio: Audio;
  readonly storage: KeyValueStore;
  /** News of the engine itself, apart from the game's own bus; "show" and "hide" tell of the page. */
  readonly events = new Emitter();
  private readonly phases: ((dt: number) => void)[] = [
    () => this.clock.run(),
    (dt) => scheduler.runTimers(dt),
    (dt) => scheduler.runUpdates(dt),
    (dt) => actions.run(dt),
    (dt) => scheduler.runLateUpdates(dt),
    () => this.assets.endFrame(),
  ];
  /** Steps since the start. */
  frame = 0;

  constructor(readonly services: Services) {
    this.clock = new Clock(services.now);
    this.assets = new Assets(this.clock, services.fetcher);
    this.input = new Input(this.scene);
    this.audio = new Audio(services.sound);
    this.storage = services.storage;
    this.screen.events.on("resize", () => this.scene.setSize(this.screen.width, this.screen.height));
    this.scene.setSize(this.screen.width, this.screen.height);
    this.scene.startAsRoot();
  }

  /** Milliseconds since 1970. */
  now(): number {
    return this.services.now();
  }

  /** 0 to 1, without 1. */
  random(): number {
    return this.services.random();
  }

  /** One frame of the whole game. */
  step(dt: number): void {
    this.frame++;
    runAll(this.phases, (phase) => phase(dt));
  }
}

/** The engine of the game that runs now. */
export let engine: Engine;

/** Ends the game that runs, if any, and begins with an empty scene. */
export function createEngine(services: Services): Engine {
  endEngine();
  engine = new Engine(services);
  return engine;
}

export function endEngine(): void {
  engine?.audio.stopAll();
  engine?.scene.removeAllChildren();
  engine?.clock.clear();
  scheduler.clear();
  actions.clear();
  changes.take();
  forgetGame();
}

/** False for a node, component or asset that is gone, and for nothing at all. */
export function isValid<T extends { isValid: boolean }>(thing: T | null | undefined): thing is T {
  return Boolean(thing?.isValid);
}
