import { engine } from "@/engine";
import { isOutside, isWithin } from "@/game/events/eventWindow";
import { grantRewardList } from "@/game/rewards/items/grantRewardList";
import { hasClaws, type RewardEntry } from "@/game/rewards/items/rewards";
import { GameManager } from "@/game/services/GameManager";
import { PROPTYPE } from "@/game/services/gameData";
import type { LimitSignInDay } from "@/vq/scripts/remoteRecords";
import { vq } from "@/vq/scripts/vq";

const WINDOW = ["2021/08/09,00:00:00", "2021/08/13,00:00:00"];
const SHARDS = 10001;
/** What a skin is worth to players who have it. */
const WORTH: Partial<Record<PROPTYPE, number>> = { [PROPTYPE.HEAD_SKIN]: 50, [PROPTYPE.CLAW_SKIN]: 20 };

/** A sign-in for a few days only, paid with rewarded videos; operators open it. */
export class LimitSignInManager {
  get activityAwitch(): boolean {
    const { isOpenActivity, signIn } = vq.common.limitSignData;
    // The record may still be on its way: that ends nobody's progress.
    if (vq.common.ActivitySwitchData.openLimitSignIn !== 1 || !signIn?.length) return false;
    if (isOpenActivity) return this.isInActivites();
    this.cleanData();
    return false;
  }

  isInActivites(): boolean {
    const window = vq.common.limitSignData.activityTime ?? WINDOW;
    const { signTime } = GameManager.userManager.limitSignInData;
    const isOld = signTime > 0 && signTime < vq.parseDate(window[0]!);
    if (isOutside(window) || isOld) this.cleanData();
    return isWithin(window);
  }

  cleanData(): void {
    const { userManager } = GameManager;
    const { count, signTime, actCycle } = userManager.limitSignInData;
    if (userManager.limitSignInState) userManager.limitSignInState = 0;
    if (count || signTime) userManager.limitSignInData = { count: 0, signTime: 0, actCycle };
  }

  /** The day to claim, or the one that was claimed today. */
  getTodayInfo(): LimitSignInDay {
    const { userManager } = GameManager;
    const { limitSignInState } = userManager;
    const { count, actCycle } = userManager.limitSignInData;
    const days = vq.common.limitSignData.signIn!;
    if (count >= days.length && !limitSignInState)
      userManager.limitSignInData = { ...userManager.limitSignInData, count: 0, actCycle: actCycle + 1 };
    const index = userManager.limitSignInData.count - (limitSignInState ? 1 : 0);
    return days[Math.min(Math.max(index, 0), days.length - 1)]!;
  }

  /** Has the player watched enough for today, and not claimed yet? */
  get canClaim(): boolean {
    const { limitSignInState, todayVideoNum } = GameManager.userManager;
    return !limitSignInState && todayVideoNum >= (this.getTodayInfo().adCount ?? 0);
  }

  /** Pays today's day. */
  receiveReward(): void {
    if (!this.activityAwitch) return;
    const { userManager } = GameManager;
    const shown = grantRewardList(this.getTodayInfo().reward.map(orShards), { reason: "limitSignIn" });
    const { count, actCycle } = userManager.limitSignInData;
    userManager.limitSignInState = 1;
    userManager.limitSignInData = { count: count + 1, signTime: engine.now(), actCycle };
    vq.ui.open(vq.ui.views.rewardView, shown, hasClaws(shown));
    vq.event.trigger(vq.event.events.UPDATE_LIMIT_SIGNIN);
  }
}

/** A skin that the player has becomes shards, though its level may still rise. */
function orShards(entry: RewardEntry): RewardEntry {
  const { type, id, lv = 1 } = entry;
  const { skinManager } = GameManager;
  const count = WORTH[type];
  const isHead = type === PROPTYPE.HEAD_SKIN;
  if (!count || !(isHead ? skinManager.getIsOwnHeadSkin(id) : skinManager.getIsOwnClawSkin(id))) return entry;
  if (isHead && lv > Math.max(1, skinManager.getHeadSkinData(id).level)) skinManager.upHeadSkinToLv(id, lv);
  return { type: PROPTYPE.WANNENG_FRAGMENT, id: SHARDS, count };
}
