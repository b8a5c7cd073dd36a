/*
 * Holds the player while the sponsor prefab loads, then puts the show on Canvas/Root and turns its
 * answer into earned or closed. The two template calls do nothing.
 */
import { engine } from "@/engine";
import type { ChannelKit } from "@/vq/scripts/PlatformServices";
import { vq } from "@/vq/scripts/vq";
import { holdPlayer } from "../holdPlayer";
import { SponsorView } from "./SponsorView";

/** The game's own advertising: a sponsor's moment for rewarded videos, and nothing else. */
export class SponsorKit implements ChannelKit {
  showTemplateAd(): void {}

  showLuckyBox(): void {}

  showRewardedVideo(placement: string, earned: () => void, closed?: () => void): void {
    const release = holdPlayer();
    engine.assets.load("res", "prefab/ad/sponsor", "prefab", (error, prefab) => {
      // Comes before the check for a prefab, so a failed load lets go of the player too.
      release();
      if (!prefab) {
        vq.log(placement, error);
        vq.ui.UImodel.showToast("广告未准备好，请稍后再试");
        closed?.();
        return;
      }
      const moment = prefab.data();
      // play has to come before addChild, because the view draws its first costume as it awakes,
      // from the index that play picks.
      moment.need(SponsorView).play((watched) => {
        if (watched) earned();
        else closed?.();
      });
      engine.scene.get("Canvas/Root").addChild(moment);
    });
  }
}
