import { GameManager } from "./GameManager";

/** Begins the reason of a payment or reward with the stage at which it happened. */
export const stageTag = (reason: string): string => `${GameManager.customManager.curLevelId}_${reason}`;
