/*
 * Animates an alarm clock that idles, rings and sleeps, while its hands turn in a separate, very
 * long loop that can run beside the others.
 */
import { go, look, loop, once, spin, sway } from "./kit/motion";
import { place, rig } from "./kit/rig";
import { breathe, shake, wink } from "./moves";

/**
 * Seconds in one turn of the hour hand. The minute hand makes 12 turns in that time, one every 60
 * s, so each minute played moves the hour hand on by one hour.
 */
const HOUR = 720;

/** An alarm clock that counts the minutes played. */
rig(place("props/", "clock"), () => ({
  animations: {
    idle: loop(
      3.2,
      breathe("body", 0.014, 2),
      sway("angle", "body", 1.5),
      sway("angle", "hammer", 5, { times: 2 }),
      wink(1.1, 2.6),
    ),
    // The hands have a track of their own.
    time: { ...loop(HOUR, spin("hand-minute", 12), spin("hand-hour")), free: false },
    ring: once(
      1,
      look("ring"),
      shake("body", 3, 12),
      sway("angle", "hammer", 24, { times: 10 }),
      sway("angle", "bell-*", 7, { times: 10, mirror: true }),
      sway("alpha", "waves", 0.35, { times: 5, about: 0.65 }),
      sway("scale", "waves", 0.08, { times: 5 }),
      go("y", "body", [0, 0, 0.2, -10, 0.4, 0, 0.6, -10, 0.8, 0, 1, 0]),
    ),
    sleep: loop(4, look("blink"), breathe("body", 0.02), sway("angle", "body", 2)),
  },
}));
