/*
 * Steps through three states: 0 climbs, 1 waits out delayTimer above the target, 2 falls and
 * bursts at the target's height.
 */
import { ECSEvents } from "@/game/battle/ecs";
import { Vec2 } from "@/vq/scripts/Vec2";
import { MissilePropComponent } from "../components/MissilePropComponent";
import { flight } from "./Flight";

const MARK_TIME = 3.5;
const BULLSEYE = 10001;

/** Rises out of sight, marks its target and falls on it. */
export const missile = flight(1, MissilePropComponent, (props, prop, state, dt) => {
  const { target } = state;
  if (state.state === 0) {
    prop.angle = 0;
    prop.pos.y += (state.height / state.upTime) * dt;
    // The height is absolute: a missile launched at 320 with a height of 1200 climbs 880, at 1200
    // / upTime.
    if (prop.pos.y >= state.height) {
      state.state = 1;
      // Only here does it move sideways, in one jump.
      prop.pos.x = target.x;
      const mark = new Vec2(target.x, target.y - 50);
      props.trigger(ECSEvents.RENDER_TAG_MAP, mark, MARK_TIME, prop.conf.tipId || BULLSEYE);
    }
  } else if (state.state === 1) {
    state.delayTimer -= dt;
    if (state.delayTimer <= 0) state.state = 2;
  } else {
    prop.angle = 180;
    prop.pos.y -= (state.height / state.downTime) * dt;
    if (prop.pos.y <= target.y) props.burst(prop, state.hurt);
  }
  props.isDefense(prop);
});
