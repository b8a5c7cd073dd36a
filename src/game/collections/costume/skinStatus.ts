import { GameManager } from "@/game/services/GameManager";
import { SkinNeed } from "@/game/services/gameData";
import { videosFor } from "./skinVideos";

export interface SkinStatus {
  text: string;
  hue: "green" | "blue" | "yellow" | "purple" | "none";
  /** The picture before the text. */
  icon?: string;
  isOnTrial?: boolean;
}

/** The pack that would hold the featured skin. */
export const SKIN_PACK = 101;
const EVENTS: Partial<Record<SkinNeed, () => string>> = {
  [SkinNeed.SUPER_MODE]: () => "超级模式获得",
  [SkinNeed.DRAGON_BOAT]: () => "活动获得",
  [SkinNeed.PACK]: () => (GameManager.giftMgr.hasSkin(SKIN_PACK) ? "充值获得" : "限时获得"),
  [SkinNeed.PHARAOH]: () => "活动获得",
};

/** Tells at a glance whether a skin can be worn, or how far the player is on the way to it. */
export function skinStatus(id: number): SkinStatus {
  const { craftGuideMgr, propManager } = GameManager;
  const skin = GameManager.skinManager.getSkin(id);
  if (skin.isWear && (skin.isOwn || skin.times > 0)) return { text: "穿戴中", hue: "green" };
  if (skin.isOwn) return { text: "已获得", hue: "blue" };
  if (skin.times > 0) return { text: String(skin.times), hue: "yellow", isOnTrial: true };
  const needs = craftGuideMgr.CradGuideConf.get(id)?.needs ?? [];
  const event = needs.map(({ type }) => EVENTS[type]).find(Boolean);
  if (event) return { text: event(), hue: "none" };
  const videos = videosFor(id);
  if (videos) {
    const text = videos === 1 ? "永久获得" : `${skin.adCount}/${videos}`;
    return { text, hue: "purple", icon: "texture/commonUI/img_video" };
  }
  const { needDebris, curHasDebris } = craftGuideMgr.CraftGuideNeed(id);
  return { text: `${curHasDebris}/${needDebris}`, hue: "purple", icon: propManager.debrisImgPath(id) };
}
