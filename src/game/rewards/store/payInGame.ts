import { charge, PayBy } from "@/game/services/charge";
import { stageTag } from "@/game/services/stageTag";
import { vq } from "@/vq/scripts/vq";
import { videoSuffix } from "../videoSuffix";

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
  if (payBy === PayBy.VIDEO) vq.adMgr.playRewardVideo(video, videoSuffix(), deliver);
  else if (charge(payBy, price, stageTag(reason), lack)) {
    vq.ui.UImodel.showToast("购买成功");
    deliver();
  }
}
