import { vq } from "@/vq/scripts/vq";

/** Has the screens show what the main record holds now. */
export function showMainRecord(): void {
  const { events } = vq.event;
  for (const event of [
    events.UPDATE_GOLD,
    events.UPDATE_POWER,
    events.UPDATE_SHELL,
    events.UPDATE_HEART,
    events.UPDATE_POWERFULLDEBRIS,
    events.refreshTentacle,
  ])
    vq.event.trigger(event);
}
