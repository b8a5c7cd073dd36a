import type { StageConf } from "@/game/battle/records";
import { GameManager } from "@/game/services/GameManager";
import { KINDS } from "./kinds";

/** What a monster brings along by itself. */
function followers(id: number): readonly number[] {
  const row = GameManager.dataManager.getConf("monster").get(id);
  return (row && KINDS[row.type].calls) ?? [];
}

/** The monsters that a stage shows besides those of its waves `known`: bosses, buildings and all they call. */
export function laterMonsters(stage: StageConf, known: readonly number[]): number[] {
  const segments = GameManager.dataManager.getConf("sceneData").get(stage.sceneId)?.partConf ?? [];
  const all = new Set(known);
  for (const { boosId } of stage.parts) if (boosId) all.add(boosId);
  for (const { monster } of segments) for (const { id } of monster) all.add(id);
  // A set also walks over what joins it meanwhile.
  for (const id of all) for (const follower of followers(id)) all.add(follower);
  return [...all].filter((id) => !known.includes(id));
}
