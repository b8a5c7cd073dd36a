export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Do two areas share more than a pixel's edge? */
export const overlap = (a: Box, b: Box): boolean =>
  a.x + 1 < b.x + b.width && b.x + 1 < a.x + a.width && a.y + 1 < b.y + b.height && b.y + 1 < a.y + a.height;
