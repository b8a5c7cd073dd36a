/*
 * Animates a crab that walks on two jointed legs, fires a beam at the ground and launches from its
 * pods. The walk is worked out and not drawn: body and feet follow their own tracks, and reach
 * bends each leg to the difference. menace is the life in the arms, eyes and jaw that idle and
 * both shooting pieces share. The pods go through bouncing, wating and launching, which have to
 * fit together.
 */
import type { Curve } from "@/engine/skeleton/SkeletonData";
import { through } from "../kit/curves";
import { type Limb, reach } from "../kit/limb";
import { go, look, loop, type Motion, once, stay, sway } from "../kit/motion";
import { place, rig } from "../kit/rig";
import { scatter, shake } from "../moves";
import { doom, struck } from "./common";

/**
 * Mirrors one leg by the sign of way: the hip at 112 lies at -112 on the left, where way is -1,
 * while the heights stay the same.
 */
const leg = (side: "left" | "right", way: number): Limb => ({
  joints: [`thigh-${side}`, `shin-${side}`, `plunger-${side}`],
  points: [
    [112 * way, -216],
    [226 * way, -290],
    [250 * way, -100],
  ],
});

// One cycle of the game's walk: each foot is lifted, swung and set down in its own 4.5 s while the body glides on.
// The figure ends a whole step ahead, where the game then puts it.
const CYCLE = 11;
/**
 * How far one cycle carries the figure. Body and feet both end at this value, so the legs are back
 * in their first pose when the game moves the figure on.
 */
const STEP = 126;
/**
 * The body goes half a step with each foot: to 63 between 0.5 and 4 s, and to 126 between 5.5 and
 * 9 s.
 */
const GLIDE = [0, 0, 0.5, 0, 4, STEP / 2, 5.5, STEP / 2, 9, STEP, CYCLE, STEP];
/**
 * Lifts the foot for 0.4 s before it moves sideways at 0.5 s, so that it doesn't scrape, and sets
 * it down 0.42 s after it has arrived. With starts of 0 and 5 the left foot lands at 4.42 s,
 * before the right one lifts at 5 s.
 */
const foot = (start: number) => ({
  x: [0, 0, start + 0.5, 0, start + 4, STEP, CYCLE, STEP],
  y: [0, 0, start, 0, start + 0.4, -120, start + 4, -112, start + 4.42, 0, CYCLE, 0],
});

/**
 * The legs hang on the body, so its glide is taken off the foot's way over the ground. At 4 s the
 * left foot has gone 126 and the body 63, which leaves 63; the right foot still stands at 0 and
 * gets -63. Without this a standing foot would slide along with the body.
 */
function step(limb: Limb, start: number): Motion {
  const body = through(GLIDE, CYCLE);
  const { x, y } = foot(start);
  const footX = through(x, CYCLE);
  const relative: Curve = (at) => footX(at) - body(at);
  return reach(limb, relative, through(y, CYCLE));
}

/**
 * The body sinks by 9 at 4.5 and 9.5 s, just after the feet land at 4.42 and 9.42 s. A foot with a
 * new timing needs new times here.
 */
const thump = [0, 0, 4.4, 0, 4.5, 9, 4.7, -3, 4.9, 0, 9.4, 0, 9.5, 9, 9.7, -3, 9.9, 0, CYCLE, 0];

/** Only what the walk leaves alone, since this runs on top of it. */
const menace: Motion = [
  sway("angle", "arm-*", 5, { times: 2, mirror: true }),
  sway("angle", "claw-*", 7, { times: 2, mirror: true, from: 0.8 }),
  go("angle", "thumb-*", [0, 0, 0.5, 0, 0.6, 16, 0.7, -6, 0.8, 16, 0.9, -6, 1.1, 0, 2.6, 0], {
    mirror: true,
  }),
  sway("angle", "small-leg-*", 12, { times: 4, lag: 0.3 }),
  sway("y", "jaw", 4, { times: 2, about: 4 }),
  go("y", "lid-*", [0, 0, 1.6, 0, 1.68, 10, 1.76, 10, 1.86, 0, 2.6, 0]),
  sway("scale", "laser", 0.04, { times: 2 }),
];

