export type { BoxRewardOpenData, GameResultData, KillReward } from "./GameResultData";

export type { HeadSkillData, PlayerCol } from "./PlayerCol";
export type { PlayerInfo } from "./PlayerInfo";
export type { MapSegment, MultiWave, PartTarget, StageConf, StagePart, Wave, WaveMonster } from "./StageConf";
