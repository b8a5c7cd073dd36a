import { GameManager } from "@/game/services/GameManager";
import { vq } from "@/vq/scripts/vq";

/** One store's edition counts its videos by stage. */
export const videoSuffix = (): string =>
  vq.adMgr.isGOOGLE ? `_${GameManager.customManager.curLevelId}` : "";
