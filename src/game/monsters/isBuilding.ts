import type { MonsterRow } from "@/game/services/rows/battleRows";
import { MonsterType } from "@/game/services/rows/MonsterType";

/** Houses, landmarks and towers. */
export const isBuilding = (row: MonsterRow): boolean =>
  row.type === MonsterType.BUILDING || Boolean(row.isBuild);
