import type { ECSComponent } from "./ECSComponent";
import type { ComponentType } from "./types";

const nothing: readonly never[] = Object.freeze([]);

/** The live components of each exact type, and the free ones waiting for their next use. */
export class ComponentsImpl {
  private readonly live = new Map<ComponentType, ECSComponent[]>();
  private readonly pool = new Map<ComponentType, ECSComponent[]>();
  /** Buffers of `each`, one for each walk that is under way. */
  private readonly walks: { components: ECSComponent[]; ids: string[] }[] = [];
  private depth = 0;

  /** The world's own list. Walk it only to look; use `each` when anything may be born or die meanwhile. */
  all<T extends ECSComponent>(type: ComponentType<T>): readonly T[] {
    return (this.live.get(type) as T[] | undefined) ?? nothing;
  }

  /**
   * Visits every component of that type that is alive now, in order. The visitor may raise events, create
   * and delete at will: those that die before their turn are left out, newborn ones wait for the next walk.
   */
  each<T extends ECSComponent>(type: ComponentType<T>, visit: (component: T) => void): void {
    const list = this.live.get(type) as T[] | undefined;
    if (!list?.length) return;
    const walk = (this.walks[this.depth++] ??= { components: [], ids: [] });
    const count = list.length;
    for (let i = 0; i < count; i++) {
      walk.components[i] = list[i];
      walk.ids[i] = list[i].componentID;
    }
    try {
      for (let i = 0; i < count; i++) {
        const component = walk.components[i] as T;
        // A pooled record may already serve another entity.
        if (component.enabled && component.componentID === walk.ids[i]) visit(component);
      }
    } finally {
      this.depth--;
    }
  }

  /** The first live component of that type. */
  get<T extends ECSComponent>(type: ComponentType<T>): T {
    const first = this.all(type)[0];
    if (!first) throw new Error(`ECS: component '${type.name}' not found`);
    return first;
  }

  add(component: ECSComponent): void {
    listOf(this.live, component).push(component);
  }

  delete(component: ECSComponent): void {
    const list = listOf(this.live, component);
    const index = list.indexOf(component);
    if (index >= 0) list.splice(index, 1);
    component.unload();
    component.enabled = false;
    listOf(this.pool, component).push(component);
  }

  /** The one that has rested longest, or a new one. */
  poolGet<T extends ECSComponent>(type: ComponentType<T>): T {
    const component = (this.pool.get(type)?.shift() as T | undefined) ?? new type();
    component.enabled = true;
    return component;
  }
}

function listOf(lists: Map<ComponentType, ECSComponent[]>, component: ECSComponent): ECSComponent[] {
  const type = component.constructor as ComponentType;
  let list = lists.get(type);
  if (!list) lists.set(type, (list = []));
  return list;
}
