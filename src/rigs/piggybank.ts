import { go, loop, type Motion, once, sway } from "./kit/motion";
import { place, rig } from "./kit/rig";
import { breathe, squash, wink } from "./moves";

const PAUSE = 3;
/** When the coin has reached the slot. */
const LANDING = 0.45;

/** The tail curls and the ears twitch, one after the other. */
const alive: Motion = [
  breathe("body", 0.02),
  sway("angle", "tail", 7, { times: 2 }),
  go("angle", "ear-*", [0, 0, 1.2, 0, 1.3, -9, 1.42, 5, 1.55, 0, PAUSE, 0], { lag: 0.5, mirror: true }),
  sway("y", "head", 2, { from: 0.2 }),
];

/** A coin falls from above, rests in the slot for a moment and slips in. */
const coin: Motion = [
  go("y", "coin-falling", [0, -130, LANDING, 0, PAUSE, -130]),
  go("alpha", "coin-falling", [0, 0, 0.12, 1, LANDING, 1, LANDING + 0.01, 0, PAUSE, 0]),
  go("alpha", "coin-in", [0, 0, LANDING, 0, LANDING + 0.01, 1, 1.25, 1, 1.3, 0, PAUSE, 0]),
  go("scaleY", "coin-in", [0, 1, 0.9, 1, 1.25, 0, 1.4, 0, 1.6, 1, PAUSE, 1]),
];

const noCoin = go("alpha", "coin-*", [0, 0, 1, 0]);

/** A piggy bank with a window into its belly; how full that is says its skin. */
rig(place("props/", "piggybank"), () => ({
  animations: {
    idle: loop(PAUSE, alive, coin, wink(1.9, 2.3)),
    full: loop(
      1.5,
      noCoin,
      go("y", "body", [0, 0, 0.25, -20, 0.5, 0, 1.5, 0]),
      squash("body", 0.42, 0.06, 0.5),
      sway("angle", "tail", 10, { times: 2 }),
      sway("angle", "ear-*", 6, { times: 2, lag: 0.2, mirror: true }),
      go("scale", "fountain", [0, 0.5, 0.4, 1.05, 0.8, 1, 1.5, 0.5]),
      go("alpha", "fountain", [0, 0, 0.15, 1, 1.1, 1, 1.5, 0]),
      sway("alpha", "light", 0.2, { times: 3, about: 0.75 }),
    ),
    sleep: loop(4, noCoin, breathe("body", 0.025), sway("y", "head", 5, { from: 0.2 })),
    hop: once(
      0.55,
      noCoin,
      squash("body", 0, 0.15, 0.5),
      go("y", "body", [0, 0, 0.1, 0, 0.27, -46, 0.44, 0, 0.55, 0]),
      go("angle", "ear-*", [0, 0, 0.15, 16, 0.35, -20, 0.55, 0], { mirror: true }),
      go("angle", "tail", [0, 0, 0.2, -24, 0.55, 0]),
    ),
  },
  skins: { some: [], empty: ["empty"], full: ["full"], asleep: ["blink", "empty"] },
}));
