import type { Battle } from "@/game/battle/Battle";
import type { ECSSystem } from "@/game/battle/ecs";
import type { PlayerInfo } from "@/game/battle/records";
import { ChainControlSystem } from "@/game/monsters/systems/ChainControlSystem";
import { CrabbossSystem } from "@/game/monsters/systems/CrabbossSystem";
import { EagleManSystem } from "@/game/monsters/systems/EagleManSystem";
import { HopperBossSystem } from "@/game/monsters/systems/HopperBossSystem";
import { MimebossSystem } from "@/game/monsters/systems/MimebossSystem";
import { MonsterAISystem } from "@/game/monsters/systems/MonsterAISystem";
import { MonsterSystem } from "@/game/monsters/systems/MonsterSystem";
import { ObstacleSystem } from "@/game/monsters/systems/ObstacleSystem";
import { PillbugBossSystem } from "@/game/monsters/systems/PillbugBossSystem";
import { PropSystem } from "@/game/monsters/systems/PropSystem";
import { RobooctobossSystem } from "@/game/monsters/systems/RobooctobossSystem";
import { SandwormSystem } from "@/game/monsters/systems/SandwormSystem";
import { ScorpionSystem } from "@/game/monsters/systems/ScorpionSystem";
import { SpawnerminibossSystem } from "@/game/monsters/systems/SpawnerminibossSystem";
import { TankControlSystem } from "@/game/monsters/systems/TankControlSystem";
import { BuffSystem } from "@/game/player/systems/BuffSystem";
import { BulletSystem } from "@/game/player/systems/BulletSystem";
import { ClawSystem } from "@/game/player/systems/ClawSystem";
import { PetSkillSystem } from "@/game/player/systems/PetSkillSystem";
import { PlayerAISystem } from "@/game/player/systems/PlayerAISystem";
import { PlayerControlSystem } from "@/game/player/systems/PlayerControlSystem";
import { SkinSkillSystem } from "@/game/player/systems/SkinSkillSystem";
import { GameControlSystem } from "./systems/GameControlSystem";
import { InputSystem } from "./systems/InputSystem";
import { RenderBulletSystem } from "./systems/RenderBulletSystem";
import { RenderMonsterSystem } from "./systems/RenderMonsterSystem";
import { RenderPlayerSystem } from "./systems/RenderPlayerSystem";
import { RenderPropSystem } from "./systems/RenderPropSystem";
import { RenderSkillSystem } from "./systems/RenderSkillSystem";

/** What lives and fights against the octopus. */
export const monsterSystems = (): ECSSystem[] => [
  new ChainControlSystem(),
  new SandwormSystem(),
  // Before the bosses: they answer a blow by the life that it has left them.
  new MonsterSystem(),
  new MonsterAISystem(),
  new TankControlSystem(),
  new SpawnerminibossSystem(),
  new HopperBossSystem(),
  new CrabbossSystem(),
  new MimebossSystem(),
  new RobooctobossSystem(),
  new PillbugBossSystem(),
  new EagleManSystem(),
  new PropSystem(),
];

/** All systems of a battle; steps and events reach them in this order. */
export function battleSystems(screen: Battle, players: PlayerInfo[]): ECSSystem[] {
  return [
    // The octopus moves first: its tentacles hang on it, and monsters aim at where it is now.
    new PlayerControlSystem(),
    new PlayerAISystem(),
    new ClawSystem(),
    ...monsterSystems(),
    new BulletSystem(),
    new BuffSystem(),
    new ObstacleSystem(screen),
    new PetSkillSystem(screen),
    new SkinSkillSystem(screen),
    // What is drawn follows what has moved in the same frame.
    new RenderSkillSystem(screen),
    new RenderPlayerSystem(screen),
    new RenderMonsterSystem(screen),
    new RenderBulletSystem(screen),
    new RenderPropSystem(screen),
    new ScorpionSystem(),
    new InputSystem(),
    // The referee is the last to hear of a death: what follows may clear the field or open the next part.
    new GameControlSystem(players),
  ];
}
