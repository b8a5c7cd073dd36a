import type { SkinRecord, SkinTuple } from "@/game/services/records/UserLevel";

/** A saved tuple with its fields named; what is missing counts as nothing. */
export const toRecord = ([id, adCount, isOwn, isWear, times, debrisCount, level]: SkinTuple): SkinRecord => ({
  id,
  adCount: adCount ?? 0,
  isOwn: isOwn ?? false,
  isWear: isWear ?? false,
  times: times ?? 0,
  debrisCount: debrisCount ?? 0,
  level: level ?? 0,
});

export const toTuple = (skin: SkinRecord): SkinTuple => [
  skin.id,
  skin.adCount,
  skin.isOwn,
  skin.isWear,
  skin.times,
  skin.debrisCount,
  skin.level,
];

export const newSkin = (id: number): SkinRecord => ({
  id,
  adCount: 0,
  isOwn: false,
  isWear: false,
  times: 0,
  debrisCount: 0,
  level: 0,
});

/** It says nothing any more. */
export const isEmpty = (skin: SkinRecord) =>
  skin.adCount <= 0 &&
  !skin.isOwn &&
  !skin.isWear &&
  skin.times <= 0 &&
  skin.debrisCount <= 0 &&
  skin.level <= 0;
