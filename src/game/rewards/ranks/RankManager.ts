import { engine } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { vq } from "@/vq/scripts/vq";
import { type RankBoard, type RankEntry, sortByStage } from "./rankEntry";

const NO_PLACE = 999;
/** So many entries are asked for. */
const LENGTH = 100;

/** The leaderboards last fetched. */
export class RankManager {
  fightRankData: RankBoard | undefined;
  levelRankData: RankBoard | undefined;
  lastGetTime = 0;
  lvDataTime = 0;
  lastSendRankDataTime = 0;
  /** Who waits for the boards that are on their way. */
  private readonly waiting = new Map<0 | 1, () => void>();

  // A clock that was turned back counts like one that went on.
  canGetData(): boolean {
    return Math.abs(engine.now() - this.lastGetTime) > GameManager.ws.wsconf.getRankTime;
  }

  canGetLvData(): boolean {
    return Math.abs(engine.now() - this.lvDataTime) > GameManager.ws.wsconf.getRankTime;
  }

  /** Asks for the power board if it is time to; answers whether one is on its way. A failure leaves the old one. */
  fetchFightRank(done: () => void): boolean {
    if (!this.canGetData()) return this.waitFor(0, done);
    this.lastGetTime = engine.now();
    this.fetch(0, done, (board) => {
      this.fightRankData = board;
    });
    return true;
  }

  /** The same with the stage board. */
  fetchLvRank(done: () => void): boolean {
    if (!this.canGetLvData()) return this.waitFor(1, done);
    this.lvDataTime = engine.now();
    this.fetch(1, done, (board) => {
      const entries = (board.rankList ?? []).filter((entry) => entry != null);
      this.levelRankData = { ...board, rankList: sortByStage(entries) };
    });
    return true;
  }

  /** A board that has been asked for reaches whoever looks at it by then. */
  private waitFor(board: 0 | 1, done: () => void): boolean {
    if (!this.waiting.has(board)) return false;
    this.waiting.set(board, done);
    return true;
  }

  private fetch(board: 0 | 1, done: () => void, keep: (board: RankBoard) => void): void {
    this.waiting.set(board, done);
    const type = GameManager.ws.wsconf.rankType[board]!;
    vq.vorrelSDK.getRankData(type, LENGTH, (error, _message, data) => {
      const fresh = data as RankBoard | null;
      if (!error && fresh && Array.isArray(fresh.rankList ?? [])) keep(fresh);
      const shown = this.waiting.get(board);
      this.waiting.delete(board);
      shown?.();
    });
  }

  getFightRank(): { index: number; rankData?: RankEntry } {
    return this.ownPlace(this.fightRankData);
  }

  getLvRank(): { index: number; rankData?: RankEntry } {
    return this.ownPlace(this.levelRankData);
  }

  private ownPlace(board: RankBoard | undefined): { index: number; rankData?: RankEntry } {
    const own = String(vq.vorrelSDK.UserID);
    const list = board?.rankList ?? [];
    const position = list.findIndex((entry) => String(entry?.userID) === own);
    if (position >= 0) return { index: position + 1, rankData: list[position]! };
    return { index: board?.myRankData?.level || NO_PLACE, rankData: board?.myRankData };
  }
}
