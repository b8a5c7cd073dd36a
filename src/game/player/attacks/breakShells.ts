/*
 * Triggers DELETE_PROP for each shell whose prop's box overlaps the striker's. A shell without a
 * prop is passed over, as the optional chain then yields undefined.
 */
import { ECSEvents, type ECSImpl } from "@/game/battle/ecs";
import type { Collide } from "@/game/battle/objects";
import { PropComponent } from "@/game/monsters/components/PropComponent";
import { ShellComponent } from "@/game/monsters/components/ShellComponent";

/** Cannon shells can be struck down in the air. */
export function breakShells(ecs: ECSImpl, striker: Collide): void {
  ecs.components.each(ShellComponent, (shell) => {
    const prop = shell.getCompoent(PropComponent);
    if (prop?.collide.isCollide(striker)) ecs.events.trigger(ECSEvents.DELETE_PROP, prop);
  });
}
