/*
 * Walks one whole round as a player would: loading screen, battle, result screen, workshop. Only
 * the victory is called for directly instead of being fought for. Each wait has a limit, so a view
 * that fails to open or close ends the test.
 */
import { expect, it } from "vitest";
import type { BattleView } from "@/game/battle/BattleView";
import { GameControlSystem } from "@/game/battle/systems/GameControlSystem";
import { startLobby } from "@/testing/startLobby";

it("leads from the loading screen through a won stage back to the workshop", async () => {
  const game = await startLobby();
  const { vq, GameManager } = game;
  const { views } = vq.ui;
  const { userManager } = GameManager;
  GameManager.customManager.checkLevel();
  // Read before the battle, so that the 250 at the end covers all that the round pays.
  const { coin } = userManager.UserData;
  vq.ui.openUI(views.loading, null, null, 10101);
  vq.event.trigger(vq.event.events.Game_InGame);
  await game.until(() => vq.ui.isShowing(views.battle), 5);
  await game.until(() => !vq.ui.isShowing(views.loading), 2);
  await game.run(5);
  const battle = vq.ui.uiList[views.battle] as BattleView;
  // Status 1 means won, and the result screen follows after a delay.
  battle.ecs.systems.get(GameControlSystem).gameOver(1);
  await game.until(() => vq.ui.isShowing(views.gameResult), 5);
  await game.run(1);
  await game.touch("gameResult/view/resultView/btn_get");
  await game.until(() => vq.ui.isShowing(views.assemble), 5);
  await game.until(() => !vq.ui.isShowing(views.gameResult), 5);
  expect(vq.ui.isShowing(views.battle)).toBe(false);
  expect(userManager.UserData.coin).toBe(coin + 250);
  expect(userManager.UserLevel.curSectionData).toEqual([1, 1]);
});
