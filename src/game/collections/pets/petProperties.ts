/*
 * Turns a pet's config row into a list of property kinds, each with its values by level, ready for
 * display. The numeric kind ties the values to their label.
 */
import type { PetRow } from "@/game/services/rows/heroRows";

export enum PropertyType {
  ATK = 1,
  ATKSPEED = 2,
  SHOOTTIMES = 3,
  ATKRANGE = 4,
  ATKTIMES = 5,
  PARALYSISITIME = 6,
  COOLDOWN = 7,
  STRENGPROB = 8,
  SECKILLPROB = 9,
  HITCOUNT = 10,
  CONTINUETIME = 11,
  SPIRALCOUNT = 12,
}

/**
 * As a `Record` over the whole enum, this stops compiling when a kind is added without a label.
 */
export const PetPropertyName: Record<PropertyType, string> = {
  [PropertyType.ATK]: "攻击力",
  [PropertyType.ATKSPEED]: "攻击间隔",
  [PropertyType.SHOOTTIMES]: "发射次数",
  [PropertyType.ATKRANGE]: "攻击范围",
  [PropertyType.ATKTIMES]: "攻击次数",
  [PropertyType.PARALYSISITIME]: "麻痹时间",
  [PropertyType.COOLDOWN]: "冷却时间",
  [PropertyType.STRENGPROB]: "二次伤害概率",
  [PropertyType.SECKILLPROB]: "秒杀概率",
  [PropertyType.HITCOUNT]: "伤害数量",
  [PropertyType.CONTINUETIME]: "持续时间",
  [PropertyType.SPIRALCOUNT]: "螺旋个数",
};

export interface PetValues {
  kind: PropertyType;
  /** One for each level. */
  values: number[];
}

/** What a pet can do, level by level. */
export function petValues(row: PetRow): PetValues[] {
  // The order here is the order of the list on screen, not that of the enum numbers.
  const all: [PropertyType, number[] | undefined][] = [
    [PropertyType.ATK, row.atk],
    [PropertyType.ATKSPEED, row.atkSpeed],
    [PropertyType.SHOOTTIMES, row.shootTimes],
    [PropertyType.ATKRANGE, row.atkRange],
    [PropertyType.STRENGPROB, row.strengProb],
    [PropertyType.PARALYSISITIME, row.paralysisTime],
    [PropertyType.HITCOUNT, row.hitCount],
    [PropertyType.CONTINUETIME, row.continueTime],
    [PropertyType.SPIRALCOUNT, row.spiralCount],
    [PropertyType.COOLDOWN, row.coolDown],
  ];
  // Fields the row lacks are dropped: a pet with just `atk` and `coolDown` yields two entries, ATK
  // first. An empty array counts as present and stays.
  return all.flatMap(([kind, values]) => (values ? [{ kind, values }] : []));
}
