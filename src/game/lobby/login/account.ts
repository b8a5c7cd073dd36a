/*
 * Signs the player in through vorrelSDK and lets the answer update the player's data. Success
 * tells new players from returning ones and copies the user id. After that, whatever the error
 * code, the configuration manager is started and, where isWX or isQQ holds, an invitation from the
 * query is bound.
 */
import { GameManager } from "@/game/services/GameManager";
import { INVITE_TYPE, INVITE_VALID_DATE } from "@/platform/platformTypes";
import { vq } from "@/vq/scripts/vq";

/** Starts the account client; nothing waits for its answer. */
export function startAccount(): void {
  const { adMgr, vorrelSDK } = vq;
  vorrelSDK.init(adMgr.curAppID, (error, _message, data) => {
    // Codes other than 0 and -1 report nothing, yet still reach the steps below.
    if (error === 0) {
      adMgr.dotSendEvent("loginsuccess", { "": "1" });
      adMgr.trackApp("login", { success: "success" });
      takeOver(data as { newuser?: boolean });
    } else if (error === -1) {
      adMgr.dotSendEvent("loginfail", { "": "1" });
      adMgr.trackApp("login", { fail: "" });
    }
    GameManager.confMgr.Init();
    if (adMgr.isWX || adMgr.isQQ) bindShare();
  });
}

function takeOver({ newuser }: { newuser?: boolean }): void {
  const { userManager, confMgr } = GameManager;
  if (newuser) userManager.setfreeReviveCount();
  else confMgr.checkOld();
  userManager.UserData.playerID = String(vq.vorrelSDK.UserID);
}

/** Binds a player who came by an invitation to whoever sent it. */
function bindShare(): void {
  const { adMgr, vorrelSDK } = vq;
  const { userManager } = GameManager;
  const { shareID, shareType } = adMgr.getQueryParams();
  const { INVITE_GIFT, BINDING_GIFT } = INVITE_TYPE;
  if (!shareID || !shareType) return;
  // A player who already has binding or share info for INVITE_GIFT is not bound again.
  if (userManager.getBindingInfo(INVITE_GIFT) || userManager.getShareInfo(INVITE_GIFT)) return;
  const bound = (error: number, message: string, data: unknown) => {
    // The id in the answer wins; without one, the id from the query is stored.
    if (error === 0)
      userManager.setBindingInfo(INVITE_GIFT, (data as { shareId?: string } | null)?.shareId ?? shareID);
    else vq.log("shareBind", error, message);
  };
  vorrelSDK.shareBind(shareID, INVITE_VALID_DATE[BINDING_GIFT]!, null, bound, vorrelSDK.UserID);
}
