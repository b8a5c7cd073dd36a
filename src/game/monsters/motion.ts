import type { Point } from "@/engine";
import { distance, getAngle } from "@/vq/scripts/helpers/geometry";
import { Vec2 } from "@/vq/scripts/Vec2";

const RADIANS = Math.PI / 180;

/** Moves a point along a heading (degrees, 0 up, counter-clockwise). */
export function advance(pos: Point, heading: number, length: number): void {
  pos.x -= Math.sin(heading * RADIANS) * length;
  pos.y += Math.cos(heading * RADIANS) * length;
}

/** Moves a point towards another, never past it, and answers the heading. */
export function approach(pos: Point, goal: Point, length: number): number {
  const heading = getAngle(pos, goal);
  advance(pos, heading, Math.min(length, distance(pos, goal)));
  return heading;
}

/** The point that far from `from` in the direction of `to`; `from` itself when they are equal. */
export function towards(from: Point, to: Point, length: number): Vec2 {
  const gap = Math.hypot(to.x - from.x, to.y - from.y);
  const share = gap > 0 ? length / gap : 0;
  return new Vec2(from.x + (to.x - from.x) * share, from.y + (to.y - from.y) * share);
}

/** Puts a point on a circle; 0 degrees is below the centre, 90 to its right. */
export function putOnCircle(pos: Point, centre: Point, angle: number, radius: number): void {
  pos.x = centre.x + Math.sin(angle * RADIANS) * radius;
  pos.y = centre.y - Math.cos(angle * RADIANS) * radius;
}
