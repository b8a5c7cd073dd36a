/*
 * Turns each posed part into one quad, by taking the corners of its frame's trimmed area through
 * the part's matrix. Beginning and ending the view's drawing is left to the caller.
 */
import type { Skeleton } from "../skeleton/Skeleton";
import type { Atlas } from "./Atlas";
import { opaque } from "./drawText";
import type { QuadView } from "./QuadView";

/** Answers false while pictures are still on their way. */
export function drawSkeleton(view: QuadView, skeleton: Skeleton, atlas: Atlas): boolean {
  let whole = true;
  for (const part of skeleton.pose()) {
    const frame = atlas.get(part.picture);
    if (!frame) {
      // Only this part is left out; the others are still drawn.
      whole = false;
      continue;
    }
    const { a, b, c, d, tx, ty } = part;
    const x0 = frame.trimX;
    const y0 = frame.trimY;
    const x1 = x0 + frame.trimWidth;
    const y1 = y0 + frame.trimHeight;
    // The shift drops the fraction: alpha 0.5 gives 127.5 and so 127. Without `>>> 0`, an alpha
    // byte from 128 on would make the number negative.
    const color = ((opaque(part.tint) & 0xffffff) | ((part.alpha * 255) << 24)) >>> 0;
    const { corners, at } = view.quad(frame.texture, color);
    corners[at] = a * x0 + c * y0 + tx;
    corners[at + 1] = b * x0 + d * y0 + ty;
    corners[at + 2] = frame.u0;
    corners[at + 3] = frame.v0;
    corners[at + 4] = a * x1 + c * y0 + tx;
    corners[at + 5] = b * x1 + d * y0 + ty;
    corners[at + 6] = frame.u1;
    corners[at + 7] = frame.v0;
    corners[at + 8] = a * x1 + c * y1 + tx;
    corners[at + 9] = b * x1 + d * y1 + ty;
    corners[at + 10] = frame.u1;
    corners[at + 11] = frame.v1;
    corners[at + 12] = a * x0 + c * y1 + tx;
    corners[at + 13] = b * x0 + d * y1 + ty;
    corners[at + 14] = frame.u0;
    corners[at + 15] = frame.v1;
  }
  return whole;
}
