import type { PlayerComponent } from "@/game/player/components/PlayerComponent";
import type { MonsterComponent } from "../components/MonsterComponent";
import type { MonsterAISystem } from "../systems/MonsterAISystem";

/** One step of a monster; `target` is the player's own octopus. */
export type Behaviour = (
  ai: MonsterAISystem,
  monster: MonsterComponent,
  dt: number,
  target: PlayerComponent,
) => void;
