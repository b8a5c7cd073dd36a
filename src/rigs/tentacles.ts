/*
 * Builds the animations of the tentacles and registers one rig per kind and per costume. Each kind
 * brings an attack, made by hand or through `strike` and `shoot`, which join a movement of the
 * whole body (`lash` or `spit`) with details such as `snap`, `jerk` and `loose`, timed around the
 * moment of the blow. The last loop adds the idle and the two foot recipes, which are the same for
 * all but for a kind's own extra motion. `KINDS` is evaluated while the module loads, so the
 * helpers it calls must be defined above it.
 */
import { go, look, loop, type Motion, once, type Recipe, stay, sway } from "./kit/motion";
import { place, rig } from "./kit/rig";
import { blink } from "./moves";

/**
 * The whole chain as one selector, so that `idle` can send a single bow through it. `foot` and the
 * blows address its parts separately, because they bend each by a different angle.
 */
const NECK = "root neck-* end";

/** Ears, combs, wings: they trail behind whatever the neck does. */
const trimmings = (times: number): Motion => [
  sway("angle", "wattles tuft cape scarf tongue antennae lure trunk-*", 8, { times, lag: 0.12, from: 0.6 }),
  sway("angle", "wing-* flipper-* fin-* ear-* arm-* foot-* horns hood frill", 6, {
    times,
    lag: 0.1,
    mirror: true,
  }),
  sway("scaleX", "hood frill quills", 0.05, { times }),
  sway("angle", "comb crown helmet lamp", 4, { times, from: 0.4 }),
  sway("scale", "glow", 0.12, { times: times * 2 }),
];

/** Insects beat their wings all the time. */
const buzz = (times: number): Motion => sway("scaleX", "wing-*", 0.3, { times, about: 0.75 });

/** One bow runs up the chain, each piece a little later than the one below it. */
const idle = (...more: Motion[]): Recipe =>
  loop(
    2.8,
    sway("angle", NECK, 5.5, { lag: 0.11 }),
    sway("angle", NECK, 1.6, { times: 2, lag: 0.2 }),
    sway("scaleY", "root", 0.02, { times: 2 }),
    trimmings(1),
    blink(0.9, 2.2),
    more,
  );

/** On the ground a tentacle lies outwards and pushes like a foot. `way` 1 bends it clockwise. */
const foot = (way: number, ...more: Motion[]): Recipe =>
  loop(
    0.9,
    sway("angle", "root", 4, { about: 12 * way }),
    sway("angle", "neck-*", 4, { about: 17 * way, lag: 0.14 }),
    sway("angle", "end", 6, { about: 15 * way, from: 0.6 }),
    sway("scaleY", "all", 0.04, { times: 1, about: 0.94 }),
    trimmings(1),
    blink(0.5),
    more,
  );

/** Coils, then lashes out; the blow lands at `hit` seconds. */
function lash(hit: number, reach: number): Motion {
  // The moment of the tightest coil, 0.14 for a hit at 0.2. The floor of 0.01 keeps this key apart
  // from the one at 0 when `hit` is tiny; `hit` itself must be later than 0.01, or the keys are no
  // longer in rising order.
  const wind = Math.max(hit * 0.7, 0.01);
  // With `hit` 0.2 and `reach` 0.2 the height goes to 0.86 at 0.14, to 1.2 at 0.2, to 1.1 at 0.32,
  // to 0.96 at 0.44 and back to 1 at 0.56. The width does the opposite, 1.08 and then 0.93, so the
  // body seems to keep its volume. Neck and end turn against each other, which makes the coil an
  // S.
  return [
    go("scaleY", "all", [
      0,
      1,
      wind,
      1 - reach * 0.7,
      hit,
      1 + reach,
      hit + 0.12,
      1 + reach * 0.5,
      hit + 0.24,
      0.96,
      hit + 0.36,
      1,
    ]),
    go("scaleX", "all", [
      0,
      1,
      wind,
      1 + reach * 0.4,
      hit,
      1 - reach * 0.35,
      hit + 0.24,
      1.03,
      hit + 0.36,
      1,
    ]),
    go("angle", "neck-*", [0, 0, wind, -15, hit, 8, hit + 0.14, -3, hit + 0.36, 0], { lag: 0.02 }),
    go("angle", "end", [0, 0, wind, 26, hit, -10, hit + 0.16, 6, hit + 0.36, 0]),
  ];
}

