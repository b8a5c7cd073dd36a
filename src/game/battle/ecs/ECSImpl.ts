import { EntitiesImpl } from "./EntitiesImpl";
import { EventsImpl } from "./EventsImpl";
import { SystemsImpl } from "./SystemsImpl";

/** A battle world: systems hold the rules, entities and their components the state. */
export class ECSImpl {
  readonly systems = new SystemsImpl(this);
  readonly entities = new EntitiesImpl();
  readonly components = this.entities.components;
  readonly events = new EventsImpl(this.systems);

  start(): void {
    this.systems.start();
  }

  stop(): void {
    this.systems.stop();
  }

  update(dt: number): void {
    this.systems.update(dt);
  }
}
