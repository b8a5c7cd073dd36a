/*
 * Decides which advertisements go with the top screen and has `vq.adMgr` show them. Engine events
 * and `refresh` start two separate paths: `checkBannar` compares the screen's wish with the last
 * one, and `tryUpdateExports` gathers requests before `updateExports` places them. Both ask `top`
 * for the screen anew, so they follow whatever is open at that moment.
 */
import { Align, engine } from "@/engine";
import { Native_Index, NativeIndexName } from "./nativeAds";
import type { BlockAdPlacement, NativeAdPlacement, TemplateAdPlacement, UIView } from "./UIView";
import { vq } from "./vq";

/** Kinds of the channel kit's template advertisements. */
const Native_Custom = 5;
const Native_Custom_Result = 14;

/** Slots of native advertisements, as hosts report them. */
const Native_Ad = 0;
const Native_Banner = 1;

const SECOND = 1000;
/** Several changes within this time lead to one new placement. */
const PLACEMENT_DELAY = 50;

type Placement = NativeAdPlacement & TemplateAdPlacement & BlockAdPlacement;

/** Keeps banner and placed advertisements in line with the top screen. */
export class ScreenAds {
  isFinishGuide = false;
  inGameTime = 0;
  /**
   * The last wish, not what is visible: it is also true while a banner is delayed or was skipped.
   */
  private currentShowBanner = false;
  private bannerTimer = -1;
  private exportTimer = -1;

  constructor(private top: () => UIView | undefined) {
    engine.events.on("SHOWVIEW_SUCCESS", () => {
      this.checkBannar();
      this.tryUpdateExports(0);
    });
    engine.events.on("UPDATE_NATIVE_AD", (kind: number, slot?: number) => {
      // Slot 0 is a real value, so the strict comparison keeps a missing slot from matching it.
      if (slot === Native_Ad) this.tryUpdateExports(kind);
      else if (slot === Native_Banner) this.checkBannar();
    });
  }

  refresh(): void {
    this.checkBannar();
    this.tryUpdateExports(0);
  }

  /** Tells the channel's kit which screen is being opened. */
  announce(path: string): void {
    const { login, home, guide, option, assemble, gameResult } = vq.ui.views;
    const kit = vq.channelKit;
    if (path === login || path === home || path === guide) return;
    if (path === option) kit.showTemplateAd(false, Native_Custom, 0);
    else if (path === gameResult) kit.showTemplateAd(false, Native_Custom_Result, 0);
    else kit.showTemplateAd(true, Native_Custom, 1);
    if (path === assemble || path === gameResult) kit.showLuckyBox();
  }

  tryUpdateExports(kind = 0): void {
    const { customAdRate, nativeDelayInGame } = vq.common.DynamicData;
    // `inGameTime` is in milliseconds and the setting in seconds: a delay of 30 needs more than
    // 30000 ms.
    const isTime = engine.now() - this.inGameTime > nativeDelayInGame * SECOND;
    if (customAdRate !== 1 || !this.isFinishGuide || !isTime) return;
    // The latest request replaces a waiting one, `kind` included: 4 followed by 0 within 50 ms
    // runs only with 0.
    engine.clock.cancel(this.exportTimer);
    this.exportTimer = engine.clock.after(PLACEMENT_DELAY, () => this.updateExports(kind));
  }

  updateExports(kind: number): void {
    const view = this.top();
    if (!view || vq.common.isBuyRemoveAd) return;
    const ads = vq.adMgr;
    // Kind 4 adds to what is already on display; other kinds clear it first.
    if (kind !== 4) {
      ads.hideCustomAd();
      ads.hideNativeAd();
      ads.hideBlockAd();
    }
    for (const placement of this.placementsOf(view)) {
      // The cast joins three placement types, so fields that a placement's own type lacks can be
      // undefined here.
      const { x, y, type, index, size, orientation } = placement as Placement;
      ads.showCustomAd(type, index, { x, y });
      // With `isHW`, kind 0 only loads; another kind goes on to the branches below and can show
      // the advertisement.
      if (ads.isHW && kind === 0) {
        vq.log("scene->loadNativeAd");
        ads.loadNativeAd(type === Native_Index.Native_Index_Interstitial ? 2 : 0);
      } else if (ads.isQQ) ads.showBlockAd(view.view.name, size, orientation, { x, y }, index);
      else if (ads.isNativeAD) {
        vq.log("showNativeAd ====", view.viewName);
        ads.showNativeAd(placement as NativeAdPlacement, view.node);
        ads.vorrelTrack(NativeIndexName[Native_Index[type] as keyof typeof Native_Index]);
      }
    }
  }

  private placementsOf(view: UIView): (NativeAdPlacement | TemplateAdPlacement | BlockAdPlacement)[] {
    const { isNativeAD, isWX, isQQ } = vq.adMgr;
    if (isNativeAD) return view.nativeExports ?? [];
    if (isWX) return view.exports ?? [];
    // The fallback turns both a false flag and a missing `blockAd` into an empty list.
    return (isQQ && view.blockAd) || [];
  }

  /** Shows or hides the banner as the top screen wants it. */
  checkBannar(): void {
    const view = this.top();
    const { showBannar = false, needReset = false } = view?.bannerInfo ?? {};
    const isWanted = showBannar && !vq.common.isBuyRemoveAd;
    const isNew = isWanted !== this.currentShowBanner;
    this.currentShowBanner = isWanted;
    // A changed wish drops a banner still waiting, so it can't appear over a screen that doesn't
    // want one.
    if (isNew) engine.clock.cancel(this.bannerTimer);
    if (!isWanted || !view) {
      vq.adMgr.hideBanner();
      return;
    }
    if (needReset) this.layOutBanner(view);
    // Only a banner that is newly wanted and needs a reset waits. If it was wanted before, a reset
    // shows it at once; with neither, nothing is called.
    if (isNew && needReset) this.showBannerLater();
    else if (isNew || needReset) this.showBanner();
  }

  private layOutBanner(view: UIView): void {
    // Alignment is brought up to date before the banner's style is set from the layout node.
    view.getComponent(Align)?.update();
    const content = view.node.child("view");
    if (content) vq.adMgr.setBannerStyle(true, content.child("BannerLayout"));
  }

  private showBannerLater(): void {
    const { UpgradeBannerDelayTime: delays, UpgradeBannerRate: dropped } = vq.common.DynamicData;
    // Without delays no banner is scheduled. With a rate of 0.3, a draw of 0.2 skips it and 0.5
    // lets it through.
    if (!delays || engine.random() < dropped) return;
    const [least = 0, greatest = 0] = delays;
    // The added 1 lets the greatest delay be drawn too: for 500 to 1000, a draw of 0.5 gives 500 +
    // 250 = 750 ms.
    const delay = least + Math.floor(engine.random() * (greatest - least + 1));
    this.bannerTimer = engine.clock.after(delay, () => this.showBanner());
  }

  private showBanner(): void {
    // The switch is read when the banner is due, so turning it off during the delay still prevents
    // it.
    if (vq.common.showBanner) vq.adMgr.showBanner();
  }
}
