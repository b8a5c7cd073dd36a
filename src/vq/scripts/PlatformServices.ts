import type { Point, SceneNode } from "@/engine";
import type { Box } from "./moveInto";
import type { NativeAdPlacement, UIView } from "./UIView";

/**
 * What the framework itself asks of the platform layer above it. That layer adds its own classes to these
 * interfaces (`declare module "@/vq/scripts/PlatformServices"`), so the whole game sees all their operations.
 */
export interface AdServices {
  readonly isTT: boolean;
  readonly isWX: boolean;
  readonly isQQ: boolean;
  readonly isHW: boolean;
  readonly isGOOGLE: boolean;
  readonly isNativeAD: boolean;
  init(): void;
  fitScreen(): void;
  onUpdateTick(dt: number): void;
  onEnterForeground(): void;
  onEnterBackground(): void;
  offTouchEvent(): void;
  vorrelTrack(name: string | undefined): void;

  freeRoom(view: UIView): Box;
  showBanner(): void;
  hideBanner(): void;
  setBannerStyle(needReset: boolean, node: SceneNode | null): void;
  showCustomAd(type: number, index: number, at: Point): void;
  hideCustomAd(): void;
  loadNativeAd(slot: number): void;
  showNativeAd(placement: NativeAdPlacement, parent: SceneNode): void;
  hideNativeAd(): void;
  showBlockAd(name: string, size: number, orientation: string, at: Point, index: number): void;
  hideBlockAd(): void;
}

// biome-ignore lint/suspicious/noEmptyInterface: filled by the platform layer
export interface AccountServices {}
// biome-ignore lint/suspicious/noEmptyInterface: filled by the platform layer
export interface AnalyticsServices {}
// biome-ignore lint/suspicious/noEmptyInterface: filled by the platform layer
export interface RecorderServices {}

/** The advertising kit of the channel on which the game is published. */
export interface ChannelKit {
  showTemplateAd(show: boolean, kind: number, index: number): void;
  showLuckyBox(): void;
  /** Puts buttons of its own into a row of the home screen. Not every kit has any. */
  addHomeButtons?(row: SceneNode): void;
}

/** Makes or finds the services of the game that starts now. */
export interface PlatformFactories {
  vorrelSDK(): AccountServices;
  aldSdk(): AnalyticsServices;
  adMgr(): AdServices;
  ttRecorder(): RecorderServices;
  channelKit(): ChannelKit;
}
