/*
 * Plays through the consent screen at the first start, by real touches on its buttons and on the
 * dialog that follows a refusal. Agreeing at either point saves the permission and closes the
 * screen, while refusing twice ends the game.
 */
import { expect, test } from "vitest";
import { startGame } from "@/testing/headless";
import { nodeNamed } from "@/testing/nodes";
import { vq } from "@/vq/scripts/vq";

const modal = "Canvas/Root/UImodel/modal";

test.each([
  { answer: "agrees", taps: ["btn_agree"], isPlaying: true },
  { answer: "refuses, and agrees after all", taps: ["btn_refust", "succeed"], isPlaying: true },
  { answer: "refuses and leaves", taps: ["btn_refust", "fail"], isPlaying: false },
])("a player who $answer", async ({ taps, isPlaying }) => {
  const game = await startGame({ host: "oppo" });
  const { permission } = vq.ui.views;
  await game.until(() => vq.ui.isShowing(permission), 15);
  await game.run(1);
  for (const name of taps) {
    // The dialog's buttons lie outside the consent screen, so the name decides where to look.
    const root = name.startsWith("btn_") ? game.node("permission") : game.node(modal);
    await game.touch(nodeNamed(root, name).worldPosition);
    await game.run(0.6);
  }
  // A node of this name in the scene shows that the game has ended.
  expect(Boolean(game.scene.find("closed"))).toBe(!isPlaying);
  if (!isPlaying) return;
  expect(game.GameManager.userManager.permission).toBe(true);
  expect(vq.ui.isShowing(permission)).toBe(false);
});
