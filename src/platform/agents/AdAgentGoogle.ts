import { engine } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import { AdAgentBase, type VideoAnswer } from "../AdAgentBase";
import { Native } from "../Native";
import { NativePay } from "../NativePay";
import { MEDIATION_TYPE } from "../platformTypes";
import { hostIds } from "../settings";
import { HostVideo } from "./HostVideo";
import { MaxAds } from "./MaxAds";
import { OpenAds } from "./OpenAds";

const ids = hostIds.google;
/** The native app's messages travel over the bus by this name. */
const MESSAGE = "ListenJavaEvent";

/** Brings the advertisements of an app around the game. Whatever it can't show now it answers with false. */
export interface Mediation {
  start(): void;
  readonly isReady: boolean;
  showVideo(placement: string): boolean;
  showInterstitial(scene: string): boolean;
  showBanner(): void;
  /** The banner that was asked for has loaded. */
  bannerLoaded(): void;
  hideBanner(): void;
  destroyBanner(): void;
  loadSplash(): void;
  showSplash(): void;
  setIAP(price: number, currency: string): void;
  /** A message of the native app, about one of the mediation's advertisements. */
  hear(event: string, adUnitId: string): void;
}

/** In the Google Play edition the game runs inside a native app. */
export class AdAgentGoogle extends AdAgentBase {
  adPlatform: MEDIATION_TYPE = ids.mediation;
  /** The reward of the video on screen is earned. */
  isEndRewardAd = false;
  private isVideoClosed = false;
  private readonly video = new HostVideo(this, { ad: {} });
  private ads: Mediation = new MaxAds(this);

  override init(): void {
    this.appId = ids.appId;
    this.version = ids.clientVersion;
    this.rewardedVideoAdUnitId = ids[this.adPlatform].video;
    this.splashPlacementID = ids[this.adPlatform].splash;
    if (this.adPlatform === MEDIATION_TYPE.GOOGOLE) this.ads = new OpenAds(this);
    // The native app calls the class by its name.
    Object.assign(globalThis, { AdAgentGoogle });
    vq.event.add(MESSAGE, this, this.toJavaListen);
    this.ads.start();
  }

  static listenJavaEvent(message: string): void {
    vq.event.trigger(MESSAGE, message);
  }

  toJavaListen(message: string): void {
    const [event, adUnitId] = message.split(",");
    if (event === "closeInterstitialAd") vq.adMgr.endInterstitialAdTime = engine.now();
    else if (event === "rewardAdFail") this.rewardAdShowFail();
    else if (/^onSplashLoad(Success|Failed)$/.test(event)) vq.adMgr.isCloseSplash = true;
    else this.ads.hear(event, adUnitId);
  }

  override isInit(): boolean {
    return this.ads.isReady;
  }

  override getDeviceId(): string {
    return Native.getStr("AppActivity", "getDeviceId") ?? "";
  }

  // ---- rewarded video

  override showRewardedVideo(placement: string, done?: VideoAnswer): void {
    const answer = this.video.expect(done);
    this.isEndRewardAd = this.isVideoClosed = false;
    if (this.ads.showVideo(placement)) this.video.limitSilence(answer);
    else this.rewardAdShowFail();
  }

  override rewardAdEnd(): void {
    this.isEndRewardAd = true;
    // Some tell of it only after the end.
    if (this.isVideoClosed) this.rewardAdShowSuccess();
  }

  /** The video was closed. */
  override rewardAdShowSuccess(): void {
    const isEarned = this.isEndRewardAd;
    this.isEndRewardAd = false;
    this.isVideoClosed = true;
    this.video.end(isEarned);
  }

  override rewardAdShowFail(): void {
    this.video.fail();
  }

  // ---- other advertisements

  override async showInterstitialAd(scene: string): Promise<void> {
    if (!this.ads.showInterstitial(scene)) throw new Error("No interstitial is ready");
  }

  override showBanner(): void {
    this.ads.showBanner();
  }

  override loadBannerSuccess(): void {
    this.ads.bannerLoaded();
  }

  override hideBanner(): void {
    this.ads.hideBanner();
  }

  override destroyBanner(): void {
    this.ads.destroyBanner();
  }

  override loadSplash(): void {
    this.ads.loadSplash();
  }

  override showSplash(): void {
    this.ads.showSplash();
  }

  // ---- purchases

  override requestMidasPayment(
    product: string | number,
    paid?: (result: unknown) => void,
    failed?: (error?: unknown) => void,
  ): void {
    NativePay.getInstance().pay(product, (result) => (result.code === 0 ? paid : failed)?.(result));
  }

  override setIAP(price: number, currency: string): void {
    this.ads.setIAP(price, currency);
  }
}
