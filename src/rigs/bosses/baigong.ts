/*
 * Animates a hovering boss that throws grenades and fires a beam. hover is its idle, and charge
 * carries over from the wait before the shot into the shot itself, so the lamp goes on pulsing
 * when the beam comes. The hit and the death are taken from common. In the lists of numbers a time
 * in seconds is followed by the value at that time.
 */
import { go, look, loop, type Motion, once, sway } from "../kit/motion";
import { place, rig } from "../kit/rig";
import { scatter, shake } from "../moves";
import { doom, glare, struck } from "./common";

/** Hovers on two jets with its whole lawn. */
const hover: Motion = [
  sway("y", "all", 6, { times: 1 }),
  sway("angle", "all", 2, { times: 1, from: 0.25 }),
  sway("scaleY", "flame-*", 0.25, { times: 13, lag: 0.3, about: 1.05 }),
  sway("angle", "flag", 4, { times: 3 }),
  sway("scaleX", "flag", 0.14, { times: 5 }),
  sway("angle", "flamingo", 6, { times: 2 }),
  sway("scaleY", "hedges", 0.03, { times: 4 }),
  sway("angle", "cannon-*", 6, { times: 1, mirror: true }),
  sway("y", "steps", 4, { times: 2, about: 4 }),
];
/**
 * Runs for 1 s in shoot_pre and 1.5 s in shoot_go. The lids stay at 6 throughout, half shut over
 * the glowing lamp.
 */
const charge: Motion = [
  sway("scale", "laser", 0.18, { times: 6, about: 1.25 }),
  sway("heat", "laser", 0.4, { times: 6, about: 0.5 }),
  shake("house", 1.6, 14),
  go("y", "lid-*", [0, 6, 1, 6]),
];

// The steps idle around 4, so bouncing starts and ends them at 4. The beam bursts open to 1.6 at
// 0.1 s, settles at 1.3 and is gone at 1.5 s. In hit4 the parts fly off at 1.3 s for 1.1 s, which
// fills doom's 2.4 s to the end.
rig(place("monster/", "baigong"), () => ({
  animations: {
    idle: loop(2.4, hover, glare(0.6, 1.8)),
    // The dome flips open and throws a grenade.
    bouncing: once(
      0.7,
      go("angle", "dome", [0, 0, 0.12, 4, 0.24, -38, 0.42, -30, 0.56, 4, 0.7, 0]),
      go("scaleY", "house", [0, 1, 0.12, 0.93, 0.26, 1.06, 0.45, 0.98, 0.7, 1]),
      go("y", "steps", [0, 4, 0.14, 0, 0.26, 16, 0.7, 4]),
    ),
    shoot_pre: loop(1, charge),
    shoot_go: {
      ...once(
        1.5,
        look("beam"),
        charge,
        go("angle", "beam", [0, 90, 1.5, 90]),
        go("scaleY", "beam", [0, 0, 0.1, 1.6, 0.2, 1.3, 1.35, 1.3, 1.5, 0]),
        go("scaleX", "beam", [0, 0.2, 0.12, 0.72, 1.5, 0.72]),
        sway("scaleY", "beam/core", 0.2, { times: 17 }),
        sway("x", "beam/ring-*", 60, { times: 5, lag: 0.3 }),
      ),
      sharp: true,
    },
    hit: struck,
    hit4: doom(
      scatter("dome cannon-* hedges flamingo steps jet-*", { from: 1.3, seconds: 1.1, reach: 1, fall: 110 }),
    ),
  },
  worn: [
    {
      figure: place("explode/", "skill_gangtiexia"),
      look: "beam",
      on: "laser",
      at: [0, 110],
      isBeside: true,
    },
  ],
}));