/** Draws its head in, spits at `hit` seconds and is thrown back by the shot. */
function spit(hit: number): Motion {
  // There is no floor here as in `lash`, so `hit` must be above 0: at 0 the first three keys would
  // fall on the same moment.
  const wind = hit * 0.7;
  // Unlike `lash` it takes no reach; the sizes are fixed. For a hit at 0.4 the height is 0.84 at
  // 0.28, 1.14 at the shot, 0.9 in the recoil at 0.5, and 1 again at 0.74. Each track ends at its
  // rest value, 0 for angles and 1 for scales, so nothing stays bent afterwards.
  return [
    go("scaleY", "all", [0, 1, wind, 0.84, hit, 1.14, hit + 0.1, 0.9, hit + 0.22, 1.03, hit + 0.34, 1]),
    go("angle", "neck-*", [0, 0, wind, -12, hit, 5, hit + 0.12, -6, hit + 0.34, 0], { lag: 0.02 }),
    go("angle", "end", [0, 0, wind, 22, hit, -6, hit + 0.12, 10, hit + 0.34, 0]),
    go("scaleX", "end", [0, 1, wind, 1.14, hit, 0.88, hit + 0.12, 1.06, hit + 0.34, 1]),
    go("scaleY", "eyes", [0, 1, wind, 0.5, hit, 1.15, hit + 0.2, 1]),
    go("angle", "comb crown wattles hood scarf cape", [
      0,
      0,
      wind,
      10,
      hit,
      -16,
      hit + 0.14,
      9,
      hit + 0.34,
      0,
    ]),
    go("angle", "wing-* flipper-* fin-*", [0, 0, wind, 18, hit, -26, hit + 0.34, 0], { mirror: true }),
  ];
}

/** Something moves away from its place in time with the blow and comes back. */
const jerk = (channel: "x" | "y" | "angle", joints: string, size: number, hit: number): Motion =>
  go(channel, joints, [0, 0, hit * 0.6, size * 0.3, hit, size, hit + 0.1, size * 0.9, hit + 0.26, 0]);

/** Opened wide before the blow, shut at it. */
const snap = (joint: string, open: number, shut: number, hit: number): Motion =>
  go("angle", joint, [0, 0, hit * 0.75, open, hit, shut, hit + 0.16, shut, hit + 0.34, 0]);

/** Thrown out, gone, and grown again. */
const loose = (joints: string, y: number, hit: number): Motion => [
  go("y", joints, [0, 0, hit * 0.8, 6, hit, -y, hit + 0.01, 0, hit + 0.36, 0], { lag: 0.015 }),
  go("scale", joints, [0, 1, hit, 1, hit + 0.01, 0.05, hit + 0.16, 0.05, hit + 0.34, 1], { lag: 0.015 }),
];

/** The moments of the blows agree with the table of tentacles. */
interface Kind {
  /**
   * A whole recipe, since an attack may be a `once`, a `loop` or a `stay`. `idle` is only a
   * motion, which is added to the shared idle and to both foot recipes, and `more` holds further
   * animations under their own names.
   */
  attack: Recipe;
  idle?: Motion;
  more?: Record<string, Recipe>;
}

/**
 * `lash` has its last keys at `hit` + 0.36, so 0.38 lets it finish: a hit at 0.2 gives 0.58 s. The
 * details in `more` don't learn of `hit`; callers pass them the moment again, and both numbers
 * must change together.
 */
const strike = (hit: number, reach: number, ...more: Motion[]): Kind => ({
  attack: once(hit + 0.38, lash(hit, reach), more),
});
/**
 * The same length as in `strike`, which also covers `loose`, whose last key is at `hit` + 0.36. A
 * shot at 0.4 lasts 0.78 s, the time at which the firefly's handwritten glow keys end.
 */
const shoot = (hit: number, ...more: Motion[]): Kind => ({ attack: once(hit + 0.38, spit(hit), more) });

/**
 * The keys are part of the rig's path and the names that `COSTUMES` refers to. Some details
 * deliberately miss the blow: the trex throws its arms at 0.2 and bites at 0.3. Where a kind needs
 * its own idle, the result of `shoot` is spread and `idle` added, as for the bee. The dragon's
 * `attack` ends with the fire showing and the jaw at -6, close to the -7 about which `attack2`
 * moves it, so the one can run into the other.
 */
