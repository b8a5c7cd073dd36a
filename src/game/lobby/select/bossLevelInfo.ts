import { SelectGameMode } from "@/game/services/gameData";

/** The boss that waits at each stage, by mode and chapter; 0 for none. */
export const bossLevelInfo: Partial<Record<SelectGameMode, number[][]>> = {
  [SelectGameMode.STAGEMODE]: [
    [0, 0, 1005, 0, 0, 1003],
    [0, 0, 1020, 0, 0, 1021],
    [0, 0, 1032, 0, 0, 1036],
    [0, 0, 1042, 0, 0, 1040],
    [0, 0, 1051, 0, 0, 1055],
  ],
  [SelectGameMode.COOPERATION]: [Array<number>(10).fill(0)],
};
