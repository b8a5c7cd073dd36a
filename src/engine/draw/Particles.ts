import { register } from "../core/classes";
import { Drawable } from "./Drawable";
import type { ParticleData } from "./ParticleData";

/** Shows particles; the drawing moves them. */
export class Particles extends Drawable {
  static {
    register(Particles, "Particles");
  }
  private _data: ParticleData | null = null;
  /** Replaces the picture of the data; empty for its own. */
  private _picture = "";
  /** Counts the restarts, so that the drawing begins anew. */
  restarts = 0;
  emitting = true;

  get data() {
    return this._data;
  }
  set data(value: ParticleData | null) {
    this._data = value;
    this.restart();
  }
  get picture() {
    return this._picture || (this._data?.picture ?? "");
  }
  set picture(key: string) {
    this._picture = key;
    this.redraw();
  }

  restart(): void {
    this.restarts++;
    this.emitting = true;
    this.redraw();
  }

  /** No new ones; those that fly end their way. */
  stop(): void {
    this.emitting = false;
    this.redraw();
  }
}
