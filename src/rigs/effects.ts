/*
 * Registers the short effects, each a rig of its own with a single animation. Most bursts are put
 * together from a few shared pieces: a flash, rings, layers of fire, smoke and flung bits. Those
 * pieces take the joints they move and often an end time, so one recipe can serve pictures of
 * different lengths. Effects with a shape of their own, such as the mushroom cloud or the beam,
 * are keyed by hand.
 */
import { go, look, loop, type Motion, once, type Recipe, spin, sway } from "./kit/motion";
import { place, rig } from "./kit/rig";
import { fling } from "./moves";

/**
 * Only the scale follows size; the timing is fixed, with the peak at 0.05 s and nothing left at
 * 0.11 s. A size of 1.3 peaks at 1.56.
 */
const flash = (size = 1): Motion => [
  go("scale", "flash", [0, 0.3 * size, 0.05, 1.2 * size, 0.09, 0.9 * size]),
  go("alpha", "flash", [0, 1, 0.06, 1, 0.11, 0]),
];

/** Layers of fire burst one behind the other and shrink into themselves. */
const pop = (joints: string, to: number): Motion => [
  go("scale", joints, [0, 0, 0.02, 0.2, 0.13, 1.12, 0.22, 1, to * 0.6, 0.92, to, 0], { lag: 0.03 }),
  go("angle", joints, [0, -24, 0.2, 4, to, 16], { mirror: true, lag: 0.02 }),
];

/**
 * Grows until the moment it has faded out. The lag lets several rings follow one another.
 */
const ring = (joints: string, to: number, size = 1.3): Motion => [
  go("scale", joints, [0, 0.2, to, size], { lag: 0.09 }),
  go("alpha", joints, [0, 0, 0.04, 1, to * 0.5, 0.8, to, 0], { lag: 0.09 }),
];

/** Smoke grows, rises and goes last. */
const smoke = (joints: string, to: number): Motion => [
  go("scale", joints, [0, 0, 0.06, 0.2, 0.24, 1, to, 1.2], { lag: 0.012 }),
  go("y", joints, [0, 0, 0.24, 0, to, -30]),
  go("alpha", joints, [0, 0, 0.06, 1, to * 0.55, 0.9, to, 0]),
];

/**
 * One list serves all the blasts, so a new kind of flying bit has to be named here to be thrown by
 * them.
 */
const sparks = "star-* shard-* drop-* bit-* bead-* bolt-* ember-* flake-* brick-* skull";

/**
 * The pieces end at shares of the length: for 0.62 s the ring is gone at about 0.4 s and the fire
 * at about 0.53 s, while the smoke lasts to the end. The fire has a fixed key at 0.22 s followed
 * by one at 0.6 of its own end, so the length must stay above about 0.43 s for the keys to keep
 * their order.
 */
const blast = (seconds: number, ...more: Motion[]): Recipe =>
  once(
    seconds,
    flash(),
    ring("ring", seconds * 0.65),
    pop("spikes fire splash spikes-inner blaze heart core", seconds * 0.85),
    smoke("smoke-*", seconds),
    fling(sparks, 0.05, seconds * 0.8),
    more,
  );

/**
 * The first name finds the picture, the second is the animation's name, and the two often differ.
 * free: false comes after the spread and so overrides the recipe's own value.
 */
const effect = (name: string, animation: string, recipe: Recipe) =>
  rig(place("explode/", name), () => ({ animations: { [animation]: { ...recipe, free: false } } }));

