import { end, go, type Motion, once, sway } from "../kit/motion";
import { shake, squash } from "../moves";

const EYES = "eye eye-*";
const LIDS = "lid lid-* brow brow-*";

/** A blow moves a giant little; the eyes show it. */
export const struck = once(
  0.32,
  go("x", "all", [0, 0, 0.05, 9, 0.13, -5, 0.22, 2, 0.32, 0]),
  squash("all", 0, 0.05, 0.32),
  go("scale", EYES, [0, 1, 0.05, 1.16, 0.2, 1.1, 0.32, 1]),
  go("y", LIDS, [0, 0, 0.05, -7, 0.2, -5, 0.32, 0]),
);

/** Shakes itself to pieces, ever faster, until the last explosion covers it. */
export const doom = (...more: Motion[]): ReturnType<typeof end> =>
  end(
    2.4,
    shake("all", 6, 30),
    go("angle", "all", [0, 0, 0.3, -5, 0.7, 5, 1.1, -6, 1.5, 6, 1.9, -9, 2.4, -12]),
    // Cracks would hang in the air once the shell has burst.
    go("alpha", "damage *-damage", [0, 1, 1.3, 1, 1.5, 0]),
    sway("heat", "all", 0.35, { times: 9, about: 0.35 }),
    go("scale", EYES, [0, 1, 0.12, 1.25, 2.4, 1.3]),
    go("y", LIDS, [0, 0, 0.12, -9, 2.4, -10]),
    go("scaleY", "all", [0, 1, 0.2, 0.93, 0.5, 1.04, 0.9, 0.94, 1.3, 1.05, 1.7, 0.95, 2.2, 1.08, 2.4, 0.9]),
    more,
  );

/** Heavy lids sink and rise now and then. */
export const glare = (...times: number[]): Motion[] =>
  times.map((time) => [
    go("y", LIDS, [0, 0, time, 0, time + 0.07, 12, time + 0.13, 12, time + 0.22, 0]),
    go("scaleY", EYES, [0, 1, time, 1, time + 0.07, 0.25, time + 0.13, 0.25, time + 0.22, 1]),
  ]);
