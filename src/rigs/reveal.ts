import { go, look, loop, once, spin, sway } from "./kit/motion";
import { place, rig } from "./kit/rig";

/** The shell that a new pet comes out of: it shakes, bursts open and stays open. */
rig(place("", "getPetSp"), () => ({
  animations: {
    open: once(
      1.5,
      look("closed", 0, 0.8),
      go("y", "all", [0, 500, 0.25, -24, 0.36, 0, 1.5, 0]),
      go("angle", "lid", [0, 0, 0.42, -5, 0.48, 5, 0.54, -6, 0.6, 6, 0.66, -3, 0.7, 0]),
      go("scaleX", "lid", [0, 1, 0.7, 1.06, 0.8, 1.1]),
      go("scaleY", "lid", [0, 1, 0.3, 0.9, 0.4, 1.04, 0.7, 1.08, 0.8, 0]),
      go("scaleY", "bowl", [0, 0, 0.78, 0, 0.9, 1.15, 1.05, 0.95, 1.2, 1]),
      go("scale", "fan", [0, 0.96, 0.8, 0.96, 0.92, 1.1, 1.1, 0.98, 1.25, 1]),
      go("scale", "light pearl-*", [0, 0, 0.8, 0, 1, 1.2, 1.2, 1]),
      go("scale", "rays", [0, 0.3, 0.7, 0.6, 0.95, 1.25, 1.3, 1]),
      go("scale", "spark-* bubble-*", [0, 0, 0.85, 0, 1.1, 1.4, 1.3, 1], { lag: 0.02 }),
    ),
    show: {
      ...loop(
        4,
        spin("rays", 1 / 16),
        sway("scale", "light", 0.05, { times: 2 }),
        sway("scale", "spark-*", 0.18, { times: 3, lag: 0.2 }),
        sway("y", "bubble-*", 12, { lag: 0.25 }),
      ),
      free: false,
    },
  },
  start: "show",
}));
