/**
 * Turns the share of time that has passed into the share of the change to show, for tweens to pick
 * by name. The bounce is four parabolas joined end to end, each later one shallower and nearer to
 * 1; bounceIn plays it backwards and upside down.
 */
const bounceOut = (t: number): number => {
  const n = 7.5625;
  const d = 2.75;
  if (t < 1 / d) return n * t * t;
  if (t < 2 / d) return n * (t - 1.5 / d) ** 2 + 0.75;
  if (t < 2.5 / d) return n * (t - 2.25 / d) ** 2 + 0.9375;
  return n * (t - 2.625 / d) ** 2 + 0.984375;
};

const back = 1.70158;
const backInOut = back * 1.525;

/** Curves from 0 to 1. */
export const easings = {
  linear: (t: number) => t,
  sineIn: (t: number) => 1 - Math.cos((t * Math.PI) / 2),
  sineOut: (t: number) => Math.sin((t * Math.PI) / 2),
  sineInOut: (t: number) => (1 - Math.cos(t * Math.PI)) / 2,
  quadIn: (t: number) => t * t,
  quadOut: (t: number) => t * (2 - t),
  cubicOut: (t: number) => 1 - (1 - t) ** 3,
  // Overshoots: at half time it is already near 1.09, then it settles back to 1.
  backOut: (t: number) => 1 + (t - 1) ** 2 * ((back + 1) * (t - 1) + back),
  backInOut: (t: number) =>
    t < 0.5
      ? ((2 * t) ** 2 * ((backInOut + 1) * 2 * t - backInOut)) / 2
      : ((2 * t - 2) ** 2 * ((backInOut + 1) * (2 * t - 2) + backInOut) + 2) / 2,
  bounceIn: (t: number) => 1 - bounceOut(1 - t),
  bounceOut,
  elasticOut: (t: number) =>
    t <= 0 ? 0 : t >= 1 ? 1 : 2 ** (-10 * t) * Math.sin(((t * 10 - 0.75) * 2 * Math.PI) / 3) + 1,
};

export type Easing = keyof typeof easings;
