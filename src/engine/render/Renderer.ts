/*
 * Connects the scene to PixiJS: `render` first has the mirror take over changes, then draws only
 * if `stale` is set, then lets the pages upload. That flag is set by changes in the scene, a new
 * size or a restored context, and cleared by drawing. `create` is the way in, and `show` has to
 * come before `resize`, which reads the engine's screen size.
 */
import "pixi.js/graphics";
import { Container, WebGLRenderer } from "pixi.js";
import { textMeasure } from "../draw/textMeasure";
import type { Engine } from "../Engine";
import { Atlas } from "./Atlas";
import { Glyphs } from "./Glyphs";
import { Mirror } from "./Mirror";
import { Pages } from "./Pages";
import { lookTime } from "./QuadBatcher";
import "./QuadPipe";
import type { QuadView } from "./QuadView";
import { skipTestContext } from "./skipTestContext";
import { uploadPart } from "./uploadPart";

/** Draws the engine's scene on a canvas. */
export class Renderer {
  readonly pages: Pages;
  private readonly stage = new Container();
  private readonly glyphs: Glyphs;
  private readonly mirror: Mirror;
  private engine: Engine | null = null;
  private stale = true;

  private constructor(
    private readonly pixi: WebGLRenderer,
    pictureFolder: string,
  ) {
    // The callbacks reach for `mirror`, which is set last, so neither `Pages` nor `Glyphs` may
    // call them while being constructed.
    this.pages = new Pages(
      pictureFolder,
      () => this.mirror.picturesArrived(),
      () => this.shownGroups(),
      (page) => pixi.texture.initSource(page.source),
    );
    this.glyphs = new Glyphs(
      () => this.mirror.lettersArrived(),
      (texture, pixels, x, y) => uploadPart(pixi, texture, pixels, x, y),
    );
    this.mirror = new Mirror(new Atlas(this.pages), this.glyphs);
    pixi.canvas.addEventListener("webglcontextrestored", () => {
      this.stale = true;
    });
    // Adds up the same advances that `drawText` moves its pen by, so measured and drawn widths
    // agree.
    textMeasure.line = (text, { fontSize, bold }) => {
      let width = 0;
      for (const letter of text) width += this.glyphs.advance(letter, fontSize, bold);
      return width;
    };
  }

  /** Fails where the browser has no WebGL 2. */
  static async create(canvas: HTMLCanvasElement, pictureFolder: string): Promise<Renderer> {
    skipTestContext();
    const pixi = new WebGLRenderer();
    await pixi.init({
      canvas,
      background: 0x0b2a4a,
      skipExtensionImports: true,
      powerPreference: "high-performance",
      autoDensity: false,
    });
    if (pixi.context.webGLVersion < 2) throw new Error("This browser has no WebGL 2");
    return new Renderer(pixi, pictureFolder);
  }

  /** Shows an engine's scene; the one before is forgotten. */
  show(engine: Engine): void {
    this.engine = engine;
    this.mirror.show(engine.scene, this.stage);
  }

  /** Fits the picture to the window; `density` is the number of screen pixels in one of the window's. */
  resize(width: number, height: number, density: number): void {
    this.pixi.resize(Math.round(width * density), Math.round(height * density));
    const { screen } = this.engine!;
    // Only the width decides the scale: a window 800 wide at density 2 with a screen 1280 wide
    // gives 1600 / 1280 = 1.25. The stage's origin lies in the middle of the canvas.
    const scale = (width * density) / screen.width;
    this.stage.position.set((width * density) / 2, (height * density) / 2);
    this.stage.scale.set(scale);
    this.glyphs.setDensity(scale);
    this.stale = true;
  }

  /** Takes over what has changed in the scene, without drawing it yet. */
  follow(dt: number): void {
    this.glyphs.tidy();
    if (this.mirror.update(dt)) this.stale = true;
    this.glyphs.finish();
    this.pages.tidy();
  }

  /** A scene that stands still costs nothing. */
  render(dt: number): void {
    this.follow(dt);
    if (this.stale) this.draw();
    this.pages.uploadNext();
  }

  private draw(): void {
    // Cleared before drawing, so that a change reported meanwhile leads to another drawing.
    this.stale = false;
    lookTime.uniforms["uLookTime"] = performance.now() / 1000;
    this.pixi.render(this.stage);
  }

  private shownGroups(): Set<string> {
    const groups = new Set<string>();
    this.engine?.scene.walk((node) => {
      const view = node.view as QuadView | null;
      // Runs beyond `used` still hold textures of earlier drawings and must not count as shown.
      for (let i = 0; i < (view?.used ?? 0); i++) groups.add(view!.runs[i]!.texture.label ?? "");
    });
    return groups;
  }
}
