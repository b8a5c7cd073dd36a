import type { Curve } from "@/engine/skeleton/SkeletonData";

/** Times in seconds and values, in turn: `[0, 0, 0.2, -15, 0.4, 0]`. The same time twice makes a jump. */
export type Keys = readonly number[];

/**
 * A soft line through keys: it rests at the first, the last and every turning point and passes the others
 * without a halt, as a swung thing does. It never goes beyond its keys.
 */
export function through(keys: Keys, duration: number, shift = 0): Curve {
  const count = keys.length / 2;
  const time = (i: number) => keys[i * 2]! + (i > 0 ? shift : 0);
  const value = (i: number) => keys[i * 2 + 1]!;
  const slope = (i: number) => (value(i + 1) - value(i)) / Math.max(time(i + 1) - time(i), 1e-6);
  const tangents = Array.from({ length: count }, (_, i) => {
    if (i === 0 || i === count - 1 || time(i) === time(i - 1) || time(i) === time(i + 1)) return 0;
    const before = slope(i - 1);
    const after = slope(i);
    return before * after <= 0 ? 0 : (2 * before * after) / (before + after);
  });
  return (at) => {
    const now = at * duration;
    if (now <= time(0)) return value(0);
    let i = count - 1;
    while (i > 0 && time(i) > now) i--;
    if (i === count - 1) return value(i);
    const length = time(i + 1) - time(i);
    const t = (now - time(i)) / length;
    const t2 = t * t;
    const t3 = t2 * t;
    return (
      value(i) * (2 * t3 - 3 * t2 + 1) +
      tangents[i]! * length * (t3 - 2 * t2 + t) +
      value(i + 1) * (3 * t2 - 2 * t3) +
      tangents[i + 1]! * length * (t3 - t2)
    );
  };
}
