import { vq } from "@/vq/scripts/vq";

/** Seconds. */
const COUNTDOWN = 3;

/** Gives the player some seconds to find back into the battle after a video. */
export function getReady(go: () => void): void {
  const { event, ui } = vq;
  // A late video may find the battle going on.
  event.trigger(event.events.Game_Pause);
  ui.open(ui.views.waitTime, COUNTDOWN, () => {
    event.trigger(event.events.Game_Resume);
    go();
  });
}
