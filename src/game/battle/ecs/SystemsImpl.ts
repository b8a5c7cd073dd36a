/*
 * Holds the systems of one world and takes them through their life: added, started, stepped,
 * stopped, removed. One list serves both stepping and `EventsImpl`, so the order of adding decides
 * who acts first. A class may be present only once, which lets `get` and `find` look systems up by
 * class.
 */
import type { ECSImpl } from "./ECSImpl";
import type { ECSSystem } from "./ECSSystem";
import type { SystemType } from "./types";

/** The systems in order of adding, which is the order of stepping and of event delivery. */
export class SystemsImpl {
  readonly loaded: ECSSystem[] = [];
  running = false;

  constructor(private readonly world: ECSImpl) {}

  add<T extends ECSSystem>(system: T): T {
    if (this.loaded.some((known) => known.constructor === system.constructor)) {
      throw new Error(`ECS: system '${system.name}' already exists`);
    }
    // The world is set before the system joins the list, so events never reach one without it.
    system.setECSEnvironment(this.world);
    this.loaded.push(system);
    return system;
  }

  delete<T extends ECSSystem>(system: T): T {
    // Matched by class: the registered instance is taken down, even if the argument is another
    // one.
    const index = this.loaded.findIndex((known) => known.constructor === system.constructor);
    if (index < 0) throw new Error(`ECS: not found system '${system.name}`);
    const [known] = this.loaded.splice(index, 1);
    known.stop();
    // Handlers are registered in the constructor, so a removed system needs a new instance to hear
    // events again.
    known.events.clear();
    known.unload();
    known.setECSEnvironment(null);
    return system;
  }

  clear(): this {
    // Walks a copy, because `delete` shortens the list.
    for (const system of [...this.loaded]) this.delete(system);
    return this;
  }

  get<T extends ECSSystem>(type: SystemType<T>): T {
    const system = this.find(type);
    if (!system) throw new Error(`ECS: system '${type.NAME}' not found`);
    return system;
  }

  /** The system of that type, or null. */
  find<T extends ECSSystem>(type: SystemType<T>): T | null {
    return (this.loaded.find((system) => system.constructor === type) as T | undefined) ?? null;
  }

  start(): void {
    if (this.running) return;
    for (const system of this.loaded) system.start();
    this.running = true;
  }

  stop(): void {
    if (!this.running) return;
    // Cleared first, so a nested `stop` returns at once.
    this.running = false;
    for (const system of this.loaded) system.stop();
  }

  /** Systems may come and go during a step. */
  update(dt: number): void {
    for (const system of this.loaded) if (system.enabled) system.update(dt);
  }
}
