import type { Engine } from "../Engine";
import type { Renderer } from "../render/Renderer";

/** More screen pixels than this cost more time than they please the eye. */
const MOST_PIXELS = 4.2e6;
const SHARPEST = 3;

/** Fits the canvas to the window. On a phone that is held upright the picture lies on its side, as the game is played. */
export class Frame {
  private turned = false;
  private width = 1;
  private height = 1;

  constructor(
    private canvas: HTMLCanvasElement,
    private renderer: Renderer,
    private engine: Engine,
  ) {
    const fit = () => this.fit();
    window.addEventListener("resize", fit);
    window.addEventListener("orientationchange", fit);
    engine.screen.events.on("resize", () => this.draw());
    fit();
  }

  private fit(): void {
    const { innerWidth, innerHeight } = window;
    this.turned = innerHeight > innerWidth && matchMedia("(pointer: coarse)").matches;
    this.width = this.turned ? innerHeight : innerWidth;
    this.height = this.turned ? innerWidth : innerHeight;
    const { style } = this.canvas;
    style.width = `${this.width}px`;
    style.height = `${this.height}px`;
    style.transform = this.turned ? `translateX(${innerWidth}px) rotate(90deg)` : "";
    this.engine.screen.resize(this.width, this.height, this.notch());
  }

  /** The page's style sheet asks the browser what it must keep free; the game does so at both of its sides. */
  private notch(): number {
    const style = getComputedStyle(document.documentElement);
    const sides = this.turned ? ["top", "bottom"] : ["left", "right"];
    return Math.max(...sides.map((side) => Number.parseFloat(style.getPropertyValue(`--safe-${side}`)) || 0));
  }

  private draw(): void {
    const most = Math.sqrt(MOST_PIXELS / (this.width * this.height));
    this.renderer.resize(
      this.width,
      this.height,
      Math.min(window.devicePixelRatio || 1, SHARPEST, Math.max(1, most)),
    );
  }

  /** A place in the window, as the scene counts. */
  toScene(clientX: number, clientY: number): { x: number; y: number } {
    return this.turned
      ? this.engine.screen.fromFrame(clientY, window.innerWidth - clientX)
      : this.engine.screen.fromFrame(clientX, clientY);
  }
}