const KINDS: Record<string, Kind> = {
  tentacle: {
    attack: once(
      0.33,
      go("scaleY", "all", [0, 0.92, 0.07, 1.24, 0.17, 1.06, 0.33, 1]),
      go("angle", "neck-*", [0, -10, 0.07, 12, 0.18, -5, 0.33, 0], { lag: 0.02 }),
      go("angle", "end", [0, 20, 0.08, -24, 0.2, 9, 0.33, 0]),
    ),
  },
  lobster: strike(0.2, 0.2, snap("thumb", 14, -25, 0.2)),
  crab: strike(0.25, 0.2, snap("thumb", 14, -25, 0.25)),
  trex: strike(
    0.3,
    0.24,
    snap("jaw", 26, -6, 0.3),
    jerk("angle", "arm-left", -40, 0.2),
    jerk("angle", "arm-right", 40, 0.2),
  ),
  chicken: shoot(0.4, jerk("y", "beak-low", 8, 0.4)),
  superchicken: shoot(0.4, jerk("y", "beak-low", 8, 0.4)),
  penguin: shoot(0.2, jerk("y", "beak-low", 8, 0.2)),
  snake: shoot(0.4, jerk("y", "jaw", -10, 0.4), jerk("y", "tongue", -16, 0.4)),
  cobra: shoot(0.4, jerk("y", "jaw", -10, 0.4), jerk("y", "tongue", -16, 0.4)),
  kingcobra: shoot(0.4, jerk("y", "jaw", 9, 0.4)),
  supersnake: shoot(0.2, jerk("y", "jaw", 9, 0.2)),
  bee: { ...shoot(0.4, loose("sting", 60, 0.4), jerk("angle", "tail", -8, 0.3)), idle: buzz(28) },
  queen_bee: { ...shoot(0.4, loose("stings", 60, 0.4), jerk("angle", "tail", -8, 0.3)), idle: buzz(28) },
  firefly: {
    ...shoot(
      0.4,
      go("scale", "glow", [0, 1, 0.3, 0.5, 0.4, 1.9, 0.6, 1.1, 0.78, 1]),
      jerk("angle", "shell-left", -30, 0.4),
      jerk("angle", "shell-right", 30, 0.4),
    ),
    idle: buzz(24),
  },
  porcupine: shoot(0.3, loose("spike-*", 70, 0.3)),
  turtle: { attack: once(0.4, lash(0.15, 0.1)) },
  snappingturtle: {
    attack: once(
      0.95,
      lash(0.5, 0.16),
      go("y", "head", [0, 0, 0.32, 34, 0.42, 34, 0.5, -16, 0.66, -8, 0.95, 0]),
      snap("jaw", 28, -4, 0.52),
    ),
  },
  frog: {
    // The tongue holds the mouth open for as long as it is out.
    attack: stay(
      0.5,
      look("open", 0.22),
      go("scaleY", "all", [0, 1, 0.2, 0.86, 0.3, 1.08, 0.4, 0.97, 0.5, 1]),
      go("scaleX", "end", [0, 1, 0.2, 1.1, 0.3, 0.92, 0.5, 1]),
      go("scaleY", "eyes", [0, 1, 0.2, 0.6, 0.3, 1.12, 0.5, 1.05]),
    ),
  },
  angler: {
    attack: loop(
      1.2,
      look("attack"),
      sway("scaleX", "light", 0.05, { times: 6 }),
      sway("alpha", "light", 0.12, { times: 5, about: 0.88 }),
      sway("angle", "neck-*", 2, { lag: 0.2 }),
      sway("scale", "lamp", 0.1, { times: 4, about: 1.1 }),
      sway("y", "jaw", 2, { times: 2, about: 4 }),
    ),
  },
  sawshark: {
    attack: loop(
      0.4,
      go("y", "chain", [0, 0, 0.4, -13]),
      sway("x", "saw", 2, { times: 8 }),
      sway("x", "end", 1.5, { times: 8, from: 0.3 }),
      sway("y", "jaw", 2, { times: 2, about: 5 }),
      sway("angle", "fin-*", 10, { times: 2, mirror: true }),
    ),
  },
  pelican: {
    attack: once(0.62, lash(0.3, 0.26), snap("jaw", 34, -6, 0.32), snap("beak", -18, 3, 0.32)),
    more: {
      // Something struggles in the pouch …
      attack2: loop(
        0.8,
        look("full"),
        sway("scaleX", "jaw", 0.1, { times: 3 }),
        sway("scaleY", "jaw", -0.09, { times: 3 }),
        sway("angle", "jaw", 5, { times: 2 }),
        sway("angle", "neck-* end", 3, { times: 2, lag: 0.2 }),
        sway("scaleY", "eyes", 0.1, { times: 2, about: 0.8 }),
      ),
      // … is brought up again …
      attack3: loop(
        0.5,
        look("full"),
        sway("scaleY", "all", 0.05, { times: 2, about: 0.9 }),
        sway("scaleX", "jaw", 0.12, { times: 4, about: 1.14 }),
        sway("x", "end", 3, { times: 5 }),
      ),
      // … and spat out.
      attack4: once(
        0.5,
        look("full", 0, 0.14),
        go("scaleY", "all", [0, 0.86, 0.08, 0.82, 0.16, 1.22, 0.3, 0.96, 0.5, 1]),
        go("angle", "jaw", [0, 0, 0.08, -4, 0.16, 34, 0.3, 20, 0.5, 0]),
        go("angle", "beak", [0, 0, 0.16, -16, 0.5, 0]),
      ),
    },
  },
  elephant: {
    attack: loop(
      0.6,
      go("scaleY", "all", [0, 1.03, 0.3, 1.06, 0.6, 1.03]),
      sway("scaleX", "trunk-*", 0.12, { times: 2, lag: 0.16, about: 1.06 }),
      sway("angle", "ear-*", 14, { times: 2, mirror: true, about: 6 }),
      sway("angle", "trunk-*", 3, { times: 1, lag: 0.15 }),
      sway("scaleY", "eyes", 0.05, { times: 2, about: 0.45 }),
    ),
  },
  narwhal: {
    attack: once(
      1.25,
      go("scaleY", "all", [0, 1, 0.55, 0.8, 0.68, 0.78, 0.8, 1.16, 0.95, 1.05, 1.1, 0.97, 1.25, 1]),
      go("angle", "neck-*", [0, 0, 0.6, -14, 0.8, 3, 1.25, 0], { lag: 0.02 }),
      go("angle", "end", [0, 0, 0.6, 27, 0.8, -4, 1.25, 0]),
      // It grows out of the forehead: sliding alone would tear it off.
      go("y", "horn", [0, 0, 0.6, 22, 0.7, 24, 0.8, -14, 0.95, -12, 1.25, 0]),
      go("scaleY", "horn", [0, 1, 0.7, 0.9, 0.8, 1.7, 0.95, 1.6, 1.25, 1]),
      sway("x", "end", 1.5, { times: 24 }),
      go("angle", "fin-*", [0, 0, 0.6, 26, 0.8, -30, 1.25, 0], { mirror: true }),
    ),
  },
  dragon: {
    attack: once(
      0.5,
      go("scaleY", "all", [0, 1, 0.2, 0.86, 0.3, 1.08, 0.5, 1]),
      go("angle", "end", [0, 0, 0.2, 14, 0.3, -4, 0.5, 0]),
      go("y", "jaw", [0, 0, 0.2, 2, 0.3, -7, 0.5, -6]),
      go("angle", "wing-*", [0, 0, 0.2, 24, 0.32, -18, 0.5, 0], { mirror: true }),
      look("fire", 0.3),
      go("scaleY", "fire", [0, 0.1, 0.3, 0.1, 0.42, 0.55, 0.5, 0.35]),
      go("scaleX", "fire", [0, 0.5, 0.3, 0.5, 0.5, 0.7]),
    ),
    more: {
      attack2: loop(
        0.6,
        look("fire"),
        sway("scaleY", "fire", 0.08, { times: 4 }),
        sway("scaleY", "fire", 0.05, { times: 7 }),
        sway("scaleX", "fire", 0.09, { times: 5, from: 0.3 }),
        sway("angle", "fire", 2, { times: 3 }),
        sway("y", "jaw", 1, { times: 4, about: -7 }),
        sway("x", "end", 1, { times: 6 }),
        sway("angle", "wing-*", 9, { times: 1, mirror: true }),
        sway("scaleX", "frill", 0.06, { times: 4, about: 1.06 }),
      ),
    },
  },
};

