import { grantRewardList } from "@/game/rewards/items/grantRewardList";
import type { RewardEntry } from "@/game/rewards/items/rewards";
import { GameManager } from "@/game/services/GameManager";
import type { OnlineClaimRecord } from "@/game/services/records/UserDaily";
import type { OnlineRewardStep } from "@/vq/scripts/remoteRecords";
import { vq } from "@/vq/scripts/vq";

/** The rewards for time played today, by rising minutes. */
export const steps = (): OnlineRewardStep[] => vq.common.onlineRewardData.rewards ?? [];

/** Seconds played today; -1 until they are counted. */
export const playTime = (): number => GameManager.variableManager.onlineTime;

export const isReached = ({ min }: OnlineRewardStep): boolean => playTime() >= 60 * min;

const claimsOf = (index: number): OnlineClaimRecord =>
  GameManager.userManager.onlineRewardGetInfo[index] ?? { index, norGet: 0, douGet: 0 };

/** Has everything been taken that the step gives? */
export function isDone(index: number): boolean {
  const { norGet, douGet } = claimsOf(index);
  return Boolean(norGet && douGet);
}

export const canClaim = (index: number, withVideo: boolean): boolean => {
  const step = steps()[index];
  return Boolean(step) && isReached(step!) && !claimsOf(index)[withVideo ? "douGet" : "norGet"];
};

/** Grants what a step gives once, or for a video, and answers what there is to show. */
export function grantStep(step: OnlineRewardStep, withVideo: boolean): RewardEntry[] {
  const { id, type, count, adCount } = step;
  return grantRewardList([{ id, type, count: withVideo ? adCount : count, lv: 1 }], { reason: "online" });
}

export function noteClaim(index: number, withVideo: boolean): void {
  const { userManager } = GameManager;
  const claimed = withVideo ? { douGet: 1 } : { norGet: 1 };
  userManager.onlineRewardGetInfo = userManager.onlineRewardGetInfo.map((record) =>
    record.index === index ? { ...record, ...claimed } : record,
  );
}

/** As "03 : 07". */
export function clock(seconds: number): string {
  const two = (value: number) => String(value).padStart(2, "0");
  const whole = Math.max(0, seconds);
  return `${two(Math.floor(whole / 60))} : ${two(whole % 60)}`;
}
