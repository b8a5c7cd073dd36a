import type { ECSEntity } from "./ECSEntity";
import type { ComponentType } from "./types";

/**
 * A record on an entity. Records are pooled: `onload` must set every field that a fresh one relies on.
 */
export class ECSComponent {
  entityID = "";
  componentID = "";
  /** Still the old owner while the record lies in the pool. */
  entity!: ECSEntity;
  enabled = true;

  /** At every attachment. */
  onload(): void {}

  /** At every detachment. */
  unload(): void {}

  /** The sibling of that type, or null. */
  getCompoent<T extends ECSComponent>(type: ComponentType<T>): T | null {
    return this.entity.find(type);
  }
}
