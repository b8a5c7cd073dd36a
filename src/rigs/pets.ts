/*
 * Gives the sea pets their motions and registers a rig for each. The five pets share one idle and
 * one tired recipe and differ only in their attack; the starfish has a second rig for its skill
 * show. Keys are flat lists in which times and values alternate, and `loop` joins the moves into a
 * recipe of fixed length. `dart` builds its moves by hand, because its curves depend on where each
 * joint sits.
 */
import type { Curve } from "@/engine/skeleton/SkeletonData";
import { through } from "./kit/curves";
import { go, look, loop, type Motion, type Move, type Recipe, spin, sway } from "./kit/motion";
import { place, rig } from "./kit/rig";
import { breathe, wink } from "./moves";

/**
 * The pupils rest at 3 from 0.82 to 1.5 and at -2 from 1.62 to 2.2. The last time has to equal the
 * length of `idle`, 2.8, and the last value the first one, so that the loop closes without a jump.
 */
const glance = [0, 0, 0.7, 0, 0.82, 3, 1.5, 3, 1.62, -2, 2.2, -2, 2.3, 0, 2.8, 0];
const SPIKES = "spike-1 spike-2 spike-3 spike-4 spike-5 spike-6 spike-7 spike-8";

const swim: Motion = [
  sway("y", "all", 5),
  sway("angle", "all", 3, { from: 0.25 }),
  sway("angle", "tail fin-top", 14, { times: 3 }),
  sway("angle", "fin", 22, { times: 3, from: 0.4 }),
  sway("angle", "body-*", 9, { times: 2, lag: 0.2 }),
  sway("angle", "arm-*", 7, { times: 2, lag: 0.2 }),
  sway("angle", "tentacle-*", 12, { times: 2, lag: 0.12 }),
  sway("scale", "spikes-small", 0.05, { times: 2 }),
  sway("scale", SPIKES, 0.06, { times: 2, lag: 0.12 }),
  sway("angle", "hood", 3, { times: 2 }),
];

const idle = loop(
  2.8,
  swim,
  breathe("body head shell", 0.02, 2),
  go("x", "pupil-*", glance),
  wink(0.66, 2.2),
);

/** Tired until the skill is ready again: it sinks, sighs and sweats. */
const tired = loop(
  2.4,
  look("buff"),
  go("scaleY", "body shell head", [0, 0.94, 1, 1.02, 1.3, 1.02, 2.4, 0.94]),
  sway("y", "all", 4, { about: 4 }),
  sway("angle", "all", 4, { from: 0.25 }),
  sway("angle", "tail arm-* tentacle-* body-*", 4, { lag: 0.1 }),
  go("y", "sweat", [0, -4, 1.6, 10, 2.1, 14, 2.1, -4, 2.4, -4]),
  go("alpha", "sweat", [0, 0, 0.3, 1, 1.5, 1, 2, 0, 2.4, 0]),
);

/**
 * `free` stands after the spread so that it wins over whatever `loop` sets there.
 */
const fierce = (seconds: number, ...more: Motion[]): Recipe => ({
  ...loop(seconds, look("attack"), more),
  free: false,
});

/** Out along their own direction. */
function dart(joints: string, far: number, keys: readonly number[], lag: number): Motion {
  const way = (channel: "x" | "y"): Move => ({
    channel,
    joints,
    curve: (joint, duration): Curve => {
      // The joint's own place gives the direction: at (30, 40) with `far` 90 the x size is 54 and
      // the y size 72. A joint must not lie at the origin, where 0 / 0 would put NaN into the
      // curve.
      const size = (joint[channel] / Math.hypot(joint.x, joint.y)) * far;
      const scaled = keys.map((value, i) => (i % 2 ? value * size : value));
      return through(scaled, duration, lag * joint.index);
    },
  });
  return [way("x"), way("y")];
}

/**
 * The urchin's spikes jump home from full reach within 0.001 s, just as their scale drops to 0.1,
 * so they seem to grow anew. Both tracks need the same lag of 0.07 for that.
 */
const ATTACKS: Record<string, Recipe> = {
  // Spike after spike shoots out and grows back.
  urchinbuddy: fierce(
    1,
    dart(SPIKES, 90, [0, 0, 0.04, -0.08, 0.16, 1, 0.161, 0, 0.9, 0], 0.07),
    go("scale", SPIKES, [0, 1, 0.15, 1, 0.161, 0.1, 0.24, 0.2, 0.36, 1.15, 0.42, 1], { lag: 0.07 }),
    sway("scale", "body", 0.05, { times: 8 }),
    sway("x", "all", 2, { times: 9 }),
  ),
  // Blows itself up.
  pufferbuddy: fierce(
    1.2,
    go("scale", "all", [0, 0.75, 0.14, 0.7, 0.3, 1.5, 0.42, 1.32, 0.52, 1.42, 0.85, 1.38, 1, 0.9, 1.2, 0.75]),
    sway("angle", "all", 4, { times: 4 }),
    sway("angle", "fin tail", 30, { times: 8 }),
  ),
  eelbuddy: fierce(
    0.8,
    sway("angle", "body-* tail", 13, { times: 2, lag: 0.2 }),
    sway("alpha", "sparks", 0.5, { times: 6, about: 0.7 }),
    sway("scale", "sparks", 0.14, { times: 5, about: 1.1 }),
    sway("x", "all", 2.5, { times: 9 }),
  ),
  starfishbuddy: fierce(
    1,
    spin("all"),
    sway("scale", "glow", 0.14, { times: 2, about: 1.05 }),
    sway("scaleY", "arm-*", 0.08, { times: 2 }),
  ),
  nautilusbuddy: fierce(
    0.8,
    sway("angle", "all", 8, { times: 3 }),
    sway("x", "all", 3, { times: 8 }),
    sway("angle", "tentacle-*", 20, { times: 2, lag: 0.2 }),
    sway("scaleY", "tentacle-*", 0.2, { times: 2, about: 1.2 }),
    sway("angle", "hood", 6, { times: 4, about: -6 }),
  ),
};

for (const [name, attack] of Object.entries(ATTACKS))
  rig(place("pet/", name), () => ({ animations: { idle, attack, buff: tired } }));

/** The starfish draws the six points of its star. */
const STAR = [0, 1, 2, 0].map((corner) => (corner * Math.PI * 2) / 3 - Math.PI / 2);
function star(channel: "x" | "y"): Move {
  const along = channel === "x" ? Math.cos : Math.sin;
  // Four corners 0.45 s apart, the last equal to the first, so one triangle takes 1.35 s. Without
  // a turn it starts at (0, -130), turned by π at (0, 130).
  const triangle = (start: number, turn: number) =>
    STAR.flatMap((angle, i) => [start + i * 0.45, 130 * along(angle + turn)]);
  // Between 1.35 and 1.8 it crosses over to the second triangle. The final key brings it back to
  // the first corner at 3.6, the length that the recipe below must keep.
  const keys = [...triangle(0, 0), ...triangle(1.8, Math.PI), 3.6, 130 * along(STAR[0]!)];
  return go(channel, "all", keys);
}
rig("skeleton/skillShow/skill_haixing/skill_haixing", () => ({
  animations: {
    haixing: {
      ...loop(
        3.6,
        look("attack"),
        star("x"),
        star("y"),
        spin("body", 4),
        sway("scale", "glow", 0.2, { times: 6, about: 1.1 }),
      ),
      free: false,
    },
  },
}));
