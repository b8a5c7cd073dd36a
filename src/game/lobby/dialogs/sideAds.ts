import { BLOCK_ORIENTATION, BLOCK_SIZE, CUSTOM_INDEX } from "@/platform/platformTypes";
import type { BlockAdPlacement, TemplateAdPlacement } from "@/vq/scripts/UIView";

/** Advertisements of a host at both sides of a dialog. */
export const sideAds = (distance: number, y = 280): TemplateAdPlacement[] => [
  { x: -distance, y, type: CUSTOM_INDEX.CUSTOM_THREE_V, index: 3 },
  { x: distance, y, type: CUSTOM_INDEX.CUSTOM_THREE_V, index: 4 },
];

/** The same on a host whose advertisements are blocks of pictures. */
export const sideBlocks = (): BlockAdPlacement[] =>
  [-558, 420].map((x, i) => ({
    ...{ x, y: 250, index: 3 + i },
    ...{ size: BLOCK_SIZE.FOUR, orientation: BLOCK_ORIENTATION.VERTICAL },
  }));
