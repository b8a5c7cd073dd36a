import type { Point } from "@/engine";
import { engine } from "@/engine";
import { MathDirDay, splitSpan, timePieces, updateTime } from "./helpers/dates";
import { isEqual } from "./helpers/geometry";
import { clampNumber, mathAbsBetweenNum, randomByWeight, randomNum } from "./helpers/numbers";
import { RandomSeed } from "./RandomSeed";

const two = (value: number) => String(value).padStart(2, "0");

/** Operations on angles, numbers and times. */
export class VqMath {
  static randomByWeight = randomByWeight;

  randomNum = randomNum;
  mathAbsBetweenNum = mathAbsBetweenNum;
  clampNumber = clampNumber;
  MathDirDay = MathDirDay;
  isEqualVec2 = isEqual;
  /** Seconds as "MM:SS", rounded up. */
  formatTime = updateTime;

  changeAngle(radians: number): number {
    return (radians * 180) / Math.PI;
  }

  changeRadian(degrees: number): number {
    return (degrees / 180) * Math.PI;
  }

  getRadian(a: Point, b: Point): number {
    return Math.atan2(b.y - a.y, b.x - a.x);
  }

  isRangeIn(value: number, a: number, b: number): boolean {
    return clampNumber(value, a, b) === value;
  }

  /** Narrow and wide characters of a text. */
  getBytesLength(text: string): { enCount: number; chCount: number } {
    const enCount = text.split("").filter((letter) => letter.charCodeAt(0) <= 255).length;
    return { enCount, chCount: text.length - enCount };
  }

  /** Style 1 date, 2 clock, 3 both, 4 hours and minutes, 5 date and 4, 6 day and clock. */
  timestampToTime(time: number, style = 1, separator = "-"): string {
    const { date, day, clock, shortClock } = timePieces(time, separator, 2);
    const both = `${date}  :  `;
    return ["", date, clock, both + clock, shortClock, both + shortClock, `${day}:${clock}`][style] ?? "";
  }

  /** A duration. Style 0 minutes and seconds, 1 from hours, 2 from days, 3 days; `colons` other than 0 drops the words. */
  timeStampStr(time: number, style = 0, colons = 0): string {
    const seconds = Math.trunc(time);
    const minutes = Math.trunc(seconds / 60);
    const hours = Math.trunc(minutes / 60);
    const days = Math.trunc(hours / 24);
    if (style === 3) return `${days}天`;
    const parts = [
      two(days),
      two(style === 1 ? hours : hours % 24),
      two(style === 0 ? minutes : minutes % 60),
      two(seconds % 60),
    ];
    const first = [2, 1, 0][style];
    if (first === undefined) return "";
    const units = ["天", "时", "分", "秒"];
    const shown = parts.slice(first);
    return colons ? shown.join(":") : shown.map((part, i) => part + units[first + i]).join("");
  }

  /** The time between two moments. Style 1 date, 2 clock, 3 both, 4 hours and minutes, 5 days and hours, 6 from months to hours. */
  interval(a: number, b: number, style = 3, colons = true): string {
    const span = splitSpan(a, b);
    const unit = (word: string) => (colons ? ":" : word);
    const year = span.years ? span.years + unit("年") : "";
    const month = year || span.months ? span.months + unit("月") : "";
    const day = month || span.days ? two(span.days) + unit("日") : "";
    const hour = two(span.hours) + unit("时");
    const minute = two(span.minutes) + unit("分");
    const second = two(span.seconds) + (colons ? "" : "秒");
    const date = year + month + day;
    const clock = hour + minute + second;
    return ["", date, clock, date + clock, hour + minute, day + hour, month + day + hour][style] ?? "";
  }

  /** Whole years of the holder of an identity number; not a number for one that has no date. */
  getAge(identity: string): number {
    const digits = (from: number, to: number) => Number(identity.slice(from, to));
    let birth: [year: number, month: number, day: number];
    if (identity.length === 18) birth = [digits(6, 10), digits(10, 12), digits(12, 14)];
    else if (identity.length === 15) {
      const year = digits(6, 8);
      birth = [year + (year < 10 ? 2000 : 1900), digits(8, 10), digits(10, 12)];
    } else return Number.NaN;
    const now = new Date(engine.now());
    const months = now.getMonth() + 1 - birth[1];
    const isBefore = months < 0 || (months === 0 && now.getDate() < birth[2]);
    return now.getFullYear() - birth[0] - (isBefore ? 1 : 0);
  }

  getRandomSeed(seed: number): RandomSeed {
    return new RandomSeed(seed);
  }
}
