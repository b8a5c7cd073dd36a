import { PLAIN_CLAW } from "@/game/services/gameData";
import type { ClawRow } from "@/game/services/rows/heroRows";

/** Width, and height above the root, of each kind as it is drawn in battle; a skin is as large as its kind. */
const SIZES: Record<string, [width: number, height: number]> = {
  tentacle: [86, 131],
  lobster: [80, 176],
  crab: [87, 164],
  chicken: [74, 182],
  snake: [74, 187],
  bee: [112, 191],
  penguin: [92, 162],
  cobra: [100, 194],
  queen_bee: [140, 223],
  porcupine: [118, 194],
  superchicken: [104, 215],
  kingcobra: [148, 198],
  trex: [112, 184],
  turtle: [122, 165],
  frog: [98, 163],
  angler: [128, 214],
  firefly: [128, 217],
  sawshark: [128, 231],
  pelican: [109, 209],
  supersnake: [162, 228],
  snappingturtle: [160, 200],
  elephant: [170, 230],
  narwhal: [132, 305],
  dragon: [176, 215],
};
/** Where all tentacles end. */
const TIPS = 251;
/** The arm's picture, and how much of it the tentacle above covers. */
const ARM = { length: 190, overlap: 37 };
const HEAD = 75;

/** 0 up to six tentacles, 1 from sixteen on. */
const crowd = (count: number) => Math.min(1, Math.max(0, (count - 6) / 10));

/** The head gives way to many tentacles. */
export const headScale = (count: number): number => (80 - 18 * crowd(count)) / HEAD;

interface Reach {
  scale: number;
  width: number;
  /** The tentacle's root, from the octopus's middle. */
  root: number;
  /** The arm between them. */
  arm: { y: number; scaleX: number; scaleY: number };
}

/** How a tentacle is drawn so that it reaches the window's rim and leaves room for its neighbours. */
export function clawReach({ id, res }: ClawRow, count: number): Reach {
  const [width, height] = SIZES[res] ?? SIZES.tentacle;
  const full = crowd(count);
  const scale = Math.min(1.36 - 0.7 * full, (188 - 48 * full) / height, 1400 / (count * width));
  const root = TIPS - 8 * full - height * scale;
  const length = root + ARM.overlap * scale;
  const breadth = id === PLAIN_CLAW ? 1.06 : 1;
  return {
    scale,
    width: width * scale,
    root,
    arm: { y: length / 2, scaleX: scale * breadth, scaleY: length / ARM.length },
  };
}
