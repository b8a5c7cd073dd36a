import { CUSTOM_INDEX } from "@/platform/platformTypes";
import type { TemplateAdPlacement } from "@/vq/scripts/UIView";

/** Advertisements of a host at both sides of a dialog. */
export const sideAds = (distance: number, y = 280): TemplateAdPlacement[] => [
  { x: -distance, y, type: CUSTOM_INDEX.CUSTOM_THREE_V, index: 3 },
  { x: distance, y, type: CUSTOM_INDEX.CUSTOM_THREE_V, index: 4 },
];
