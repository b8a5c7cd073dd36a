import type { StageConf } from "@/game/battle/records";
import { GameManager } from "@/game/services/GameManager";
import { SelectGameMode } from "@/game/services/gameData";

/** The row of a stage in the table of the chosen mode. */
export function stageConf(id: number): StageConf {
  const { curSelectMode, levelConf, multiLevelConf } = GameManager.customManager;
  const row = (curSelectMode === SelectGameMode.COOPERATION ? multiLevelConf : levelConf).get(id);
  if (!row) throw new Error(`There is no stage ${id}`);
  return row;
}
