/*
 * Replays the guidePlay tutorial without screens: a replaced openUI records each guide step with
 * its done callback, and the test calls these callbacks itself to move on.
 */
import { expect, test } from "vitest";
import { GameManager } from "@/game/services/GameManager";
import { startGame } from "@/testing/headless";
import { vq } from "@/vq/scripts/vq";

test("steps follow each other, or wait for their event", async () => {
  const game = await startGame({ screens: false });
  const { guideManager } = GameManager;
  const shown: { id: number; done: () => void }[] = [];
  vq.ui.openUI = (path: string, ...[, , step, done]: unknown[]) => {
    if (path === vq.ui.views.guide) shown.push({ id: (step as { id: number }).id, done: done as () => void });
  };
  let isOver = false;
  guideManager.runGuid("guidePlay", () => {
    isOver = true;
  });
  // Each call opens the next step at once, so ten calls leave eleven entries, the last with id 17.
  // Its own done adds nothing, until gameResult_Init brings step 18.
  for (let i = 0; i < 10; i++) shown[i].done();
  expect(shown.at(-1)?.id).toBe(17);
  shown[10].done();
  expect(shown).toHaveLength(11);
  vq.event.trigger("gameResult_Init");
  expect(shown.at(-1)?.id).toBe(18);
  expect(guideManager.isFinish("guidePlay")).toBe(false);
  shown[11].done();
  expect(guideManager.isFinish("guidePlay")).toBe(true);
  await game.run(0.2);
  expect(isOver).toBe(true);
});
