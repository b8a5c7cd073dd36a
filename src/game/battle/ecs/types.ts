import type { ECSComponent } from "./ECSComponent";
import type { ECSSystem } from "./ECSSystem";

/** Types are told apart by their class, which survives minification. */
export type ComponentType<T extends ECSComponent = ECSComponent> = new () => T;

/** Systems are built by their owner, so their constructors may take anything. */
export type SystemType<T extends ECSSystem = ECSSystem> = (abstract new (
  ...args: never[]
) => T) & { readonly NAME: string };
