import type { Point } from "@/engine";

/** The sixteen places around the octopus; 0 is straight up, the rest follow counter-clockwise. */
export const SLOTS = 16;
export const SLOT_ANGLE = 360 / SLOTS;
const HALF = SLOT_ANGLE / 2;

/** Where a new tentacle goes: angles are moved on by half a slot before they are compared. */
export const shifted = (angle: number): number => angle + HALF;

export const slotAt = (angle: number): number => Math.floor((shifted(angle) % 360) / SLOT_ANGLE);

/** Either way round the circle. */
export function between(a: number, b: number): number {
  const way = Math.abs(a - b) % 360;
  return Math.min(way, 360 - way);
}

export function onRim(angle: number, radius: number): Point {
  const way = (angle * Math.PI) / 180;
  return { x: -Math.sin(way) * radius, y: Math.cos(way) * radius };
}

/** The tentacle that stands in a slot, or -1. */
export const clawInSlot = (angles: number[], slot: number): number =>
  angles.findIndex((angle) => between(angle, slot * SLOT_ANGLE) <= HALF);

/** The place in the list for a tentacle put in at a shifted angle. */
export function placeFor(angles: number[], angle: number): number {
  const before = angles.findIndex((own, i) => own < angle && angle <= (angles[i + 1] ?? -1));
  return before < 0 ? angles.length : before + 1;
}

/** The owned tentacle that a tap means; -1 if it is nearest to the one on loan, which stands last in the ring. */
export function clawNearest(angles: number[], owned: number, angle: number): number {
  if (angles.length === 2) return shifted(angle) > 180 && shifted(angle) <= 360 ? 1 : 0;
  const ways = angles.map((own) => between(own, angle));
  const nearest = ways.indexOf(Math.min(...ways));
  return nearest < owned ? nearest : -1;
}
