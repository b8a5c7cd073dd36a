// Levels, waves, streets and everything that fights in them.

import type { MonsterType } from "./MonsterType";
import type { ChestRewardGroup, CollideBox, EffectCall, Position } from "./shapes";

export interface LevelRow {
  id: number;
  name: string;
  /** `GameMode` */
  mode: number;
  /** Row of `bgConfig`; also the folder of its pictures. */
  skin: string;
  /** Row of `sceneData`, which has a segment for each part. */
  sceneId: number;
  /** Most coins that fall from monsters. */
  maxCoin: number;
  passCoin: number;
  failCoin: number;
  passShell: number;
  failShell: number;
  /** Most gold for what was beaten. */
  levelMaxCoin: number;
  /** Played one after another. */
  parts: {
    boosId: number;
    /** Warns of what comes. */
    isTips: boolean;
    /** Monsters that must go before the part is over; `type` is their id. */
    target: {
      type: number;
      count: number;
    }[];
    wave: {
      /** Seconds to wait before it. */
      time: number;
      monsters: {
        id: number;
        count: number;
        /** Unseen until it comes near or is shown. */
        isHide?: boolean;
      }[];
    }[];
  }[];
  /** Most hearts that fall; none without it. */
  maxHp?: number;
  /** Stamina that it costs. */
  power?: number;
}

export interface MultiLevelRow {
  id: number;
  name: string;
  mode: number;
  skin: string;
  sceneId: number;
  maxCoin: number;
  maxHp: number;
  passCoin: number;
  failCoin: number;
  passShell: number;
  levelMaxCoin: number;
  power: number;
  parts: {
    boosId: number;
    isTips: boolean;
    target: {
      type: number;
      count: number;
    }[];
    /** One of `wave` (rows of `MultiWavesConfig`) after another, until their scores add up to `MonScore`. */
    waves: {
      MonScore: number;
      wave: number[];
    }[];
  }[];
}

export interface MultiWaveRow {
  id: number;
  score: number;
  time: number;
  monsterLists: {
    id: number;
    count?: number;
  }[];
}

export interface SceneDataRow {
  id: number;
  partConf: {
    length: number;
    /** Tiles of the ground. */
    roads: {
      type: string;
      length: number;
    }[];
    /** Decoration. */
    builds: {
      type: string;
      pos: Position;
    }[];
    /** What stands on the street and can be wrecked; `id` of `monster`. */
    monster: {
      id: number;
      pos: Position;
    }[];
  }[];
}

export interface BackgroundRow {
  id: string;
  skin: string;
  /** Strips from back to front; a greater `distance` moves less. */
  fars: {
    name: string;
    y: number;
    distance: number;
  }[];
  nears: {
    name: string;
    y: number;
    distance: number;
  }[];
}

export interface MonsterRow {
  id: number;
  /** What `res` is: 1 a picture, 2 a skeleton, 3 and 4 a chain of pictures. */
  resType: number;
  name: string;
  res: string;
  /** Where it appears unless it has a place; see `getStartPos`. */
  startPosType: number;
  moveSpeed: number;
  hp: number;
  /** Turns to where it flies. */
  isRotate?: boolean;
  /** What it does; see `KINDS`. */
  type: MonsterType;
  atk: number;
  /** Explosions around it when it dies. */
  boomEffect: EffectCall | null;
  /** The last explosion. */
  dieEffect: EffectCall;
  /** Debris of each blow, a picture in `gameRes/particle`. */
  dropParticle: string;
  /** Gold for beating it. */
  score: number;
  /** `type` 1 coins, 2 a heart, 4 a chest; `count` pieces, scattered within `r`. */
  drop: {
    type?: number;
    count?: number;
    r?: number;
  };
  collide: CollideBox;
  /** Read by nothing. */
  prefab?: string;
  /** Stands on the ground. */
  isLand?: boolean;
  /** An effect that goes along with it. */
  takeEffect?: number;
  /** 1: can be neither held nor pushed. */
  noCatch?: number;
  /** Counts as a building, though it fights. */
  isBuild?: boolean;
  scale?: number;
  /** A boss on the ground that is not lifted by half its height. */
  noFixPos?: boolean;
}

export interface BuildRow {
  id: number;
  monsterId: number;
  /** Where passers-by jump out at the first damage. */
  hit1Pos: [number, number][];
  hit2Pos: [number, number][];
}

export interface BulletRow {
  id: number;
  speed: number;
  /** After it the bullet is gone. */
  distance: number;
  /** 1 flies straight on, 2 seeks its aim. */
  moveType: number;
  /** 1 hits one, 2 bursts. */
  atkType: number;
  /** 1: its picture spins. */
  aniType: number;
  tail: string;
  collide: CollideBox;
  /** What it does to those it hits; row of `buff`. */
  buffID?: number;
  /** 2: `res` is a skeleton. */
  resType?: number;
  res?: string;
  light?: CollideBox;
}

export interface GamePropRow {
  id: number;
  type: number;
  res: string;
  /** 1: no tentacle can parry it. */
  isPierce: number;
  collide: CollideBox;
  dieEffect?: number;
  name?: string;
  tipId?: number;
}

export interface BuffRow {
  id: number;
  name: string;
  time: number;
  triggerTime: number;
  type: number;
  value: number;
}

export interface EffectRow {
  id: number;
  cnName: string;
  name: string;
  type: string;
  url: string;
  Animation?: string;
  speed: number;
  scale?: number;
  isLoop: boolean;
}

export interface FrameEffectRow {
  id: number;
  name: string;
  clips: {
    aniName: string;
    wrapMode: number;
    speed: number;
    urls: string[];
  }[];
}

export interface SkillRow {
  id: number;
  type: number;
  res: string;
  effectRes: number;
  collide: CollideBox;
}

export interface GamePowerRow {
  id: number;
  type: number;
  value: number;
  /** 1 an amount, 2 per cent. */
  valueType: number;
  res: string;
}

export interface BossRewardRow {
  id: number;
  /** The chests of the first victory, and of later ones. */
  type: {
    freetimes: number;
    /** More of them for a video. */
    adtimes: number;
    groups: ChestRewardGroup[];
    /** Comes after the free ones. */
    adgroups?: ChestRewardGroup;
  }[];
}
