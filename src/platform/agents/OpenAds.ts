/*
 * Passes an agent's requests for splash, video, interstitial and banner advertisements to a script
 * object that may be absent, and hands its notices back to the agent. start registers the listener
 * and initialises the script; after that, methods go through call, which turns a missing function
 * or a throw into undefined. Banner state lives in the agent's bannerAd, while
 * vq.adMgr.isCloseSplash tells whether the splash is over.
 */
import { engine } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import type { HostObject } from "../hostAds";
import { hostObject } from "../hostObject";
import { MEDIATION_TYPE } from "../platformTypes";
import { hostIds } from "../settings";
import type { AdAgentGoogle, Mediation } from "./AdAgentGoogle";

const { appKey, interstitialEvent, [MEDIATION_TYPE.GOOGOLE]: ids } = hostIds.google;

/** The mediation that a script object beside the game offers. */
export class OpenAds implements Mediation {
  constructor(private readonly agent: AdAgentGoogle) {}

  private get sdk(): HostObject | undefined {
    return hostObject("OpenMediation")?.Ads;
  }

  private call(name: string, ...args: unknown[]): unknown {
    try {
      // A missing object or function gives undefined, just as a failure does, so the readiness
      // checks read both as not ready.
      return this.sdk?.[name]?.(...args);
    } catch (error) {
      vq.log(name, error);
      return undefined;
    }
  }

  get isReady(): boolean {
    return Boolean(this.call("initialized"));
  }

  start(): void {
    const { agent, sdk } = this;
    if (!sdk) return;
    const goOn = () => {
      vq.adMgr.isCloseSplash = true;
    };
    // Has to come before init: a failure told during that call sets the flag to true, and
    // resetting it afterwards would lose that.
    vq.adMgr.isCloseSplash = false;
    sdk.setListener({
      onInitSuccess: () => agent.loadSplash(),
      onInitFailed: goOn,
      onRewardedVideoShowFailed: () => agent.rewardAdShowFail(),
      onRewardedVideoClosed: () => agent.rewardAdShowSuccess(),
      onRewardedVideoReceiveRewarded: () => agent.rewardAdEnd(),
      onInterstitialClosed: () => {
        vq.adMgr.endInterstitialAdTime = engine.now();
        vq.adMgr.trackApp("InterstitialAd", { success: 1 });
        vq.adMgr.adjustEventApp(interstitialEvent);
      },
      onBannerLoadSuccess: () => agent.loadBannerSuccess(),
      onBannerLoadFailed: () => agent.hideBanner(),
      onSplashLoadSuccess: () => agent.showSplash(),
      onSplashLoadFailed: goOn,
      onSplashShowFailed: goOn,
      onSplashClosed: goOn,
    });
    sdk.init(appKey);
  }

  hear(): void {}

  showVideo(placement: string): boolean {
    const isReady = Boolean(this.call("rewardedVideoIsReady"));
    if (isReady) this.call("showRewardedVideo", placement);
    return isReady;
  }

  showInterstitial(scene: string): boolean {
    const isReady = Boolean(this.call("interstitialIsReady"));
    if (isReady) this.call("showInterstitial", scene);
    return isReady;
  }

  showBanner(): void {
    const { bannerAd: banner } = this.agent;
    banner.isShow = true;
    // A banner loaded earlier is shown without a second load.
    if (banner.isLoaded) this.bannerLoaded();
    else this.call("loadBanner", ids.banner, 3, 0);
  }

  bannerLoaded(): void {
    const { bannerAd: banner } = this.agent;
    banner.isLoaded = true;
    // hideBanner may have cleared isShow while the load was running. The banner then stays hidden
    // but counts as loaded, so the next showBanner needs no load.
    if (!banner.isShow) {
      this.hideBanner();
      return;
    }
    banner.isShowing = true;
    banner.showCount++;
    this.call("showBanner", ids.banner);
  }

  hideBanner(): void {
    this.agent.bannerAd.isShow = false;
    this.call("hideBanner", ids.banner);
  }

  destroyBanner(): void {
    // With isLoaded false, the next showBanner loads again instead of showing a destroyed banner.
    Object.assign(this.agent.bannerAd, { isLoaded: false, isShowing: false, showCount: 0 });
    this.call("destroyBanner", ids.banner);
  }

  loadSplash(): void {
    if (this.call("splashAdIsReady", ids.splash)) this.showSplash();
    else this.call("loadSplash", ids.splash);
  }

  showSplash(): void {
    // A splash that isn't ready counts as over, so nothing is left waiting for its closing notice.
    if (this.call("splashAdIsReady", ids.splash)) this.call("showSplash", ids.splash);
    else vq.adMgr.isCloseSplash = true;
  }

  setIAP(price: number, currency: string): void {
    this.call("setIAP", price, currency);
  }
}
