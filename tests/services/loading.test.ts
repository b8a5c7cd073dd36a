/*
 * Checks that the configuration tables and a level's enemies can be looked up, and that failed
 * resource loads can be repeated. Both tests start a headless game without screens and then use
 * the managers held by GameManager; the second also swaps the engine's asset loader for one that
 * fails.
 */
import { expect, test } from "vitest";
import { GameManager } from "@/game/services/GameManager";
import { SelectGameMode } from "@/game/services/gameData";
import { startGame } from "@/testing/headless";

test("all tables are there, and a level's enemies are known", async () => {
  await startGame({ screens: false });
  const { dataManager, loadManager, customManager } = GameManager;
  expect(dataManager.confs.size).toBe(51);
  expect(dataManager.getConf("bgConfig").has("paris")).toBe(true);
  expect(loadManager.loadMonsterArr(101)).toEqual([]);
  const ids = loadManager.loadMonsterArr(10101);
  expect(ids.length).toBeGreaterThan(0);
  expect(new Set(ids).size).toBe(ids.length);
  customManager.curSelectMode = SelectGameMode.COOPERATION;
  expect(loadManager.loadMonsterArr(20101)).toContain(1066);
});

test("loads that fail side by side are all tried again from one dialog", async () => {
  const game = await startGame({ screens: false });
  const { loadManager, dataManager } = GameManager;
  await Promise.all([loadManager.loadBundle(), game.run(0.1)]);
  const { loadList } = game.engine.assets;
  game.engine.assets.loadList = (_bundle, _paths, _kind, _progress, done) => done(new Error("offline"), []);
  let isLoaded = false;
  const ids = loadManager.loadMonsterArr(10106);
  loadManager.reloadMonsters(ids).then(() => {
    isLoaded = true;
  });
  await game.run(1);
  expect(isLoaded).toBe(false);
  // The working loader has to be back before the touch, because the touch on the dialog's button
  // starts the loads again.
  game.engine.assets.loadList = loadList;
  await game.touch("Canvas/Root/UImodel/modal/view/btnBox/succeed");
  await game.until(() => isLoaded, 2);
  expect(dataManager.monsterConf.size).toBeGreaterThan(1);
});
