/*
 * Registers the title's rig with an entrance, `logo2`, and a lasting `logo_idle` made from
 * `alive`. The entrance unfolds the ribbon, raises the octopus from behind it and then pops out
 * rays and stars; its tracks end at rest values, from which the idle can take over.
 */
import { go, loop, type Motion, once, spin, sway } from "./kit/motion";
import { place, rig } from "./kit/rig";

/** The octopus behind its ribbon: proud, or sulking under a cloud. */
const alive: Motion = [
  spin("rays", 1 / 14),
  sway("angle", "arms", 2.5),
  sway("y", "head crown", 4, { times: 2 }),
  sway("angle", "head crown", 2.5, { from: 0.3 }),
  sway("angle", "star-*", 9, { lag: 0.25 }),
  sway("scale", "star-*", 0.07, { times: 2, lag: 0.2 }),
  sway("x", "cloud", 7),
  sway("scaleY", "cloud", 0.03, { times: 2 }),
  go("y", "rain", [0, -6, 0.8, 34, 0.8, -6, 1.6, 34, 1.6, -6, 2.4, 34, 2.4, -6, 3.2, 34, 3.2, -6]),
  go(
    "alpha",
    "rain",
    [0, 0, 0.2, 1, 0.6, 1, 0.8, 0, 1, 1, 1.4, 1, 1.6, 0, 1.8, 1, 2.2, 1, 2.4, 0, 2.6, 1, 3, 1, 3.2, 0],
  ),
];

rig(place("", "Title"), () => ({
  animations: {
    // The game shows this three times as fast.
    logo2: once(
      1.5,
      go("scaleX", "ribbon", [0, 0, 0.43, 1.12, 0.62, 0.95, 0.81, 1]),
      go("scaleY", "ribbon", [0, 0.5, 0.43, 0.92, 0.62, 1.05, 0.81, 1]),
      go("y", "head arms crown", [0, 130, 0.31, 130, 0.74, -26, 0.99, 8, 1.24, 0]),
      go("scale", "head crown", [0, 0, 0.31, 0, 0.56, 1, 1.24, 1]),
      go("scaleY", "head", [0, 1, 0.56, 1.12, 0.81, 0.92, 1.05, 1.03, 1.24, 1]),
      go("scale", "arms", [0, 0.2, 0.31, 0.2, 0.81, 1.08, 1.05, 0.97, 1.24, 1]),
      go("angle", "arms", [0, -60, 0.31, -60, 0.87, 8, 1.24, 0]),
      go("scale", "rays cloud rain", [0, 0, 0.5, 0, 0.99, 1.1, 1.24, 1]),
      go("scale", "star-*", [0, 0, 0.68, 0, 0.93, 1.3, 1.12, 0.92, 1.24, 1], { lag: 0.12 }),
    ),
    logo_idle: { ...loop(3.2, alive), free: false },
  },
  skins: { win: ["win"], fail: ["fail"] },
  start: "logo_idle",
}));
