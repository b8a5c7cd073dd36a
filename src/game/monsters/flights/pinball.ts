/*
 * Alternates between rising and falling, with squash and spin timers restarted at every bounce,
 * while x shrinks steadily.
 */
import { engine } from "@/engine";
import { PinballComponent } from "../components/PinballComponent";
import { climb, fall, rise } from "./ballistics";
import { flight } from "./Flight";
import { GROUND } from "./ground";

const SQUASHED = 0.6;

/** Bounces to the left until it has crossed a screen. */
export const pinball = flight(4, PinballComponent, (props, prop, state, dt) => {
  if (state.isDown) {
    fall(state, dt);
    if (prop.pos.y < GROUND) {
      // Full potential is restored at each landing, so bounces do not die down.
      state.potential = state.maxPotential;
      state.addGSpeed = 0;
      prop.scaleY = SQUASHED;
      state.jumpTime = state.jumpTotalTime;
      state.angleNum = state.totalAngleNum;
      state.isDown = false;
    }
  }
  // Not an else: a ball that has just landed starts to rise in the same frame.
  if (!state.isDown) rise(state, dt);
  if (state.jumpTime > 0) {
    state.jumpTime -= dt;
    // From 0.6 it is back to about full height after a summed dt of 0.04.
    if (prop.scaleY < 1) prop.scaleY += 10 * dt;
    if (state.jumpTime <= 0) prop.scaleY = 1;
  }
  if (state.angleNum > 0) {
    state.angleNum -= state.rotationSpeed * dt;
    prop.angle = -state.angleNum;
  }
  prop.pos.y += climb(state, dt);
  prop.pos.x -= state.moveSpeed * dt;
  if (Math.abs(prop.pos.x - state.startPos.x) > engine.screen.width) props.deleteProp(prop);
  props.burstOnTouch(prop);
});
