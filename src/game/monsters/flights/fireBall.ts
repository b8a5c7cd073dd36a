import { distance } from "@/vq/scripts/helpers/geometry";
import { FireBallPropComponent } from "../components/FireBallPropComponent";
import { flight } from "./Flight";

/** Pixels a frame. */
const DRIFT = 7;

/** Lobbed; comes down the faster the farther its target is. */
export const fireBall = flight(2, FireBallPropComponent, (props, prop, state, dt) => {
  const gap = distance(prop.pos, state.shootTarget);
  prop.pos.x += DRIFT;
  prop.pos.y += state.upSpeed;
  state.upSpeed -= (dt * gap) / 16;
  if (props.target && prop.pos.y <= props.target.pos.y) props.burst(prop, state.hurt);
  props.isDefense(prop);
});
