import type { PayloadOf } from "./ECSEvents";
import type { ECSImpl } from "./ECSImpl";

export type Handler = (...args: never) => void;

/** The base of all rules of the battle. Handlers are registered in the constructor. */
export class ECSSystem {
  /** Only enabled systems are stepped; events reach them all. */
  enabled = true;
  readonly events = new Map<string, { handler: Handler; target: unknown }>();
  private world: ECSImpl | null = null;

  constructor(readonly name: string) {}

  get ecs(): ECSImpl {
    if (!this.world) throw new Error("ECSSystem.ecs is undefined");
    return this.world;
  }

  /** Is the system part of a battle? Late answers ask before they touch the world. */
  get isLoaded(): boolean {
    return this.world !== null;
  }

  setECSEnvironment(world: ECSImpl | null): void {
    this.world = world;
  }

  /** When the system leaves the world: drop bus listeners and timers. The world is still there. */
  unload(): void {}

  start(): void {
    this.enabled = true;
  }

  stop(): void {
    this.enabled = false;
  }

  /** Seconds since the last step. */
  update(_dt: number): void {}

  /** The first handler of a name wins; a subclass overrides the method instead of registering again. */
  on<Event extends string>(
    event: Event,
    handler: (...args: PayloadOf<Event>) => void,
    target: unknown = this,
  ): void {
    if (!this.events.has(event)) this.events.set(event, { handler, target });
  }

  trigger<Event extends string>(event: Event, ...args: PayloadOf<Event>): void {
    this.ecs.events.trigger(event, ...args);
  }
}
