export interface Point {
  x: number;
  y: number;
}

/** x' = a x + c y + e, y' = b x + d y + f */
export type Matrix = [a: number, b: number, c: number, d: number, e: number, f: number];

export function localMatrix(x: number, y: number, scaleX: number, scaleY: number, angle: number): Matrix {
  if (angle === 0) return [scaleX, 0, 0, scaleY, x, y];
  const turn = (angle * Math.PI) / 180;
  const cos = Math.cos(turn);
  const sin = Math.sin(turn);
  return [cos * scaleX, sin * scaleX, -sin * scaleY, cos * scaleY, x, y];
}

export function multiply(m: Matrix, n: Matrix): Matrix {
  return [
    m[0] * n[0] + m[2] * n[1],
    m[1] * n[0] + m[3] * n[1],
    m[0] * n[2] + m[2] * n[3],
    m[1] * n[2] + m[3] * n[3],
    m[0] * n[4] + m[2] * n[5] + m[4],
    m[1] * n[4] + m[3] * n[5] + m[5],
  ];
}

export function transform(m: Matrix, point: Point): Point {
  return { x: m[0] * point.x + m[2] * point.y + m[4], y: m[1] * point.x + m[3] * point.y + m[5] };
}

/** A flattened matrix (scale 0) has no inverse; every point then lands on the origin. */
export function invert(m: Matrix): Matrix {
  const size = m[0] * m[3] - m[1] * m[2];
  if (!size) return [0, 0, 0, 0, 0, 0];
  const a = m[3] / size;
  const b = -m[1] / size;
  const c = -m[2] / size;
  const d = m[0] / size;
  return [a, b, c, d, -(a * m[4] + c * m[5]), -(b * m[4] + d * m[5])];
}
