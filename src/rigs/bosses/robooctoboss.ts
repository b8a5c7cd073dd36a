/*
 * Animates a boss with two forms, one with arms and one with drills. Two one-second changes lead
 * from the first form to the second, and each form has an idle loop built on the same face.
 */
import { go, look, loop, type Motion, once, sway } from "../kit/motion";
import { place, rig } from "../kit/rig";
import { breathe, scatter } from "../moves";
import { doom, glare, struck } from "./common";

/**
 * The curls are listed with the arms, so they shrink away and fly off with them.
 */
const ARMS = "arm-up-1 arm-down-1 arm-left arm-right curls";

/**
 * The key's height swings between 0.95 and -0.95, through zero, which reads as turning. The
 * monocle's last key is at 2.4 s, the length of the loops that use this.
 */
const face: Motion = [
  breathe("head", 0.02, 2),
  sway("scaleY", "key", 0.95, { times: 1, about: 0 }),
  sway("angle", "moustache", 6, { times: 2 }),
  sway("scaleX", "moustache", 0.06, { times: 4 }),
  go("x", "monocle", [0, 0, 0.9, 0, 1, 2, 1.1, -2, 1.2, 0, 2.4, 0]),
  glare(0.6, 1.7),
];
/**
 * The later start puts the lower arms out of step with the upper ones.
 */
const arms: Motion = [
  sway("angle", "arm-up-*", 9, { lag: 0.16 }),
  sway("angle", "arm-down-*", 9, { lag: 0.16, from: 0.5 }),
  sway("angle", "arm-left arm-right", 7, { times: 2, mirror: true }),
  sway("scale", "curls", 0.06, { times: 2 }),
];
/**
 * Sixteen beats in 2.4 s are nearly seven a second.
 */
const drills: Motion = [
  sway("scaleX", "drill-1 drill-4", 0.16, { times: 16, about: 0.92 }),
  sway("scale", "drill-2 drill-3 drill-5 drill-6", 0.07, { times: 16, lag: 0.3 }),
];
/**
 * Time and scale in pairs: nothing until 0.2 s, 1.2 at 0.55 s, then settling at 1.
 */
const grown = [0, 0, 0.2, 0, 0.55, 1.2, 0.75, 0.93, 1, 1];

// The change plays as idleshou, then idleshen: the first leaves the head at 1.12 and the second
// takes it up there.
rig(place("monster/", "robooctoboss"), () => {
  // One recipe under two names, so a change reaches both.
  const calm = loop(2.4, face, arms);
  return {
    animations: {
      idle: calm,
      idle1: calm,
      idle2: loop(2.4, face, drills),
      // The arms are drawn in …
      idleshou: once(
        1,
        go("scale", ARMS, [0, 1, 0.2, 1.1, 0.8, 0.02, 1, 0]),
        go("angle", ARMS, [0, 0, 0.2, -10, 1, 160]),
        go("scale", "head", [0, 1, 0.8, 0.9, 1, 1.12]),
        sway("x", "head", 4, { times: 18 }),
      ),
      // … and drills come out instead.
      idleshen: once(
        1,
        look("form2"),
        go("scale", "drill-*", grown, { lag: 0.04 }),
        go("scale", "head", [0, 1.12, 0.3, 0.9, 0.6, 1.06, 1, 1]),
        go("y", "lid-*", [0, 0, 0.3, -9, 0.8, -6, 1, 0]),
      ),
      hit: struck,
      hit4: doom(
        scatter(`${ARMS} drill-* key moustache`, { from: 1.3, seconds: 1.1, reach: 1.2, middle: [0, -50] }),
      ),
    },
    skins: {
      perfect: [],
      hit1: ["hit1"],
      hit2: ["hit2"],
      hit1_drills: ["hit1", "form2"],
      hit2_drills: ["hit2", "form2"],
    },
  };
});
