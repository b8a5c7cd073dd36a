import { ComponentTimers } from "../time/ComponentTimers";
import { Change, changes } from "./changes";
import { type ClassOf, nameOfClass } from "./classes";
import type { SceneNode } from "./SceneNode";
import { scheduler } from "./scheduler";

/** Behaviour of a node. The hooks do nothing by default; subclasses override what they need. */
export class Component {
  node!: SceneNode;
  isValid = true;
  /** Has the load hook run? */
  isLoaded = false;
  /** Between its enable and its disable hook. */
  isRunning = false;
  private _enabled = true;
  private timers: ComponentTimers | null = null;

  /** The node's name and the class, as `home<HomeView>`. */
  get name(): string {
    return `${this.node.name}<${nameOfClass(this.constructor)}>`;
  }

  get enabled(): boolean {
    return this._enabled;
  }

  set enabled(value: boolean) {
    if (this._enabled === value) return;
    this._enabled = value;
    // Drawings and masks come and go with it.
    if (this.node) changes.mark(this.node, Change.content);
    if (!this.node?.activeInHierarchy || !this.isLoaded) return;
    if (value) this.runEnable();
    else this.runDisable();
  }

  get enabledInHierarchy(): boolean {
    return this.isValid && this._enabled && this.node.activeInHierarchy;
  }

  /** Called by the node once, at its first activation. */
  runLoad(): void {
    if (this.isLoaded || !this.isValid) return;
    this.isLoaded = true;
    this.onLoad();
  }

  runEnable(): void {
    if (this.isRunning || !this._enabled || !this.isValid) return;
    this.isRunning = true;
    const { update, lateUpdate } = Component.prototype;
    scheduler.add(this, this.update !== update, this.lateUpdate !== lateUpdate);
    this.onEnable();
  }

  runDisable(): void {
    if (!this.isRunning) return;
    this.isRunning = false;
    scheduler.remove(this);
    this.onDisable();
  }

  protected onLoad(): void {}
  protected onEnable(): void {}
  protected onDisable(): void {}
  protected onDestroy(): void {}
  /** Each frame while enabled, with the seconds since the last one. */
  update(_dt: number): void {}
  /** Each frame after all updates. */
  lateUpdate(_dt: number): void {}

  getComponent<T extends Component>(type: ClassOf<T> | string): T | null {
    return this.node.getComponent(type);
  }

  /** Removes this component from its node, with immediate effect. */
  destroy(): void {
    if (!this.isValid) return;
    this.runDisable();
    this.timers?.clear();
    this.isValid = false;
    this.node.forget(this);
    if (this.isLoaded) this.onDestroy();
  }

  /** Calls back every `interval` seconds, `repeat` more times after the first; for ever by default. */
  schedule(
    callback: (dt: number) => void,
    interval = 0,
    repeat = Number.POSITIVE_INFINITY,
    delay = interval,
  ): void {
    this.timers ??= new ComponentTimers(this);
    this.timers.set(callback, interval, repeat, delay);
  }

  scheduleOnce(callback: (dt: number) => void, delay = 0): void {
    this.schedule(callback, 0, 0, delay);
  }

  unschedule(callback: (dt: number) => void): void {
    this.timers?.cancel(callback);
  }

  unscheduleAllCallbacks(): void {
    this.timers?.clear();
  }
}
