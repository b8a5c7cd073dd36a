import { GameManager } from "@/game/services/GameManager";
import type { UserData } from "@/game/services/records/UserData";
import { startGame } from "../headless";
import { playStage, type StageRun } from "../playStage";
import { savedGame } from "../savedGame";
import { shop, watchForMoney, wearFirstCostume } from "./shopping";

const LESSON = 101;
const FIRST_BOSS = 10103;
/** Who still hasn't won by then is moved on all the same, so that each stage has as many first tries. */
const TRIES = 8;

export interface StageTry {
  seed: number;
  stage: number;
  /** From 1. */
  number: number;
  claws: number[];
  /** Left over after shopping. */
  gold: number;
  run: StageRun;
}

/** A new player's way through the stages, with what the shop sells for the gold earned so far. */
export async function* career(seed: number, stages: number[]): AsyncGenerator<StageTry> {
  let battles = 0;
  let hasLost = false;
  let storage: Record<string, string> = {};
  for (const stage of [LESSON, ...stages]) {
    for (let number = 1; number <= TRIES; number++) {
      const game = await startGame({ screens: false, seed: seed * 1000 + battles++, storage });
      if (hasLost) watchForMoney();
      if (stage !== LESSON) shop();
      const { clawsID, coin: gold } = GameManager.userManager.UserData;
      const claws = [...clawsID];
      const run = await playStage(game, stage);
      collect(run);
      hasLost ||= !run.won;
      if (run.won || number === TRIES) GameManager.customManager.checkIsAddLevel(stage, { status: 1 });
      if (run.won && stage === FIRST_BOSS) wearFirstCostume();
      storage = saved();
      yield { seed, stage, number, claws, gold, run };
      if (run.won) break;
    }
  }
}

/** The result screen's payment; what lay on the map has been paid already. */
function collect({ result }: StageRun): void {
  if (!result) return;
  GameManager.userManager.fixGold(result.goldCount);
  GameManager.userManager.fixShell(result.shellCount);
}

/** The present records, with the lessons done. */
function saved(): Record<string, string> {
  const { UserData: user, UserLevel } = GameManager.userManager;
  const { guides } = JSON.parse(JSON.parse(savedGame()["999DATA_KEY_USER"])) as UserData;
  return savedGame({ UserData: { ...user, guides, createTime: "1" }, UserLevel });
}
