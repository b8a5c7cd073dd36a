/*
 * Ties a projectile type number to its component class and its flying function, so differently
 * typed flights can share one list.
 */
import type { ECSComponent } from "@/game/battle/ecs";
import type { ComponentType } from "@/game/battle/ecs/types";
import type { PropComponent } from "../components/PropComponent";
import type { PropSystem } from "../systems/PropSystem";

type Fly<T> = (props: PropSystem, prop: PropComponent, flight: T, dt: number) => void;

/** How one kind of projectile flies. */
export interface Flight<T extends ECSComponent = ECSComponent> {
  /** `type` of the projectile's row. */
  type: number;
  component: ComponentType<T>;
  fly: Fly<T>;
}

/**
 * The cast drops T, so whoever calls fly must pass the component named beside it.
 */
export const flight = <T extends ECSComponent>(
  type: number,
  component: ComponentType<T>,
  fly: Fly<T>,
): Flight => ({ type, component, fly: fly as Fly<ECSComponent> });
