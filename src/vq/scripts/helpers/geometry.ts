import { engine, type Point } from "@/engine";
import { getRadian2, getAngle as radiansToAngle } from "../MathUtils";
import { Vec2 } from "../Vec2";

/** Degrees from straight up, counter-clockwise, in [0, 360): up 0, left 90, down 180, right 270. */
export function getAngle(from: Point, to: Point): number {
  const angle = (Math.atan2(from.x - to.x, to.y - from.y) * 180) / Math.PI;
  return angle < 0 ? (angle + 360) % 360 : angle;
}

export function distance(a: Point, b: Point): number {
  return Math.hypot(b.x - a.x, b.y - a.y);
}

export function collision(a: Point, b: Point, radius: number): boolean {
  return distance(a, b) < radius;
}

export function isEqual(a: Point, b: Point): boolean {
  return a.x === b.x && a.y === b.y;
}

/** The point of a quadratic curve, with t from 0 to 1. */
export function twoBezier(t: number, p0: Point, p1: Point, p2: Point): Vec2 {
  const at = (axis: "x" | "y") => (1 - t) ** 2 * p0[axis] + 2 * t * (1 - t) * p1[axis] + t * t * p2[axis];
  return new Vec2(at("x"), at("y"));
}

export function getAngle2(from: Point, to: Point): number {
  return radiansToAngle(getRadian2(from.x, from.y, to.x, to.y));
}

/** Wider than 16:9: screens then keep more room at their sides. */
export function isFringeScreen(): boolean {
  return engine.screen.ratio > 16 / 9;
}
