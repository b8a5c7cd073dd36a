import { type HeadlessGame, startGame } from "@/testing/headless";
import { loadPools } from "@/testing/loadPools";

export interface LobbyGame extends HeadlessGame {
  /** Opens a screen and waits for its animation. */
  show(path: string, ...data: unknown[]): Promise<void>;
}

/** A game with all that the lobby's screens need, and none of them open. */
export async function startLobby(storage?: Record<string, string>): Promise<LobbyGame> {
  const game = await startGame({ screens: false, storage });
  await loadPools(game);
  const show = async (path: string, ...data: unknown[]) => {
    game.vq.ui.openUI(path, undefined, undefined, ...data);
    await game.run(0.6);
  };
  return { ...game, show };
}
