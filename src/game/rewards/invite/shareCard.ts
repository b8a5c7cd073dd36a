/*
 * Asks the account service for an invitation, keeps its id in the save and then opens the host's
 * share with that id in the query.
 */
import { GameManager } from "@/game/services/GameManager";
import { INVITE_TYPE, INVITE_VALID_DATE } from "@/platform/platformTypes";
import type { BaseUI } from "@/vq/scripts/BaseUI";
import { vq } from "@/vq/scripts/vq";

const LIMIT = 10;

/** Has the account service write an invitation, and the host send it. */
export function shareCard(asker: BaseUI): void {
  const kind = INVITE_TYPE.INVITE_GIFT;
  const validTime = INVITE_VALID_DATE[kind]!;
  vq.vorrelSDK.share(kind, LIMIT, 0, validTime, {}, (error, message, data) => {
    const shareId = (data as { shareId?: string } | null)?.shareId;
    // An answer that comes after the asker is gone is dropped.
    if (error || !shareId || !asker.isValid) {
      vq.log("share Fail:", error, message);
      return;
    }
    // InviteManager looks up guests by these stored ids.
    GameManager.userManager.setShareInfo(kind, shareId, validTime);
    vq.adMgr.share("result", () => {}, false, `shareID=${shareId}&shareType=${kind}`);
  });
}
