/*
 * Animates a boss on spring legs that boxes, leaps and lets its young one out of the pouch. The
 * leap is split into jumpgo, which crouches and flies, and jumpend, which lands, and the second
 * takes up the stretched shape in which the first ends. soft keeps the tail, ears and joey moving
 * in the idle and while the pouch opens; the hit and the death come from common.
 */
import { go, loop, type Motion, once, stay, sway } from "../kit/motion";
import { place, rig } from "../kit/rig";
import { breathe, scatter } from "../moves";
import { doom, glare, struck } from "./common";

/**
 * Near and far leg share one list of keys in this and the next two names, so both spring at once.
 * The small lag in jumpgo keeps them from moving as one piece.
 */
const THIGHS = "leg-thigh leg-far-thigh";
const SHINS = "leg-shin leg-far-shin";
const FEET = "leg-foot leg-far-foot";

const soft: Motion = [
  sway("angle", "tail-*", 6, { lag: 0.14 }),
  sway("angle", "ear ear-far", 6, { times: 2, lag: 0.2 }),
  sway("y", "joey", 4, { times: 2 }),
  sway("angle", "boomerang", 10, { times: 2 }),
];
/** Springs give way under the weight. */
const springs = (times: number): Motion => [
  sway("scaleY", SHINS, 0.1, { times, about: 0.95 }),
  sway("y", "body", 4, { times, from: 0.5, about: 3 }),
];

rig(place("monster/", "hopperboss"), () => ({
  animations: {
    idle: loop(
      2,
      soft,
      springs(4),
      breathe("body", 0.015, 4),
      // Two quick punches into the air.
      go("x", "glove", [0, 0, 0.7, 0, 0.78, -10, 0.86, 42, 1, 0, 2, 0]),
      go("x", "glove-far", [0, 0, 0.95, 0, 1.02, -10, 1.1, 38, 1.24, 0, 2, 0]),
      go("angle", "arm arm-far", [0, 0, 0.78, 10, 0.86, -8, 1.1, -6, 1.3, 0, 2, 0]),
      sway("angle", "head", 3, { times: 2 }),
      glare(0.4, 1.6),
    ),
    // Crouches for 0.4 s, flies for two.
    jumpgo: stay(
      2.4,
      go("scaleY", "all", [0, 1, 0.3, 0.74, 0.4, 0.72, 0.52, 1.2, 0.9, 1.04, 2, 1, 2.4, 1.06]),
      go("scaleX", "all", [0, 1, 0.3, 1.14, 0.4, 1.15, 0.52, 0.88, 0.9, 0.99, 2.4, 0.97]),
      go("angle", "all", [0, 0, 0.4, 5, 0.7, -12, 1.4, 0, 2.1, 12, 2.4, 7]),
      go("angle", THIGHS, [0, 0, 0.4, -18, 0.56, 34, 1.3, -30, 2, -22, 2.4, -4], { lag: 0.06 }),
      go("angle", SHINS, [0, 0, 0.4, 16, 0.56, 0, 1.3, 40, 2, 20, 2.4, 4], { lag: 0.06 }),
      go("scaleY", SHINS, [0, 1, 0.35, 0.5, 0.4, 0.48, 0.52, 1.35, 0.8, 1.1, 2.4, 1.15]),
      go("angle", FEET, [0, 0, 0.4, 0, 0.6, 34, 1.4, 10, 2.1, -16, 2.4, -6]),
      go("angle", "tail-*", [0, 0, 0.4, -9, 0.8, 16, 1.5, 0, 2.1, -14, 2.4, -8], { lag: 0.06 }),
      go("angle", "ear ear-far", [0, 0, 0.4, 12, 0.7, -40, 1.5, -10, 2.1, 26, 2.4, 14], { lag: 0.05 }),
      go("angle", "arm arm-far", [0, 0, 0.4, 26, 0.7, -36, 1.6, -20, 2.4, 10], { lag: 0.05 }),
      go("y", "joey", [0, 0, 0.4, 10, 0.7, -14, 2, -8, 2.4, 4]),
    ),
    // Runs three times as fast.
    jumpend: once(
      0.9,
      go("scaleY", "all", [0, 1.06, 0.2, 0.66, 0.5, 1.1, 0.7, 0.97, 0.9, 1]),
      go("scaleX", "all", [0, 0.97, 0.2, 1.2, 0.5, 0.94, 0.9, 1]),
      go("scaleY", SHINS, [0, 1.15, 0.2, 0.45, 0.5, 1.2, 0.9, 1]),
      go("angle", "ear ear-far tail-*", [0, 0, 0.25, 22, 0.55, -12, 0.9, 0]),
    ),
    // The young one jumps out of the pouch.
    open: once(
      0.5,
      soft,
      go("scaleX", "pouch pouch-inside", [0, 1, 0.12, 1.3, 0.34, 1.3, 0.5, 1]),
      go("y", "joey", [0, 0, 0.1, 14, 0.3, -70, 0.4, -60, 0.5, 0]),
      go("angle", "joey", [0, 0, 0.3, 20, 0.5, 0]),
      go("angle", "head", [0, 0, 0.2, 14, 0.5, 0]),
    ),
    hit: struck,
    hit4: doom(
      scatter("glove glove-far tail-1 ear* boomerang joey", {
        from: 1.5,
        seconds: 0.9,
        reach: 0.6,
        fall: 120,
        middle: [0, -110],
      }),
    ),
  },
}));
