import { ECSComponent } from "@/game/battle/ecs";

const IDENTITY = new Set(["entityID", "componentID", "entity", "enabled"]);

/** Gives a record from the pool the values it was declared with, so that nothing of its last life stays. */
export function refresh(component: ECSComponent): void {
  const fresh = new (component.constructor as new () => ECSComponent)();
  for (const [key, value] of Object.entries(fresh)) {
    if (!IDENTITY.has(key)) Reflect.set(component, key, value);
  }
}

export abstract class FreshComponent extends ECSComponent {
  override onload(): void {
    refresh(this);
  }
}
