import { GameManager } from "@/game/services/GameManager";
import type { UserData } from "@/game/services/records/UserData";
import { startGame } from "../headless";
import { playStage, type StageRun } from "../playStage";
import { savedGame } from "../savedGame";
import { shop } from "./shopping";

const LESSON = 101;
/** Who still hasn't won by then is moved on all the same, so that each stage has as many first tries. */
const TRIES = 8;

export interface StageTry {
  seed: number;
  stage: number;
  /** From 1. */
  number: number;
  claws: number[];
  run: StageRun;
}

/** A new player's way through the first stages, with what the shop sells for the gold earned so far. */
export async function career(seed: number, stages: number[]): Promise<StageTry[]> {
  const tries: StageTry[] = [];
  const fight = async (stage: number, number: number, storage: Record<string, string>) => {
    const game = await startGame({ screens: false, seed: seed * 1000 + tries.length, storage });
    if (stage !== LESSON) shop();
    const claws = [...GameManager.userManager.UserData.clawsID];
    const run = await playStage(game, stage);
    tries.push({ seed, stage, number, claws, run });
    return run;
  };
  collect(await fight(LESSON, 1, {}));
  for (const stage of stages) {
    for (let number = 1; number <= TRIES; number++) {
      const run = await fight(stage, number, saved());
      collect(run);
      if (run.won) break;
    }
    GameManager.customManager.checkIsAddLevel(stage, { status: 1 });
  }
  return tries;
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
