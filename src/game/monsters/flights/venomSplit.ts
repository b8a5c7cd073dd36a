/*
 * Carries one half-sized part of a split venom sideways by dir, which the venom sets after adding
 * it, and deletes it below GROUND.
 */
import { VenomSplitComponent } from "../components/VenomSplitComponent";
import { climb, fall, rise } from "./ballistics";
import { flight } from "./Flight";
import { GROUND } from "./ground";

export const venomSplit = flight(10, VenomSplitComponent, (props, prop, state, dt) => {
  if (state.isDown) fall(state, dt);
  else rise(state, dt);
  prop.scaleX = prop.scaleY = 0.5;
  prop.pos.x += dt * state.moveSpeed * state.dir;
  prop.pos.y += climb(state, dt);
  props.burstOnTouch(prop);
  if (prop.pos.y < GROUND) props.deleteProp(prop);
});
