/*
 * Animates the heads, the octopus head with its helmets, the beaten octopus and the small bird.
 * Costumes and octopus share the builders idle and dead, which take extra motions; a helmet is
 * passed in that way as one more look.
 */
import { go, look, loop, type Motion, type Recipe, sway } from "./kit/motion";
import { place, rig } from "./kit/rig";
import { wink as blink, breathe } from "./moves";

/**
 * Each name serves as figure, look and ending of an animation's name, so all three must agree.
 */
const HELMETS = ["conch", "coral", "horseshoe", "scallop", "coconut"];
const COSTUMES = [
  ...["doggie", "wukong", "mecha", "zongzi", "bigeye", "steelmecha", "pharaoh", "fullmoon", "superadmin"],
];

/** Whatever sticks out of a head or helmet follows late and soft. */
const trimmings: Motion = [
  sway("angle", "*ear-* plume-* hair-* *branch-* cloud-*", 5, { times: 2, lag: 0.12, mirror: true }),
  sway("angle", "*sprout *spire *back *tail cobra sprig crest crown yolk beard headset", 4, {
    times: 2,
    from: 0.2,
  }),
  sway("scaleY", "tongue fire", 0.14, { times: 4 }),
  sway("angle", "tongue", 7, { times: 2, from: 0.3 }),
  sway("scale", "halo *pearl badge circlet", 0.05, { times: 2 }),
  sway("angle", "leaf-* pod-* gun-*", 3, { times: 2, from: 0.4, mirror: true }),
];

/**
 * Times and values in pairs. glance(4, -2) goes to 4 at 1.02 s, to -3.2 at 2.02 s, to -2 at 2.7 s
 * and back to 0. The second number is the last stop, not a height.
 */
const glance = (x: number, y: number) => [
  0,
  0,
  0.9,
  0,
  1.02,
  x,
  1.9,
  x,
  2.02,
  -x * 0.8,
  2.7,
  y,
  2.85,
  0,
  4,
  0,
];

/**
 * The blinks at 0.86 s and 1.98 s fall on the two big moves of the pupils, so retime them
 * together.
 */
const idle = (...more: Motion[]): Recipe =>
  loop(
    4,
    breathe("head", 0.018, 2),
    trimmings,
    go("x", "pupil pupil-*", glance(4, -2)),
    go("y", "pupil pupil-*", glance(-2, 2)),
    go("y", "brow-*", [0, 0, 0.9, 0, 1.05, -3, 1.9, -3, 2.1, 1, 2.7, 0, 4, 0]),
    sway("scaleX", "mouth jaw", 0.05, { times: 2 }),
    sway("y", "jaw", 1.2, { times: 2 }),
    blink(0.86, 1.98, 3.4),
    ...more,
  );

/** Knocked silly: also shown, much faster, whenever the octopus is hit. */
const dead = (...more: Motion[]): Recipe =>
  loop(
    1.6,
    look("dead"),
    sway("angle", "head", 5, { times: 2 }),
    sway("scaleX", "head", 0.07, { times: 2, from: 0.25 }),
    sway("scaleY", "head", -0.07, { times: 2, from: 0.25 }),
    trimmings,
    sway("angle", "pupil-*", 14, { times: 4, mirror: true }),
    ...more,
  );

const upright = ["light"];

for (const name of COSTUMES)
  rig(place("", name), () => ({ animations: { idle: idle(), dead: { ...dead(), free: false } }, upright }));

/**
 * Inside this callback look is the helmet's name and hides the imported function.
 */
const worn = HELMETS.map((look) => ({ figure: place("", look), look, on: "head" }));
/**
 * Gives pairs such as idle_conch and dead_conch, which differ from the bare ones only by the
 * helmet's look.
 */
const moods = Object.fromEntries(
  HELMETS.flatMap((helmet) => [
    [`idle_${helmet}`, idle(look(helmet))],
    [`dead_${helmet}`, { ...dead(look(helmet)), free: false }],
  ]),
);

rig(place("", "octohead"), () => ({
  animations: { idle: idle(), dead: { ...dead(), free: false }, ...moods },
  worn,
  upright,
}));

/** The beaten octopus of the result screen: it sinks, sobs and blinks. */
const sob = loop(
  2.4,
  look("hit2"),
  sway("y", "head", 3, { times: 1 }),
  sway("angle", "head", 4, { times: 1, from: 0.25 }),
  go("scaleY", "head", [0, 0.95, 0.25, 0.9, 0.4, 0.97, 0.6, 0.9, 0.8, 0.96, 1.8, 0.94, 2.4, 0.95]),
  sway("y", "pupil-*", 2, { about: 3 }),
  blink(1.1, 2.1),
);
// idle and fail are the same recipe.
rig("skeleton/failOctopus/octohead", () => ({ animations: { idle: sob, fail: sob, dead: dead() }, upright }));

/** The small bird who explains the game. */
const chatter = sway("y", "beak-low", 3, { times: 6, about: 3 });
/**
 * The blinks fit the 3 s of both loops below.
 */
const perch: Motion = [
  breathe("body", 0.02, 2),
  sway("angle", "head", 4, { times: 1 }),
  sway("angle", "scarf-end", 9, { times: 2, lag: 0.2 }),
  sway("angle", "wing-*", 5, { times: 2, mirror: true }),
  blink(0.7, 2.3),
];
// While talking, the right wing sways between -36 and -4, on top of its sway in perch.
rig(place("", "tutor"), () => ({
  animations: {
    idle: loop(3, perch),
    talk: loop(3, perch, chatter, sway("angle", "wing-right", 16, { times: 3, about: -20 })),
  },
}));
