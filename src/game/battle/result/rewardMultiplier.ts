/*
 * Picks the multiplier from one of four configured tables, chosen by game mode and by whether the
 * stage was won.
 */
import type { GameResultData } from "@/game/battle/records";
import { GameManager } from "@/game/services/GameManager";
import { SelectGameMode } from "@/game/services/gameData";

/** By how much a video multiplies the gold of this stage. */
export function rewardMultiplier({ status }: GameResultData): number {
  const { levelEndRewardMul, failEndRewardMul, multiLevelRewardMul, multiFailRewardMul } =
    GameManager.ws.wsconf;
  const { curSelectMode, curCustomLevel, curLittleLevel } = GameManager.customManager;
  const city = status === 1 ? levelEndRewardMul : failEndRewardMul;
  const shared = status === 1 ? multiLevelRewardMul : multiFailRewardMul;
  const table = curSelectMode === SelectGameMode.COOPERATION ? shared : city;
  // Chapters count from 1 and stages from 0, so chapter 2, stage 0 reads table[1][0]. A missing
  // row, a missing entry or a 0 gives 2.
  return table[curCustomLevel - 1]?.[curLittleLevel] || 2;
}
