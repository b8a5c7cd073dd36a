/*
 * Gives two fish of different build one set of animations: swim runs in the idle and also under
 * open, where the jaw, the belly's door and what lies behind it move as well. The lists name parts
 * of both, such as babies for the one and fire for the other, so a part renamed in either figure
 * has to be renamed here.
 */
import { go, loop, type Motion, once, sway } from "../kit/motion";
import { place, rig } from "../kit/rig";
import { breathe, scatter } from "../moves";
import { doom, glare, struck } from "./common";

/** Two fat fish: one keeps its young behind a porthole, the other a fire. */
const swim: Motion = [
  sway("y", "all", 5, { times: 1 }),
  sway("angle", "all", 2, { times: 1, from: 0.25 }),
  breathe("body", 0.02, 2),
  sway("scaleX", "tail", 0.12, { times: 3, about: 0.97 }),
  sway("angle", "tail tail-fin", 8, { times: 3, lag: 0.18 }),
  sway("angle", "flipper", 20, { times: 3, from: 0.4 }),
  sway("angle", "back-fin lure chimney", 5, { times: 2, lag: 0.2 }),
  sway("y", "babies", 3, { times: 3 }),
  sway("angle", "babies", 6, { times: 2 }),
  sway("scaleY", "fire", 0.14, { times: 9, about: 1.05 }),
  go("y", "pan", [0, 0, 1.2, 0, 1.35, 4, 1.55, -16, 1.8, 0, 2.4, 0]),
  go("angle", "pan", [0, 0, 1.35, 3, 1.55, -12, 1.8, 0, 2.4, 0]),
];

/** The mouth gapes and the belly's door stands wide while something comes out. */
const open = once(
  1,
  swim,
  go("angle", "jaw", [0, 0, 0.18, -5, 0.36, 26, 0.75, 22, 0.88, -3, 1, 0]),
  go("scaleX", "glass grate", [0, 1, 0.2, 1, 0.34, 0.12, 0.78, 0.12, 0.9, 1.06, 1, 1]),
  go("scale", "babies fire", [0, 1, 0.3, 1, 0.45, 1.4, 0.8, 1.2, 1, 1]),
  go("scaleX", "body", [0, 1, 0.2, 1.08, 0.4, 0.94, 0.8, 1, 1, 1]),
);

// The jaw sways by 5 about 5, so in the idle it goes between shut and 10. The parts come off at
// 1.5 s and fly for 0.9 s, up to the end of doom's 2.4 s.
for (const name of ["spawnerminiboss", "shooterminiboss"])
  rig(place("monster/", name), () => ({
    animations: {
      idle: loop(2.4, swim, sway("angle", "jaw", 5, { times: 2, about: 5 }), glare(0.5, 1.8)),
      open,
      hit: struck,
      hit4: doom(
        scatter("tail flipper back-fin lure pan chimney jaw", {
          from: 1.5,
          seconds: 0.9,
          reach: 1,
          fall: 60,
        }),
      ),
    },
  }));
