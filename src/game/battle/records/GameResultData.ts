export interface KillReward {
  monsterId: number;
  hitCount: number;
  score: number;
}

/** How a stage ended and what it pays. */
export interface GameResultData {
  /** 0 lost, 1 won. */
  status: number;
  goldCount: number;
  shellCount: number;
  /** One entry for each kind that left the battle, in order of its first. */
  rewards: KillReward[];
  reviveCount: number;
  isBoss: boolean;
  curLevel: number;
  curCustomLevel: number;
  curLittleLevel: number;
}

/** For the chest room after a won boss stage. */
export interface BoxRewardOpenData {
  levelId: number;
  reward: GameResultData;
  /** The chest room calls it when it closes. */
  close: () => void;
}
