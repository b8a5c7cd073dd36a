/*
 * Moves the arrow along its parabola and bursts it on landing, with no touch check on the way.
 */
import { BowArrowComponent } from "../components/BowArrowComponent";
import { flight } from "./Flight";
import { followParabola } from "./followParabola";

/** Hits only where it comes down. */
export const arrow = flight(6, BowArrowComponent, (props, prop, state, dt) => {
  if (followParabola(prop, state, dt)) props.burst(prop);
  props.isDefense(prop);
});
