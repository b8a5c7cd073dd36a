import { ComponentsImpl } from "./ComponentsImpl";
import type { ECSComponent } from "./ECSComponent";
import { ECSEntity } from "./ECSEntity";
import { nextEntityID } from "./ids";
import type { ComponentType } from "./types";

export class EntitiesImpl {
  readonly components = new ComponentsImpl();
  /** The live ones, in order of creation. */
  readonly entitiesByID = new Map<string, ECSEntity>();
  private readonly pool: ECSEntity[] = [];

  add(): ECSEntity {
    const entity = this.pool.shift() ?? new ECSEntity();
    entity.id = nextEntityID();
    entity.registry = this.components;
    this.entitiesByID.set(entity.id, entity);
    return entity;
  }

  /** An unknown id fails; an entity object that is dead already is left alone. */
  delete(target: ECSEntity | string): void {
    const entity = typeof target === "string" ? this.get(target) : target;
    if (!entity.isAlive) return;
    entity.removeAllComponents();
    entity.registry = null;
    this.entitiesByID.delete(entity.id);
    this.pool.push(entity);
  }

  clear(): void {
    for (const entity of [...this.entitiesByID.values()]) this.delete(entity);
  }

  has(id: string): boolean {
    return this.entitiesByID.has(id);
  }

  get(id: string): ECSEntity {
    const entity = this.entitiesByID.get(id);
    if (!entity) throw new Error(`ECS: entity '${id}' not found`);
    return entity;
  }

  /** The component of that type on the live entity with that id, or null. */
  getComponetByID<T extends ECSComponent>(id: string, type: ComponentType<T>): T | null {
    return this.entitiesByID.get(id)?.find(type) ?? null;
  }
}
