/*
 * Shows its effect once, then stays in place, bursting on touch, until saveTime runs out.
 */
import { ECSEvents } from "@/game/battle/ecs";
import { JetPropComponent } from "../components/JetPropComponent";
import { flight } from "./Flight";

/** Stands for a moment where the spray is. */
export const jet = flight(11, JetPropComponent, (props, prop, state, dt) => {
  // Without this flag the effect would be requested every frame.
  if (!state.isLoadEffect) {
    state.isLoadEffect = true;
    props.trigger(ECSEvents.RENDER_PROP_EFFECT, state.effectId, prop.pos.clone(), true, false);
  }
  state.saveTime -= dt;
  if (state.saveTime <= 0) props.deleteProp(prop);
  props.burstOnTouch(prop);
});
