/** The colour families of the interface; `deep` surrounds texts that lie on one. */
export const hues = {
  green: { face: 0x4cc35b, deep: 0x1b6b31 },
  yellow: { face: 0xffc533, deep: 0x9c5200 },
  blue: { face: 0x35abec, deep: 0x0e4a7b },
  red: { face: 0xf04b4b, deep: 0x861620 },
  purple: { face: 0x9a63ee, deep: 0x43208a },
  grey: { face: 0xa9bacb, deep: 0x4c6078 },
  navy: { face: 0x1f4c7c, deep: 0x14304e },
  coral: { face: 0xff7a59, deep: 0x97262c },
} as const;
export type Hue = keyof typeof hues;

/** Text on light panels. */
export const INK = 0x17304d;
/** Quieter text on light panels. */
export const SOFT_INK = 0x4a6a8c;
export const WHITE = 0xffffff;
/** Text that stands out on dark panels. */
export const CREAM = 0xfff0b0;
