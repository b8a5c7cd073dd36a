import type { SceneNode } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import { AdAgentBase, type VideoAnswer } from "../AdAgentBase";
import type { HostAd, HostObject } from "../hostAds";
import { askHost } from "../hostObject";
import type { HostIds } from "../settings";
import type { HostBanner } from "./HostBanner";
import type { HostVideo } from "./HostVideo";
import { UNSUPPORTED } from "./hostCalls";

/** What the agents of all hosts share: their ids, the version gate, the rewarded video and the banner. */
export abstract class HostAgent extends AdAgentBase {
  protected abstract readonly ids: HostIds;
  protected abstract readonly video: HostVideo;
  /** Missing where the game shows none. */
  protected readonly banner?: HostBanner;

  override init(): void {
    this.appId = this.ids.appId;
    this.version = this.ids.clientVersion;
    this.rewardedVideoAdUnitId = this.ids.video;
  }

  override isValid(version?: string): boolean {
    try {
      return Boolean(this.handler) && (!version || this.checkVersion(version));
    } catch (error) {
      // A host that can't even tell its version is asked for nothing that needs one.
      vq.log(error);
      return false;
    }
  }

  /** The host is there, new enough and has this function. */
  protected offers(call: string, version?: string): boolean {
    return this.isValid(version) && typeof this.handler?.[call] === "function";
  }

  /** Answers once, whatever the host does; fails as the host does, and where it doesn't offer this. */
  protected async ask(call: string, options?: object, version?: string): Promise<HostObject> {
    if (!this.offers(call, version)) throw UNSUPPORTED;
    return askHost(this.handler!, call, options);
  }

  override createRewardedVideoAd(): HostAd | undefined {
    return this.video.create();
  }

  override preloadRewardedVideoAd(): void {
    this.video.preload();
  }

  override showRewardedVideo(_placement: string, done?: VideoAnswer): void {
    this.video.show(done).catch((error) => {
      vq.log(error);
      this.video.fail();
    });
  }

  /** Makes it ahead, unseen. */
  override createBannerAd(): void {
    if (!this.bannerAd.view) this.banner?.create();
  }

  override setBannerStyle(follows: boolean, node: SceneNode | null): void {
    this.banner?.follow(follows, node);
  }

  override showBanner(): void {
    this.banner?.show();
  }

  override hideBanner(): void {
    this.banner?.hide();
  }

  override destroyBanner(): void {
    this.banner?.destroy();
  }

  override udpateBanner(): void {
    this.banner?.renew();
  }
}
