import type { PlatformFactories } from "@/vq/scripts/PlatformServices";
import { Admanager } from "./Admanager";
import { AldSDK } from "./AldSDK";
import { SponsorKit } from "./sponsor/SponsorKit";
import { TTRecorder } from "./TTRecorder";
import { VorrelSDK } from "./VorrelSDK";

declare module "@/vq/scripts/PlatformServices" {
  interface AdServices extends Admanager {}
  interface AccountServices extends VorrelSDK {}
  interface AnalyticsServices extends AldSDK {}
  interface RecorderServices extends TTRecorder {}
  interface ChannelKit {
    /** Calls `earned` once the video was watched to its end, `closed` when it ends without that. */
    showRewardedVideo(placement: string, earned: () => void, closed?: () => void): void;
  }
}

/** The platform layer as the framework takes it. */
export const platformServices: PlatformFactories = {
  vorrelSDK: VorrelSDK.getInstance,
  aldSdk: AldSDK.getInstance,
  adMgr: Admanager.getInstance,
  ttRecorder: TTRecorder.getInstance,
  channelKit: () => new SponsorKit(),
};
