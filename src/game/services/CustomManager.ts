import { vq } from "@/vq/scripts/vq";
import type { Table } from "./DataManager";
import { GameManager } from "./GameManager";
import { PLAIN_CLAW, SelectGameMode } from "./gameData";
import { UPLOAD_INDEX } from "./records/UPLOAD_INDEX";
import { isBeyond, type Section } from "./records/UserLevel";
import type { CustomsRow, SuperStartRow } from "./rows/lobbyRows";

export type Chapter = CustomsRow["customs"][number];

/** What progression reads of a stage's result. */
export interface StageResult {
  /** 1 for a won stage. */
  status: number;
}

export interface ClawReplacement {
  /** From 0. */
  clawIndex: number;
  isCanRep: boolean;
  newClaws: number[];
  /** -1 when nothing was replaced. */
  oldClawId: number;
}

/** A stronger tentacle for the stage ahead. */
export interface SuperStartOffer {
  conf: SuperStartRow | null;
  isUseSuper: boolean;
}

const MODES = [SelectGameMode.STAGEMODE, SelectGameMode.COOPERATION, SelectGameMode.ENDLESSMODE];
/** A new tentacle and the one that it replaces first, after the plain ones. */
const WEAKER_CLAW: Record<number, number> = { 1002: 1003, 1006: 1005, 1008: 1005 };

/** Modes, chapters and stages, and how the player's progress moves on. */
export class CustomManager {
  curSelectMode = SelectGameMode.STAGEMODE;
  /** The current chapter, from 1. */
  curCustomLevel: number;
  /** The current stage: from 0 in stage mode, from 1 in co-operation mode. */
  curLittleLevel: number;
  /** The running battle is the tutorial's. */
  isGuideLevel = false;
  resultConf: StageResult | null = null;

  constructor() {
    const [chapter, stage] = GameManager.userManager.UserLevel.curSectionData;
    this.curCustomLevel = chapter || 1;
    this.curLittleLevel = stage;
    const { events } = vq.event;
    vq.event.add(events.Game_Start, this, () => this.curResult(null));
    vq.event.add(events.Game_GameOver, this, this.curResult);
    vq.event.add(events.Game_BackHome, this, this.onGameOver);
  }

  get customsConf(): Table<"customs"> {
    return GameManager.dataManager.getConf("customs");
  }

  get levelConf(): Table<"level"> {
    return GameManager.dataManager.getConf("level");
  }

  get multiLevelConf(): Table<"MultiLevel"> {
    return GameManager.dataManager.getConf("MultiLevel");
  }

  get multiWavesConf(): Table<"MultiWavesConfig"> {
    return GameManager.dataManager.getConf("MultiWavesConfig");
  }

  get superStartConf(): Table<"superStart"> {
    return GameManager.dataManager.getConf("superStart");
  }

  /** The chapters of the current mode. */
  get customs(): Chapter[] {
    return this.chaptersOf(this.curSelectMode);
  }

  private chaptersOf(mode: SelectGameMode): Chapter[] {
    return this.customsConf.get(mode)?.customs ?? [];
  }

  CustomConfByLevel(chapter: number): Chapter | undefined {
    return this.customs[chapter - 1];
  }

  getCustomConfByLevel(): Chapter | undefined {
    return this.CustomConfByLevel(this.curCustomLevel);
  }

  /** The id of the current stage. */
  get curLevelId(): number {
    const first = this.curSelectMode === SelectGameMode.COOPERATION ? 1 : 0;
    return this.getCustomConfByLevel()?.levels[this.curLittleLevel - first] ?? 0;
  }

  getLevelBySection(mode: SelectGameMode, chapter: number, stage: number): number | undefined {
    return this.chaptersOf(mode)[chapter - 1]?.levels[stage];
  }

  curResult(result: StageResult | null): void {
    this.resultConf = result;
  }

  private onGameOver(): void {
    if (this.resultConf?.status !== 1 || this.isGuideLevel) {
      this.isGuideLevel = false;
      return;
    }
    const levels = this.getCustomConfByLevel()?.levels ?? [];
    if (this.curLittleLevel <= levels.length - 1) this.checkIsAddLevel(this.curLevelId, this.resultConf);
  }

  /** For a win whose player has left before the way home; the map stands at the saved position again. */
  addWonStage(wonId: number): void {
    this.curSelectMode = this.multiSwitchByLevel(wonId).gameMode;
    this.checkIsAddLevel(wonId, { status: 1 });
    this.curSelectMode = SelectGameMode.STAGEMODE;
    this.checkLevel();
  }

  /** Moves the saved progress on, if the stage that it stands on was won. */
  checkIsAddLevel(wonId: number, result: StageResult): void {
    if (this.curSelectMode === SelectGameMode.ENDLESSMODE) return;
    if (result.status === 1) {
      if (this.curSelectMode === SelectGameMode.STAGEMODE) this.advanceStage(wonId);
      else this.advanceCooperation(wonId);
    }
    GameManager.userManager.saveUserInfo(UPLOAD_INDEX.UPLOAD_INDEX_USERLEVEL);
  }

