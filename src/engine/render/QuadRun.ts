import type { Batch, Batcher, Texture } from "pixi.js";
import type { QuadView } from "./QuadView";

/** Corners of a picture: x, y, u, v for each, going round. */
const CORNERS = 16;

/** Some quads of one view that lie on the same texture page, one after the other. Goes into the batch as it is. */
export class QuadRun {
  readonly batcherName = "quads";
  readonly topology = "triangle-list";
  readonly packAsQuad = false;
  readonly attributeOffset = 0;
  readonly indexOffset = 0;
  readonly blendMode = "normal";
  readonly roundPixels = 0;
  count = 0;
  /** Room in the batch, so that a few more quads don't change its order. */
  room = 0;
  corners = new Float32Array(CORNERS);
  /** Colour and opacity of each quad, 0xAABBGGRR. */
  colors = new Uint32Array(1);
  _textureId = 0;
  _attributeStart = 0;
  _indexStart = 0;
  _batcher = null as unknown as Batcher;
  _batch = null as unknown as Batch;

  constructor(
    readonly view: QuadView,
    public texture: Texture,
  ) {}

  get attributeSize(): number {
    return this.room * 4;
  }
  get indexSize(): number {
    return this.room * 6;
  }

  /** Makes place for one more quad and answers where its corners begin. */
  add(color: number): number {
    if (this.count === this.colors.length) {
      const colors = new Uint32Array(this.count * 2);
      const corners = new Float32Array(this.count * 2 * CORNERS);
      colors.set(this.colors);
      corners.set(this.corners);
      this.colors = colors;
      this.corners = corners;
    }
    this.colors[this.count] = color;
    return this.count++ * CORNERS;
  }
}
