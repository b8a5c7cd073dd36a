/*
 * Carries marked changes of scene nodes over to a tree of PixiJS views. Each update hands the
 * marks to `follow`, which makes, moves, draws or removes single views; then it orders the
 * children of touched parents, and last it steps and draws the particles. Node and view point at
 * each other through `node.view` and `view.owner`. Nodes that show text or lack pictures are
 * remembered, so that an arrival can mark them for drawing.
 */
import type { Container } from "pixi.js";
import { Camera } from "../core/Camera";
import { Change, changes } from "../core/changes";
import type { SceneNode } from "../core/SceneNode";
import { Drawable } from "../draw/Drawable";
import { Graphics } from "../draw/Graphics";
import { Label } from "../draw/Label";
import { labelSpans } from "../draw/labelSpans";
import { Mask } from "../draw/Mask";
import { Particles } from "../draw/Particles";
import { RichText } from "../draw/RichText";
import { Sprite } from "../draw/Sprite";
import { Skeleton } from "../skeleton/Skeleton";
import type { Atlas } from "./Atlas";
import { drawBoxes, drawGraphics } from "./drawGraphics";
import { drawMask } from "./drawMask";
import { drawSkeleton } from "./drawSkeleton";
import { drawSprite } from "./drawSprite";
import { drawText } from "./drawText";
import type { Glyphs } from "./Glyphs";
import { NodeView } from "./NodeView";
import { ParticleFlight } from "./ParticleFlight";
import { Look } from "./QuadBatcher";
import { QuadView } from "./QuadView";

const viewOf = (node: SceneNode) => node.view as NodeView | null;

/** Keeps the drawing's tree like the scene's; touches only what has changed. */
export class Mirror {
  /** Nodes whose pictures or letters have not arrived. */
  private waiting = new Set<SceneNode>();
  private texts = new Set<SceneNode>();
  private flights = new Set<NodeView>();
  private stirred = new Set<SceneNode>();

  constructor(
    private atlas: Atlas,
    private glyphs: Glyphs,
  ) {}

  /** Shows everything below this node in a container. */
  show(scene: SceneNode, stage: Container): void {
    stage.removeChildren();
    this.waiting.clear();
    this.texts.clear();
    this.flights.clear();
    stage.addChild(this.create(scene));
    // Only the root has a view so far; the next update makes and fills those of the active nodes.
    scene.walk((node) => changes.mark(node, Change.all));
  }

  picturesArrived(): void {
    for (const node of this.waiting) changes.mark(node, Change.content);
    this.waiting.clear();
  }

  /**
   * The set is not emptied as `waiting` is: the letter pages can be thrown away later, and then
   * texts drawn long ago need new quads too.
   */
  lettersArrived(): void {
    for (const node of this.texts) changes.mark(node, Change.content);
  }

  /** Answers whether anything looks different now. */
  update(dt: number): boolean {
    let changed = changes.nodes.length > 0;
    changes.take((node, what) => this.follow(node, what));
    // Comes after all marks, so a parent with many changed children is put in order once.
    for (const node of this.stirred) this.arrange(node);
    this.stirred.clear();
    for (const view of this.flights) {
      if (!view.owner.activeInHierarchy) continue;
      view.flight!.step(dt);
      this.drawParticles(view);
      changed = true;
    }
    return changed;
  }

  private follow(node: SceneNode, what: number): void {
    const view = viewOf(node);
    if (!node.activeInHierarchy) {
      // A valid node that is switched off keeps its view, which its parent merely lets go in
      // `arrange`. Its other marks are not applied, so on its return the view depends on new ones.
      if (node.isValid) {
        if (what & Change.active && node.parent?.activeInHierarchy) this.stirred.add(node.parent);
      } else if (view) this.remove(view);
      return;
    }
    const own = view ?? this.create(node);
    if (what & Change.active && node.parent) this.stirred.add(node.parent);
    if (what & Change.children) this.stirred.add(node);
    if (what & Change.transform) own.move();
    if (what & Change.look) own.alpha = node.opacity / 255;
    if (what & (Change.content | Change.look)) this.draw(own, what);
  }

  private create(node: SceneNode): NodeView {
    const view = new NodeView(node);
    node.view = view;
    return view;
  }

