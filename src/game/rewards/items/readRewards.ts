import { GameManager } from "@/game/services/GameManager";
import { moneyFields, type RewardEntry } from "./rewards";

/** The rewards that a server has written down. What is no item or no amount is left out. */
export function readRewards(list: unknown): RewardEntry[] {
  return Array.isArray(list) ? list.map(readReward).filter((entry) => entry !== null) : [];
}

function readReward(entry: Partial<Record<keyof RewardEntry, unknown>> | null): RewardEntry | null {
  const { propManager } = GameManager;
  const { count = 1, lv = 1 } = entry ?? {};
  const kind = Number(entry?.type);
  // Money needs no id; what a thing is, the catalogue knows better.
  const id = Number(entry?.id) || (propManager.getPropCfg(kind)?.id ?? 0);
  const type = kind in moneyFields ? kind : (propManager.getPropCfgById(id)?.type ?? 0);
  const read = { type, id, count: Number(count), lv: Number(lv) || 1 };
  return type && Number.isSafeInteger(read.count) && read.count > 0 ? read : null;
}
