import { go, look, loop, once, sway } from "./kit/motion";
import { place, rig } from "./kit/rig";
import { blink, breathe, shake } from "./moves";

/** The television full of advertisements: with its mouth plastered it can only glare. */
rig(place("props/", "adtv"), () => ({
  animations: {
    idle: loop(
      3.2,
      breathe("body", 0.014, 2),
      sway("angle", "antenna-*", 4, { times: 2, lag: 0.2, mirror: true }),
      go("x", "eye-*", [0, 0, 0.9, 0, 1, 4, 1.7, 4, 1.8, -4, 2.5, -4, 2.6, 0, 3.2, 0]),
      go("y", "brow-*", [0, 0, 0.9, 0, 1.05, 3, 2.4, 3, 2.6, 0, 3.2, 0]),
      sway("scaleX", "mouth", 0.03, { times: 8 }),
      blink(0.5, 2.1),
    ),
    loud: once(
      0.8,
      look("loud"),
      shake("body", 4, 9),
      sway("angle", "antenna-*", 14, { times: 6, mirror: true }),
      sway("scaleY", "mouth", 0.25, { times: 5 }),
      sway("alpha", "waves", 0.4, { times: 6, about: 0.7 }),
      sway("scale", "waves", 0.08, { times: 4 }),
    ),
  },
}));
