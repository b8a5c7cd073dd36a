/*
 * Flies straight along its angle until it touches something or runs out of range.
 */
import { BulletPropComponent } from "../components/BulletPropComponent";
import { advance } from "../motion";
import { flight } from "./Flight";

/**
 * Compared with the summed steps, not the distance from the start.
 */
const RANGE = 1600;

export const bullet = flight(3, BulletPropComponent, (props, prop, state, dt) => {
  const step = state.speed * dt;
  advance(prop.pos, prop.angle, step);
  state.distance += step;
  if (state.distance > RANGE) props.deleteProp(prop);
  props.burstOnTouch(prop);
  props.isDefense(prop);
});
