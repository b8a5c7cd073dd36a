/*
 * Works out from the player's current state whether some home buttons deserve a red dot; the
 * button table passes these methods on as bare functions, so they must not use `this`.
 */
import { goldQuota, savedGold } from "@/game/rewards/piggyBank/bank";
import { GameManager } from "@/game/services/GameManager";
import { INVITE_TYPE } from "@/platform/platformTypes";
import { vq } from "@/vq/scripts/vq";

/** Is there something to be taken behind these buttons? */
export const homeDots = {
  // State 1 makes the difference: it still gives a dot elsewhere, but none on QQ.
  signIn(): boolean {
    const state = GameManager.userManager.todayStatusState;
    return vq.adMgr.isQQ ? state === 0 : state !== 2;
  },

  invite(): boolean {
    const { inviteManager, userManager } = GameManager;
    // With 3 guests and steps at 1, 3 and 5, the first two are reached, and one of them not yet
    // received is enough.
    const guests = inviteManager.inviteUsersList.length;
    return inviteManager.inviteCfg.some(
      ({ num }, i) => guests >= num && userManager.getInviteRecStatus(INVITE_TYPE.INVITE_GIFT, i) !== 1,
    );
  },

  // Savings alone are not enough; some quota must be left too.
  piggyBank(): boolean {
    return savedGold() > 0 && goldQuota() > 0;
  },

  limitSignIn(): boolean {
    return GameManager.limitSignInMgr.canClaim;
  },
};
