import { go, loop, type Motion, once, stay, sway } from "../kit/motion";
import { place, rig } from "../kit/rig";
import { shake } from "../moves";
import { glare, struck } from "./common";

const NECK = "neck-1 neck-2 neck-3";

/** How the clown holds his spring and head: turns of the neck's pieces, their stretch, the head's turn. */
interface Bow {
  neck: number;
  stretch: number;
  head: number;
  /** The near arm makes room. */
  arm?: number;
}
const REST: Bow = { neck: 0, stretch: 1, head: 0 };
const BACK: Bow = { neck: 15, stretch: 0.86, head: -18 };
/** Flat on the road in front of the box. */
const FLOOR: Bow = { neck: -38, stretch: 2.1, head: 46, arm: 70 };

/** From one bow to the next at the given seconds. */
function bow(...steps: [time: number, bow: Bow][]): Motion {
  const keys = (value: (bow: Bow) => number) => steps.flatMap(([time, one]) => [time, value(one)]);
  return [
    go(
      "angle",
      NECK,
      keys((one) => one.neck),
    ),
    go(
      "scaleY",
      NECK,
      keys((one) => one.stretch),
    ),
    go(
      "angle",
      "head",
      keys((one) => one.head),
    ),
    go(
      "angle",
      "arm",
      keys((one) => one.arm ?? 0),
    ),
  ];
}

const box: Motion = [
  sway("angle", "lid", 3, { times: 2 }),
  { channel: "angle", joints: "crank", curve: () => (at) => 360 * at },
  sway("y", "box", 1.5, { times: 4 }),
];
const alive: Motion = [
  sway("angle", "neck-*", 4, { lag: 0.15 }),
  sway("scaleY", "neck-*", 0.05, { times: 2, lag: 0.1 }),
  sway("angle", "head", 6, { from: 0.5 }),
  sway("scale", "nose", 0.08, { times: 4 }),
  sway("angle", "beret", 4, { times: 2, from: 0.3 }),
  sway("scaleX", "ruff", 0.05, { times: 4 }),
];
const waving: Motion = [
  sway("angle", "arm-far", 7, { times: 2 }),
  sway("angle", "hand-far", 18, { times: 4 }),
  sway("angle", "arm", 4, { times: 1 }),
  sway("angle", "hand", 9, { times: 2, from: 0.3 }),
];
const wheels: Motion = { channel: "angle", joints: "wheel-*", curve: () => (at) => 360 * at };

rig(place("monster/", "mimeboss"), () => ({
  animations: {
    idle: { ...loop(2.4, box, alive, waving, glare(0.7, 1.9)), free: false },
    move: loop(2.4, box, alive, waving, wheels, sway("angle", "box", 1.2, { times: 4 }), glare(0.7)),
    // Six seconds of drawing himself up, then both hands and the head come down on the road.
    pound: once(
      8.2,
      bow(
        [0, REST],
        [1, BACK],
        [3, { neck: 13, stretch: 1.3, head: -24 }],
        [6, { neck: 17, stretch: 1.45, head: -30 }],
        [6.2, { neck: -24, stretch: 1.35, head: 30 }],
        [6.4, { neck: -20, stretch: 1.2, head: 26 }],
        [7.2, { neck: -20, stretch: 1.2, head: 26 }],
        [8.2, REST],
      ),
      go("angle", "arm-far", [0, 0, 1, 16, 6, 34, 6.2, -92, 7.2, -88, 8.2, 0]),
      go("angle", "arm", [0, 0, 1, 30, 6, 62, 6.2, -26, 7.2, -22, 8.2, 0]),
      go("scale", "hand hand-far", [0, 1, 3, 1.2, 6, 1.6, 6.2, 1.9, 7.2, 1.8, 8.2, 1]),
      sway("angle", "hand hand-far", 5, { times: 50 }),
      go("y", "all", [0, 0, 6.15, 0, 6.22, 10, 6.4, -6, 6.6, 0, 8.2, 0]),
      go("y", "brow-*", [0, 0, 1, 5, 6.2, 8, 7.4, 0]),
      box,
    ),
    // Getting ready: he leans back and licks his chops …
    hit2: loop(
      1,
      bow([0, BACK], [0.5, { neck: 18, stretch: 0.8, head: -22 }], [1, BACK]),
      sway("x", "head", 2, { times: 12 }),
      sway("angle", "hand hand-far", 22, { times: 3 }),
      box,
    ),
    // … drops his face on the road …
    hit3: stay(0.3, bow([0, BACK], [0.22, { ...FLOOR, stretch: 2.05 }], [0.3, FLOOR])),
    // … rolls his eyes there …
    hit4: loop(
      1,
      bow([0, FLOOR], [0.5, { ...FLOOR, head: 38 }], [1, FLOOR]),
      sway("x", "eye-*", 3, { times: 2 }),
      shake("head", 2, 14),
      sway("angle", "hand hand-far", 26, { times: 4 }),
      box,
    ),
    // … and springs back.
    hit5: once(0.3, bow([0, FLOOR], [0.16, { neck: 10, stretch: 0.8, head: -20 }], [0.3, REST])),
    // Only the far hand: it juggles, then throws.
    shoot2: {
      ...loop(1.4, sway("angle", "arm-far", 6, { times: 1 }), sway("angle", "hand-far", 20, { times: 3 })),
      free: false,
    },
    shoot3: once(
      0.5,
      go("angle", "arm-far", [0, 0, 0.07, 26, 0.18, -44, 0.5, 0]),
      go("angle", "hand-far", [0, 0, 0.07, 30, 0.18, -50, 0.5, 0]),
      go("scaleY", "arm-far", [0, 1, 0.07, 0.85, 0.18, 1.3, 0.5, 1]),
    ),
    hit: struck,
  },
  springs: ["neck-1", "neck-2", "neck-3"],
}));
