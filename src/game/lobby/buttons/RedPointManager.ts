import { spinsLeft } from "@/game/events/wheel/prizes";
import { GameManager } from "@/game/services/GameManager";

export enum RedPointType {
  None = 0,
  FreeGold = 1,
  FreeShell = 2,
  FreeGoldShell = 3,
  UpgradeSkin = 4,
  Role = 5,
  Rotary = 6,
}

/** The store's rows that are paid with a video. */
const VIDEO_GOLD = { type: 1, id: 1 };
const VIDEO_SHELL = { type: 2, id: 7 };
const DOG_SKIN = 10002;

/** When a red dot is to be shown. */
export class RedPointManager {
  isShowByType(type: RedPointType): boolean {
    const { craftGuideMgr, userManager } = GameManager;
    switch (type) {
      case RedPointType.None:
        return true;
      case RedPointType.FreeGold:
        return this.isFree(VIDEO_GOLD);
      case RedPointType.FreeShell:
        return this.isFree(VIDEO_SHELL);
      case RedPointType.FreeGoldShell:
        return this.isFree(VIDEO_GOLD) || this.isFree(VIDEO_SHELL);
      case RedPointType.UpgradeSkin:
        return craftGuideMgr.checkModelRedPoint();
      case RedPointType.Role:
        return craftGuideMgr.checkModelRedPoint() || userManager.UserData.bagData.length > 0;
      case RedPointType.Rotary:
        return spinsLeft() > 0;
      default:
        return false;
    }
  }

  private isFree({ type, id }: { type: number; id: number }): boolean {
    return GameManager.storeMgr.videoBuyTimes(type, id) <= 0;
  }

  /** A head skin can be won back, or waits on trial while none is worn. */
  checkSkin(): boolean {
    const skins = GameManager.userManager.UserLevel.headSkinsArr;
    if (skins.some(([id, , isOwn, , times]) => id === DOG_SKIN && !isOwn && times <= 0)) return true;
    return GameManager.skinManager.getCurWearHeadSkin() === -1 && skins.some((skin) => skin[4] > 0);
  }
}
