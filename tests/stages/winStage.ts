import type { UserData } from "@/game/services/records/UserData";
import { startGame } from "@/testing/headless";
import { playStage } from "@/testing/playStage";
import { savedGame } from "@/testing/savedGame";

const TRIES = 4;

/** Has the scripted player fight a stage until it wins, as people do; answers whether it did. */
export async function winStage(stage: number, user?: Partial<UserData>): Promise<boolean> {
  for (let seed = 1; seed <= TRIES; seed++) {
    const game = await startGame({
      screens: false,
      seed,
      storage: user ? savedGame({ UserData: user }) : {},
    });
    if ((await playStage(game, stage)).won) return true;
  }
  return false;
}
