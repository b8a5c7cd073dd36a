import type { Graphics as PixiGraphics } from "pixi.js";
import type { Graphics } from "../draw/Graphics";
import { box, opaque } from "./drawText";
import type { QuadView } from "./QuadView";

/**
 * Filled upright rectangles go into the batch of the pictures and need no shader of their own.
 * Answers false if there is any other shape; then nothing is drawn.
 */
export function drawBoxes(view: QuadView, { shapes }: Graphics): boolean {
  if (!shapes.every((shape) => shape.kind === "rect" && shape.fill && !shape.radius)) return false;
  view.begin();
  for (const shape of shapes) {
    if (shape.kind !== "rect") continue;
    const { x, y, w, h, color, alpha } = shape;
    box(view, x, -y - h, w, h, ((opaque(color) & 0xffffff) | (Math.round(alpha * 255) << 24)) >>> 0);
  }
  view.end();
  return true;
}

/** Draws the node's shapes; its y points up, the drawing's down. */
export function drawGraphics(target: PixiGraphics, { shapes }: Graphics): void {
  target.clear();
  for (const shape of shapes) {
    if (shape.kind === "polygon") target.poly(shape.points.map((value, i) => (i % 2 ? -value : value)));
    else if (shape.kind === "circle") target.circle(shape.x, -shape.y, shape.radius);
    else target.roundRect(shape.x, -shape.y - shape.h, shape.w, shape.h, shape.radius);
    const { color, alpha, width } = shape;
    if (shape.fill) target.fill({ color, alpha });
    else target.stroke({ color, alpha, width });
  }
}