  private advanceStage(wonId: number): void {
    const [chapter, stage] = GameManager.userManager.UserLevel.curSectionData;
    const levels = this.CustomConfByLevel(chapter)?.levels ?? [];
    if (levels[stage] !== wonId) return;
    if (stage < levels.length - 1) this.moveTo([chapter, stage + 1]);
    else if (chapter < this.customs.length) this.moveTo([chapter + 1, 0]);
  }

  private moveTo(position: Section): void {
    const { UserLevel } = GameManager.userManager;
    UserLevel.curSectionData = position;
    if (isBeyond(position, UserLevel.passMaxSection)) {
      UserLevel.passMaxSection = [...position];
      if (position[1] === 0)
        vq.adMgr.trackApp("levelMax", { levelid: this.CustomConfByLevel(position[0])?.levels[0] ?? 0 });
    }
    this.checkLevel();
    GameManager.shopManager.getCustomWeaponList();
  }

  private advanceCooperation(wonId: number): void {
    const { userManager } = GameManager;
    const chapter = userManager.maxCooperationLevel;
    const level = userManager.minCooperationLevel;
    const levels = this.CustomConfByLevel(chapter)?.levels ?? [];
    if (levels[level - 1] !== wonId) return;
    if (level < levels.length) {
      userManager.setMinCoopeartionLevel(chapter - 1, level + 1);
      this.curLittleLevel++;
    } else if (chapter < this.customs.length) {
      userManager.maxCooperationLevel = chapter + 1;
      this.curLittleLevel = userManager.minCooperationLevel;
    } else return;
    this.curCustomLevel = userManager.maxCooperationLevel;
    GameManager.shopManager.getCustomWeaponList();
  }

  /** On entering the game: goes on to the next chapter once the last stage's chest has been opened. */
  checkNextLevel(): void {
    this.returnToMap();
    const { UserLevel, UserData } = GameManager.userManager;
    const [chapter, stage] = UserLevel.curSectionData;
    const levels = this.CustomConfByLevel(chapter)?.levels;
    if (!levels || stage < levels.length - 1 || chapter >= this.customs.length) return;
    if (!UserData.boxRewardLevel.includes(levels[stage])) return;
    UserLevel.curSectionData = [chapter + 1, 0];
    this.checkLevel();
    GameManager.shopManager.getCustomWeaponList();
  }

  /** A spoilt save may stand where there is no stage. */
  private returnToMap(): void {
    const { UserLevel } = GameManager.userManager;
    const [chapter, stage] = UserLevel.curSectionData;
    const { length } = this.customs;
    if (!length || this.CustomConfByLevel(chapter)?.levels[stage]) return;
    const city = Math.min(Math.max(Math.trunc(chapter) || 1, 1), length);
    const last = this.CustomConfByLevel(city)!.levels.length - 1;
    UserLevel.curSectionData = [city, Math.min(Math.max(Math.trunc(stage) || 0, 0), last)];
    this.checkLevel();
  }

  /** Makes the saved position the current one. */
  checkLevel(): void {
    [this.curCustomLevel, this.curLittleLevel] = GameManager.userManager.UserLevel.curSectionData;
  }

  /** The level of that number, from 1; numbers outside the chapter count as its first or last. */
  multiSwitchByMaxMin(chapter: number, level: number): number {
    const levels = this.CustomConfByLevel(chapter)?.levels ?? [];
    return levels[Math.min(Math.max(level, 1), levels.length) - 1];
  }

  /** Where a level stands: mode, chapter and number, from 1; 0 and 0 when nowhere. */
  multiSwitchByLevel(levelId: number): { gameMode: SelectGameMode; max: number; min: number } {
    let found = { gameMode: SelectGameMode.STAGEMODE, max: 0, min: 0 };
    [...this.customsConf.values()].forEach((row, mode) => {
      row.customs.forEach((chapter, index) => {
        const level = chapter.levels.lastIndexOf(levelId);
        if (level >= 0) found = { gameMode: MODES[mode], max: index + 1, min: level + 1 };
      });
    });
    return found;
  }

  /** May an advertisement (1 banner, 2 native, 3 interstitial) show for this stage? */
  showAd(levelId: number, kind: number): boolean {
    const [chapter, stage] = GameManager.userManager.UserLevel.curSectionData;
    const reached = this.getLevelBySection(SelectGameMode.STAGEMODE, chapter, stage);
    return reached === undefined || reached > levelId || vq.adMgr.isShowAdByLevel(levelId, kind);
  }

  /** The super start is never offered. */
  isCanUserSuperStart(_levelId: number): SuperStartOffer {
    return { conf: null, isUseSuper: false };
  }

  /** Which slot a new tentacle would take: a plain one, a weaker sister, or the cheapest. */
  findRepClaw(newId: number, claws: number[]): ClawReplacement {
    const price = (id: number) => GameManager.shopManager.clawConf.get(id)?.price ?? 0;
    let clawIndex = claws.indexOf(PLAIN_CLAW);
    if (clawIndex < 0) clawIndex = claws.indexOf(WEAKER_CLAW[newId]);
    if (clawIndex < 0) clawIndex = claws.map(price).indexOf(Math.min(...claws.map(price)));
    const newClaws = [...claws];
    const isCanRep = price(claws[clawIndex]) < price(newId);
    if (isCanRep) newClaws[clawIndex] = newId;
    return { clawIndex, isCanRep, newClaws, oldClawId: isCanRep ? claws[clawIndex] : -1 };
  }
}
