import { getAngle } from "@/vq/scripts/helpers/geometry";
import type { ParabolaComponent } from "../components/ParabolaComponent";
import type { PropComponent } from "../components/PropComponent";

/** Flies on; answers whether it has come down. Straight above its target there is no curve: it is down at once. */
export function followParabola(prop: PropComponent, state: ParabolaComponent, dt: number): boolean {
  if (!state.vxSpeed) return true;
  prop.pos.x += dt * state.vxSpeed * state.dir;
  prop.pos.y = state.heightAt(prop.pos.x);
  prop.angle = getAngle(prop.pos, state.target);
  return prop.pos.y <= state.target.y;
}
