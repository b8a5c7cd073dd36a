import type { SceneNode } from "@/engine";
import { grantRewardList } from "@/game/rewards/items/grantRewardList";
import type { RewardEntry } from "@/game/rewards/items/rewards";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import { fillList } from "@/vq/scripts/fillList";
import { PetReward } from "./PetReward";

/** What one video brings besides, on the way to a pet or skin. */
export interface VideoReward {
  propId: number;
  count: number;
}

/** Fills a strip with the rewards of all videos; those of the first `watched` are marked. */
export function showVideoRewards(strip: SceneNode, rewards: VideoReward[], watched: number): void {
  const pool = GameManager.resManager.uiPool.getPool("petReward")!;
  fillList(strip, pool, rewards, (cell, reward, i) => cell.need(PetReward).init(reward, i < watched));
}

/** Grants one and answers what is to be shown of it. */
export function grantVideoReward({ propId, count }: VideoReward, reason: string): RewardEntry[] {
  const type = GameManager.propManager.getPropCfgById(propId)?.type ?? PROPTYPE.NONE;
  return grantRewardList([{ id: propId, type, count }], { reason });
}
