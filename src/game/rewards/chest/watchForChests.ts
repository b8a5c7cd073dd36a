import { GameManager } from "@/game/services/GameManager";
import { onItsDay } from "@/game/services/sameDay";
import { vq } from "@/vq/scripts/vq";
import { videoSuffix } from "../videoSuffix";

/** Plays the one video of a visit to the chest room, which brings more openings and the day's gold. */
export function watchForChests(openings: number): void {
  const { boxRewardManager } = GameManager;
  const watched = onItsDay(() => {
    const { event, ui } = vq;
    boxRewardManager.freeTimes += openings;
    boxRewardManager.videoState = true;
    if (ui.isShowing(ui.views.boxRewardView)) event.trigger(event.events.UPDATE_BOX_STATE);
    // The video came late, and the player had left the room.
    else ui.open(ui.views.rewardView, boxRewardManager.openRest());
  });
  vq.adMgr.playRewardVideo("OpenBoxVideo", videoSuffix(), watched);
}
