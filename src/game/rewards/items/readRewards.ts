import { GameManager } from "@/game/services/GameManager";
import type { RewardEntry } from "./rewards";

/** The rewards that a server has written down. What is no item or no amount is left out. */
export function readRewards(list: unknown): RewardEntry[] {
  return Array.isArray(list) ? list.map(readReward).filter((entry) => entry !== null) : [];
}

function readReward(entry: Partial<Record<keyof RewardEntry, unknown>> | null): RewardEntry | null {
  const { propManager } = GameManager;
  const { count = 1, lv = 1 } = entry ?? {};
  let id = Number(entry?.id) || 0;
  const type = Number(entry?.type) || (propManager.getPropCfgById(id)?.type ?? 0);
  // Money needs no id.
  id ||= propManager.getPropCfg(type)?.id ?? 0;
  const read = { type, id, count: Number(count), lv: Number(lv) || 1 };
  return type && Number.isSafeInteger(read.count) && read.count > 0 ? read : null;
}
