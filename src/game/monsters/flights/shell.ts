/*
 * Follows the same parabola as the arrow but checks for touch each frame, the landing frame
 * included, before it is deleted.
 */
import { ShellComponent } from "../components/ShellComponent";
import { flight } from "./Flight";
import { followParabola } from "./followParabola";

/** Hits anywhere on its way. */
export const shell = flight(7, ShellComponent, (props, prop, state, dt) => {
  const landed = followParabola(prop, state, dt);
  props.burstOnTouch(prop);
  if (landed) props.deleteProp(prop);
  props.isDefense(prop);
});
