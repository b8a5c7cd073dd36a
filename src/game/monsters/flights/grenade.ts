/*
 * Drops a grenade with growing speed and leaves x alone; the frame that finds it below GROUND only
 * bursts it.
 */
import { GrenadeComponent } from "../components/GrenadeComponent";
import { climb, fall } from "./ballistics";
import { flight } from "./Flight";
import { GROUND } from "./ground";

export const grenade = flight(5, GrenadeComponent, (props, prop, state, dt) => {
  fall(state, dt);
  if (prop.pos.y < GROUND) return props.burst(prop);
  prop.pos.y += climb(state, dt);
  props.isDefense(prop);
});
