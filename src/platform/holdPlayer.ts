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
  UImodel.showLoad(undefined, video);
  UImodel.activeBlockEvent(video);
  const release = () => {
    engine.clock.cancel(limit);
    UImodel.cancelBlockEvent(video);
    UImodel.hideLoad(video);
  };
  const limit = engine.clock.after(LONGEST_SILENCE, release);
  return release;
}
