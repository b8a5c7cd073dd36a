import { type Point, pictures, type Skeleton } from "@/engine";

/** Parts that end this near to the lowest point touch the ground. */
const SOLE = 25;

interface Footprint extends Point {
  width: number;
}

/** By rig: a figure's feet never change. */
const known = new Map<string, Footprint>();

/** Where a drawn figure touches the ground, in the space of its node. */
export function footprint(figure: Skeleton): Footprint {
  const feet = known.get(figure.data) ?? measure(figure);
  known.set(figure.data, feet);
  return feet;
}

function measure(figure: Skeleton): Footprint {
  const parts = figure.restingPose().map(({ picture, a, b, c, d, tx, ty }) => {
    const { width, height } = pictures.size(picture);
    const x = [0, a * width, c * height, a * width + c * height];
    const y = [0, b * width, d * height, b * width + d * height];
    return { left: tx + Math.min(...x), right: tx + Math.max(...x), bottom: ty + Math.max(...y) };
  });
  const ground = Math.max(...parts.map(({ bottom }) => bottom));
  const soles = parts.filter(({ bottom }) => bottom > ground - SOLE);
  const left = Math.min(...soles.map((part) => part.left));
  const right = Math.max(...soles.map((part) => part.right));
  return { x: (left + right) / 2, y: -ground, width: right - left };
}
