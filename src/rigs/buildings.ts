/*
 * Registers one rig for each listed building, all with the same four animations: standing, being
 * hit, a short heated shake and the collapse. Only the standing loop depends on the name, through
 * the roof's own motion. The collapse hides a change of picture: the house is squashed flat, and
 * at that moment the rubble takes its place and springs up.
 */
import { end, go, look, loop, type Motion, once, sway } from "./kit/motion";
import { place, rig } from "./kit/rig";
import { shake, tumble } from "./moves";

/**
 * Each name picks the figure under monster/. A key in ROOFS has to match a name here to have any
 * effect.
 */
const NAMES = [
  ...["building1", "building2", "building3", "statue"],
  ...["sidney_building1", "sidney_building2", "sidney_building3", "sydney_collapse"],
  ...["tokyo_building1", "tokyo_building2", "tokyo_building3", "imperialpalace"],
  ...["paris_building1", "paris_building2", "paris_building3", "paris_eiffel"],
  ...["washington_building1", "jianlou", "paotai"],
];

/** What moves on the roof of a house where a plain sway would look wrong. */
const ROOFS: Record<string, Motion> = {
  building3: [
    go("angle", "roof", [0, 0, 1.4, 0, 1.6, -4, 1.75, 4, 1.9, -4, 2.05, 4, 2.2, 0, 4, 0]),
    go("scaleY", "roof", [0, 1, 1.4, 1, 1.6, 1.06, 1.75, 0.96, 1.9, 1.06, 2.05, 0.96, 2.3, 1, 4, 1]),
  ],
  sidney_building1: [
    go("y", "roof", [0, 0, 1, 0, 1.12, 5, 1.32, -30, 1.52, 0, 1.62, 5, 1.82, -22, 2, 0, 4, 0]),
    go("scaleY", "roof", [0, 1, 1, 1, 1.12, 0.86, 1.3, 1.08, 1.52, 0.9, 1.8, 1.05, 2, 0.93, 2.2, 1, 4, 1]),
  ],
  paris_building2: { channel: "angle", joints: "roof", curve: () => (at) => 90 * at },
  tokyo_building2: sway("scaleX", "roof", 0.16, { times: 1 }),
};

/**
 * The counts are per animation and not per second: nine flickers are spread over the 4 s of idle,
 * but squeezed into the 0.36 s of a hit.
 */
const burning: Motion = [
  sway("scaleY", "fire-*", 0.16, { times: 9, lag: 0.3, about: 1.05 }),
  sway("scaleX", "fire-*", 0.09, { times: 7, lag: 0.2 }),
  sway("angle", "fire-*", 4, { times: 5, lag: 0.3 }),
  sway("scale", "smoke-*", 0.09, { times: 2, lag: 0.3, about: 1.04 }),
  sway("angle", "smoke-*", 4, { times: 1, lag: 0.2 }),
];

/**
 * A name without an entry in ROOFS gets the plain sway. Keys here and in ROOFS run to 4 s, the
 * length of idle. The roof that turns by 90 a loop closes only if its shape repeats every quarter
 * turn.
 */
const stand = (name: string): Motion => [
  ROOFS[name] ?? sway("angle", "roof", 1.6, { times: 2 }),
  sway("angle", "lantern-*", 9, { times: 2, lag: 0.15 }),
  sway("scaleX", "flag-*", 0.14, { times: 4, lag: 0.2 }),
  sway("angle", "flag-*", 3, { times: 2, lag: 0.3 }),
  sway("scaleY", "flame", 0.14, { times: 9, about: 1.04 }),
  sway("angle", "flame", 5, { times: 5 }),
  sway("angle", "bow cobra gun-*", 2, { times: 2, lag: 0.2 }),
  go("alpha", "sign", [0, 1, 1.2, 1, 1.25, 0.55, 1.3, 1, 1.38, 0.6, 1.45, 1, 4, 1]),
  go("alpha", "sign-2", [0, 1, 2.6, 1, 2.66, 0.55, 2.74, 1, 4, 1]),
  burning,
];

/** The ground gives way; the house goes down in its own dust and leaves a heap. The game plays it twice as fast. */
const FALL = 1.25;
/**
 * The parts that drop and fade on their own during the collapse, apart from the squashing of the
 * house.
 */
const FIXED = "roof arm head flag-* sign* lantern-* bow stand cobra gun-*";
/**
 * Two keys at the same time make a jump, and their order decides which value comes first. At FALL
 * the height goes from 0.36 straight to 0.6, then overshoots to 1.12 and settles at 1. The fixed
 * parts have faded out by 0.85 s, so their return to place at FALL happens together with the
 * switch to the rubble.
 */
const collapse = end(
  3,
  shake("all", 5, 40),
  go("scaleY", "house", [0, 1, 0.25, 1.03, FALL, 0.36, FALL, 0.6, 1.5, 1.12, 1.75, 0.96, 2, 1]),
  go("scaleX", "house", [0, 1, FALL, 1.14, FALL, 1.12, 1.6, 0.98, 2, 1]),
  go("angle", "house", [0, 0, 0.35, -2.5, 0.7, 2.5, FALL, -3, FALL, 0]),
  go("y", FIXED, [0, 0, 0.25, -16, 0.9, 120, FALL, 120, FALL, 0]),
  go("angle", FIXED, [0, 0, 0.3, -5, 0.9, 18, FALL, 18, FALL, 0], { lag: 0.01 }),
  go("alpha", FIXED, [0, 1, 0.55, 1, 0.85, 0, FALL, 0, FALL, 1]),
  look("debris", 0.3),
  go("scale", "debris-*", [0, 0.6, 0.3, 0.6, 0.45, 1]),
  tumble("debris-*", 0.3, 1.8),
  look("rubble", FALL),
  go("scale", "dust", [0, 0.5, FALL, 0.7, 1.6, 1.2, 3, 1.4]),
  go("alpha", "dust", [0, 0, FALL, 1, 1.9, 0.9, 3, 0]),
  go("alpha", "fire-* smoke-* shadow", [0, 1, 0.8, 1, FALL, 0]),
);

// All keyed tracks of a hit return to rest at 0.36 s. The shake in hit4 ends with heat still at
// 0.2.
for (const name of NAMES)
  rig(place("monster/", name), () => ({
    animations: {
      idle: loop(4, stand(name)),
      hit: once(
        0.36,
        go("x", "house", [0, 0, 0.04, -7, 0.1, 6, 0.17, -4, 0.25, 2, 0.36, 0]),
        go("scaleY", "house", [0, 1, 0.06, 0.975, 0.18, 1.012, 0.36, 1]),
        go("y", "roof head arm bow cobra gun-* sign*", [0, 0, 0.05, 6, 0.15, -13, 0.26, 2, 0.36, 0]),
        go("angle", "roof head arm lantern-* flag-* sign*", [0, 0, 0.1, -7, 0.22, 4, 0.36, 0]),
        burning,
      ),
      hit4: end(0.6, shake("all", 7, 9), go("heat", "all", [0, 0, 0.1, 0.6, 0.6, 0.2])),
      pour: collapse,
    },
  }));
