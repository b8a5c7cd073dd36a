import { go, look, type Motion, sway } from "./kit/motion";

// Small pieces of life that many figures share. Joints that a figure lacks are left out.

/** Shuts the eyes at these moments, in seconds: by their own look, or by squashing them. */
export const blink = (...times: number[]): Motion[] =>
  times.map((time) => [
    look("blink", time, time + 0.13),
    go("scaleY", "eyes", [0, 1, time, 1, time + 0.05, 0.08, time + 0.09, 0.08, time + 0.16, 1]),
  ]);

/** Swells and sinks, keeping its volume. */
export const breathe = (joint: string, size: number, times = 1): Motion => [
  sway("scaleY", joint, size, { times }),
  sway("scaleX", joint, -size * 0.8, { times }),
];

/** Pressed flat and springing back; `force` below 0 stretches first. */
export function squash(joint: string, from: number, force: number, seconds = 0.4): Motion {
  const at = (share: number) => from + share * seconds;
  const keys = (size: number) => [
    ...[0, 1, at(0), 1, at(0.18), 1 + size, at(0.45), 1 - size * 0.5, at(0.72), 1 + size * 0.2, at(1), 1],
  ];
  return [go("scaleX", joint, keys(force)), go("scaleY", joint, keys(-force))];
}
