import { register } from "../core/classes";
import { Drawable } from "./Drawable";

/** Cuts everything below its node at the node's area; `radius` rounds the corners. */
export class Mask extends Drawable {
  static {
    register(Mask, "Mask");
  }
  private _radius = 0;
  get radius() {
    return this._radius;
  }
  set radius(value: number) {
    this._radius = value;
    this.redraw();
  }
}
