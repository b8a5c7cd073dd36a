// Levels, waves, streets and everything that fights in them.

import type { MonsterType } from "./MonsterType";
import type { ChestRewardGroup, CollideBox, EffectCall, Position } from "./shapes";

export interface LevelRow {
  id: number;
  name: string;
  mode: number;
  skin: string;
  sceneId: number;
  maxCoin: number;
  passCoin: number;
  failCoin: number;
  passShell: number;
  failShell: number;
  levelMaxCoin: number;
  parts: {
    boosId: number;
    isTips: boolean;
    target: {
      type: number;
      count: number;
    }[];
    wave: {
      time: number;
      monsters: {
        id: number;
        count: number;
        isHide?: boolean;
      }[];
    }[];
  }[];
  maxHp?: number;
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
    roads: {
      type: string;
      length: number;
    }[];
    builds: {
      type: string;
      pos: Position;
    }[];
    monster: {
      id: number;
      pos: Position;
    }[];
  }[];
}

export interface BackgroundRow {
  id: string;
  skin: string;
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
  resType: number;
  name: string;
  res: string;
  startPosType: number;
  moveSpeed: number;
  hp: number;
  isRotate?: boolean;
  type: MonsterType;
  atk: number;
  boomEffect: EffectCall | null;
  dieEffect: EffectCall;
  dropParticle: string;
  score: number;
  drop: {
    type?: number;
    count?: number;
    r?: number;
  };
  collide: CollideBox;
  prefab?: string;
  isLand?: boolean;
  takeEffect?: number;
  noCatch?: number;
  isBuild?: boolean;
  scale?: number;
  noFixPos?: boolean;
}

export interface BuildRow {
  id: number;
  monsterId: number;
  hit1Pos: [number, number][];
  hit2Pos: [number, number][];
}

export interface BulletRow {
  id: number;
  speed: number;
  distance: number;
  moveType: number;
  atkType: number;
  aniType: number;
  tail: string;
  collide: CollideBox;
  buffID?: number;
  resType?: number;
  res?: string;
  light?: CollideBox;
}

export interface GamePropRow {
  id: number;
  type: number;
  res: string;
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
  valueType: number;
  res: string;
}

export interface BossRewardRow {
  id: number;
  type: {
    freetimes: number;
    adtimes: number;
    groups: ChestRewardGroup[];
    adgroups?: ChestRewardGroup;
  }[];
}
