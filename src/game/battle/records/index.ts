export type { BoxRewardOpenData, GameResultData, KillReward } from "./GameResultData";
export type { MapSegment, SceneConf } from "./MapSegment";
export type { HeadSkillData, PlayerCol } from "./PlayerCol";
export type { PlayerInfo } from "./PlayerInfo";
export type { MultiWave, PartTarget, StageConf, StagePart, Wave, WaveMonster } from "./StageConf";
