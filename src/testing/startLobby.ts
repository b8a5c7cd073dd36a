import { FakeAccounts } from "./fakeAccount";
import { type GameOptions, type HeadlessGame, startGame } from "./headless";
import { loadPools } from "./loadPools";
import { savedGame } from "./savedGame";

export interface LobbyGame extends HeadlessGame {
  /** Opens a screen and waits for its animation. */
  show(path: string, ...data: unknown[]): Promise<void>;
}

/** A game with all that the lobby's screens need, and none of them open. */
export async function startLobby(storage = savedGame(), options: GameOptions = {}): Promise<LobbyGame> {
  const game = await startGame({ screens: false, storage, ...options });
  await loadPools(game);
  const show = async (path: string, ...data: unknown[]) => {
    game.vq.ui.openUI(path, undefined, undefined, ...data);
    await game.run(0.6);
  };
  return { ...game, show };
}

/** The lobby with Anna logged in, at an account service of its own. */
export async function startOnline(
  storage?: Record<string, string>,
): Promise<{ game: LobbyGame; service: FakeAccounts }> {
  const game = await startLobby(storage);
  const service = new FakeAccounts();
  await Promise.all([service.enter("Anna"), game.run(1)]);
  return { game, service };
}
