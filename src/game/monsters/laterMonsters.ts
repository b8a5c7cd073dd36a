import type { StageConf } from "@/game/battle/records";
import { GameManager } from "@/game/services/GameManager";

/** What a monster brings along by itself. */
const FOLLOWERS: Readonly<Record<number, readonly number[]>> = {
  1003: [1011, 1001, 1009],
  1005: [1006],
  1021: [1022],
  1032: [1017, 1018, 1029],
  1036: [1011, 1001],
  1040: [1041, 1011],
  1042: [1006],
  1051: [1052, 1050, 1029],
  1055: [1056],
  1060: [1006],
  1061: [1066],
  1064: [1065, 1066],
  1071: [1073],
};

/** The monsters that a stage shows besides those of its waves `known`: bosses, buildings and all they call. */
export function laterMonsters(stage: StageConf, known: readonly number[]): number[] {
  const segments = GameManager.dataManager.getConf("sceneData").get(stage.sceneId)?.partConf ?? [];
  const all = new Set(known);
  for (const { boosId } of stage.parts) if (boosId) all.add(boosId);
  for (const { monster } of segments) for (const { id } of monster) all.add(id);
  // A set also walks over what joins it meanwhile.
  for (const id of all) for (const follower of FOLLOWERS[id] ?? []) all.add(follower);
  return [...all].filter((id) => !known.includes(id));
}
