/** What the game sends to a board, as far as that board has it. */
export interface RankScore {
  /** Ids of the fitted tentacles; as a text with commas between. */
  clawsID: string | number[];
  fight?: number;
  /** The best stage: chapter from 1, place in it from 0, and the fastest time there in milliseconds. */
  curCustomLevel?: number;
  curLittleLevel?: number;
  passTime?: number;
}

/** One player on a board, as the account service tells it. */
export interface RankEntry {
  id?: number;
  /** The place on the board, from 1. */
  level?: number;
  nickName?: string;
  openid?: string;
  avatarUrl?: string;
  rankIndex?: number;
  timestame?: number;
  userID?: number | string;
  /** As text "1001,1002/540/2/4/65000": tentacles, power, chapter, stage and time. */
  data?: RankScore | string;
}

export interface RankBoard {
  rankList?: (RankEntry | null)[];
  /** The asking player, also when he stands below the list. */
  myRankData?: RankEntry;
}

const numbers = (fields: unknown[]) => fields.map((field) => Number(field) || 0);

/** An entry's score in numbers, whatever its form; what it lacks has the value of a beginner. */
export function readScore(data: RankScore | string) {
  const [clawsID = "", ...score] =
    typeof data === "string"
      ? data.split("/")
      : [data.clawsID, data.fight, data.curCustomLevel, data.curLittleLevel, data.passTime];
  const ids = typeof clawsID === "string" ? clawsID.split(",") : Array.isArray(clawsID) ? clawsID : [];
  const [fight = 0, chapter = 0, stage = 0, time = 0] = numbers(score);
  return { claws: numbers(ids).filter(Boolean), fight, chapter: chapter || 1, stage, time };
}

/** Keeps the service's order, but of those with the same best stage the faster come first. */
export function sortByStage(list: RankEntry[]): RankEntry[] {
  const scored = list
    .map((entry) => {
      const { chapter, stage, time } = readScore(entry.data ?? "");
      return { entry, best: `${chapter}/${stage}`, time: time || Number.MAX_SAFE_INTEGER };
    })
    .sort((a, b) => (a.entry.level ?? 0) - (b.entry.level ?? 0));
  return scored.map(({ best }, i) => {
    const isEqual = (one: { best: string }) => one.best === best;
    const equals = scored.filter(isEqual).sort((a, b) => a.time - b.time);
    return equals[scored.slice(0, i).filter(isEqual).length]!.entry;
  });
}
