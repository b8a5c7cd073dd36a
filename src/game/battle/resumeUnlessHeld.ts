import { vq } from "@/vq/scripts/vq";

/** Ends a pause that the player didn't make: under a menu, an offer, a result or the reconnect dialog the battle stays still. */
export function resumeUnlessHeld(): void {
  const { event, ui } = vq;
  const { option, useTipView, selectPower, waitTime, gameResult, disconnectView } = ui.views;
  const holders = [option, useTipView, selectPower, waitTime, gameResult, disconnectView];
  if (!holders.some((view) => ui.isShowing(view))) event.trigger(event.events.Game_Resume);
}
