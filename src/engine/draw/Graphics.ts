/*
 * Records shapes as plain data, in the order of the calls; nothing is painted here. Each call
 * marks the node as changed and returns the component, so calls can be chained, and shapes pile up
 * until they are cleared.
 */
import { register } from "../core/classes";
import { Drawable } from "./Drawable";

export type Stroke =
  | { kind: "polygon"; points: number[]; color: number; alpha: number; fill: boolean; width: number }
  | {
      kind: "rect";
      x: number;
      y: number;
      w: number;
      h: number;
      radius: number;
      color: number;
      alpha: number;
      fill: boolean;
      width: number;
    }
  | {
      kind: "circle";
      x: number;
      y: number;
      radius: number;
      color: number;
      alpha: number;
      fill: boolean;
      width: number;
    };

interface Pen {
  color?: number;
  alpha?: number;
  /** Without a width the shape is filled. */
  width?: number;
}

/**
 * Filling follows from the width: `{ width: 3 }` gives an outline, `{}` or a width of 0 an opaque
 * white filled shape.
 */
const pen = ({ color = 0xffffff, alpha = 1, width = 0 }: Pen) => ({ color, alpha, width, fill: !width });

/** Vector drawing in the node's space. */
export class Graphics extends Drawable {
  static {
    register(Graphics, "Graphics");
  }
  shapes: Stroke[] = [];

  clear(): this {
    this.shapes = [];
    this.redraw();
    return this;
  }

  polygon(points: { x: number; y: number }[], how: Pen = {}): this {
    // Coordinates are copied into one flat list: points (1, 2) and (3, 4) become [1, 2, 3, 4].
    // Changing the points later has no effect on the shape.
    return this.add({ kind: "polygon", points: points.flatMap((p) => [p.x, p.y]), ...pen(how) });
  }

  rect(x: number, y: number, w: number, h: number, how: Pen & { radius?: number } = {}): this {
    return this.add({ kind: "rect", x, y, w, h, radius: how.radius ?? 0, ...pen(how) });
  }

  circle(x: number, y: number, radius: number, how: Pen = {}): this {
    return this.add({ kind: "circle", x, y, radius, ...pen(how) });
  }

  private add(shape: Stroke): this {
    this.shapes.push(shape);
    this.redraw();
    return this;
  }
}
