import type { HeadlessGame } from "@/testing/headless";
import { pressHand } from "@/testing/pressHand";

/** Plays like somebody who only ever touches what the hand points at, until something is true. */
export async function followHand(game: HeadlessGame, isTrue: () => unknown, seconds = 60): Promise<void> {
  const { engine } = game;
  const end = engine.now() + seconds * 1000;
  while (!isTrue()) {
    if (engine.now() > end) throw new Error(`Still not so after ${seconds} s: ${isTrue}`);
    await pressHand(game);
    await game.run(0.1);
  }
}
