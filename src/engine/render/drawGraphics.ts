import type { Graphics as PixiGraphics } from "pixi.js";
import type { Graphics } from "../draw/Graphics";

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
