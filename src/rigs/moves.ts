import { through } from "./kit/curves";
import { go, type Joint, look, type Motion, type Move, sway } from "./kit/motion";

// Small pieces of life that many figures share. Joints that a figure lacks are left out.

/** Shuts the eyes at these moments, in seconds: by their own look, or by squashing them. */
export const blink = (...times: number[]): Motion[] =>
  times.map((time) => [
    look("blink", time, time + 0.13),
    go("scaleY", "eyes eye eye-*", [0, 1, time, 1, time + 0.05, 0.08, time + 0.09, 0.08, time + 0.16, 1]),
    go("y", "brow brow-* lid lid-*", [0, 0, time, 0, time + 0.05, 3, time + 0.09, 3, time + 0.16, 0]),
  ]);

/** For eyes that have a look for it and must not be squashed as well. */
export const wink = (...times: number[]): Motion[] => times.map((time) => look("blink", time, time + 0.13));

/** Swells and sinks, keeping its volume. */
export const breathe = (joint: string, size: number, times = 1): Motion => [
  sway("scaleY", joint, size, { times }),
  sway("scaleX", joint, -size * 0.8, { times }),
];

/** Pressed flat and springing back; a `force` below 0 stretches first. */
export function squash(joint: string, from: number, force: number, seconds = 0.4): Motion {
  const at = (share: number) => from + share * seconds;
  const keys = (size: number) => [
    ...[0, 1, at(0), 1, at(0.18), 1 + size, at(0.45), 1 - size * 0.5, at(0.72), 1 + size * 0.2, at(1), 1],
  ];
  return [go("scaleX", joint, keys(force)), go("scaleY", joint, keys(-force))];
}

/** A quick tremble; `times` shakes in one pass. */
export const shake = (joint: string, size: number, times: number): Motion => [
  sway("x", joint, size, { times }),
  sway("y", joint, size * 0.5, { times: Math.round(times * 0.7), from: 0.3 }),
];

interface Flight {
  from: number;
  seconds: number;
  /** How far the pieces fly, as a share of their distance from the middle, and a little more for all. */
  reach: number;
  /** How far they fall in the end. */
  fall?: number;
  /** Where the burst sits. */
  middle?: [x: number, y: number];
}

/** Flings joints away from the middle, turning, and lets them fall. */
export function scatter(joints: string, flight: Flight): Motion {
  const { from, seconds, reach, fall = 0, middle = [0, 0] } = flight;
  const to = from + seconds;
  const out = (channel: "x" | "y", far: (joint: Joint) => number): Move => ({
    channel,
    joints,
    curve: (joint, duration) => {
      const size = far(joint);
      const drop = channel === "y" ? fall : 0;
      const keys = [0, 0, from, 0, from + seconds * 0.35, size * 0.75 - drop * 0.12, to, size + drop];
      return through(keys, duration);
    },
  });
  const away = (value: number, middleValue: number, index: number) =>
    (value - middleValue) * reach + (index % 2 ? 14 : -14) * reach;
  return [
    out("x", ({ x, index }) => away(x, middle[0], index)),
    out("y", ({ y, index }) => away(y, middle[1], index + 1)),
    {
      channel: "angle",
      joints,
      curve: ({ index }, duration) =>
        through([0, 0, from, 0, to, (index % 2 ? -1 : 1) * (160 + 70 * (index % 3))], duration),
    },
  ];
}

/** Pieces of a wreck: thrown up and out, they drop to the ground, bounce once and lie still. */
export function tumble(joints: string, from: number, seconds: number): Motion {
  const land = (share: number) => from + seconds * share;
  const move = (channel: "x" | "y" | "angle", keys: (joint: Joint) => number[]): Move => ({
    channel,
    joints,
    curve: (joint, duration) => through([0, 0, from, 0, ...keys(joint)], duration, 0.03 * (joint.index % 4)),
  });
  const out = ({ x, index }: Joint) => (x >= 0 ? 1 : -1) * (46 + 26 * (index % 3));
  return [
    move("x", (joint) => [land(0.62), out(joint) * 0.8, land(1), out(joint)]),
    move("y", ({ y, index }) => [
      ...[land(0.2), -40 - 22 * (index % 3), land(0.62), -y - 14],
      ...[land(0.74), -y - 32, land(0.86), -y - 14, land(1), -y - 14],
    ]),
    move("angle", ({ index }) => [
      land(0.62),
      (index % 2 ? -1 : 1) * 250,
      land(1),
      (index % 2 ? -1 : 1) * 290,
    ]),
  ];
}

/** Pieces of a blast: they start in its middle, fly past their place, turn and shrink. */
export function fling(joints: string, from: number, seconds: number, beyond = 0.25): Motion {
  const to = from + seconds;
  const way = (channel: "x" | "y"): Move => ({
    channel,
    joints,
    curve: (joint, duration) => {
      const start = -joint[channel] * 0.92;
      const goal = -joint[channel] * -beyond;
      return through([0, start, from, start, from + seconds * 0.4, goal * 0.2, to, goal], duration);
    },
  });
  return [
    way("x"),
    way("y"),
    go("scale", joints, [0, 0, from, 0, from + seconds * 0.15, 1.1, from + seconds * 0.55, 1, to, 0]),
    {
      channel: "angle",
      joints,
      curve: ({ index }, duration) => through([0, 0, from, 0, to, (index % 2 ? -1 : 1) * 150], duration),
    },
  ];
}
