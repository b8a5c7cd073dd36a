import { GameManager } from "@/game/services/GameManager";

/** Begins the reason of a reward with the stage at which it was given. */
export const stageTag = (reason: string): string => `${GameManager.customManager.curLevelId}_${reason}`;
