import type { Point } from "@/engine";

/** A rectangle about its centre, turned counter-clockwise; keeps its four corners up to date. */
export class Rect {
  readonly left_up: Point = { x: 0, y: 0 };
  readonly right_up: Point = { x: 0, y: 0 };
  readonly left_down: Point = { x: 0, y: 0 };
  readonly right_down: Point = { x: 0, y: 0 };
  private _angle = 0;
  private readonly loop = [this.left_up, this.left_down, this.right_down, this.right_up];

  constructor(
    public x: number,
    public y: number,
    readonly width: number,
    readonly height: number,
  ) {
    this.updateBox();
  }

  get getVertexs(): Point[] {
    return [...this.loop];
  }

  get angle(): number {
    return this._angle;
  }

  set angle(value: number) {
    if (value === this._angle) return;
    this._angle = value;
    this.updateBox();
  }

  setPosition(x: number, y: number): void {
    if (x === this.x && y === this.y) return;
    this.x = x;
    this.y = y;
    this.updateBox();
  }

  intersects(other: Rect, polygon = false): boolean {
    if (polygon) return this.polygonPolygon(other);
    return (
      Math.abs(this.x - other.x) <= (this.width + other.width) / 2 &&
      Math.abs(this.y - other.y) <= (this.height + other.height) / 2
    );
  }

  updateBox(): void {
    const turn = (this._angle * Math.PI) / 180;
    const cos = Math.cos(turn);
    const sin = Math.sin(turn);
    const w = this.width / 2;
    const h = this.height / 2;
    this.place(this.left_up, -w, h, cos, sin);
    this.place(this.left_down, -w, -h, cos, sin);
    this.place(this.right_up, w, h, cos, sin);
    this.place(this.right_down, w, -h, cos, sin);
  }

  /** Two turned rectangles overlap unless a side of one of them separates their corners. */
  polygonPolygon(other: Rect): boolean {
    // Most pairs are far apart: the circles around both settle those.
    const dx = this.x - other.x;
    const dy = this.y - other.y;
    const reach = Math.hypot(this.width, this.height) + Math.hypot(other.width, other.height);
    if (4 * (dx * dx + dy * dy) > reach * reach) return false;
    return !this.separates(other) && !other.separates(this);
  }

  private place(corner: Point, right: number, up: number, cos: number, sin: number): void {
    corner.x = right * cos - up * sin + this.x;
    corner.y = up * cos + right * sin + this.y;
  }

  /** Do all corners of the other lie beyond one side of this one? */
  private separates(other: Rect): boolean {
    const turn = (this._angle * Math.PI) / 180;
    const cos = Math.cos(turn);
    const sin = Math.sin(turn);
    let left = Number.POSITIVE_INFINITY;
    let right = Number.NEGATIVE_INFINITY;
    let down = left;
    let up = right;
    for (const corner of other.loop) {
      const x = corner.x - this.x;
      const y = corner.y - this.y;
      const across = x * cos + y * sin;
      const along = y * cos - x * sin;
      left = Math.min(left, across);
      right = Math.max(right, across);
      down = Math.min(down, along);
      up = Math.max(up, along);
    }
    const w = this.width / 2;
    const h = this.height / 2;
    return left > w || right < -w || down > h || up < -h;
  }
}
