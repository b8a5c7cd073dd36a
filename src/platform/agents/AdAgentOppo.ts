/*
 * Serves the video, banner, native, interstitial and game-portal advertisements of a quick-game
 * host. They live differently: an interstitial is replaced by a new one when it closes, while the
 * portal keeps one object in gamePortalAd.view and loads it again. Native advertisements pass
 * through the base class, with this class holding back the renewal of unseen ones and counting
 * requests and showings.
 */
import { engine } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import type { HostAd, NativeADViewItem } from "../hostAds";
import { leaveGame } from "../leaveGame";
import { hostIds } from "../settings";
import { makeInterstitial } from "./freshInterstitial";
import { HostBanner } from "./HostBanner";
import { passOn, quietly } from "./hostCalls";
import { QuickGameAgent } from "./QuickGameAgent";
import { QuickVideo, REFUSED } from "./QuickVideo";

const ids = hostIds.oppo;
const ADS = "1051";
/** The host's code for requests that came too often. */
const TOO_OFTEN = 1001;
/** Milliseconds that the host needs to put a closed video away. */
const REST = 50;

class OppoVideo extends QuickVideo {
  override create(): HostAd | undefined {
    const ad = super.create();
    if (ad) this.loadFirst(ad);
    return ad;
  }

  /**
   * Nobody waits for this load: create() hands out the video at once, and a failure shows only as
   * REFUSED in the shared state and in the log.
   */
  private async loadFirst(ad: HostAd): Promise<void> {
    try {
      await ad.load();
    } catch (error) {
      vq.log(error);
      this.state.errCode = REFUSED;
    }
  }

  protected override closed(): void {
    engine.clock.after(REST, () => super.closed());
  }
}

export class AdAgentOppo extends QuickGameAgent {
  static {
    passOn(AdAgentOppo, {
      shareAppMessageFromUrl: {},
      setEnableDebug: {
        since: "1040",
        pass: (enableDebug) => [
          {
            enableDebug,
            success: () => {
              for (const level of ["log", "info", "warn", "error"] as const)
                console[level](`The host's console shows ${level}`);
            },
          },
        ],
      },
    });
  }

  protected readonly ids = ids;
  protected readonly nativeSince = ADS;
  protected readonly video = new OppoVideo(this, { ad: { adUnitId: ids.video }, errorCode: 0 });
  protected override readonly banner = new HostBanner(this, { adUnitId: ids.banner, since: ADS, fixed: {} });

  protected nativeId(): Record<string, string> {
    return { adUnitId: ids.native };
  }

  /** One that nobody has seen yet stays. */
  protected override checkNativeADUpdate(slot: NativeADViewItem): boolean {
    const ad = vq.common.nativeAdData.adData[slot.adIndex];
    // An empty slot or a seen advertisement leaves the decision to the base class; with isShow
    // false the answer is false without asking it.
    return (!ad || ad.isShow) && super.checkNativeADUpdate(slot);
  }

  protected override get nativeInterval(): number {
    // A setting of 0 counts as none and gives way to the base interval.
    return vq.common.DynamicData.adIntervalTime || super.nativeInterval;
  }

  override loadNativeAd(slot: NativeADViewItem): void {
    vq.adMgr.vorrelTrack("pullNativeAd");
    super.loadNativeAd(slot);
  }

  override reportNativeAdShow(slot: number, adId: string): void {
    vq.adMgr.vorrelTrack("exposureNativeAd");
    super.reportNativeAdShow(slot, adId);
  }

  override onUpdateTick(): void {
    this.renewNativeAds();
  }

  // ---- interstitial: one is always ready for callers that hold the agent

  override preloadInterstitialAD(): void {
    this.interstitialAD?.destroy();
    this.interstitialAD = this.createInterstitialAd(ids.interstitial);
    // Each new interstitial carries the listener that makes its successor. The chain ends when
    // none could be made, until this method is called again.
    this.interstitialAD?.onClose(() => this.preloadInterstitialAD());
  }

  override createInterstitialAd(adUnitId: string): HostAd | undefined {
    return makeInterstitial(this, { adUnitId });
  }

  // ---- the host's page of more games

  override createGamePortalAd(loaded?: () => void): void {
    const { gamePortalAd: portal } = this;
    try {
      const ad: HostAd = this.handler?.createGamePortalAd({ adUnitId: ids.portal });
      // Without a handler this is undefined and the next line throws into the catch. The view then
      // stays empty, so a later request tries to make the portal again.
      portal.view = ad;
      ad.onLoad(() => {
        portal.isLoaded = true;
        loaded?.();
      });
      ad.onError((error: { errCode?: number }) => {
        vq.log(error);
        portal.isLoaded = false;
        if (error?.errCode !== TOO_OFTEN) vq.ui.UImodel.showToast("广告未准备好，请稍后再试");
      });
      ad.onClose(() => {
        portal.isLoaded = false;
      });
      // Comes after the listeners, so that none of the load's events is missed.
      this.loadPortal();
    } catch (error) {
      vq.log(error);
    }
  }

  private loadPortal(): void {
    quietly(() => this.gamePortalAd.view?.load());
  }

  override preLoadGamePortalVideoAd(loaded?: () => void): void {
    if (this.gamePortalAd.view) this.loadPortal();
    else this.createGamePortalAd(loaded);
  }

  override showPortalVideoAd(): void {
    const ad = this.gamePortalAd.view;
    // The second call comes from the load event, when the view is set, and so goes on to show it.
    if (!ad) this.createGamePortalAd(() => this.showPortalVideoAd());
    else
      Promise.resolve(ad.show()).then(
        () => vq.adMgr.vorrelTrack("showMoreGame"),
        (error) => vq.log(error),
      );
  }

  override exitGame(): void {
    if (this.offers("exitApplication", "1050")) this.handler?.exitApplication({});
    else leaveGame();
  }
}
