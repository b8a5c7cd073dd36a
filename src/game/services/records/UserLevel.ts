/** One skin's state as it is saved. */
export type SkinTuple = [
  id: number,
  adCount: number,
  isOwn: boolean,
  isWear: boolean,
  times: number,
  debrisCount: number,
  level: number,
];

/** One skin's state as the game handles it. */
export interface SkinRecord {
  id: number;
  /** Videos watched towards owning it. */
  adCount: number;
  isOwn: boolean;
  isWear: boolean;
  /** Trial uses left. */
  times: number;
  debrisCount: number;
  level: number;
}

/** Chapter from 1, stage from 0. */
export type Section = [chapter: number, stage: number];

export const isBeyond = (a: Section, b: Section): boolean => a[0] > b[0] || (a[0] === b[0] && a[1] > b[1]);

/** Progress, pets, skins and lasting purchases, in stored order. */
export class UserLevel {
  maxCooperationLevel = 1;
  /** For each co-operation chapter the next level to play, from 1. */
  minCoopeartionLevel: number[] = [1];
  passCoopeartionLevel: [] | [chapter: number, level: number] = [];
  /** Pet ids by slot; 0 for an empty one. */
  curEquipPet: number[] = [10000001];
  /** Battles left with the second pet slot. */
  extraPetTime = 0;
  /** Videos watched towards pets, one entry with one field each. */
  petVideoTime: Record<string, number>[] = [];
  /** Skins as earlier versions kept them. */
  headSkins: Partial<SkinRecord>[] = [];
  clawSkins: Partial<SkinRecord>[] = [];
  headSkinsArr: SkinTuple[] = [];
  clawSkinsArr: SkinTuple[] = [];
  maxLevelPassTime = 0;
  passMaxLv = 0;
  passMaxCustomLv = 0;
  /** The furthest position ever reached. */
  passMaxSection: Section = [1, 0];
  /** The stage that the player is up to. */
  curSectionData: Section = [1, 0];
  curBuyHpCount = 0;
  curFailCount = 0;
  shopGridCount = 3;
  curTrench = 3;
  /** Purchases in the limited shop. */
  buyLimit: { propId: number; count: number }[] = [];
  bugContent: unknown[] = [];
}
