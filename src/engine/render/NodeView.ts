import { Container, Graphics as PixiGraphics } from "pixi.js";
import type { Camera } from "../core/Camera";
import type { SceneNode } from "../core/SceneNode";
import type { ParticleFlight } from "./ParticleFlight";
import { QuadView } from "./QuadView";

const TURN = -Math.PI / 180;

/** The drawing's counterpart of a node. Its own y points down. */
export class NodeView extends QuadView {
  /** What holds the children's views. */
  inner: Container = this;
  flight: ParticleFlight | null = null;
  drawing: PixiGraphics | null = null;
  cutter: QuadView | null = null;
  private camera: Camera | null = null;

  constructor(override readonly owner: SceneNode) {
    super(owner);
  }

  move(): void {
    const { x, y, scaleX, scaleY, angle } = this.owner;
    this.position.set(x, -y);
    this.scale.set(scaleX, scaleY);
    this.rotation = angle * TURN;
    if (this.camera) this.follow(this.camera);
  }

  follow(camera: Camera): void {
    this.camera = camera;
    this.inner.position.set(-camera.x, camera.y);
  }

  get hasLayer(): boolean {
    return this.inner !== this;
  }

  /** A container of its own for the children; one that moves as a whole costs nothing for what it holds. */
  layer(movesAsOne: boolean): Container {
    if (this.hasLayer) return this.inner;
    const children = this.children.filter((child) => child instanceof NodeView);
    this.inner = new Container({ isRenderGroup: movesAsOne });
    if (children.length) this.inner.addChild(...children);
    return this.addChild(this.inner);
  }

  /** For vector drawing, behind the children. */
  pen(): PixiGraphics {
    if (!this.drawing) {
      this.layer(false);
      this.drawing = this.addChildAt(new PixiGraphics(), 0);
    }
    return this.drawing;
  }

  /** Ends this view; the children's views are ended with their own nodes. */
  dismiss(): void {
    this.removeFromParent();
    if (this.hasLayer) this.inner.destroy();
    this.cutter?.destroy();
    this.drawing?.destroy();
    this.destroy();
  }
}
