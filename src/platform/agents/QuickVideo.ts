import { vq } from "@/vq/scripts/vq";
import type { VideoAnswer } from "../AdAgentBase";
import type { HostAd } from "../hostAds";
import { REWARDED_VIDEO_ERROR } from "../platformTypes";
import { HostVideo, messageOf } from "./HostVideo";

const { VIDEO_LOAD_FAIL } = REWARDED_VIDEO_ERROR;
/** `errCode` of a video whose first load the host refused; asking again may help. */
export const REFUSED = 2;

/** Quick games keep one video ready. What can't be shown at once is loaded again and then shown. */
export class QuickVideo extends HostVideo {
  override async show(done?: VideoAnswer): Promise<void> {
    const { state } = this;
    const answer = this.expect(done);
    if (!state.view) {
      this.missing();
      answer(VIDEO_LOAD_FAIL, "RewardedVideo创建失败");
    } else if (state.errCode && state.errCode !== REFUSED) answer(VIDEO_LOAD_FAIL, "创建或加载失败");
    else await this.play(state.view, answer);
  }

  /** A video was asked for before there is one. */
  protected missing(): void {}

  protected override async play(ad: HostAd, answer: VideoAnswer): Promise<void> {
    try {
      if (this.state.errCode !== REFUSED && (await this.isShown(ad))) return;
      await ad.load();
      await ad.show();
      this.shown();
    } catch (error) {
      answer(VIDEO_LOAD_FAIL, messageOf(error));
    }
  }

  private async isShown(ad: HostAd): Promise<boolean> {
    try {
      await ad.show();
    } catch (error) {
      vq.log(error);
      return false;
    }
    this.shown();
    return true;
  }

  protected shown(): void {
    this.report("exposureVideoAd");
  }
}
