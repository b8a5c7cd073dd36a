import { AdAgentBase, type VideoAnswer } from "../AdAgentBase";
import type { HostAd } from "../hostAds";
import type { HostIds } from "../settings";
import type { HostVideo } from "./HostVideo";

/** What the agents of all hosts share: their ids, the version gate and the rewarded video. */
export abstract class HostAgent extends AdAgentBase {
  protected abstract readonly ids: HostIds;
  protected abstract readonly video: HostVideo;

  override init(): void {
    this.appId = this.ids.appId;
    this.version = this.ids.clientVersion;
    this.rewardedVideoAdUnitId = this.ids.video;
  }

  override isValid(version?: string): boolean {
    return Boolean(this.handler) && (!version || this.checkVersion(version));
  }

  /** The host is there, new enough and has this function. */
  protected offers(call: string, version?: string): boolean {
    return this.isValid(version) && typeof this.handler?.[call] === "function";
  }

  override createRewardedVideoAd(): HostAd | undefined {
    return this.video.create();
  }

  override preloadRewardedVideoAd(): void {
    this.video.preload();
  }

  override showRewardedVideo(_placement: string, done?: VideoAnswer): void {
    this.video.show(done);
  }
}
