/*
 * Serves the video, banner and native advertisements of a quick-game host, taking the general flow
 * from QuickGameAgent and HostVideo. A request for a video drops the previous one, makes another
 * and plays it from the load event, provided that the same request is still waiting by then.
 * Native advertisements are put into vq.common.nativeAdData by slot, and the event that follows
 * carries the slot's index but not the data, so the data has to be in place first.
 */
import { engine } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import type { VideoAnswer } from "../AdAgentBase";
import type { HostAd, NativeADViewItem } from "../hostAds";
import { REWARDED_VIDEO_ERROR } from "../platformTypes";
import { hostIds } from "../settings";
import { HostBanner } from "./HostBanner";
import { HostVideo, messageOf, NOT_MADE } from "./HostVideo";
import { passOn, quietly, told } from "./hostCalls";
import { type NativeEntry, QuickGameAgent } from "./QuickGameAgent";

const ids = hostIds.huawei;
const ADS = "1075";
const BANNERS = "1078";

/** This host wants a new video for each showing, and shows it once it has loaded. */
class HuaweiVideo extends HostVideo {
  /**
   * Loads at once what is made ahead of a request. show() calls super.create() instead, because
   * its load listener has to be attached before the loading starts.
   */
  override create(): HostAd | undefined {
    const ad = super.create();
    quietly(() => ad?.load());
    return ad;
  }

  override async show(done?: VideoAnswer): Promise<void> {
    const answer = this.expect(done);
    this.drop();
    const ad = super.create();
    if (!ad) {
      this.fail(NOT_MADE);
      return;
    }
    const giveUp = this.limit(answer);
    let isShown = false;
    ad.onLoad(() => {
      engine.clock.cancel(giveUp);
      // The host may have told of a failure before, and the player has been answered.
      if (!isShown && this.agent.videoCallback === answer) this.play(ad, answer);
      // Set even if nothing was played, so a further load event of the same video can't start it.
      isShown = true;
    });
    try {
      await ad.load();
    } catch (error) {
      answer(REWARDED_VIDEO_ERROR.VIDEO_LOAD_FAIL, messageOf(error));
    }
  }

  private drop(): void {
    const { view } = this.state;
    this.state.view = undefined;
    // Each call has a guard of its own, so a view without offLoad, or one that throws there, still
    // reaches destroy.
    for (const call of ["offLoad", "offError", "offClose", "destroy"]) quietly(() => view?.[call]?.());
  }
}

export class AdAgentHw extends QuickGameAgent {
  static {
    passOn(AdAgentHw, {
      exitMiniProgram: { call: "exitApplication", pass: () => [{}] },
      previewImage: {},
      navigateToMiniProgram: {
        call: "navigateToQuickApp",
        pass: (packageName, path, extraData, _envVersion, done) => [
          { packageName, path, extraData, ...told(done) },
        ],
      },
    });
  }

  protected readonly ids = ids;
  protected readonly nativeSince = ADS;
  protected readonly video = new HuaweiVideo(this, {
    ad: { adUnitId: ids.video, success: () => {}, fail: () => this.video.fail("创建视频组件失败。") },
    since: ADS,
    errorCode: 0,
  });
  protected override readonly banner = new HostBanner(this, {
    adUnitId: ids.banner,
    since: BANNERS,
    fixed: { adIntervals: 60, style: { top: 303, left: 0, height: 57, width: 360 } },
  });

  /** The host looks after new versions itself. */
  override checkUpdate(): boolean {
    return true;
  }

  // ---- native advertisements, which screens ask for as they open

  protected nativeId(slot: number): Record<string, string> {
    return { adUnitId: ids.natives[slot] };
  }

  protected override describe(entry: NativeEntry) {
    // An entry with source "Shop" and title "Sale" becomes title "Shop" and desc "Sale"; without a
    // source the title is empty.
    return { ...super.describe(entry), title: entry.source ?? "", desc: entry.title };
  }

  /**
   * A slot that got nothing is set to null and announced as well, so listeners hear of an empty
   * answer too.
   */
  protected override takeNativeAd(slot: NativeADViewItem, entry?: NativeEntry): void {
    vq.common.nativeAdData.adData[slot.adIndex] = entry ? this.describe(entry) : null;
    this.announce(slot);
  }

  private announce({ adIndex }: NativeADViewItem): void {
    engine.events.emit("UPDATE_NATIVE_AD", 3, adIndex);
  }

  /** One that nobody has seen yet is offered again. */
  override loadNativeAd(slot: NativeADViewItem): void {
    // Strict, so an empty slot or one without isShow goes on to a new request.
    if (vq.common.nativeAdData.adData[slot.adIndex]?.isShow === false) this.announce(slot);
    else super.loadNativeAd(slot);
  }

  override reportNativeAdClick(slot: number, adId: string): void {
    if (this.isValid(ADS))
      quietly(() => this.nativeAD[slot].view?.reportAdClick({ adId, isAutoDownload: true }));
  }
}
