import { type Texture, ViewContainer } from "pixi.js";
import type { SceneNode } from "../core/SceneNode";
import { QuadRun } from "./QuadRun";

const ROOM_STEP = 8;

/** The drawing's counterpart of a node: its place in the tree and the quads that it shows itself. */
export class QuadView extends ViewContainer {
  override readonly renderPipeId: string = "quads";
  override allowChildren = true;
  readonly batched = true;
  /** Quads of this view, in drawing order; those beyond `used` are left from earlier drawings. */
  runs: QuadRun[] = [];
  used = 0;
  tintColor = 0xffffff;
  look = 0;
  private reshaped = false;
  /** The run that takes the next quad. */
  private last = -1;

  constructor(readonly owner: SceneNode | null = null) {
    super({ autoGarbageCollect: false });
  }

  override updateBounds(): void {
    this._bounds.set(0, 0, 0, 0);
  }

  /** Tint (0xRRGGBB) and the bits of `Look` for all quads. */
  setLook(tint: number, look: number): void {
    if (tint === this.tintColor && look === this.look) return;
    this.tintColor = tint;
    this.look = look;
    this.onViewUpdate();
  }

  /** Begins a new drawing. */
  begin(): void {
    for (let i = 0; i < this.used; i++) this.runs[i]!.count = 0;
    this.reshaped = false;
    this.last = -1;
  }

  /** Makes place for a quad in this colour (0xAABBGGRR); its 16 corner values go into `corners` from `at` on. */
  quad(texture: Texture, color: number): { corners: Float32Array; at: number } {
    let run = this.runs[this.last];
    if (!run || run.texture.source !== texture.source) {
      run = this.runs[++this.last];
      if (!run) {
        run = new QuadRun(this, texture);
        this.runs.push(run);
      }
      if (run.texture.source !== texture.source) {
        run.texture = texture;
        this.reshaped = true;
      }
      run.count = 0;
    }
    place.at = run.add(color);
    place.corners = run.corners;
    return place;
  }

  /** Ends the drawing and tells the renderer as little as possible. */
  end(): void {
    const used = this.last + 1;
    if (used !== this.used) this.reshaped = true;
    this.used = used;
    for (let i = 0; i < used; i++) {
      const run = this.runs[i]!;
      if (run.count <= run.room) continue;
      run.room = run.count === 1 ? 1 : Math.ceil(run.count / ROOM_STEP) * ROOM_STEP;
      this.reshaped = true;
    }
    const group = this.renderGroup ?? this.parentRenderGroup;
    if (this.reshaped && group) group.structureDidChange = true;
    this.onViewUpdate();
  }

  erase(): void {
    if (!this.used) return;
    this.begin();
    this.end();
  }
}

/** Handed out by `quad` again and again. */
const place = { corners: new Float32Array(), at: 0 };
