import { engine } from "@/engine";
import type { NativeAdItem } from "@/vq/scripts/remoteRecords";
import { vq } from "@/vq/scripts/vq";
import type { Done, Report } from "../AdAgentBase";
import type { HostAd, NativeADViewItem } from "../hostAds";
import { HostAgent } from "./HostAgent";
import { LONGEST_SILENCE, passOn, quietly, told } from "./hostCalls";

const SECOND = 1000;

export interface NativeEntry {
  adId: string;
  /** Who advertises, on some hosts. */
  source?: string;
  title: string;
  desc: string;
  icon?: string;
  imgUrlList?: string[];
}

/**
 * Quick games run on a phone maker's own system. Its versions are whole numbers, and it delivers native
 * advertisements as data, which the game draws itself.
 */
export abstract class QuickGameAgent extends HostAgent {
  static {
    passOn(QuickGameAgent, {
      setKeepScreenOn: {},
      vibrateShort: {},
      setClipboardData: {},
      navigateToMiniProgram: {
        call: "navigateToMiniGame",
        pass: (pkgName, _path, _extraData, _envVersion, done) => [{ pkgName, ...told(done) }],
      },
    });
  }

  /** The host's first version with native advertisements. */
  protected abstract readonly nativeSince: string;

  /** What the host is asked with for a slot's advertisement; nothing for a slot that has none. */
  protected abstract nativeId(slot: number): Record<string, string> | undefined;

  override init(): void {
    super.init();
    this.nativeAD.forEach((slot, index) => {
      slot.adIndex = index;
    });
  }

  override checkVersion(version: string): boolean {
    return Number(this.handler?.getSystemInfoSync?.().platformVersionCode) >= Number(version);
  }

  // ---- native advertisements

  override createNativeAd(index: number, done?: Done): void {
    const slot = this.nativeAD[index];
    const id = this.nativeId(index);
    if (slot.view) {
      this.reLoadNativeAd(slot, done);
      return;
    }
    // Whatever becomes of it, the next attempt has to wait.
    slot.loadTime = engine.now();
    slot.isLoading = false;
    if (!id || !this.offers("createNativeAd", this.nativeSince)) {
      done?.(false);
      return;
    }
    try {
      const ad: HostAd = this.handler!.createNativeAd(id);
      slot.view = ad;
      slot.loadCount = 1;
      ad.onLoad((answer?: { adList?: NativeEntry[] }) => {
        this.takeNativeAd(slot, answer?.adList?.[0]);
        slot.isLoading = false;
        slot.loadTime = engine.now();
        done?.(true);
        done = undefined;
      });
      ad.onError((error: unknown) => {
        vq.log(error);
        slot.isLoading = false;
        slot.loadTime = engine.now();
        done?.(false);
        done = undefined;
      });
      this.loadNativeAd(slot);
    } catch (error) {
      vq.log(error);
      slot.isLoading = false;
      done?.(false);
    }
  }

  /** The slots whose cards show what came for one slot. */
  protected cardsOf(slot: NativeADViewItem): number[] {
    return [slot.adIndex];
  }

  protected describe({ adId, title, desc, icon = "", imgUrlList = [] }: NativeEntry): NativeAdItem {
    return { adId, title, desc, icon: imgUrlList[0] ?? icon, isShow: false, isClick: false };
  }

  /** Remembers what came and has the screens show it. */
  protected takeNativeAd(slot: NativeADViewItem, entry?: NativeEntry): void {
    if (!entry) return;
    const ad = this.describe(entry);
    for (const card of this.cardsOf(slot)) vq.common.nativeAdData.adData[card] = ad;
    vq.adMgr.reportNativeAdShow(slot.adIndex, ad.adId);
    engine.events.emit("UPDATE_NATIVE_AD", 3, slot.adIndex);
  }

  loadNativeAd(slot: NativeADViewItem): void {
    if (!slot.view || !this.isValid(this.nativeSince)) return;
    slot.loadTime = engine.now();
    slot.isLoading = true;
    slot.loadCount++;
    // A host that never answers must not end the reloading.
    engine.clock.after(LONGEST_SILENCE, () => {
      slot.isLoading = false;
    });
    quietly(() => slot.view?.load());
  }

  override reLoadNativeAd(slot: NativeADViewItem, done?: Done): void {
    if (!slot.view) {
      this.createNativeAd(slot.adIndex, done);
      return;
    }
    this.loadNativeAd(slot);
    done?.(true);
  }

  override reportNativeAdShow(slot: number, adId: string): void {
    if (this.isValid(this.nativeSince)) quietly(() => this.nativeAD[slot].view?.reportAdShow({ adId }));
  }

  override reportNativeAdClick(slot: number, adId: string): void {
    if (this.isValid(this.nativeSince)) quietly(() => this.nativeAD[slot].view?.reportAdClick({ adId }));
  }

  /** Is its advertisement missing, or has it been there long enough? */
  protected checkNativeADUpdate({ loadTime }: NativeADViewItem): boolean {
    return engine.now() - loadTime >= this.nativeInterval * SECOND;
  }

  protected get nativeInterval(): number {
    return this.NATIVE_RELOAD_INTERVAL;
  }

  /** Loads advertisements, and replaces them from time to time, in the slots that the operators' switches name. */
  protected renewNativeAds(): void {
    const { openBannerAD, loadNativeAD } = vq.common.DynamicData;
    for (const [index, slot] of this.nativeAD.entries()) {
      if (openBannerAD[index] !== 1 || slot.isLoading || !this.checkNativeADUpdate(slot)) continue;
      slot.isLoading = true;
      engine.clock.after(loadNativeAD[index] * SECOND, () => this.reLoadNativeAd(slot));
    }
  }

  // ---- shortcut

  /** 1 added, 2 not. */
  override createShortCut(done?: Report): void {
    this.ask("installShortcut").then(
      () => done?.(1),
      () => done?.(2),
    );
  }

  /** 0 not there, 3 there, 2 unknown. */
  override checkShortCut(done?: Report): void {
    this.ask("hasShortcutInstalled").then(
      (isThere: unknown) => done?.(isThere ? 3 : 0),
      () => done?.(2),
    );
  }
}
