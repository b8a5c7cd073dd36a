import { vq } from "@/vq/scripts/vq";

/** Ends a pause that the player didn't make: under a menu, an offer or a result the battle stays still. */
export function resumeUnlessHeld(): void {
  const { event, ui } = vq;
  const { option, useTipView, selectPower, waitTime, gameResult } = ui.views;
  const holders = [option, useTipView, selectPower, waitTime, gameResult];
  if (!holders.some((view) => ui.isShowing(view))) event.trigger(event.events.Game_Resume);
}
