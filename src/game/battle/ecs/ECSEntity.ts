/*
 * Ties an id to its components and keeps two indexes in step: its own map by type, and the
 * registry that systems walk. The registry also marks life, so it must be set before anything is
 * attached.
 */
import type { ComponentsImpl } from "./ComponentsImpl";
import type { ECSComponent } from "./ECSComponent";
import { nextComponentID } from "./ids";
import type { ComponentType } from "./types";

/** An id and its components, one of a type. */
export class ECSEntity {
  id = "";
  /** In order of attachment. */
  readonly componentMap = new Map<ComponentType, ECSComponent>();
  /** The world's registry while the entity is alive. */
  registry: ComponentsImpl | null = null;

  get isAlive(): boolean {
    return this.registry !== null;
  }

  addComponent<T extends ECSComponent>(type: ComponentType<T>): T {
    if (!this.registry) throw new Error(`ECSEntity.addComponent(): entity '${this.id}' is deleted`);
    const component = this.registry.poolGet(type);
    component.entityID = this.id;
    component.entity = this;
    // A new id at each attachment lets `ComponentsImpl.each` notice a record that was reused
    // during a walk.
    component.componentID = nextComponentID();
    this.registry.add(component);
    this.componentMap.set(type, component);
    // Runs last, so `onload` can already use the owner, the ids and siblings attached earlier.
    component.onload();
    return component;
  }

  /** Throws when missing; `find` answers null instead. */
  getComponent<T extends ECSComponent>(type: ComponentType<T>): T {
    const component = this.find(type);
    if (!component) throw new Error(`ECSEntity.getComponent(): component '${type.name}' not found`);
    return component;
  }

  find<T extends ECSComponent>(type: ComponentType<T>): T | null {
    return (this.componentMap.get(type) as T | undefined) ?? null;
  }

  removeAllComponents(): this {
    // The map is cleared only afterwards, so `unload` can still look up siblings. `registry` must
    // still be set, or nothing reaches the pool.
    for (const component of this.componentMap.values()) this.registry?.delete(component);
    this.componentMap.clear();
    return this;
  }
}
