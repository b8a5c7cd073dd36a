import { pictures } from "../assets/pictures";
import { register } from "../core/classes";
import { Drawable } from "./Drawable";

/** `auto`: nine slices where the picture has them, else simple */
export type SpriteType = "auto" | "simple" | "sliced" | "tiled" | "filled";
export type FillKind = "horizontal" | "vertical" | "radial";

/** Shows a picture by its key, `bundle/path`. The node takes its size, unless the layout gives one. */
export class Sprite extends Drawable {
  static {
    register(Sprite, "Sprite");
  }
  private _picture = "";
  private _box: [width: number, height: number] | null = null;
  private _type: SpriteType = "auto";
  private _fillKind: FillKind = "horizontal";
  private _fillStart = 0;
  private _fillRange = 1;

  get picture() {
    return this._picture;
  }
  set picture(key: string) {
    if (key === this._picture) return;
    this._picture = key;
    this.takeSize();
    this.redraw();
  }

  private takeSize(): void {
    if (!this._picture || (this.node.fixedSize && !this._box)) return;
    const { width, height } = pictures.size(this._picture);
    const scale = this._box && width ? Math.min(this._box[0] / width, this._box[1] / height) : 1;
    this.node.setSize(width * scale, height * scale);
  }

  /** Every picture is made as large as fits in here, with its own proportions. */
  get box() {
    return this._box;
  }
  set box(value: [width: number, height: number] | null) {
    this._box = value;
    this.takeSize();
  }

  get type() {
    return this._type;
  }
  set type(value: SpriteType) {
    this._type = value;
    this.redraw();
  }
  get fillKind() {
    return this._fillKind;
  }
  set fillKind(value: FillKind) {
    this._fillKind = value;
    this.redraw();
  }
  /** Where the filling begins: 0 is left, below, or for radial ones the top; shares of the whole. */
  get fillStart() {
    return this._fillStart;
  }
  set fillStart(value: number) {
    this._fillStart = value;
    this.redraw();
  }
  /** The share that is shown, 0 to 1; radial ones fill clockwise, negative values the other way. */
  get fillRange() {
    return this._fillRange;
  }
  set fillRange(value: number) {
    if (value === this._fillRange) return;
    this._fillRange = value;
    this.redraw();
  }
}
