import { GameManager } from "@/game/services/GameManager";
import type { RedeemCodeEntry } from "@/vq/scripts/remoteRecords";

/** What a code is and how often it counts, without what it brings. */
export type CodeTaken = Omit<RedeemCodeEntry, "str" | "reward">;

/** `triggerType` of codes that count for good. */
const FOR_GOOD = 1;

/** Why a code gives nothing any more, or an empty text. */
export function refusalOf({ id, isOverDue, triggerType = 0, tirggerTimes = 0 }: CodeTaken): string {
  if (isOverDue) return "该兑换码已经失效";
  const { times } = GameManager.userManager.getRedeemCodeData(id, triggerType);
  if (!triggerType || tirggerTimes <= 0 || times < tirggerTimes) return "";
  return triggerType === FOR_GOOD ? "您已领取过该奖励" : "该兑换码今日已达到上限";
}
