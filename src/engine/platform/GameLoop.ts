import type { Engine } from "../Engine";
import type { Renderer } from "../render/Renderer";
import { FrameCap } from "../time/FrameCap";

const STEP = 1 / 60;

/** Runs the game on the screen's frames. It can be held and stepped by hand, for pictures and tests. */
export class GameLoop {
  private cap = new FrameCap();
  private held = false;
  private begun = false;

  constructor(
    private engine: Engine,
    private renderer: Renderer,
  ) {
    document.addEventListener("visibilitychange", () => {
      this.cap.reset();
      engine.events.emit(document.hidden ? "hide" : "show");
    });
  }

  start(): void {
    const frame = (time: number) => {
      requestAnimationFrame(frame);
      const dt = this.held ? 0 : this.cap.frame(time / 1000);
      if (dt > 0) this.advance(dt);
      else if (this.held) this.renderer.render(0);
    };
    requestAnimationFrame(frame);
  }

  private advance(dt: number): void {
    try {
      this.engine.step(dt);
    } catch (error) {
      // One broken hook must not end the game; the console tells of it.
      console.error(error);
    }
    this.renderer.render(dt);
    if (this.begun) return;
    this.begun = true;
    this.engine.events.emit("first-frame");
  }

  /** Stops the clockwork until `go`. */
  hold(): void {
    this.held = true;
  }

  go(): void {
    this.held = false;
    this.cap.reset();
  }

  /** Some steps at once; late answers get their turn in between. */
  async step(count = 1): Promise<void> {
    for (let i = 0; i < count; i++) {
      this.advance(STEP);
      await new Promise((next) => setTimeout(next));
    }
  }
}
