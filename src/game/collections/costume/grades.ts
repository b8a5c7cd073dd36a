import { GameManager } from "@/game/services/GameManager";

const GRADES = ["c", "b", "a", "s", "ss", "sss"];

/** 1 to 6 for head skins that have a grade, else 0. */
export const gradeOf = (skinId: number): number =>
  GameManager.skinManager.getHeadSkinConf().get(skinId)?.quality ?? 0;

export const gradePicture = (grade: number): string => `texture/modelClothes/quailty_${GRADES[grade - 1]}`;
