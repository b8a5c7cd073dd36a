/*
 * Handles only the drop, since the flight is aiEscape's, listed with it for the same monster type.
 */
import { ECSEvents } from "@/game/battle/ecs";
import { Vec2 } from "@/vq/scripts/Vec2";
import { CoffinPlaneComponent } from "../components/CoffinPlaneComponent";
import type { Behaviour } from "./Behaviour";

/** Drops its coffin over an octopus. */
export const coffinPlane: Behaviour = (ai, monster) => {
  const plane = monster.getCompoent(CoffinPlaneComponent)!;
  const { pos } = monster;
  if (!plane.isTakeCoffin) return;
  // Only the horizontal gap counts, whatever the height.
  if (!ai.octopuses.some((octopus) => Math.abs(pos.x - octopus.pos.x) < plane.throwDis)) return;
  // Cleared before the redraw is triggered, and it limits the plane to one coffin.
  plane.isTakeCoffin = false;
  ai.trigger(ECSEvents.RENDER_MONSTER_IMG, monster);
  const place = new Vec2(pos.x + plane.callOffPos.x, pos.y + plane.callOffPos.y);
  ai.trigger(ECSEvents.CALL_MONSTER, plane.callMonsterId, place);
};
