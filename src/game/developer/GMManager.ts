import { GameManager } from "@/game/services/GameManager";
import { GMUserID } from "@/vq/scripts/remoteRecords";
import { vq } from "@/vq/scripts/vq";

const FREE_ADS = 1;
const ADMINISTRATOR = 2;

const isList = (value: unknown): value is GMUserID => {
  const { userAdmin, freeAd } = (value ?? {}) as Partial<GMUserID>;
  return Array.isArray(userAdmin) && Array.isArray(freeAd);
};

/** The account's developer status and the developers' switches. */
export class GMManager {
  /** Draw the outlines of everything that can collide. */
  isShowObstable = false;
  isOpenInvincible = false;
  isNeedCd = true;
  isShowGameToggle = false;

  get isAdministrator(): boolean {
    return vq.common.gmStatus === ADMINISTRATOR;
  }

  checkGM(): void {
    vq.common.gmStatus = 0;
    this.findRight();
    if (!this.isAdministrator) this.isOpenInvincible = false;
  }

  private findRight(): void {
    const account = vq.vorrelSDK.OpenID;
    const lists = vq.common.gmUserIDList;
    if (!account || !isList(lists)) return;
    if (lists.userAdmin.includes(account)) vq.common.gmStatus = ADMINISTRATOR;
    if (lists.freeAd.includes(account)) vq.common.gmStatus = FREE_ADS;
  }

  /** Asks the operators anew who may do what. While they don't say, nobody may. */
  fetchRights(done: () => void): void {
    GameManager.ws.getOnlineParam("getGMUserIDList", (lists) => {
      vq.common.gmUserIDList = isList(lists) ? lists : new GMUserID();
      this.checkGM();
      done();
    });
  }
}
