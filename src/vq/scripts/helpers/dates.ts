import { engine } from "@/engine";
import { PrefixZero } from "./numbers";

const DAY = 86_400_000;
const two = (value: number) => String(value).padStart(2, "0");

/** Ten digits are seconds, everything else milliseconds. */
function toDate(time: number): Date {
  return new Date(String(time).length === 10 ? time * 1000 : time);
}

/** When a date of an operator's settings is, as "2022/04/18,00:00:00" in local time. */
export const parseDate = (text?: string) => new Date(String(text).replace(",", " ")).getTime();

/** The date and the clock as `timestampToTime` puts them together; the day has as many digits as told. */
export function timePieces(time: number, separator: string, dayDigits = 1) {
  const date = toDate(time);
  const day = `${String(date.getDate()).padStart(dayDigits, "0")} `;
  const hour = String(date.getHours());
  const minute = `:${two(date.getMinutes())}`;
  return {
    date: date.getFullYear() + separator + two(date.getMonth() + 1) + separator + day,
    day,
    clock: `${hour}${minute}:${two(date.getSeconds())}`,
    shortClock: hour + minute,
  };
}

/** Mode 1 date, 2 clock, 3 both, 4 hours and minutes. */
export function timestampToTime(time: number, mode = 1, separator = "-"): string {
  const { date, clock, shortClock } = timePieces(time, separator);
  return ["", date, clock, `${date}  :  ${clock}`, shortClock][mode] ?? "";
}

/**
 * Writes a date by a pattern of letters: y M d H (0 to 23) h (0 to 12) m s q (quarter) f (milliseconds).
 * A text alone is the pattern for now.
 */
export function dateFormat(date?: Date | number | string, pattern = "yyyy-MM-dd HH:mm:ss"): string {
  let text = typeof date === "string" ? date : pattern;
  const at = date === undefined || typeof date === "string" ? new Date(engine.now()) : new Date(date);
  const hours = at.getHours();
  const values: Record<string, number> = {
    y: at.getFullYear(),
    M: at.getMonth() + 1,
    d: at.getDate(),
    H: hours,
    h: hours > 12 ? hours - 12 : hours,
    m: at.getMinutes(),
    s: at.getSeconds(),
    q: Math.floor(at.getMonth() / 3) + 1,
    f: at.getMilliseconds(),
  };
  for (const [letter, value] of Object.entries(values)) {
    text = text.replace(new RegExp(`${letter}+`), (run) => {
      const padded = String(value).padStart(run.length, "0");
      return letter === "y" ? padded.slice(-run.length) : padded;
    });
  }
  return text;
}

/** Splits a time span; the seconds are rounded up and can therefore read 60. */
export function splitSpan(a: number, b: number) {
  let rest = Math.abs(b - a) / 1000;
  const take = (seconds: number) => {
    const count = Math.floor(rest / seconds);
    rest %= seconds;
    return count;
  };
  return {
    years: take(31_536_000),
    months: take(2_592_000),
    days: take(86_400),
    hours: take(3600),
    minutes: take(60),
    seconds: Math.ceil(rest),
  };
}

/** The time between two moments. Mode 1 years to days, 2 hours to seconds, 3 everything, 4 hours and minutes. */
export function interval(a: number, b: number, mode = 3): string {
  const span = splitSpan(a, b);
  const { years, months, days } = span;
  const date =
    (years ? `${years}:` : "") +
    (years || months ? `${months}:` : "") +
    (years || months || days ? `${days}:` : "");
  const shortClock = `${two(span.hours)}:${two(span.minutes)}:`;
  const clock = shortClock + two(span.seconds);
  return ["", date, clock, date + clock, shortClock][mode] ?? "";
}

/** Seconds as "MM:SS", rounded up. */
export function updateTime(seconds: number): string {
  const whole = Math.ceil(Math.max(0, seconds));
  return `${two(Math.floor(whole / 60))}:${two(whole % 60)}`;
}

export function TimeStampStr(seconds: number): string {
  return `${Math.floor(seconds / 60)}分${Math.floor(seconds % 60)}秒`;
}

/** Today, as "2021-07-06". */
export function getNowFormatDate(): string {
  const now = new Date(engine.now());
  return [now.getFullYear(), PrefixZero(now.getMonth() + 1, 2), PrefixZero(now.getDate(), 2)].join("-");
}

/** Calendar days from a to b. */
export function disDay(a: number, b: number): number {
  // Counted on dates without a time zone: a day with a clock change is still one day.
  const day = (time: number) => {
    const date = new Date(time);
    return Date.UTC(date.getFullYear(), date.getMonth(), date.getDate());
  };
  return (day(b) - day(a)) / DAY;
}

/** Calendar days between a and b, in either order. */
export function MathDirDay(a: number, b: number, _separator = "-"): number {
  return Math.abs(disDay(a, b));
}

/** Difference of the day numbers since 1970; days change at midnight UTC. */
export function timestampToDay(a: number, b: number): number {
  return Math.floor(b / DAY) - Math.floor(a / DAY);
}
