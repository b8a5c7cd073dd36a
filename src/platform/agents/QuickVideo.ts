import { vq } from "@/vq/scripts/vq";
import type { VideoAnswer } from "../AdAgentBase";
import type { HostAd } from "../hostAds";
import { REWARDED_VIDEO_ERROR } from "../platformTypes";
import { HostVideo, messageOf, NOT_MADE } from "./HostVideo";

/** `errCode` of a video whose first load the host refused; asking again may help. */
export const REFUSED = 2;

/** Quick games keep one video ready. What can't be shown at once is loaded again and then shown. */
export class QuickVideo extends HostVideo {
  override async show(done?: VideoAnswer): Promise<void> {
    const { state } = this;
    const answer = this.expect(done);
    if (state.view) await this.play(state.view, answer);
    else {
      // The next request will find it.
      this.create();
      this.fail(NOT_MADE);
    }
  }

  protected override async play(ad: HostAd, answer: VideoAnswer): Promise<void> {
    try {
      if (this.state.errCode === REFUSED || !(await this.isShown(ad, answer))) {
        if (!(await this.load(ad, answer))) return;
        await this.present(ad, answer);
      }
      this.shown();
    } catch (error) {
      answer(REWARDED_VIDEO_ERROR.VIDEO_LOAD_FAIL, messageOf(error));
    }
  }

  private async isShown(ad: HostAd, answer: VideoAnswer): Promise<boolean> {
    try {
      await this.present(ad, answer);
      return true;
    } catch (error) {
      vq.log(error);
      return false;
    }
  }

  protected shown(): void {
    this.report("exposureVideoAd");
  }

  protected override closed(): void {
    this.preload();
  }
}
