import { GameManager } from "@/game/services/GameManager";
import { stageTag } from "@/game/services/stageTag";
import { vq } from "@/vq/scripts/vq";
import { videoSuffix } from "../videoSuffix";

/** How something is paid that costs no money. */
export enum PayBy {
  SHELLS = 1,
  GOLD = 2,
  VIDEO = 3,
}

interface Bill {
  payBy: PayBy;
  price: number;
  /** For the reports, after the stage. */
  reason: string;
  /** For the reports of missing shells. */
  lack: string;
  /** The name of the video's place. */
  video: string;
}

/** Takes the price and delivers at once; without enough of it the player is led to where there is more. */
export function payInGame({ payBy, price, reason, lack, video }: Bill, deliver: () => void): void {
  const { userManager, ErrMgr } = GameManager;
  const { coin, shell } = userManager.UserData;
  const isGold = payBy === PayBy.GOLD;
  if (payBy === PayBy.VIDEO) {
    vq.adMgr.playRewardVideo(video, videoSuffix(), deliver);
  } else if ((isGold ? coin : shell) < price) {
    if (isGold) ErrMgr.noGoldTip();
    else ErrMgr.noShellTip(lack);
  } else {
    vq.ui.UImodel.showToast("购买成功");
    if (isGold) userManager.fixGold(-price, "other", stageTag(reason));
    else userManager.fixShell(-price, "other", stageTag(reason));
    deliver();
  }
}
