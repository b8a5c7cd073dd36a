/** The angles of so many tentacles around the head: 0 up, counter-clockwise. */
export function getClawAngleList(count: number): number[] {
  if (count === 2) return [90, 270];
  return Array.from({ length: count }, (_, slot) => (slot * 360) / count);
}
