import { vq } from "@/vq/scripts/vq";

/** As after a heavy step. */
export function shakeScreen(): void {
  vq.event.trigger(vq.event.events.VibrationScreen, 2);
}
