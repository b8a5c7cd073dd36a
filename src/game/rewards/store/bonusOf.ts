import { GameManager } from "@/game/services/GameManager";
import type { ChargeShopRow } from "@/game/services/rows/shopRows";

/** What the next purchase of a row for money brings on top; the last step serves all later ones. */
export function bonusOf({ type, id, extraRewards }: ChargeShopRow): number {
  return extraRewards?.[GameManager.storeMgr.buyTimes(type, id)] ?? extraRewards?.at(-1) ?? 0;
}
