import { engine } from "@/engine";
import { disDay, parseDate } from "@/vq/scripts/helpers/dates";
import { format } from "@/vq/scripts/helpers/format";
import { LanguageManager } from "@/vq/scripts/LanguageManager";

/** From when until when something runs, as operators write it: "2021/06/11,00:00:00" in local time. */
export type EventWindow = readonly string[];

export const ends = (window: EventWindow) => [parseDate(window[0]!), parseDate(window[1]!)] as const;

/** Both ends lie inside. */
export function isWithin(window: EventWindow): boolean {
  const [from, until] = ends(window);
  const now = engine.now();
  return from <= now && now <= until;
}

/** Has it ended, or not begun? Of dates that can't be read nobody knows. */
export function isOutside(window: EventWindow): boolean {
  const [from, until] = ends(window);
  const now = engine.now();
  return now < from || now > until;
}

/** Calendar days until the end; 0 on the last one. */
export const daysLeft = (window: EventWindow): number => disDay(engine.now(), ends(window)[1]);

/** The window's days in the player's language. */
export function getActDate(window: EventWindow): string {
  const text = (key: string) => LanguageManager.instance.getText(key);
  const days = ends(window)
    .map((time) => new Date(time))
    .flatMap((date) => [`${date.getMonth() + 1}月`, `${date.getDate()}号`]);
  return format(text("活动时间：%s%s-%s%s"), ...days.map(text));
}
