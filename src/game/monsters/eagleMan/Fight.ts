/*
 * Bundles what the eagle man's attack and walking functions need for a frame, so each takes a
 * single argument and destructures the parts it uses.
 */
import type { PlayerComponent } from "@/game/player/components/PlayerComponent";
import type { EagleManComponent } from "../components/EagleManComponent";
import type { MonsterComponent } from "../components/MonsterComponent";
import type { MonsterControlSystem } from "../systems/MonsterControlSystem";

/** One frame of an eagle man's fight. */
export interface Fight {
  system: MonsterControlSystem;
  eagle: EagleManComponent;
  monster: MonsterComponent;
  target: PlayerComponent;
  dt: number;
}
