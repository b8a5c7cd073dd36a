import type { HeadlessGame } from "@/testing/headless";

/** Plays like somebody who only ever touches what the hand points at, until something is true. */
export async function followHand(game: HeadlessGame, isTrue: () => unknown, seconds = 60): Promise<void> {
  const { engine } = game;
  const end = engine.now() + seconds * 1000;
  while (!isTrue()) {
    if (engine.now() > end) throw new Error(`Still not so after ${seconds} s: ${isTrue}`);
    const hand = game.scene.find("Canvas/Root/UIRoot/guide/view/hand");
    if (hand?.activeInHierarchy) {
      const { x, y } = hand.worldPosition;
      engine.input.touchStart(0, x, y);
      await game.run(0.2);
      engine.input.touchEnd(0, x, y);
    }
    await game.run(0.1);
  }
}
