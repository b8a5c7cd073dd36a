import type { SceneNode } from "@/engine";
import { GameManager } from "@/game/services/GameManager";
import { fillList } from "@/vq/scripts/fillList";
import { RewardItem } from "./RewardItem";
import type { RewardEntry } from "./rewards";

/** A row of more cards is small. */
const FEW = 4;

/** Gives a row one card for each reward. */
export function fillCards(row: SceneNode, rewards: readonly RewardEntry[]): void {
  const show = rewards.length > FEW ? "initSmall" : "init";
  const pool = GameManager.resManager.uiPool.getPool("rewardItem")!;
  fillList(row, pool, rewards, (card, entry) => card.need(RewardItem)[show](entry));
}
