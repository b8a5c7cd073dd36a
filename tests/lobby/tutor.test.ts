/*
 * Opens the guide 1700 wide, puts the tutor at x 900 and checks that narrowing the screen to 1000
 * makes it choose its place anew, here x 0.
 */
import { expect, test } from "vitest";
import type { GuideStep } from "@/game/services/rows/lobbyRows";
import { startGame } from "@/testing/headless";

test("the tutor finds a new place when the screen grows narrower", async () => {
  const { vq, node, engine, run } = await startGame({ screens: false, frame: [1700, 750] });
  const step = { id: 1, msg: "点击穿上时装", finishCmd: "never", delayTime: 0 } as GuideStep;
  vq.ui.open(vq.ui.views.guide, step, () => {});
  await run(1);
  const tutor = node("guide/view/tutor");
  tutor.x = 900;
  engine.screen.resize(1000, 750);
  await run(0.2);
  expect(tutor.x).toBe(0);
});
