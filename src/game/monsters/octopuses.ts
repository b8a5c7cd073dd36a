import type { ECSImpl } from "@/game/battle/ecs/ECSImpl";
import type { Collide } from "@/game/battle/objects";
import { PlayerComponent } from "@/game/player/components/PlayerComponent";

/** The last octopus that touches a collider. */
export function touchedBy(ecs: ECSImpl, collide: Collide): PlayerComponent | null {
  const octopuses = ecs.components.all(PlayerComponent);
  for (let i = octopuses.length - 1; i >= 0; i--) {
    if (collide.isCollide(octopuses[i]!.collide)) return octopuses[i]!;
  }
  return null;
}

/** The last octopus found that touches one of several colliders. */
export function touchedWith(ecs: ECSImpl, collides: readonly Collide[]): PlayerComponent | null {
  for (let i = collides.length - 1; i >= 0; i--) {
    const octopus = touchedBy(ecs, collides[i]!);
    if (octopus) return octopus;
  }
  return null;
}
