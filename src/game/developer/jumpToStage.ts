import { GameManager } from "@/game/services/GameManager";
import { SelectGameMode } from "@/game/services/gameData";
import { UPLOAD_INDEX } from "@/game/services/records/UPLOAD_INDEX";
import { isBeyond, type Section } from "@/game/services/records/UserLevel";
import { vq } from "@/vq/scripts/vq";

/** What counts as played in the co-operation chapters before the chosen one. */
const LAST_LEVEL = 6;

/** Has the player stand at a stage; chapter and stage count from 1. False when there is no such stage. */
export function jumpToStage(mode: SelectGameMode, chapter: number, stage: number): boolean {
  const { customManager, userManager } = GameManager;
  const chapters = customManager.customsConf.get(mode)?.customs ?? [];
  if (!chapters[chapter - 1]?.levels[stage - 1]) return false;
  const { UserLevel } = userManager;
  if (mode === SelectGameMode.STAGEMODE) {
    const section: Section = [chapter, stage - 1];
    UserLevel.curSectionData = section;
    [customManager.curCustomLevel, customManager.curLittleLevel] = section;
    if (isBeyond(section, UserLevel.passMaxSection)) UserLevel.passMaxSection = [...section];
  } else {
    UserLevel.maxCooperationLevel = chapter;
    for (let i = 0; i < chapters.length - 1; i++)
      UserLevel.minCoopeartionLevel[i] = i < chapter - 1 ? LAST_LEVEL : 0;
    UserLevel.minCoopeartionLevel[chapter - 1] = stage;
  }
  userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERLEVEL);
  // The home screen turns to the new city.
  vq.event.trigger(vq.event.events.SelectGameMode, customManager.curSelectMode);
  return true;
}

/** Opens the way to the end of both maps. */
export function unlockMaps(): void {
  for (const mode of [SelectGameMode.STAGEMODE, SelectGameMode.COOPERATION]) {
    const chapters = GameManager.customManager.customsConf.get(mode)!.customs;
    jumpToStage(mode, chapters.length, chapters.at(-1)!.levels.length);
  }
}
