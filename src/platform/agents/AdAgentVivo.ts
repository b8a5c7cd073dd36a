import { vq } from "@/vq/scripts/vq";
import type { HostAd, NativeADViewItem } from "../hostAds";
import { hostIds } from "../settings";
import { whenTouched } from "../whenTouched";
import { makeInterstitial, showFreshInterstitial } from "./freshInterstitial";
import { passOn, quietly, told } from "./hostCalls";
import { hostText } from "./hostText";
import { QuickGameAgent } from "./QuickGameAgent";
import { QuickVideo } from "./QuickVideo";

const ids = hostIds.vivo;
/** What an interstitial answers on a host that is too old for it. */
const TOO_OLD = -1001;

/** The host leaves the game's music on under its videos. */
class VivoVideo extends QuickVideo {
  protected override shown(): void {
    super.shown();
    vq.audio.pauseBGM();
    // Also when the host forgets to tell of the end.
    whenTouched(0, () => vq.audio.resumeBGM());
  }

  protected override closed(): void {
    vq.audio.resumeBGM();
    super.closed();
  }

  /** A video may also break off after it has begun. */
  override fail(message?: string): void {
    vq.audio.resumeBGM();
    super.fail(message);
  }
}

/** This host has no banner for the game. */
export class AdAgentVivo extends QuickGameAgent {
  static {
    passOn(AdAgentVivo, {
      setClipboardData: { pass: (text, done) => [{ text, ...told(done) }] },
    });
  }

  protected readonly ids = ids;
  protected readonly nativeSince = "1053";
  protected readonly video = new VivoVideo(this, { ad: { posId: ids.video }, errorCode: 0 });

  override init(): void {
    super.init();
    this.checkUpdate();
  }

  /** Once the host has downloaded a new version, the player may change to it. */
  override checkUpdate(): boolean {
    const { handler } = this;
    handler?.onUpdateReady?.((state: number) => {
      if (state !== 1) return;
      handler.showDialog({
        title: hostText("系统提示"),
        message: hostText("新版本已经准备好了，是否打开新版本？"),
        buttons: [
          { text: hostText("确定"), color: "#33dd44" },
          { text: hostText("取消"), color: "#ffffff" },
        ],
        success: () => handler.applyUpdate(),
      });
    });
    return true;
  }

  // ---- native advertisements

  protected nativeId(slot: number): Record<string, string> | undefined {
    return ids.natives[slot] ? { posId: ids.natives[slot] } : undefined;
  }

  /** What comes for the first slot serves the second too. */
  protected override cardsOf({ adIndex }: NativeADViewItem): number[] {
    return adIndex === 0 ? [0, 1] : [adIndex];
  }

  override onUpdateTick(): void {
    this.renewNativeAds();
  }

  // ---- interstitial

  override createInterstitialAd(posId: string): HostAd | undefined {
    return makeInterstitial(this, { posId });
  }

  override showInterstitialAd(_scene: string): Promise<0> {
    if (!this.offers("createInterstitialAd", "1031")) return Promise.reject(TOO_OLD);
    return showFreshInterstitial(this, { posId: ids.interstitial });
  }

  // ---- more games, behind a picture that floats over battles

  override createBoxPortalAd(): void {
    const { boxPortalAd: box } = this;
    if (!this.offers("createBoxPortalAd")) return;
    box.isShow = true;
    if (box.view) {
      this.openBox(box.view);
      return;
    }
    try {
      const ad: HostAd = this.handler?.createBoxPortalAd({
        posId: ids.portal,
        image: ids.portalPicture,
        marginTop: 450,
      });
      box.view = ad;
      ad.onError((error: unknown) => vq.log(error));
      // Who closes the page of games sees the picture again.
      for (const notice of ["onLoad", "onClose"]) ad[notice](() => this.openBox(ad));
    } catch (error) {
      vq.log(error);
    }
  }

  private async openBox(ad: HostAd): Promise<void> {
    const { boxPortalAd: box } = this;
    if (box.view !== ad || !box.isShow) return;
    try {
      await ad.show();
      box.isShowing = true;
    } catch (error) {
      vq.log(error);
    }
  }

  override hideBoxPortalAd(): void {
    const { boxPortalAd: box } = this;
    box.isShow = box.isShowing = false;
    quietly(() => box.view?.hide());
  }

  override destroyoxPortalAd(): void {
    const { boxPortalAd: box } = this;
    const ad = box.view;
    Object.assign(box, { view: undefined, isShow: false, isShowing: false });
    quietly(() => ad?.destroy());
  }
}
