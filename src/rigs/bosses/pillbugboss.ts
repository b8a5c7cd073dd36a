/*
 * Gives a many-plated boss its swimming loop, its throw, two ways of rolling up, and its end.
 * Rolling up is a swap: the legs shrink, the look "shell" comes on, and the ball swells past its
 * size and settles. One version stays shut, while the other opens again by itself.
 */
import { go, look, loop, type Motion, once, stay, sway } from "../kit/motion";
import { place, rig } from "../kit/rig";
import { scatter, shake } from "../moves";
import { doom, glare, struck } from "./common";

/**
 * Kept as one list so that the plates bend together in every animation; where a lag is given they
 * follow one another down the body.
 */
const PLATES = "plate-2 plate-3 plate-4 plate-5";

/**
 * The counts are whole so that the loop closes; five leg beats in the 2 s idle make 2.5 a second.
 */
const swim: Motion = [
  sway("y", "all", 5, { times: 1 }),
  sway("angle", "leg-*", 24, { times: 5, lag: 0.16 }),
  sway("angle", PLATES, 2.4, { times: 2, lag: 0.16 }),
  sway("angle", "feeler feeler-far", 12, { times: 3, lag: 0.2 }),
  sway("angle", "plume", 8, { times: 2 }),
  sway("angle", "head", 3, { times: 2, from: 0.3 }),
];
/** Rolled up: the ball wobbles on the spot. */
const ball = (seconds: number): Motion => [
  look("shell", seconds * 0.18, seconds * 0.86),
  go("scale", "ball", [0, 0.8, seconds * 0.18, 0.86, seconds * 0.3, 1.1, seconds * 0.4, 1]),
];

rig(place("monster/", "pillbugboss"), () => ({
  animations: {
    idle: loop(2, swim, glare(0.5, 1.4)),
    // Throws its head up and shakes a young one out.
    attack: once(
      0.8,
      go("angle", "head", [0, 0, 0.16, 14, 0.36, -26, 0.5, -20, 0.8, 0]),
      go("angle", PLATES, [0, 0, 0.16, 4, 0.36, -9, 0.8, 0], { lag: 0.03 }),
      go("angle", "visor", [0, 0, 0.2, 8, 0.36, -34, 0.6, -20, 0.8, 0]),
      go("scale", "ball", [0, 1, 0.2, 0.92, 0.4, 1.08, 0.8, 1]),
    ),
    // Stays shut for as long as it is asked to.
    close: stay(
      0.7,
      go("angle", PLATES, [0, 0, 0.16, 34]),
      go("scale", "leg-* feeler feeler-far", [0, 1, 0.14, 0.2]),
      look("shell", 0.16),
      go("scale", "ball", [0, 0.8, 0.16, 0.84, 0.28, 1.12, 0.42, 0.96, 0.55, 1.02, 0.7, 1]),
      go("angle", "ball", [0, 0, 0.16, 0, 0.6, 360, 0.7, 360]),
    ),
    shell: once(
      1.1,
      ball(1.1),
      shake("ball", 3, 14),
      go("angle", "ball", [0, 0, 0.2, 0, 0.9, 720, 1.1, 720]),
      go("scale", "leg-*", [0, 1, 0.18, 0.3, 0.92, 0.3, 1.02, 1.15, 1.1, 1]),
    ),
    hit: struck,
    hit4: doom(scatter("leg-* plate-* visor feeler*", { from: 1.4, seconds: 1, reach: 0.7, fall: 60 })),
  },
}));
