import type { Engine } from "../Engine";
import type { Renderer } from "../render/Renderer";

/** More screen pixels than this cost more time than they please the eye. */
const MOST_PIXELS = 4.2e6;
const SHARPEST = 3;
/** Width to height. The game's sceneries cover what lies between; a window of another shape keeps a margin. */
const SQUAREST = 4 / 3;
const WIDEST = 2.37;

/** Fits the canvas into the window. On a phone that is held upright the picture lies on its side, as the game is played. */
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
    const [across, down] = this.turned ? [innerHeight, innerWidth] : [innerWidth, innerHeight];
    this.width = Math.min(across, Math.round(down * WIDEST));
    this.height = Math.min(down, Math.round(across / SQUAREST));
    const x = Math.floor((across - this.width) / 2);
    const y = Math.floor((down - this.height) / 2);
    this.engine.screen.corner = { x, y };
    const { style } = this.canvas;
    style.width = `${this.width}px`;
    style.height = `${this.height}px`;
    const turn = this.turned ? `translateX(${innerWidth}px) rotate(90deg) ` : "";
    style.transform = `${turn}translate(${x}px, ${y}px)`;
    this.engine.screen.resize(this.width, this.height, this.notch());
  }

  /** The page's style sheet asks the browser what it must keep free; the game does so at both of its sides. */
  private notch(): number {
    const style = getComputedStyle(document.documentElement);
    const sides = this.turned ? ["top", "bottom"] : ["left", "right"];
    const notches = sides.map((side) => Number.parseFloat(style.getPropertyValue(`--safe-${side}`)) || 0);
    return Math.max(0, ...notches.map((notch) => notch - this.engine.screen.corner.x));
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
      ? this.engine.screen.fromWindow(clientY, window.innerWidth - clientX)
      : this.engine.screen.fromWindow(clientX, clientY);
  }
}
