import { engine } from "@/engine";

const suffixes = "K M B T AA AB AC AD AE AF AG AH AI AJ AK AL AM AN AO AP AQ AR".split(" ");

/** A whole number between two others. Both ends can occur, each half as often as those between. */
export function randomNum(a: number, b: number): number {
  return a + Math.round(engine.random() * (b - a));
}

/** An index, drawn with a chance in proportion to its weight; 0 when there is nothing to draw from. */
export function randomByWeight(weights: number[]): number {
  const sum = weights.reduce((total, weight) => total + weight, 0);
  const drawn = engine.random() * sum;
  let reached = 0;
  const index = weights.findIndex((weight) => (reached += weight) > drawn);
  return Math.max(0, index);
}

/** Shuffles a list in place. */
export function randomSort<T>(list: T[]): T[] {
  for (let i = list.length - 1; i > 0; i--) {
    const other = Math.floor(engine.random() * (i + 1));
    [list[i], list[other]] = [list[other]!, list[i]!];
  }
  return list;
}

export const abs = Math.abs;

/** The difference of the magnitudes: −3 and 3 give 0. */
export function mathAbsBetweenNum(a: number, b: number): number {
  return Math.abs(Math.abs(a) - Math.abs(b));
}

/** The bounds may come in either order. */
export function clampNumber(value: number, a: number, b: number): number {
  return Math.min(Math.max(a, b), Math.max(Math.min(a, b), value));
}

/** Short text of a large number, as "1.23M". */
export function formatter(value: number, digits = 2): string {
  for (let n = suffixes.length; n > 0; n--) {
    if (value >= 1000 ** n) return Number((value / 1000 ** n).toFixed(digits)) + suffixes[n - 1]!;
  }
  return String(Number(value.toFixed(digits)));
}

/** The last `width` digits, filled up with zeros: 5 gives "05", 100 gives "00". */
export function PrefixZero(value: number, width: number): string {
  return (charString("0", width) + value).slice(-width);
}

export function charString(text: string, count: number): string {
  return text.repeat(count);
}
