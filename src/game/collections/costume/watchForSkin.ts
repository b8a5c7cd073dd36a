import { videoSuffix } from "@/game/rewards/videoSuffix";
import { vq } from "@/vq/scripts/vq";
import { addVideo } from "./skinVideos";

/** Plays a video for a skin. The player may choose another one meanwhile; this one gets the reward. */
export function watchForSkin(id: number, done: (watched: number) => void): void {
  const { adMgr, event } = vq;
  adMgr.dotSendEvent("videGetSkin", { start: String(id) });
  adMgr.playRewardVideo("seeVideoGetSkin", videoSuffix(), () => {
    const watched = addVideo(id);
    adMgr.dotSendEvent("videGetSkin", { success: String(id) });
    event.trigger(event.events.RefreshBuySkin, id);
    done(watched);
  });
}
