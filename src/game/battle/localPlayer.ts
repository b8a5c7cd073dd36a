import type { ECSImpl } from "@/game/battle/ecs";
import { PlayerComponent } from "@/game/player/components/PlayerComponent";
import { GameManager } from "@/game/services/GameManager";

/** Does this id belong to the octopus of the person who plays? */
export const isLocalPlayer = (playerID: string): boolean =>
  playerID === GameManager.userManager.UserData.playerID;

/** The octopus of the person who plays; the computer's partner is the other one. */
export function localPlayer(ecs: ECSImpl): PlayerComponent | null {
  return ecs.components.all(PlayerComponent).findLast((player) => isLocalPlayer(player.playerID)) ?? null;
}
