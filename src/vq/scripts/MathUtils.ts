/** Direction from one point to another, counter-clockwise from the right. */
export function getRadian2(x1: number, y1: number, x2: number, y2: number): number {
  return Math.atan2(y2 - y1, x2 - x1);
}

export function getAngle(radians: number): number {
  return (radians * 180) / Math.PI;
}
