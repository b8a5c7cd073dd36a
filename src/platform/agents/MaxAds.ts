import { vq } from "@/vq/scripts/vq";
import { hostObject } from "../hostObject";
import { AndrodSign, Native } from "../Native";
import { MEDIATION_TYPE } from "../platformTypes";
import { hostIds } from "../settings";
import type { AdAgentGoogle, Mediation } from "./AdAgentGoogle";

const ids = hostIds.google[MEDIATION_TYPE.MAX];

/** Handed to the native app with each call. */
enum AD_KIND {
  INTERSTITIAL = 1,
  REWARD = 2,
  BANNER = 3,
}

/** The mediation that lives in the native app. It is asked by name and answers with messages. */
export class MaxAds implements Mediation {
  readonly isReady = true;

  constructor(private readonly agent: AdAgentGoogle) {}

  start(): void {
    vq.adMgr.isCloseSplash = false;
    this.prepareVideo();
    this.prepareInterstitial();
  }

  private prepareVideo(): void {
    Native.call("createMaxRewardAd", AD_KIND.INTERSTITIAL);
  }

  private prepareInterstitial(): void {
    Native.call("createInterstitialAd", AD_KIND.INTERSTITIAL);
  }

  hear(event: string, adUnitId: string): void {
    const { agent } = this;
    if (event === "rewardAdSuccess" && adUnitId === ids.video) {
      agent.rewardAdEnd();
      agent.rewardAdShowSuccess();
    } else if (event === "hiddenAd" && adUnitId === ids.video) {
      // Without a reward before, the player has left the video.
      agent.rewardAdShowSuccess();
      this.prepareVideo();
    } else if (event === "hiddenAd" && adUnitId === ids.interstitial) this.prepareInterstitial();
  }

  showVideo(): boolean {
    Native.call("showRewardedVideo", AD_KIND.REWARD);
    // Without the app nobody would ever answer.
    return Boolean(hostObject("nativeApp")?.showRewardedVideo);
  }

  showInterstitial(): boolean {
    const isReady = Native.callMethod("interstitialAdisReady", AndrodSign.Boolean) === true;
    if (isReady) Native.call("showInterstitialAd", AD_KIND.INTERSTITIAL);
    return isReady;
  }

  showBanner(): void {
    this.agent.bannerAd.isShow = true;
    Native.call("createBannerAd", AD_KIND.BANNER);
  }

  /** Asked for by each screen without a banner. */
  hideBanner(): void {
    if (!this.agent.bannerAd.isShow) return;
    this.agent.bannerAd.isShow = false;
    // The native app's own spelling.
    Native.call("destoryBannerAd", AD_KIND.BANNER);
  }

  destroyBanner(): void {
    this.hideBanner();
  }

  bannerLoaded(): void {}
  loadSplash(): void {}
  showSplash(): void {}
  setIAP(): void {}
}
