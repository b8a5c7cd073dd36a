import { GameManager } from "./GameManager";

/** Notes the day's counters; answers later whether they are still those, or midnight has cleared them. */
export function sameDay(): () => boolean {
  const { lastDate } = GameManager.userManager.UserDaily;
  return () => GameManager.userManager.UserDaily.lastDate === lastDate;
}
