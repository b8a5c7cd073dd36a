/*
 * Plays the host's rewarded video while the player is held, then calls `earned` on success or
 * `closed`, if given, after any other result.
 */
import type { ChannelKit } from "@/vq/scripts/PlatformServices";
import { vq } from "@/vq/scripts/vq";
import { holdPlayer } from "./holdPlayer";
import { REWARDED_VIDEO_ERROR } from "./platformTypes";

/** The advertising of the host that runs the game. */
export class HostKit implements ChannelKit {
  showTemplateAd(): void {}

  showLuckyBox(): void {}

  showRewardedVideo(placement: string, earned: () => void, closed?: () => void): void {
    const release = holdPlayer();
    vq.adMgr.showRewardedVideo(placement, (result) => {
      // Comes before the callbacks, so an error in them can't leave the hold in place.
      release();
      if (result === REWARDED_VIDEO_ERROR.VIDEO_SUCCESS) {
        earned();
        return;
      }
      const isLeft = result === REWARDED_VIDEO_ERROR.VIDEO_UNFINISH;
      vq.ui.UImodel.showToast(isLeft ? "需要看完广告才有奖励噢" : "广告未准备好，请稍后再试");
      closed?.();
    });
  }
}
