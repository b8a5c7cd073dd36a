/*
 * Fills the object pools, stores the stage's mode and levels in the custom manager, then opens the
 * battle view and steps frames until it shows.
 */
import { SelectGameMode } from "@/game/services/gameData";
import type { HeadlessGame } from "./headless";
import { loadPools } from "./loadPools";

/** Goes straight into a stage, as the login and the loading screen do together. */
export async function openBattle(
  game: Pick<HeadlessGame, "vq" | "GameManager" | "until">,
  stageId: number,
): Promise<void> {
  const { vq, GameManager, until } = game;
  const { customManager } = GameManager;
  await loadPools(game);
  const { gameMode, max, min } = customManager.multiSwitchByLevel(stageId);
  customManager.curSelectMode = gameMode;
  customManager.curCustomLevel = max;
  // Stage mode stores one less than `min`, so 3 becomes 2; other modes keep 3.
  customManager.curLittleLevel = gameMode === SelectGameMode.STAGEMODE ? min - 1 : min;
  const start = () => vq.event.trigger(vq.event.events.Game_Start);
  vq.ui.openUI(vq.ui.views.battle, start, undefined, stageId);
  // Throws after ten game seconds, the default limit.
  await until(() => vq.ui.isShowing(vq.ui.views.battle));
}
