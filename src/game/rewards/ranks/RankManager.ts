import { engine } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { vq } from "@/vq/scripts/vq";

export interface RankEntry {
  userID?: number | string;
  level?: number;
  [field: string]: unknown;
}

export interface RankBoard {
  rankList?: RankEntry[];
  myRankData?: RankEntry;
}

const NO_PLACE = 999;

/** The leaderboards last fetched. */
export class RankManager {
  fightRankData: RankBoard | undefined;
  levelRankData: RankBoard | undefined;
  lastGetTime = 0;
  lvDataTime = 0;
  lastSendRankDataTime = 0;

  canGetData(): boolean {
    return engine.now() - this.lastGetTime > GameManager.ws.wsconf.getRankTime;
  }

  canGetLvData(): boolean {
    return engine.now() - this.lvDataTime > GameManager.ws.wsconf.getRankTime;
  }

  getFightRank(): { index: number; rankData?: RankEntry } {
    return this.ownPlace(this.fightRankData);
  }

  getLvRank(): { index: number; rankData?: RankEntry } {
    return this.ownPlace(this.levelRankData);
  }

  private ownPlace(board: RankBoard | undefined): { index: number; rankData?: RankEntry } {
    const own = String(vq.vorrelSDK.UserID);
    const position = board?.rankList?.findIndex((entry) => String(entry.userID) === own) ?? -1;
    if (position >= 0) return { index: position + 1, rankData: board?.rankList?.[position] };
    return { index: board?.myRankData?.level || NO_PLACE, rankData: board?.myRankData };
  }
}
