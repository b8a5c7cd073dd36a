/*
 * Flies an ice ball to its target and replaces it with a called monster on arrival or on touching
 * an octopus.
 */
import { ECSEvents } from "@/game/battle/ecs";
import { distance } from "@/vq/scripts/helpers/geometry";
import { Vec2 } from "@/vq/scripts/Vec2";
import { IceCubeComponent } from "../components/IceCubeComponent";
import { approach } from "../motion";
import { touchedBy } from "../octopuses";
import { flight } from "./Flight";

/** Turns into an ice cube where it arrives, and where it meets an octopus. */
export const iceBall = flight(8, IceCubeComponent, (props, prop, state, dt) => {
  prop.angle = approach(prop.pos, state.targetPos, state.moveSpeed * dt);
  const { x, y } = prop.pos;
  const touches = touchedBy(props.ecs, prop.collide);
  const { callMonsterId } = state;
  // Nearer than 10 counts as arrived, since a step may not land exactly on the target. On arrival
  // the monster is called 60 higher than on a touch.
  const arrived = distance(prop.pos, state.targetPos) < 10;
  if (!arrived && !touches) return;
  props.deleteProp(prop);
  if (arrived) props.trigger(ECSEvents.CALL_MONSTER, callMonsterId, new Vec2(x, y + 60));
  if (touches) props.trigger(ECSEvents.CALL_MONSTER, callMonsterId, new Vec2(x, y));
});