/** The beam goes straight down from the lamp under the body; the ground that it burns stays where it is. */
const beam = [
  {
    figure: place("explode/", "skill_gangtiexia"),
    look: "beam",
    on: "laser",
    at: [0, -160] as [number, number],
    isBeside: true,
  },
];

// bouncing leaves the pods at -20, wating sways about -20, and launching starts and ends there; a
// change to one of them needs the same in the others, or the pods jump.
rig(place("monster/", "crabboss"), () => ({
  animations: {
    idle: { ...loop(2.6, menace), sharp: true, free: false },
    walk_right: {
      ...stay(
        CYCLE,
        go("x", "body", GLIDE),
        go("y", "body", thump),
        step(leg("left", -1), 0),
        step(leg("right", 1), 5),
      ),
      sharp: true,
    },
    shoot_pre: loop(
      2.6,
      menace,
      sway("scale", "laser", 0.2, { times: 13, about: 1.25 }),
      sway("heat", "laser", 0.4, { times: 13, about: 0.5 }),
      shake("jaw", 1.5, 30),
      go("y", "lid-*", [0, 6, 2.6, 6]),
    ),
    shoot_go: {
      ...once(
        3,
        menace,
        look("beam"),
        go("angle", "beam", [0, 90, 3, 90]),
        go("scaleX", "field", [0, 0.1, 0.14, 1.06, 0.25, 1, 2.75, 1, 3, 0.05]),
        sway("alpha", "field", 0.12, { times: 23, about: 0.88 }),
        {
          ...{ channel: "y", joints: "wave-*" },
          // Each wave runs from 0 to 130 six times a second and starts over, with neighbours half
          // a run apart. At 0.25 s index 0 stands at 65 and index 1 at 0.
          curve:
            ({ index }) =>
            (at) =>
              ((at * 6 + index / 2) % 1) * 130,
        },
        {
          ...{ channel: "alpha", joints: "wave-*" },
          // Uses the same phase as the way above: unseen at both ends and full in the middle,
          // which hides the jump from 130 back to 0.
          curve:
            ({ index }) =>
            (at) =>
              Math.sin(Math.PI * ((at * 6 + index / 2) % 1)),
        },
        go("scaleY", "beam", [0, 0, 0.12, 1.9, 0.25, 1.3, 2.7, 1.3, 3, 0]),
        go("scaleX", "beam", [0, 0.15, 0.12, 0.32, 3, 0.32]),
        sway("scaleY", "beam/core", 0.2, { times: 34 }),
        sway("scaleY", "beam/beam", 0.08, { times: 23 }),
        sway("x", "beam/ring-*", 40, { times: 9, lag: 0.3 }),
        sway("scale", "laser", 0.12, { times: 24, about: 1.3 }),
        shake("jaw", 2, 40),
      ),
      sharp: true,
    },
    // The pods lift their lids; from then on they are ready.
    bouncing: once(0.8, go("y", "pod-*", [0, 0, 0.2, 8, 0.45, -26, 0.6, -18, 0.8, -20])),
    wating: loop(
      1.4,
      sway("y", "pod-*", 2, { times: 1, about: -20, lag: 0.5 }),
      sway("angle", "pod-*", 2, { mirror: true }),
    ),
    launching: once(
      0.7,
      go("y", "pod-*", [0, -20, 0.08, 14, 0.25, -26, 0.5, -20, 0.7, -20], { lag: 0.08 }),
      go("scaleY", "pod-*", [0, 1, 0.08, 0.75, 0.25, 1.15, 0.7, 1], { lag: 0.08 }),
      go("angle", "arm-*", [0, 0, 0.1, -12, 0.7, 0], { mirror: true }),
    ),
    hit: struck,
    hit4: doom(
      go("y", "body", [0, 0, 1.4, 20, 1.7, 96, 1.85, 84, 2.4, 96]),
      scatter("arm-* pod-* small-leg-* plunger-*", {
        from: 1.4,
        seconds: 1,
        reach: 0.5,
        fall: 90,
        middle: [0, -240],
      }),
    ),
  },
  worn: beam,
}));
