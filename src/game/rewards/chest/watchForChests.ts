import { GameManager } from "@/game/services/GameManager";
import { vq } from "@/vq/scripts/vq";
import { videoSuffix } from "../videoSuffix";

/** Plays the one video of a visit to the chest room, which brings more openings and the day's gold. */
export function watchForChests(openings: number): void {
  vq.adMgr.playRewardVideo("OpenBoxVideo", videoSuffix(), () => {
    const { boxRewardManager } = GameManager;
    if (boxRewardManager.videoState || !vq.ui.isShowing(vq.ui.views.boxRewardView)) return;
    boxRewardManager.freeTimes += openings;
    boxRewardManager.videoState = true;
    vq.event.trigger(vq.event.events.UPDATE_BOX_STATE);
  });
}
