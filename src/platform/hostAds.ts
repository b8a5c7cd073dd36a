import type { SceneNode } from "@/engine";

/** A host's global object. Its functions are looked up at each call, since older hosts lack some of them. */
// biome-ignore lint/suspicious/noExplicitAny: hosts take and answer what their interfaces say
export type HostObject = Record<string, any>;

/** An advertisement that a host has made, with its notices as `onLoad`, `offLoad` and so on. */
export type HostAd = HostObject;

export type ScreenRect = ReturnType<SceneNode["worldBounds"]>;

export interface HostTouchEvent {
  changedTouches: { clientX: number; clientY: number }[];
}

/** What an agent keeps of each kind of host advertisement. */
export class BannerViewItem {
  showTime = 0;
  showCount = 0;
  loadFailCount = 0;
  /** It must follow a node of the screen. */
  bNeedStyle = false;
  left = 0;
  top = 0;
  width = 0;
  height = 0;
  view?: HostAd;
  isLoaded = false;
  isShow = false;
  isShowing = false;
  bannerNode?: SceneNode;
}

export class NativeADViewItem {
  view?: HostAd;
  adIndex = 0;
  loadTime = 0;
  loadCount = 0;
  isLoading = false;
}

export class RewardADViewItem {
  view?: HostAd;
  loadTime = 0;
  /** 0 well, 1 load error, 2 refused, 3 failed to create, 5 host too old. */
  errCode = 0;
  isLoaded = false;
  isLoading = false;
}

export class GamePortalADViewItem {
  view?: HostAd;
  adUnitIdIndex = "";
  isLoaded = false;
  isLoading = false;
}

export class BoxPortalAdItem {
  view?: HostAd;
  adUnitIdIndex = "";
  isShow = false;
  isShowing = false;
}
