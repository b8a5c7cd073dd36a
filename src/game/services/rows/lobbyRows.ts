// Chapters, sounds, texts and events.

import type { ChestRewardGroup } from "./shapes";

/**
 * Nested two deep: a row holds its entries in `customs`, and each entry lists its `levels` as bare
 * numbers, not as objects.
 */
export interface CustomsRow {
  id: number;
  gameMode: number;
  modeName: string;
  isOpen: boolean;
  customs: {
    id: number;
    name: string;
    cityName: string;
    url: string;
    isDispark: boolean;
    levels: number[];
  }[];
}

export interface SuperStartRow {
  id: number;
  unLockId: number;
  way: number;
}

export interface AudioRow {
  id: number;
  name: string;
  url: string;
  isRecycle: boolean;
}

export interface InviteRow {
  id: number;
  num: number;
  reward: {
    type: number;
    count: number;
    /** Of a pet. */
    id?: number;
  }[];
}

export interface GuideTargetRow {
  id: number;
  name: string;
  url: string;
}

export interface TipTextRow {
  id: number;
  desc: string;
}

export interface SignRow {
  id: number;
  sign: {
    day: number;
    /**
     * A list, so one day can bring several things.
     */
    reward: {
      type: number;
      count: number;
      /**
       * May be missing, unlike `type` and `count`, so check it before using it as a key.
       */
      propId?: number;
    }[];
  }[];
}

export interface EventTaskRow {
  id: number;
  type: number;
  /**
   * A number, not text as in `AudioRow`; only `des` is a string here.
   */
  name: number;
  des: string;
}

export interface GashaponRewardRow {
  id: number;
  groups: ChestRewardGroup[];
}

export interface GashaponSumRewardRow {
  id: number;
  num: number;
  /**
   * One object with a fixed `count`, not a list of weighted groups with `min` and `max` as in
   * `GashaponRewardRow`.
   */
  group: {
    type: number;
    id: number;
    count: number;
  };
}

export interface GashaponTaskRow {
  id: number;
  type: number;
  reward: number;
  func: number;
}

export interface PharaohTaskRow {
  id: number;
  type: number;
  name: number;
  des: string;
  rewards: {
    type: number;
    id: number;
    /**
     * `InviteRow` and `SignRow` call this field `count`, so their rewards don't fit here without
     * mapping.
     */
    num: number;
  }[];
}

/** One step of a tutorial. */
export interface GuideStep {
  id: number;
  /**
   * Must be present even when null: a step spells out each nullable field, where other rows leave
   * optional ones out.
   */
  msg: string | null;
  btnId: number | null;
  mask: number | null;
  hand: boolean | null;
  activeCmd: string | null;
  finishCmd: string | null;
  sendCmd: string | null;
  delayTime: number;
  autoFinish: number | null;
  audio: number | null;
}
