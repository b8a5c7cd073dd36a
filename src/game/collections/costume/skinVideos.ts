import { GameManager } from "@/game/services/GameManager";
import { SkinNeed } from "@/game/services/gameData";

/** Needs of a recipe that are met by watching. */
const BY_VIDEO = [SkinNeed.VIDEOS, SkinNeed.FEATURED];

/** How many videos bring a skin; 0 when none do. */
export function videosFor(id: number): number {
  const needs = GameManager.craftGuideMgr.CradGuideConf.get(id)?.needs ?? [];
  return needs.findLast(({ type }) => BY_VIDEO.includes(type))?.count ?? 0;
}

/** Another video for a skin; enough of them make it the player's own. Answers their number. */
export function addVideo(id: number): number {
  const { skinManager } = GameManager;
  const watched = skinManager.addSkinAdCount(id);
  if (watched >= videosFor(id)) skinManager.setSkin(id, 0, 0, true);
  return watched;
}
