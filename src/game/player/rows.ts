import type { CollideConf } from "@/game/battle/objects";

/** Table `claws`: one kind of tentacle. */
export interface ClawRow {
  id: number;
  name: string;
  des: string;
  price: number;
  /** Name of its rig. */
  res: string;
  atkType: number;
  atk: number;
  /** Attacks a second. */
  atkSpeed: number;
  /** Milliseconds from the start of an attack to its effect. */
  delayAtkTime: number;
  collide: CollideConf;
  bulletID?: number;
  bulletCount?: number;
  /** 1 all at once in a fan, 2 one after another */
  shootType?: number;
}

/** Table `pet`; lists hold one value a level. */
export interface PetRow {
  id: number;
  isOpen: number;
  name: string;
  des: string;
  detailDes?: string;
  type: number;
  maxLevel: number;
  res: string;
  atk: number[];
  coolDown: number[];
  /** Milliseconds between two spikes. */
  atkSpeed?: number[];
  shootTimes?: number[];
  atkRange?: number[];
  strengProb?: number[];
  paralysisTime?: number[];
  hitCount?: number[];
  continueTime?: number[];
  spiralCount?: number[];
  consumes: { gold?: number; shell?: number; videoAd?: number }[];
  unlock: { gold?: number; videoAd?: number };
  adReward?: { propId: number; count: number }[];
}

/** Table `skill`: an area effect that stays on the field for a while. */
export interface SkillRow {
  id: number;
  /** 1 whirlpool, 2 fire line, 3 laser beam, 4 sky missile */
  type: number;
  res: string;
  /** Row of table `frameEffect`. */
  effectRes: number;
  collide: CollideConf;
}

/** Numbers of a head-skin skill at one level; which ones there are depends on its kind. */
export interface SkinSkillLevel {
  shieldCount?: number;
  isLimitTime?: boolean;
  defenseTime?: number;
  coolDown?: number;
  atkRange?: number;
  distance?: number;
  targetCount?: number;
  slowEffect?: number;
  dir?: number;
  bulletCount?: number;
  atk?: number;
  atkSpeed_combat?: number;
  atkSpeed_distance?: number;
  addMoveSpeed?: number;
  laserCount?: number;
}

/** Table `skinSkill`. */
export interface SkinSkillRow {
  id: number;
  name: string;
  type: number;
  /** Level n stands at n - 1. */
  property: SkinSkillLevel[];
}

/** Table `bullet`. */
export interface BulletRow {
  id: number;
  speed: number;
  distance: number;
  /** 1 straight, 2 homing */
  moveType: number;
  /** 1 a single target, 2 everything near */
  atkType: number;
  /** 1 the picture spins */
  aniType: number;
  /** Picture of the trail's particles, or "". */
  tail: string;
  buffID?: number;
  /** 2 drawn by a rig named `res`, else by a picture */
  resType?: number;
  res?: string;
  collide: CollideConf;
  /** Reveals hidden monsters. */
  light?: CollideConf;
}

/** Table `buff`. */
export interface BuffRow {
  id: number;
  name: string;
  /** Seconds. */
  time: number;
  /** -1: takes effect once, at its start */
  triggerTime: number;
  /** 1 slows */
  type: number;
  value: number;
}
