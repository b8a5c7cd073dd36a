import { SelectGameMode } from "@/game/services/gameData";
import type { HeadlessGame } from "./headless";

/** Goes straight into a stage, as the login and the loading screen do together. */
export async function openBattle(game: HeadlessGame, stageId: number): Promise<void> {
  const { vq, GameManager, until } = game;
  const { resManager, loadManager, customManager } = GameManager;
  for (const pools of [resManager.rolePools, resManager.effectPool]) {
    if (!pools.isInit) await settle(game, pools.LoadPoolConf("res"));
  }
  if (!resManager.mapPools.isInit) {
    await settle(game, loadManager.loadBundle());
    await settle(game, resManager.mapPools.LoadPoolConf("gameRes"));
  }
  const { gameMode, max, min } = customManager.multiSwitchByLevel(stageId);
  customManager.curSelectMode = gameMode;
  customManager.curCustomLevel = max;
  customManager.curLittleLevel = gameMode === SelectGameMode.STAGEMODE ? min - 1 : min;
  const start = () => vq.event.trigger(vq.event.events.Game_Start);
  vq.ui.openUI(vq.ui.views.battle, start, undefined, stageId);
  await until(() => vq.ui.isShowing(vq.ui.views.battle));
}

/** Loads answer between frames. */
async function settle(game: HeadlessGame, work: Promise<unknown>): Promise<void> {
  let done = false;
  work.then(() => {
    done = true;
  });
  await game.until(() => done);
}
