import type { Mask } from "../draw/Mask";
import { box } from "./drawText";
import type { QuadView } from "./QuadView";

const WHITE = 0xffffffff;

/** Fills the mask's area, round corners line by line: so no mask needs a shader of its own. */
export function drawMask(view: QuadView, { node, radius }: Mask): void {
  const { width, height, anchorX, anchorY } = node;
  const left = -anchorX * width;
  const top = (anchorY - 1) * height;
  const band = (y: number, high: number, inset: number) =>
    box(view, left + inset, top + y, width - 2 * inset, high, WHITE);
  view.begin();
  band(radius, height - 2 * radius, 0);
  for (let y = 0; y < radius; y++) {
    const inset = radius - Math.sqrt(radius ** 2 - (radius - y - 0.5) ** 2);
    band(y, 1, inset);
    band(height - y - 1, 1, inset);
  }
  view.end();
}
