import { engine } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import { LONGEST_SILENCE } from "./agents/hostCalls";

/**
 * Keeps the player waiting for a video that was asked for: no screen has to think of a second tap meanwhile. A video
 * that comes after the player has lost patience is paid too, whatever he has left or taken by then. Answers what
 * ends the waiting.
 */
export function holdPlayer(): () => void {
  const { UImodel } = vq.ui;
  const video = {};
  engine.input.releaseAll();
  UImodel.showLoad();
  UImodel.activeBlockEvent(video);
  let isHeld = true;
  const release = () => {
    // A late answer must not hide the panel of something else.
    if (!isHeld) return;
    isHeld = false;
    engine.clock.cancel(limit);
    UImodel.cancelBlockEvent(video);
    UImodel.hideLoad();
  };
  const limit = engine.clock.after(LONGEST_SILENCE, release);
  return release;
}
