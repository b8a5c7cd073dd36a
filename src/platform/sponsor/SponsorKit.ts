import { engine } from "@/engine";
import type { ChannelKit } from "@/vq/scripts/PlatformServices";
import { vq } from "@/vq/scripts/vq";
import { SponsorView } from "./SponsorView";

/** The game's own advertising: a sponsor's moment for rewarded videos, and nothing else. */
export class SponsorKit implements ChannelKit {
  private isPlaying = false;

  showTemplateAd(): void {}

  showLuckyBox(): void {}

  showRewardedVideo(placement: string, earned: () => void, closed?: () => void): void {
    if (this.isPlaying) {
      closed?.();
      return;
    }
    this.isPlaying = true;
    engine.assets.load("res", "prefab/ad/sponsor", "prefab", (error, prefab) => {
      if (!prefab) {
        this.isPlaying = false;
        vq.log(placement, error);
        vq.ui.UImodel.showToast("广告未准备好，请稍后再试");
        closed?.();
        return;
      }
      const moment = prefab.data();
      moment.need(SponsorView).play((watched) => {
        this.isPlaying = false;
        if (watched) earned();
        else closed?.();
      });
      engine.scene.get("Canvas/Root").addChild(moment);
    });
  }
}
