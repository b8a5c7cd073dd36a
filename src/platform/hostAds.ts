import type { SceneNode } from "@/engine";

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
  view?: unknown;
  isLoaded = false;
  isShow = false;
  isShowing = false;
  bannerNode?: SceneNode;
}

export class NativeADViewItem {
  view?: unknown;
  adIndex = 0;
  loadTime = 0;
  loadCount = 0;
  isLoading = false;
}

export class RewardADViewItem {
  view?: unknown;
  loadTime = 0;
  /** 0 well, 1 load error, 2 refused, 3 failed to create, 5 host too old. */
  errCode = 0;
  isLoaded = false;
  isLoading = false;
}

export class GamePortalADViewItem {
  view?: unknown;
  adUnitIdIndex = "";
  isLoaded = false;
  isLoading = false;
}

export class BoxPortalAdItem {
  view?: unknown;
  adUnitIdIndex = "";
  isShow = false;
  isShowing = false;
}
