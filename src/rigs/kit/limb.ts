import type { Curve } from "@/engine/skeleton/SkeletonData";
import type { Motion } from "./motion";

type Point = readonly [x: number, y: number];

/** Two bones with a hand or foot at the end: names of the joints, and where they lie at rest. */
export interface Limb {
  joints: readonly [upper: string, lower: string, end: string];
  points: readonly [hip: Point, knee: Point, ankle: Point];
}

const DEGREES = 180 / Math.PI;
const angleTo = ([x, y]: Point, [toX, toY]: Point) => Math.atan2(toY - y, toX - x) * DEGREES;
const length = ([x, y]: Point, [toX, toY]: Point) => Math.hypot(toX - x, toY - y);

/** Bends a limb so that its end is moved by (`x`, `y`) from where it rests, and stays level. */
export function reach({ joints, points: [hip, knee, ankle] }: Limb, x: Curve, y: Curve): Motion {
  const upper = length(hip, knee);
  const lower = length(knee, ankle);
  const restUpper = angleTo(hip, knee);
  const restLower = angleTo(knee, ankle);
  const side =
    Math.sign((knee[0] - hip[0]) * (ankle[1] - hip[1]) - (knee[1] - hip[1]) * (ankle[0] - hip[0])) || 1;
  const bend = (at: number): [number, number] => {
    const goal: Point = [ankle[0] + x(at), ankle[1] + y(at)];
    const way = Math.min(Math.max(length(hip, goal), Math.abs(upper - lower) + 1), upper + lower - 0.5);
    const cosine = (upper * upper + way * way - lower * lower) / (2 * upper * way);
    const first = angleTo(hip, goal) - side * Math.acos(Math.min(1, Math.max(-1, cosine))) * DEGREES;
    const bent: Point = [
      hip[0] + Math.cos(first / DEGREES) * upper,
      hip[1] + Math.sin(first / DEGREES) * upper,
    ];
    return [near(first - restUpper), near(angleTo(bent, goal) - restLower)];
  };
  return [
    { channel: "angle", joints: joints[0], curve: () => (at) => bend(at)[0] },
    {
      ...{ channel: "angle", joints: joints[1] },
      curve: () => (at) => {
        const [first, second] = bend(at);
        return near(second - first);
      },
    },
    { channel: "angle", joints: joints[2], curve: () => (at) => -bend(at)[1] },
  ];
}

/** The same angle between -180 and 180. */
const near = (angle: number) => ((((angle + 180) % 360) + 360) % 360) - 180;