effect("explosion_rich", "explosion", blast(0.62));
effect("explosion_daddy", "explosion", blast(0.75));
effect("retaliation", "explosion", blast(0.55));
// The bolts are gone at 0.56 s, before the smoke.
effect(
  "jellyfish_explode",
  "explode",
  blast(0.7, [
    sway("alpha", "bolts", 0.5, { times: 9, about: 0.6 }),
    go("alpha", "bolts", [0, 0, 0.05, 1, 0.42, 1, 0.56, 0]),
  ]),
);
// The yolk swells just after the white, at 0.26 s against 0.22 s, and both fade from 0.7 s.
effect(
  "egg",
  "egg",
  once(
    1,
    flash(0.8),
    go("scale", "white", [0, 0, 0.06, 0.3, 0.22, 1.14, 0.36, 0.96, 0.5, 1, 1, 0.9]),
    go("scale", "yolk", [0, 0, 0.1, 0.3, 0.26, 1.24, 0.4, 0.92, 0.52, 1, 1, 0.8]),
    go("alpha", "white yolk", [0, 1, 0.7, 1, 1, 0]),
    fling("shell-* drop-* bit-*", 0.03, 0.75, 0.4),
  ),
);
// The cloud grows from its foot up.
effect(
  "explosion_nuke",
  "explosion",
  once(
    1.1,
    flash(1.3),
    ring("ring", 0.6),
    go("scale", "foot*", [0, 0, 0.05, 0.2, 0.24, 1.1, 0.4, 1, 1.1, 1.12], { lag: 0.015 }),
    go("scaleY", "stem", [0, 0, 0.08, 0.05, 0.32, 1.1, 0.44, 1, 1.1, 1.06]),
    go("scaleX", "stem", [0, 0.5, 0.32, 0.85, 0.44, 1, 1.1, 0.7]),
    go("scale", "collar", [0, 0, 0.2, 0, 0.42, 1.1, 0.55, 1, 1.1, 1.1]),
    go("y", "cap cap-* skull", [0, 190, 0.08, 180, 0.36, -10, 0.5, 0, 1.1, -22]),
    go("scale", "cap cap-*", [0, 0, 0.06, 0.3, 0.36, 1.08, 0.5, 1, 0.75, 1.05, 1.1, 1.12], { lag: 0.02 }),
    go("scale", "skull", [0, 0, 0.36, 0, 0.5, 1.25, 0.6, 1, 1.1, 1]),
    go("alpha", "foot* stem collar cap cap-* skull", [0, 1, 0.78, 1, 1.1, 0]),
    fling("star-*", 0.2, 0.7),
  ),
);
// The dust of a falling house rolls outwards.
effect(
  "smoke",
  "pour",
  once(
    1,
    go("scale", "back-* front-*", [0, 0, 0.04, 0.3, 0.26, 1.08, 1, 1.3], { lag: 0.03 }),
    fling("brick-*", 0.02, 0.7, 0.3),
    {
      ...{ channel: "x", joints: "back-* front-*" },
      // The result is a shift from the puff's own place. For x = 100 it runs from -50 to 35, so
      // the puff starts halfway to the middle and ends outside its place. The root makes it quick
      // at first and slow later.
      curve:
        ({ x }) =>
        (at) =>
          x * (at ** 0.5 * 0.85 - 0.5),
    },
    sway("angle", "back-* front-*", 9, { lag: 0.2 }),
    go("y", "back-* front-*", [0, 34, 0.3, 0, 1, -24]),
    go("alpha", "back-* front-*", [0, 1, 0.5, 0.95, 1, 0]),
  ),
);
// Six equal steps of about 0.067 s: plain net, net2, net3, then the same again. The windows meet
// without overlapping.
effect(
  "zappersection_missile",
  "electricity",
  loop(
    0.4,
    look("net2", 0.067, 0.133),
    look("net3", 0.133, 0.2),
    look("net2", 0.267, 0.333),
    look("net3", 0.333, 0.4),
    sway("scale", "net", 0.05, { times: 2 }),
    sway("alpha", "glow", 0.25, { times: 4, about: 0.75 }),
    sway("scale", "star-*", 0.6, { times: 2, lag: 0.17, about: 0.6 }),
  ),
);
// The rings finish before 0.9 s is up, which leaves room for the lagging ones.
effect(
  "skill_gouzi",
  "skill_gouzi",
  once(0.9, flash(1.2), ring("ring-*", 0.6), fling("paw-*", 0.1, 0.75, 0.3), fling("star-*", 0.03, 0.6, 0.8)),
);
/** Every puff breathes; the cloud drifts round itself. */
effect(
  "skill_smoke",
  "smoke",
  loop(
    1.2,
    sway("scale", "back-* middle", 0.08, { lag: 0.2 }),
    sway("scale", "wisp-*", 0.3, { lag: 0.2, about: 0.85 }),
    sway("alpha", "wisp-*", 0.3, { lag: 0.2, about: 0.7 }),
    sway("angle", "wisp-* back-*", 12, { lag: 0.2 }),
    sway("scale", "star-*", 0.5, { times: 2, lag: 0.33, about: 0.6 }),
  ),
);
// One whole turn of the clouds brings them back to their start as the loop ends.
effect(
  "skill_wukong",
  "skill_wukong",
  loop(
    2,
    sway("scale", "bubble", 0.03, { times: 2 }),
    spin("clouds", 1),
    sway("scaleY", "band", 0.08, { times: 2 }),
    sway("scale", "star-*", 0.5, { times: 2, lag: 0.3, about: 0.7 }),
  ),
);
// The beam flares to 1.35 at 0.08 s, steadies and closes to nothing at 0.8 s, while the rings run
// along it and fade just before.
effect(
  "skill_gangtiexia",
  "gangtiexia",
  once(
    0.8,
    go("scaleY", "beam core glow", [0, 0, 0.08, 1.35, 0.16, 0.9, 0.5, 1, 0.8, 0], { lag: 0.02 }),
    go("scaleX", "beam core glow", [0, 0.2, 0.1, 1, 0.8, 1]),
    sway("scaleY", "core", 0.12, { times: 11 }),
    go("scale", "flare", [0, 0.2, 0.07, 1.4, 0.14, 1, 0.6, 1.05, 0.8, 0]),
    spin("flare", 0.5),
    {
      ...{ channel: "x", joints: "ring-*" },
      // Sends the rings along the beam and wraps them round. Taking x off at the end turns a place
      // into a shift. A ring at 100 starts at 140; halfway through, 380 wraps to 40 and it stands
      // at 80. For sums from zero up the place stays between 40 and 380.
      curve:
        ({ x }) =>
        (at) =>
          ((x + at * 560) % 340) + 40 - x,
    },
    go("alpha", "ring-*", [0, 0, 0.12, 1, 0.6, 1, 0.75, 0]),
    fling("star-*", 0.08, 0.6, 0.2),
  ),
);
// The crown has sunk flat at 0.55 s, just when the pool begins to fade.
effect(
  "duye",
  "duye",
  once(
    0.8,
    go("scaleX", "pool", [0, 0.1, 0.14, 1.12, 0.26, 1, 0.8, 1.06]),
    go("scaleY", "pool", [0, 0.1, 0.14, 0.9, 0.26, 1]),
    go("scaleY", "crown", [0, 0, 0.05, 0.1, 0.2, 1.2, 0.36, 0.8, 0.55, 0]),
    go("scaleX", "crown", [0, 0.5, 0.2, 0.95, 0.55, 1.25]),
    go("scale", "bubble-*", [0, 0, 0.2, 0, 0.36, 1.2, 0.46, 0.9, 0.6, 0], { lag: 0.06 }),
    fling("drop-*", 0.03, 0.6, 0.2),
    go("alpha", "pool", [0, 1, 0.55, 1, 0.8, 0]),
  ),
);
/** Jets out of the ground: they shoot up in turn, stand and sink. */
const jet = (pillars: string): Recipe =>
  once(
    1,
    go("scaleY", pillars, [0, 0, 0.04, 0, 0.18, 1.2, 0.3, 0.94, 0.42, 1.04, 0.75, 1, 0.95, 0], {
      lag: 0.035,
    }),
    go("scaleX", pillars, [0, 0.6, 0.18, 0.9, 0.3, 1.06, 0.66, 1, 0.84, 0.7], { lag: 0.03 }),
    sway("scaleY", pillars, 0.04, { times: 9, lag: 0.3 }),
    go("scaleX", "pool glow", [0, 0, 0.14, 1.14, 0.26, 1, 0.8, 1, 1, 0.2]),
    go("alpha", "pool glow", [0, 1, 0.75, 1, 1, 0]),
    fling("ember-* flake-* drop-* bubble-*", 0.12, 0.75, 0.1),
  );
// These three share all their timing; only the joints that shoot up differ.
effect("penhuo", "huo", jet("flame-*"));
effect("penbing", "bing", jet("spike-*"));
effect("pendu", "du", jet("stream-*"));
