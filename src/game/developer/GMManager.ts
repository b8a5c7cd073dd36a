import { vq } from "@/vq/scripts/vq";

/** The account's developer status and the developers' switches. */
export class GMManager {
  /** Draw the outlines of everything that can collide. */
  isShowObstable = false;
  isOpenInvincible = false;
  isNeedCd = true;
  isShowGameToggle = false;

  checkGM(): void {
    vq.common.gmStatus = 0;
    const account = vq.vorrelSDK.OpenID;
    const lists = vq.common.gmUserIDList;
    if (!account || !lists) return;
    if (lists.userAdmin.includes(account)) vq.common.gmStatus = 2;
    if (lists.freeAd.includes(account)) vq.common.gmStatus = 1;
  }
}
