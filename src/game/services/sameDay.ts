import { vq } from "@/vq/scripts/vq";
import { GameManager } from "./GameManager";
import { UPLOAD_INDEX } from "./records/UPLOAD_INDEX";

/** Notes the day's counters; answers later whether they are still those, or midnight has cleared them. */
export function sameDay(): () => boolean {
  const { userManager } = GameManager;
  const { lastDate } = userManager.UserDaily;
  return () => !lastDate || !userManager.isOneDayAgo(lastDate, userManager.UserDaily.lastDate);
}

/**
 * What a video pays counts for the day on which it was asked for. If midnight comes meanwhile, it is paid by the old
 * day's counters, and the new day keeps all that it offers.
 */
export function onItsDay(pay: () => void): () => void {
  const { userManager } = GameManager;
  const asked = structuredClone(userManager.UserDaily);
  const isSameDay = sameDay();
  return () => {
    if (isSameDay()) {
      pay();
      return;
    }
    // The record itself stays the same: it may be on its way to the cloud.
    const { UserDaily } = userManager;
    const today = { ...UserDaily };
    Object.assign(UserDaily, asked);
    try {
      pay();
    } finally {
      Object.assign(UserDaily, today);
      // The payment may have written the old day to the device.
      userManager.asyncFlushData(UPLOAD_INDEX.UPLOAD_INDEX_DAILY, false);
    }
    // Screens have drawn the old counters meanwhile.
    vq.event.trigger(vq.event.events.CHANGE_SIGN_STATE);
    vq.event.trigger(vq.event.events.REFRESH_REDPOINT);
  };
}
