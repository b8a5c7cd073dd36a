import { Change } from "./changes";
import { invert, localMatrix, type Matrix, multiply, type Point, transform } from "./matrix";

/**
 * Where a node lies and how it is tinted. y points up, angles are degrees counter-clockwise,
 * opacity goes from 0 to 255.
 */
export abstract class Placement {
  abstract readonly parent: Placement | null;
  private _x = 0;
  private _y = 0;
  private _scaleX = 1;
  private _scaleY = 1;
  private _angle = 0;
  private _anchorX = 0.5;
  private _anchorY = 0.5;
  private _width = 0;
  private _height = 0;
  private _opacity = 255;
  private _color = 0xffffff;

  /** Notes for the drawing that something has changed. */
  protected abstract mark(what: number): void;
  protected abstract resized(): void;

  get x() {
    return this._x;
  }
  set x(value: number) {
    if (value !== this._x) {
      this._x = value;
      this.mark(Change.transform);
    }
  }
  get y() {
    return this._y;
  }
  set y(value: number) {
    if (value !== this._y) {
      this._y = value;
      this.mark(Change.transform);
    }
  }
  get scaleX() {
    return this._scaleX;
  }
  set scaleX(value: number) {
    if (value !== this._scaleX) {
      this._scaleX = value;
      this.mark(Change.transform);
    }
  }
  get scaleY() {
    return this._scaleY;
  }
  set scaleY(value: number) {
    if (value !== this._scaleY) {
      this._scaleY = value;
      this.mark(Change.transform);
    }
  }
  /** Both scales at once; reads the horizontal one. */
  get scale() {
    return this._scaleX;
  }
  set scale(value: number) {
    this.scaleX = value;
    this.scaleY = value;
  }
  get angle() {
    return this._angle;
  }
  set angle(value: number) {
    if (value !== this._angle) {
      this._angle = value;
      this.mark(Change.transform);
    }
  }
  get anchorX() {
    return this._anchorX;
  }
  set anchorX(value: number) {
    if (value !== this._anchorX) {
      this._anchorX = value;
      this.mark(Change.content);
    }
  }
  get anchorY() {
    return this._anchorY;
  }
  set anchorY(value: number) {
    if (value !== this._anchorY) {
      this._anchorY = value;
      this.mark(Change.content);
    }
  }
  get width() {
    return this._width;
  }
  set width(value: number) {
    if (value !== this._width) {
      this._width = value;
      this.resized();
    }
  }
  get height() {
    return this._height;
  }
  set height(value: number) {
    if (value !== this._height) {
      this._height = value;
      this.resized();
    }
  }
  get opacity() {
    return this._opacity;
  }
  set opacity(value: number) {
    const opacity = Math.min(255, Math.max(0, value));
    if (opacity !== this._opacity) {
      this._opacity = opacity;
      this.mark(Change.look);
    }
  }
  /** Tint as 0xRRGGBB, white for none; on a label the colour of the text. */
  get color() {
    return this._color;
  }
  set color(value: number) {
    if (value !== this._color) {
      this._color = value;
      this.mark(Change.look);
    }
  }

  setPosition(x: number, y: number): void {
    this.x = x;
    this.y = y;
  }

  setSize(width: number, height: number): void {
    this.width = width;
    this.height = height;
  }

  // ---- points between spaces

  /** From this node's space to the scene's. */
  worldMatrix(): Matrix {
    const own = localMatrix(this._x, this._y, this._scaleX, this._scaleY, this._angle);
    return this.parent ? multiply(this.parent.worldMatrix(), own) : own;
  }

  toWorld(point: Point): Point {
    return transform(this.worldMatrix(), point);
  }

  toLocal(point: Point): Point {
    return transform(invert(this.worldMatrix()), point);
  }

  /** Where this node lies in the scene. */
  get worldPosition(): Point {
    return this.toWorld({ x: 0, y: 0 });
  }

  /** The box around the node's own area, in the scene's space; x and y are its lower left corner. */
  worldBounds(): { x: number; y: number; width: number; height: number } {
    const m = this.worldMatrix();
    const left = -this._anchorX * this._width;
    const low = -this._anchorY * this._height;
    const corners = [
      transform(m, { x: left, y: low }),
      transform(m, { x: left + this._width, y: low }),
      transform(m, { x: left, y: low + this._height }),
      transform(m, { x: left + this._width, y: low + this._height }),
    ];
    const xs = corners.map((corner) => corner.x);
    const ys = corners.map((corner) => corner.y);
    const x = Math.min(...xs);
    const y = Math.min(...ys);
    return { x, y, width: Math.max(...xs) - x, height: Math.max(...ys) - y };
  }

  /** Does the node's own area hold this point of its space? */
  holds(point: Point): boolean {
    const x = point.x + this._anchorX * this._width;
    const y = point.y + this._anchorY * this._height;
    return x >= 0 && y >= 0 && x <= this._width && y <= this._height;
  }
}
