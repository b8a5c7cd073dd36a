import type { MonsterRow } from "@/game/services/rows/battleRows";

/** Houses, landmarks and towers. */
export const isBuilding = (row: MonsterRow): boolean => row.type === 0 || Boolean(row.isBuild);
