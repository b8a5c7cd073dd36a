import type { Point } from "@/engine";

/** A box that can be turned about its centre; its corners are kept up to date. */
export class Rect {
  readonly left_up: Point = { x: 0, y: 0 };
  readonly right_up: Point = { x: 0, y: 0 };
  readonly left_down: Point = { x: 0, y: 0 };
  readonly right_down: Point = { x: 0, y: 0 };
  private _angle = 0;

  constructor(
    public x: number,
    public y: number,
    readonly width: number,
    readonly height: number,
  ) {
    this.updateBox();
  }

  /** The four corners in a closed loop. */
  get getVertexs(): Point[] {
    return [this.left_up, this.left_down, this.right_down, this.right_up];
  }

  /** Degrees, counter-clockwise. */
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

  updateBox(): void {
    const radians = (this._angle * Math.PI) / 180;
    const cos = Math.cos(radians);
    const sin = Math.sin(radians);
    const right = this.width / 2;
    const up = this.height / 2;
    const turn = (corner: Point, x: number, y: number) => {
      corner.x = this.x + x * cos - y * sin;
      corner.y = this.y + y * cos + x * sin;
    };
    turn(this.left_up, -right, up);
    turn(this.left_down, -right, -up);
    turn(this.right_up, right, up);
    turn(this.right_down, right, -up);
  }

  /** Do the two overlap? Without the flag both count as upright boxes, which is quicker. */
  intersects(other: Rect, polygon = false): boolean {
    if (polygon) return this.polygonPolygon(other);
    return (
      Math.abs(this.x - other.x) <= (this.width + other.width) / 2 &&
      Math.abs(this.y - other.y) <= (this.height + other.height) / 2
    );
  }

  polygonPolygon(other: Rect): boolean {
    return !separates(this, other) && !separates(other, this);
  }
}

/** Is there a gap between the two along one of the first box's sides? */
function separates(box: Rect, other: Rect): boolean {
  const radians = (box.angle * Math.PI) / 180;
  const cos = Math.cos(radians);
  const sin = Math.sin(radians);
  let left = Number.POSITIVE_INFINITY;
  let right = Number.NEGATIVE_INFINITY;
  let low = left;
  let high = right;
  for (const corner of other.getVertexs) {
    const x = (corner.x - box.x) * cos + (corner.y - box.y) * sin;
    const y = (corner.y - box.y) * cos - (corner.x - box.x) * sin;
    left = Math.min(left, x);
    right = Math.max(right, x);
    low = Math.min(low, y);
    high = Math.max(high, y);
  }
  const halfWidth = box.width / 2;
  const halfHeight = box.height / 2;
  return left > halfWidth || right < -halfWidth || low > halfHeight || high < -halfHeight;
}
