/*
 * Updates the player's progress after a win, by separate rules for city stages and shared ones.
 * City stages keep a best stage together with a pass time and may send both to the ranking; shared
 * stages keep only the furthest stage reached. Other modes record nothing.
 */
import { engine } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { SelectGameMode } from "@/game/services/gameData";
import { vq } from "@/vq/scripts/vq";

const STAGES_OF_A_CHAPTER = 6;

/** Keeps the best stage and the pass time of a won stage, and sends them to the ranking. */
export function recordBest(chapter: number, index: number, startTime: number): void {
  const { curSelectMode } = GameManager.customManager;
  if (curSelectMode === SelectGameMode.STAGEMODE)
    recordCityStage(chapter, index, engine.clock.elapsed - startTime);
  else if (curSelectMode === SelectGameMode.COOPERATION) recordSharedStage(chapter, index);
}

function recordCityStage(chapter: number, index: number, passTime: number): void {
  const { userManager, shopManager, ws } = GameManager;
  // Taken before anything is written, so the checks below all compare with the state before this
  // win.
  const { maxLevelPassTime: best, passMaxCustomLv: bestChapter, passMaxLv: bestIndex } = userManager;
  const comesNext = isNextStage(chapter, index, bestChapter, bestIndex);
  // On the best stage itself only a shorter time counts: 40 replaces 50, an equal time doesn't.
  const isFaster = bestChapter === chapter && bestIndex === index && best > passTime;
  if (shopManager.getAllFight() > 0 && (best === 0 || comesNext || isFaster)) {
    userManager.maxLevelPassTime = passTime;
    if (ws.wsconf.isShowRank) sendRank(chapter, index, passTime);
  }
  // Chapter decides first, index second, so replaying an earlier stage never moves the best one
  // back.
  if (chapter > bestChapter || (chapter === bestChapter && index > bestIndex)) {
    userManager.passMaxLv = index;
    userManager.passMaxCustomLv = chapter;
  }
}

function isNextStage(chapter: number, index: number, bestChapter: number, bestIndex: number): boolean {
  if (bestChapter === chapter) return bestIndex === index - 1;
  // Indexes run from 0 to 5, so chapter 3, index 0 follows chapter 2, index 5.
  return bestChapter === chapter - 1 && index === 0 && bestIndex === STAGES_OF_A_CHAPTER - 1;
}

function sendRank(chapter: number, index: number, passTime: number): void {
  const { userManager, ws } = GameManager;
  // Chapter and index are joined as digits, not added: chapter 3, index 4 ranks as 34. One digit
  // for the index keeps later chapters higher.
  vq.vorrelSDK.setRankData(ws.wsconf.rankType[1], Number(`${chapter}${index}`), {
    clawsID: userManager.UserData.clawsID.join(","),
    curCustomLevel: chapter,
    curLittleLevel: index,
    passTime,
  });
}

function recordSharedStage(chapter: number, index: number): void {
  const { userManager } = GameManager;
  // With nothing recorded yet, both values start at 0.
  const [bestChapter = 0, bestIndex = 0] = userManager.passCooperationLevel;
  if (chapter > userManager.passMaxCustomLv || (chapter === bestChapter && index > bestIndex)) {
    userManager.setPassCooperationLevel(chapter, index);
  }
}