  private remove(view: NodeView): void {
    const { owner } = view;
    this.waiting.delete(owner);
    this.texts.delete(owner);
    this.flights.delete(view);
    owner.view = null;
    view.dismiss();
  }

  /** Brings the children's views in the order of the scene. */
  private arrange(node: SceneNode): void {
    const view = viewOf(node);
    if (!view || !node.activeInHierarchy) return;
    const place = view.inner;
    // Backwards, so that a removal does not shift the places still to be visited. The cast holds
    // because pen and cutter first make a layer, which keeps them out of `inner`.
    for (let i = place.children.length - 1; i >= 0; i--) {
      const { owner } = place.children[i] as NodeView;
      if (owner.parent !== node || !owner.activeInHierarchy) place.removeChildAt(i);
    }
    let at = 0;
    for (const child of node.children) {
      if (!child.activeInHierarchy) continue;
      const own = viewOf(child) ?? this.create(child);
      // With views A, B, C and nodes in the order C, A, B, putting C at 0 moves it there, and A
      // and B then match.
      if (place.children[at] !== own) place.addChildAt(own, at);
      at++;
    }
  }

  private draw(view: NodeView, what: number): void {
    const node = view.owner;
    const drawable = node.getComponent(Drawable);
    const shown = drawable?.enabled ? drawable : null;
    if (what & Change.content) {
      this.waiting.delete(node);
      this.fit(view);
    }
    if (shown instanceof Label || shown instanceof RichText) {
      this.texts.add(node);
      // White leaves the letters' own colours as they are. Text is built again even when only the
      // look has changed.
      view.setLook(0xffffff, lookOf(shown));
      view.begin();
      const spans = shown instanceof Label ? labelSpans(shown) : shown.spans;
      drawText(view, this.glyphs, spans, {
        outline: shown.outline,
        shadow: shown instanceof Label ? shown.shadow : null,
      });
      view.end();
      return;
    }
    view.setLook(node.color, shown ? lookOf(shown) : 0);
    // Tint and look are read from the view when quads are packed, so a mere change of look needs
    // no new ones.
    if (!(what & Change.content)) return;
    if (shown instanceof Sprite || shown instanceof Skeleton) {
      view.begin();
      const whole =
        shown instanceof Sprite ? drawSprite(view, shown, this.atlas) : drawSkeleton(view, shown, this.atlas);
      if (!whole) this.waiting.add(node);
      view.end();
    } else if (shown instanceof Particles) {
      // The same component keeps its flight, so a new content mark does not lose the particles
      // under way.
      if (view.flight?.component !== shown) view.flight = new ParticleFlight(shown);
      this.flights.add(view);
      return;
    } else if (!(shown instanceof Graphics && drawBoxes(view, shown))) view.erase();
    if (view.flight) {
      view.flight = null;
      this.flights.delete(view);
    }
    if (shown instanceof Graphics && !view.used) drawGraphics(view.pen(), shown);
    else if (view.drawing) view.drawing.clear();
  }

  private drawParticles(view: NodeView): void {
    view.begin();
    view.flight!.draw(view, this.atlas);
    view.end();
  }

  /** A mask or a camera puts a layer between a node and its children. */
  private fit(view: NodeView): void {
    const node = view.owner;
    const mask = node.getComponent(Mask);
    const camera = node.getComponent(Camera);
    // A layer once made stays, so the steps below must still run to unset a mask that is gone.
    if (!mask && !camera && !view.hasLayer) return;
    const layer = view.layer(camera !== null);
    if (camera) view.follow(camera);
    if (!mask?.enabled) {
      if (layer.mask) layer.mask = null;
      view.cutter?.erase();
      return;
    }
    view.cutter ??= view.addChildAt(new QuadView(), 0);
    drawMask(view.cutter, mask);
    if (layer.mask !== view.cutter) layer.mask = view.cutter;
  }
}

/**
 * Several bits may be set; the shader tests the highest first, so grey and frozen, 2 + 8 = 10,
 * shows as frozen.
 */
const lookOf = ({ grey, hidden, frozen, struck }: Drawable) =>
  (grey ? Look.grey : 0) |
  (hidden ? Look.hidden : 0) |
  (frozen ? Look.frozen : 0) |
  (struck ? Look.struck : 0);
