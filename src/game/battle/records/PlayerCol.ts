/** One group of head-skin skills at the skin's level. */
export interface HeadSkillData {
  lv: number;
  skillIds: number[];
}

/** What the player asks of the octopus. One record a battle, changed in place and sent at every change. */
export interface PlayerCol {
  playerID: string;
  /** 0 none, 1 roll left, 2 roll right. */
  rotateState: number;
  /** Pet whose skill is asked for, 0 for none. */
  useSkillId: number;
  /** An empty list for none; absent when the worn skin lacks the group. */
  headSkillData?: HeadSkillData;
}
