import { Emitter } from "./Emitter";

export const DESIGN_WIDTH = 1334;
export const DESIGN_HEIGHT = 750;

/** How the game's picture lies in the window. Lengths are design pixels unless told otherwise. */
export class Screen {
  /** The picture's size in the window's own pixels. */
  frameWidth = DESIGN_WIDTH;
  frameHeight = DESIGN_HEIGHT;
  /** What can be seen. */
  width = DESIGN_WIDTH;
  height = DESIGN_HEIGHT;
  /** Where it begins in the window, in the same pixels. */
  corner = { x: 0, y: 0 };
  /** Kept free at the left and right, whatever the device. */
  margin = 0;
  /** What a camera or a round corner takes of it at the left or right, in the same pixels. */
  private notch = 0;
  readonly events = new Emitter();
  private fitsWidth = false;
  private fitsHeight = true;
  private isFitted = true;

  /** Kept free at the left and right. */
  get inset(): number {
    return Math.max(this.margin, (this.notch * this.width) / this.frameWidth);
  }

  get ratio(): number {
    return this.frameWidth / this.frameHeight;
  }

  /** Which design length must fill the picture; with both, the whole design picture stays visible. */
  fit(width: boolean, height: boolean): void {
    this.fitsWidth = width;
    this.fitsHeight = height;
    this.apply();
  }

  resize(frameWidth: number, frameHeight: number, notch = 0): void {
    if (frameWidth <= 0 || frameHeight <= 0) return;
    this.notch = notch;
    this.frameWidth = frameWidth;
    this.frameHeight = frameHeight;
    this.isFitted = false;
    // The game may choose another fit for the new shape.
    this.events.emit("frame-changed");
    if (!this.isFitted) this.apply();
  }

  private apply(): void {
    this.isFitted = true;
    const narrow = this.ratio < DESIGN_WIDTH / DESIGN_HEIGHT;
    const byWidth = this.fitsWidth && (narrow || !this.fitsHeight);
    this.width = byWidth ? DESIGN_WIDTH : DESIGN_HEIGHT * this.ratio;
    this.height = byWidth ? DESIGN_WIDTH / this.ratio : DESIGN_HEIGHT;
    this.events.emit("resize");
  }

  /** The area without the insets; x and y are its lower left corner, seen from the middle. */
  get safeRect(): { x: number; y: number; width: number; height: number } {
    return {
      x: -this.width / 2 + this.inset,
      y: -this.height / 2,
      width: this.width - 2 * this.inset,
      height: this.height,
    };
  }

  /** A point of the picture (pixels from its upper left corner) in the scene's space. */
  fromFrame(x: number, y: number): { x: number; y: number } {
    const scale = this.width / this.frameWidth;
    return { x: x * scale - this.width / 2, y: this.height / 2 - y * scale };
  }

  /** The other way round. */
  toFrame(x: number, y: number): { x: number; y: number } {
    const scale = this.frameWidth / this.width;
    return { x: (x + this.width / 2) * scale, y: (this.height / 2 - y) * scale };
  }

  /** The same with points of the whole window, as hosts count. */
  fromWindow(x: number, y: number): { x: number; y: number } {
    return this.fromFrame(x - this.corner.x, y - this.corner.y);
  }

  toWindow(x: number, y: number): { x: number; y: number } {
    const point = this.toFrame(x, y);
    return { x: point.x + this.corner.x, y: point.y + this.corner.y };
  }
}
