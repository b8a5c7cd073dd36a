/*
 * Registers the rigs of what stands or flies in the street: cars, a fire engine, people, a fence
 * and a firefly bullet. Vehicles share the `parked` idle and get their hits from `crushed`, which
 * shows the wreck's look and squeezes the joints it is given. Hits and fence damage are built with
 * `stay`, the motions of people and firefly with `loop`.
 */
import { go, look, loop, type Motion, once, stay, sway } from "./kit/motion";
import { rig } from "./kit/rig";
import { squash } from "./moves";

/** Pressed flat under a giant: down, a small bounce, and so it stays. */
const crushed = (wreck: string, joints: string): Motion => [
  look(wreck),
  go("scaleY", joints, [0, 1.9, 0.08, 0.72, 0.2, 1.16, 0.34, 0.95, 0.5, 1]),
  go("scaleX", joints, [0, 0.94, 0.08, 1.12, 0.2, 0.96, 0.5, 1]),
  go("y", "wheel-*", [0, 0, 0.1, 0, 0.2, -14, 0.32, 0, 0.5, 0], { lag: 0.04 }),
  go("angle", "wheel-*", [0, 0, 0.08, 0, 0.3, 14, 0.5, 0], { mirror: true }),
];
/**
 * Names the joints of both kinds of vehicle: body, sign and board for the cars, cab and lamp for
 * the fire engine.
 */
const parked = once(1, sway("y", "body cab lamp sign board", 0.8, { times: 9 }));

// The 0.5 s matches the last keys in `crushed`; change them together.
for (const number of [1, 2, 3])
  rig(`skeleton/land/car_${number}/car${number}`, () => ({
    animations: { idle: parked, hit: stay(0.5, crushed("hit", "body board sign")) },
  }));

// The fire engine is flattened in three steps from front to rear, each with its own look. The
// ladder is squeezed in the second and again in the third.
rig("skeleton/land/car_fireFightTruck/car4", () => ({
  animations: {
    idle: parked,
    hit1: stay(0.5, crushed("hit1", "cab lamp")),
    hit2: stay(0.5, crushed("hit2", "middle ladder")),
    hit3: stay(0.5, crushed("hit3", "rear ladder")),
  },
}));

/**
 * Only `stand` uses this; `run` and `jump` swing the balloon about 100 and 110 instead, so that it
 * trails behind.
 */
const wind: Motion = [sway("angle", "balloon", 9, { times: 1 }), sway("angle", "satchel", 6, { times: 2 })];
// The first person's file has no number: person1/human, but person2/human2.
for (const number of [1, 2, 3, 4, 5, 6])
  rig(`skeleton/land/person${number}/human${number === 1 ? "" : number}`, () => ({
    animations: {
      stand: loop(
        3,
        sway("scaleY", "body", 0.025, { times: 3 }),
        go("angle", "head", [0, 0, 0.8, 0, 1, -9, 1.6, -9, 1.8, 7, 2.5, 7, 2.7, 0, 3, 0]),
        sway("angle", "arm-*", 5, { times: 2, lag: 0.3 }),
        wind,
      ),
      // Arms up and off.
      run: loop(
        0.42,
        look("panic"),
        sway("angle", "leg-front leg-back", 46, { mirror: true }),
        go("y", "all", [0, 0, 0.105, -9, 0.21, 0, 0.315, -9, 0.42, 0]),
        sway("angle", "arm-front", 26, { about: -146 }),
        sway("angle", "arm-back", 26, { about: -150, from: 0.5 }),
        sway("angle", "body", 3, { about: 9 }),
        sway("angle", "head", 6, { times: 2 }),
        sway("angle", "balloon", 12, { about: 100 }),
      ),
      // Falling, with every limb in the air.
      jump: loop(
        0.5,
        look("panic"),
        sway("angle", "arm-front", 32, { times: 2, about: -130 }),
        sway("angle", "arm-back", 32, { times: 2, about: -150, from: 0.5 }),
        sway("angle", "leg-*", 30, { times: 2, lag: 0.5 }),
        sway("angle", "all", 9),
        sway("angle", "head", 8, { times: 2 }),
        sway("angle", "balloon", 14, { about: 110 }),
      ),
    },
  }));

// `start` refers to the key `prefect`, so both must keep the same spelling. The two kinds of
// damage begin out of shape at time 0 and settle at angle 0 or scale 1.
rig("skeleton/land/fence/fence", () => ({
  animations: {
    prefect: stay(0.5, squash("all", 0, 0.01)),
    break: stay(
      0.6,
      look("break"),
      go("angle", "panel-* post-*", [0, -6, 0.1, 9, 0.25, -5, 0.4, 2, 0.6, 0], { lag: 0.03 }),
    ),
    bad: stay(
      0.6,
      look("bad"),
      go("scaleY", "panel-* post-*", [0, 1.6, 0.1, 0.7, 0.22, 1.14, 0.4, 0.96, 0.6, 1], { lag: 0.03 }),
    ),
  },
  start: "prefect",
}));

// The wings' swing of 0.45 is smaller than its centre of 0.7, so their width stays above zero and
// they never flip over.
rig("skeleton/bullet/firefly_bullet/firefly_bullet", () => ({
  animations: {
    idle: loop(
      0.8,
      sway("scaleX", "wing-*", 0.45, { times: 12, about: 0.7 }),
      sway("scale", "glow", 0.2, { times: 2, about: 1.05 }),
      sway("angle", "tail", 10, { times: 2 }),
      sway("x", "all", 3, { times: 1 }),
    ),
  },
}));