/** Costumes have the joints of the kind that they dress. */
const COSTUMES: Record<string, string> = {
  mechalobster: "lobster",
  mechacrab: "crab",
  mechachicken: "chicken",
  mechasnake: "snake",
  mechabee: "bee",
  mechapenguin: "penguin",
  mechacobra: "cobra",
  mechaqueen: "queen_bee",
  mechaporcupine: "porcupine",
  mechatrex: "trex",
  mechafrog: "frog",
  mechadragon: "dragon",
  dragonboat: "cobra",
  moonrabbit: "cobra",
};

/**
 * A costume gets the very same object as its kind, not a copy, so a change to `crab` also reaches
 * `mechacrab`. The `!` silences the compiler: a costume whose kind is missing from `KINDS` would
 * yield undefined and make the destructuring below throw while the module loads.
 */
const dressed = Object.entries(COSTUMES).map(([costume, kind]) => [costume, KINDS[kind]!] as const);
// The defaults let a kind leave out `idle` and `more`. `own` goes into both foot recipes too, so a
// bee's wings also beat on the ground. The two directions mirror each other: the neck leans about
// 17 for `left` and -17 for `right`. `more` is spread last, so an entry called `idle` or `attack`
// would replace the common one.
for (const [name, { attack, idle: own = [], more = {} }] of [...Object.entries(KINDS), ...dressed])
  rig(place("claw/", name), () => ({
    animations: { idle: idle(own), attack, left: foot(1, own), right: foot(-1, own), ...more },
  }));
