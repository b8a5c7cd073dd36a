import type { GameResultData, KillReward, StageConf } from "@/game/battle/records";

export interface StageOutcome {
  won: boolean;
  stage: StageConf;
  /** Monsters that left the battle, by id, in order of their first. */
  kills: Map<number, number>;
  scoreOf: (monsterId: number) => number;
  /** Coins collected on the map. */
  coins: number;
  /** Bonuses in per cent. */
  goldPro: number;
  shellPro: number;
  reviveCount: number;
  chapter: number;
  index: number;
}

/** What a stage pays. Coins of the map are part of the gold, though they are paid on their own as well. */
export function stageResult(outcome: StageOutcome): GameResultData {
  const { won, stage, coins } = outcome;
  const rewards = [...outcome.kills].map(([monsterId, hitCount]): KillReward => {
    return { monsterId, hitCount, score: outcome.scoreOf(monsterId) * hitCount };
  });
  const score = rewards.reduce((sum, reward) => sum + reward.score, 0);
  const gold = Math.min(score, stage.levelMaxCoin) + (won ? stage.passCoin : stage.failCoin);
  const shells = won ? stage.passShell : (stage.failShell ?? 0);
  return {
    status: won ? 1 : 0,
    goldCount: withBonus(gold, outcome.goldPro) + coins,
    shellCount: withBonus(shells, outcome.shellPro),
    rewards,
    reviveCount: outcome.reviveCount,
    isBoss: stage.parts.some((part) => part.boosId !== 0),
    curLevel: stage.id,
    curCustomLevel: outcome.chapter,
    curLittleLevel: outcome.index,
  };
}

const withBonus = (amount: number, percent: number) => amount + Math.ceil((percent / 100) * amount);
