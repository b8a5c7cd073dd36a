// Tentacles, skins and pets of the octopus.

import type { PetType, SkinNeed, SkinSkillType } from "@/game/services/gameData";
import type { WrapMode } from "@/vq/scripts/Clip";
import type { ClawAtkType } from "./ClawAtkType";
import type { CollideBox } from "./shapes";

export interface ClawRow {
  id: number;
  name: string;
  des: string;
  price: number;
  res: string;
  atkType: ClawAtkType;
  atk: number;
  /** Blows a second. */
  atkSpeed: number;
  /** Milliseconds until a blow hits. */
  delayAtkTime: number;
  collide: CollideBox;
  bulletID?: number;
  bulletCount?: number;
  /** 1 all at once in a fan, 2 one after another. */
  shootType?: number;
}

export interface ArmorRow {
  id: number;
  name: string;
  defense: number;
}

export interface HeadSkinRow {
  id: number;
  name: string;
  quality: number;
  /** Groups, each with its button or none. */
  skillList: {
    id: number;
    /** The level that opens it. */
    unlock: number;
    skillName: string;
    skills: {
      des: string;
      lv: number;
      skillIds: number[];
    }[];
  }[];
  /** Prices of the levels, from the second on. */
  comsume: {
    gold: number;
    shell: number;
    debris: number;
  }[];
}

export interface SkinSkillRow {
  id: number;
  name: string;
  type: SkinSkillType;
  /** One entry a level. */
  property: {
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
  }[];
}

export interface PetRow {
  id: number;
  /** 0: not in the game yet. */
  isOpen: number;
  name: string;
  des: string;
  type: PetType;
  maxLevel: number;
  res: string;
  /** This and other lists have one value a level. */
  atk: number[];
  atkSpeed?: number[];
  shootTimes?: number[];
  coolDown: number[];
  consumes: {
    gold?: number;
    shell?: number;
    videoAd?: number;
  }[];
  /** What it costs; nothing for the first. */
  unlock: {
    gold?: number;
    shell?: number;
    videoAd?: number;
  };
  atkRange?: number[];
  strengProb?: number[];
  paralysisTime?: number[];
  hitCount?: number[];
  detailDes?: string;
  continueTime?: number[];
  adReward?: {
    propId: number;
    count: number;
  }[];
  spiralCount?: number[];
}

export interface PetShowSkillRow {
  id: number;
  skillRes?: {
    res: string;
    spName: string;
    scale: number;
    speed: number;
  };
  pet?: {
    petScale: number;
    petPos: [number, number];
  };
  monsters?: {
    path: string;
    monsterScale: number;
    startPos?: [number, number];
  }[];
  effects?: {
    /** 1 is one picture, 2 are `clips`. */
    type: number;
    path: string;
    startPos?: [number, number];
    targetPos?: [number, number];
    angle?: number;
    clips?: { aniName: string; wrapMode: WrapMode; speed: number; urls: string[] }[];
  }[];
}

export interface CraftGuideRow {
  id: number;
  name: string;
  needs: {
    type: SkinNeed;
    count?: number;
    id?: number;
  }[];
  /** Only of a skin that is featured: what is so good about it, and what each of its videos brings besides. */
  detailDes?: string;
  adReward?: { propId: number; count: number }[];
}
