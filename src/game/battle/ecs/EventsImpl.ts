import type { SystemsImpl } from "./SystemsImpl";

/** Delivers at once and depth first: an event raised by a handler reaches everybody before it returns. */
export class EventsImpl {
  constructor(private readonly systems: SystemsImpl) {}

  trigger(event: string, ...args: unknown[]): void {
    for (const system of this.systems.loaded) {
      const entry = system.events.get(event);
      if (entry) entry.handler.apply(entry.target, args as never);
    }
  }
}
