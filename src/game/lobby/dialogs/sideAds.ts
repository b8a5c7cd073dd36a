import { CUSTOM_INDEX } from "@/platform/platformTypes";
import type { TemplateAdPlacement } from "@/vq/scripts/UIView";

/** Advertisements of a host at both sides of a dialog. */
export const sideAds = (distance: number): TemplateAdPlacement[] => [
  { x: -distance, y: 280, type: CUSTOM_INDEX.CUSTOM_THREE_V, index: 3 },
  { x: distance, y: 280, type: CUSTOM_INDEX.CUSTOM_THREE_V, index: 4 },
];
