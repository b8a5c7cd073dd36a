import { engine } from "@/engine";
import type { Box } from "@/vq/scripts/moveInto";
import type { UIView } from "@/vq/scripts/UIView";
import { vq } from "@/vq/scripts/vq";
import { BLOCK_ORIENTATION, PLATFORMS_TYPE } from "./platformTypes";

/** What hosts' banners take of the window's lower edge, in its pixels. */
const BANNERS: { [Host in PLATFORMS_TYPE]?: number } = {
  [PLATFORMS_TYPE.PLATFORMS_TYPE_WX]: 75,
  [PLATFORMS_TYPE.PLATFORMS_TYPE_QQ]: 110,
  [PLATFORMS_TYPE.PLATFORMS_TYPE_OPPO]: 90,
  [PLATFORMS_TYPE.PLATFORMS_TYPE_HW]: 90,
  [PLATFORMS_TYPE.PLATFORMS_TYPE_GOOGLE]: 60,
};

/** How far advertisements at a screen's sides reach to the left and right of their places, in the same pixels. */
const TEMPLATE = [33, 40];
const BLOCK = [0, 65];

/** What the host's advertisements leave of a screen. */
export function freeRoom({ bannerInfo, exports = [], blockAd = [] }: UIView): Box {
  const { adMgr, common, ui } = vq;
  const { width, height, frameWidth } = engine.screen;
  const room = { left: -width / 2, right: width / 2, bottom: -height / 2, top: height / 2 };
  if (common.isBuyRemoveAd) return room;
  const pixel = width / frameWidth;
  if (bannerInfo?.showBannar) room.bottom += pixel * (BANNERS[adMgr.platformType] ?? 0);
  if (!ui.isFinishGuide) return room;
  const columns = blockAd.filter(({ orientation }) => orientation === BLOCK_ORIENTATION.VERTICAL);
  const places = adMgr.isWX ? exports : adMgr.isQQ ? columns : [];
  const [before, after] = adMgr.isWX ? TEMPLATE : BLOCK;
  for (const { x } of places) {
    if (x < 0) room.left = Math.max(room.left, x + pixel * after);
    else room.right = Math.min(room.right, x - pixel * before);
  }
  return room;
}
