import type { BattleView } from "@/game/battle/BattleView";
import { localPlayer } from "@/game/battle/localPlayer";
import type { GameResultData } from "@/game/battle/records";
import { GameControlSystem } from "@/game/battle/systems/GameControlSystem";
import type { HeadlessGame } from "./headless";
import { openBattle } from "./openBattle";
import { ScriptedPlayer } from "./player";
import { pressHand } from "./pressHand";

export interface StageRun {
  won: boolean;
  /** Seconds of battle until the stage was decided. */
  time: number;
  /** Hit points lost. */
  damage: number;
  /** Collected on the map. */
  coins: number;
  /** What the result pays; null when the stage was not decided in time. */
  result: GameResultData | null;
}

/** Has the scripted player fight a stage, up to its result. */
export async function playStage(game: HeadlessGame, stageId: number, seconds = 600): Promise<StageRun> {
  const { vq, engine, step, until } = game;
  await openBattle(game, stageId);
  const battle = vq.ui.getCurView() as BattleView;
  const control = battle.ecs.systems.get(GameControlSystem);
  const player = new ScriptedPlayer(engine, battle.ecs, battle.levelConf.mode);
  const run: StageRun = { won: false, time: 0, damage: 0, coins: 0, result: null };
  let hp = control.curHp;
  while (!control.gameIsOver && run.time < seconds) {
    const lesson = await pressHand(game);
    player.act();
    await step();
    run.time += lesson + 1 / 60;
    const left = localPlayer(battle.ecs)?.hp ?? 0;
    run.damage += Math.max(0, hp - left);
    hp = left;
  }
  player.release();
  run.coins = control.countCoin;
  if (!control.gameIsOver) return run;
  await until(() => control.result);
  run.result = control.result;
  run.won = run.result?.status === 1;
  return run;
}
