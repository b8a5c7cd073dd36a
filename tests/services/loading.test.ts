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
