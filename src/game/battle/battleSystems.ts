import type { BattleView } from "@/game/battle/BattleView";
import type { ECSSystem } from "@/game/battle/ecs";
import type { PlayerInfo } from "@/game/battle/records";
import { GameControlSystem } from "./systems/GameControlSystem";
import { InputSystem } from "./systems/InputSystem";
import { RenderBulletSystem } from "./systems/RenderBulletSystem";
import { RenderMonsterSystem } from "./systems/RenderMonsterSystem";
import { RenderPlayerSystem } from "./systems/RenderPlayerSystem";
import { RenderPropSystem } from "./systems/RenderPropSystem";
import { RenderSkillSystem } from "./systems/RenderSkillSystem";

const files = import.meta.glob<Record<string, new (screen: BattleView) => ECSSystem>>(
  ["../player/systems/*System.ts", "../monsters/systems/*System.ts"],
  { eager: true },
);

/** The systems of octopus and monsters before those that draw, in the order of their turns. */
const rules = [
  "PlayerControlSystem",
  "PlayerAISystem",
  "ClawSystem",
  "ChainControlSystem",
  "SandwormSystem",
  "MonsterSystem",
  "MonsterAISystem",
  "TankControlSystem",
  "SpawnerminibossSystem",
  "HopperBossSystem",
  "CrabbossSystem",
  "MimebossSystem",
  "RobooctobossSystem",
  "PillbugBossSystem",
  "EagleManSystem",
  "PropSystem",
  "BulletSystem",
  "BuffSystem",
  "ObstacleSystem",
  "PetSkillSystem",
  "SkinSkillSystem",
];

function systemNamed(name: string, screen: BattleView): ECSSystem[] {
  const path = Object.keys(files).find((file) => file.endsWith(`/${name}.ts`));
  return path ? [new files[path][name](screen)] : [];
}

/** All systems of a battle; steps and events reach them in this order. */
export function battleSystems(screen: BattleView, players: PlayerInfo[]): ECSSystem[] {
  return [
    ...rules.flatMap((name) => systemNamed(name, screen)),
    new RenderSkillSystem(screen),
    new RenderPlayerSystem(screen),
    new RenderMonsterSystem(screen),
    new RenderBulletSystem(screen),
    new RenderPropSystem(screen),
    ...systemNamed("ScorpionSystem", screen),
    new InputSystem(),
    new GameControlSystem(players),
  ];
}
