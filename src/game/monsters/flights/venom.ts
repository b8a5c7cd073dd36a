/*
 * Flies left in an arc, turned along its path, and breaks into splitCount parts below GROUND.
 */
import { getAngle } from "@/vq/scripts/helpers/geometry";
import { Vec2 } from "@/vq/scripts/Vec2";
import { VenomComponent } from "../components/VenomComponent";
import { VenomSplitComponent } from "../components/VenomSplitComponent";
import { climb, fall, rise } from "./ballistics";
import { flight } from "./Flight";
import { GROUND } from "./ground";

const SPLIT = 10015;
/**
 * Shared by all venoms to spare an allocation; it is filled and read within one call, so nothing
 * carries over.
 */
const before = { x: 0, y: 0 };

/** Splits in two where it lands. */
export const venom = flight(9, VenomComponent, (props, prop, state, dt) => {
  if (state.isDown) fall(state, dt);
  else rise(state, dt);
  before.x = prop.pos.x;
  before.y = prop.pos.y;
  prop.pos.x -= dt * state.moveSpeed;
  prop.pos.y += climb(state, dt);
  prop.angle = getAngle(before, prop.pos);
  props.burstOnTouch(prop);
  if (prop.pos.y >= GROUND) return;
  const { x, y } = prop.pos;
  const { splitCount } = state;
  props.deleteProp(prop);
  for (let i = 0; i < splitCount; i++) {
    // Starts 50 higher: a landing at -190 puts the parts at -140, above GROUND at -180.
    const part = props.addProp(SPLIT, new Vec2(x, y + 50));
    part.entity.getComponent(VenomSplitComponent).dir = i % 2 ? 1 : -1;
  }
});
