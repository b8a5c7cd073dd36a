import { engine } from "@/engine";
import { vq } from "@/vq/scripts/vq";
import { UPLOAD_INDEX } from "../records/UPLOAD_INDEX";
import { UserDaily } from "../records/UserDaily";
import type { SaveRecords } from "./SaveRecords";

/** Do the two times lie on different dates of the local calendar? */
export function isOneDayAgo(a: number, b: number): boolean {
  const differ = new Date(a).toDateString() !== new Date(b).toDateString();
  if (differ) vq.log("====跨天");
  return differ;
}

/** Clears the day's counters when the date has changed. */
export function turnDay(records: SaveRecords, restartOnlineTime = true): void {
  const now = engine.now();
  const daily = records.UserDaily;
  if (!isOneDayAgo(now, daily.lastDate)) return;
  vq.log("每日重置刷新");
  Object.assign(daily, new UserDaily(), {
    lastDate: now,
    isUseAdTempLeft: daily.isUseAdTempLeft,
    rotaryAwardIndex: daily.rotaryAwardIndex + 1,
  });
  vq.common.todayVideoNum = vq.common.todayShareNum = 0;
  // Without an upload: it would be every open game at midnight.
  records.mark(UPLOAD_INDEX.UPLOAD_INDEX_DAILY);
  const { events } = vq.event;
  if (restartOnlineTime) vq.event.trigger(events.ON_ONLINE_INTERVAL);
  vq.event.trigger(events.CHANGE_SIGN_STATE);
  vq.event.trigger(events.REFRESH_REDPOINT);
}
