import { GameManager } from "@/game/services/GameManager";
import type { RewardEntry } from "./rewards";

/** The rewards that a server has written down. What is no item or no amount is left out. */
export function readRewards(list: unknown): RewardEntry[] {
  return Array.isArray(list) ? list.map(readReward).filter((entry) => entry !== null) : [];
}

function readReward(entry: Partial<Record<keyof RewardEntry, unknown>> | null): RewardEntry | null {
  const { id, type, count = 1, lv = 1 } = entry ?? {};
  const read = { id: Number(id) || 0, type: Number(type), count: Number(count), lv: Number(lv) || 1 };
  read.type ||= GameManager.propManager.getPropCfgById(read.id)?.type ?? 0;
  return read.type && Number.isSafeInteger(read.count) && read.count > 0 ? read : null;
}
